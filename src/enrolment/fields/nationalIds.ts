import { ageOn } from '@/core/day'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import type { FieldTable, Surroundings } from '@/forms'
import { I18n } from '@/i18n'

import { askToChange } from './cardData'
import { isMe, isMember, ofPerson, waitsForRelation } from './siblings'

const MIN_AGE_REQUIRE_NID = 16

/** Old cards have 9 digits, new ones 12. */
export const validateNID = (number: string) => number.length === 9 || number.length === 12

const HOLDER = 'policyHolderNationalId'

/** Whose number a field holds: the policy holder may be among the insured, too. */
function ownerOf(form: Surroundings, id: string) {
  const { place } = readFieldId(id)
  const isHolder = place !== undefined && isMe(form.get(fieldIdOf('policyHolderRelation', place)))
  return isHolder ? HOLDER : id
}

/** An insured person who isn't numbered has fields of their own only when the holder buys for a child. */
const isAsked = (form: Surroundings, id: string) =>
  id !== 'insuredNationalId' ||
  ['isRenderInsuredSection', 'isUnderEighteen'].every((flag) => form.get(flag) === 'true')

function isTaken(form: Surroundings, number: string) {
  const owner = ownerOf(form, form.id)
  return [HOLDER, ...form.ids('memberNationalId'), ...form.ids('insuredNationalId')].some(
    (id) => form.get(id) === number && ownerOf(form, id) !== owner && isAsked(form, id),
  )
}

function numberFault(number: string, form: Surroundings) {
  if (!validateNID(number)) return I18n.errorInvalidNid
  if (!isTaken(form, number)) return undefined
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
    isRequired: (form) =>
      isMember(form)
        ? ageOn(ofPerson(form, 'insuredMemberDob')) >= MIN_AGE_REQUIRE_NID
        : !!form.entry()?.required,
  },
}
