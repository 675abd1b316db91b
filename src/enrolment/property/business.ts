import { capitalizeWords } from '@/core/names'
import type { FieldTable } from '@/forms'
import { I18n } from '@/i18n'

const CODE_LENGTHS = [10, 12]

const typeOfBusiness = {
  kind: 'choice',
  label: 'selectTypeOfBusiness',
  hint: 'selectTypeOfBusiness',
} as const

/** The premises of somebody who works for themselves. */
export const business: FieldTable = {
  nameOfBusinessPremises: {
    kind: 'text',
    as: 'businessName',
    hint: 'enterNameOfBusinessPremises',
    tidy: capitalizeWords,
  },
  taxCodeBusinessRegistrationCertificateNumber: {
    kind: 'text',
    as: 'taxCode',
    hint: 'insertCode',
    // There is no room for it in the field.
    note: () => I18n.enterTaxCodeBusinessRegistrationCertificateNumber,
    check: (code) => (CODE_LENGTHS.includes(code.length) ? undefined : I18n.errorInvalidTaxCode),
  },
  typeOfBusiness,
  questionTypeOfBusiness: typeOfBusiness,
}
