/*
 * Describes the contact form of a company as a table: the kind, texts and checks of each field.
 * The screen draws its fields in the order of these keys, so moving an entry moves it on screen.
 * The benefit is optional, and its choice decides whether the description is shown.
 */
import { inLanguage } from '@/core/language'
import { fullName, mobileNumber, type FieldTable } from '@/forms'
import { I18n } from '@/i18n'

/**
 * The highest number of employees taken, itself included.
 */
const MOST = 50_000

/**
 * The chosen id is what gets sent, and the names are only for display. The id of "Other" must stay
 * equal to OTHER below, or its description never appears.
 */
export const EMPLOYEE_CARE_BENEFIT_OPTIONS = [
  {
    id: '1',
    en: 'Pays for the treatment of injuries caused by accident',
    vi: 'Chi trả các chi phí điều trị thương tật do tai nạn',
  },
  {
    id: '2',
    en: 'Covers costs of inpatient & outpatient treatment, hospitalization allowance, surgery, dental, maternity and death',
    vi: 'Chi trả các chi phí điều trị nội trú, khám ngoại trú, trợ cấp nằm viện, phẫu thuật, nha khoa, thai sản và tử vong',
  },
  {
    id: '3',
    en: 'Covers cost of property’s damage',
    vi: 'Chi trả bồi thường cho những thiệt hại xảy ra với tài sản',
  },
  { id: '0', en: 'Other', vi: 'Khác' },
]
const OTHER = '0'

/** What a company tells that wants to be called. */
export const fields = {
  companyName: {
    kind: 'text',
    as: 'companyName',
    label: 'companyName',
    hint: 'enterCompanyName',
    missing: 'youNeedToFillYourCompanyName',
    // Refuses a name that starts with the number zero, such as "0" or "00". "24h" parses to 24 and
    // "Cà phê" to NaN, so both pass.
    check: (name) => (Number.parseInt(name, 10) === 0 ? I18n.youNeedToFillYourCompanyName : undefined),
  },
  contactPerson: {
    kind: 'text',
    as: 'personName',
    label: 'contactPersonName',
    hint: 'enterContactPerson',
    check: fullName.check,
  },
  contactPhone: { ...mobileNumber, label: 'contactPhoneNumber', hint: 'enterPhoneNumber' },
  employeeNumber: {
    kind: 'text',
    as: 'money',
    label: 'numberOfEmployee',
    hint: 'enterNumberOfEmployee',
    missing: 'invalidNumberOfEmployee',
    // Empty text becomes 0 and letters become NaN; neither is at least 1, so both are refused
    // along with 50001.
    check: (count) =>
      Number(count) >= 1 && Number(count) <= MOST ? undefined : I18n.invalidNumberOfEmployee,
  },
  beneficiaryOption: {
    kind: 'choice',
    label: 'whichBenefitDoYouWantToCoverForYourEmployee',
    hint: 'selectAnAnswer',
    title: 'selectYourAnswer',
    // Built on demand, so the names follow the current language; inLanguage takes the Vietnamese
    // text first.
    options: () => EMPLOYEE_CARE_BENEFIT_OPTIONS.map(({ id, en, vi }) => ({ id, name: inLanguage(vi, en) })),
    note: () => I18n.optional,
    isRequired: false,
    clears: ['description'],
  },
  description: {
    kind: 'text',
    as: 'letter',
    hint: 'describeInDetailsWhatYourCompanyNeedsForEmployeeWeWillContactYouSoon',
    maxLength: 500,
    // Only the choice "0" reveals this field; with no choice it stays hidden.
    isHidden: ({ get }) => get('beneficiaryOption') !== OTHER,
    isRequired: false,
  },
} satisfies FieldTable
