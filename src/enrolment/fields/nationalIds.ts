/*
 * Describes three national ID fields that share one row and one check. The check looks at the
 * length first and at duplicates second, so a half-typed number is reported as invalid, not as
 * taken.
 */
import { ageOn } from '@/core/day'
import type { FieldTable, Surroundings } from '@/forms'
import { I18n } from '@/i18n'

import { askToChange } from './cardData'
import { isTaken } from './duplicates'
import { isMember, ofPerson, waitsForRelation } from './siblings'

const MIN_AGE_REQUIRE_NID = 16

/** Old cards have 9 digits, new ones 12. */
export const validateNID = (number: string) => number.length === 9 || number.length === 12

const kinds = ['policyHolderNationalId', 'memberNationalId', 'insuredNationalId']

function numberFault(number: string, form: Surroundings) {
  if (!validateNID(number)) return I18n.errorInvalidNid
  if (!isTaken(form, number, kinds)) return undefined
  // Compares the whole id, so insuredNationalId_1 does not match and gets the message about
  // another insured person.
  return form.id === 'insuredNationalId'
    ? I18n.duplicatedNIDNumberWithPolicyHolder
    : I18n.duplicatedNIDNumberWithAnotherInsuredPerson
}

const nationalId = {
  kind: 'text',
  as: 'nationalId',
  hint: 'enterNIDCitizenCardNumber',
  onLocked: askToChange.nationalId,
  check: numberFault,
} as const

export const nationalIds: FieldTable = {
  policyHolderNationalId: nationalId,
  memberNationalId: nationalId,
  insuredNationalId: {
    ...nationalId,
    isReadOnly: waitsForRelation,
    // For a member the birthday decides: 15 years gives false, 16 gives true. Otherwise the
    // entry's own flag counts, and no entry means not required.
    isRequired: (form) =>
      isMember(form)
        ? ageOn(ofPerson(form, 'insuredMemberDob')) >= MIN_AGE_REQUIRE_NID
        : !!form.entry()?.required,
  },
}
