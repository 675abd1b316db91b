import { GeneralInformationSelectors } from '@/backend'
import { getNameJsonById, type FieldOption } from '@/core/choices'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { PersonCoverOptionEnum } from '@/core/insured'
import { RootStore } from '@/core/state'
import type { Answers, FieldTable, Surroundings } from '@/forms'
import { I18n } from '@/i18n'

import { asksForSection, settleAge } from '../stages/person/age'

/** The one person whom an application is about. */
const INSURED = 'policyHolderRelation'

const { FieldMe, FieldMySpouse, SonOrDaughter } = PersonCoverOptionEnum

/** Products for one gender insure the policy holder or the spouse. Whose gender isn't known is asked for the card. */
const forGender = (gender: 'Male' | 'Female', reason: () => string) => (id: string) => {
  const holder = GeneralInformationSelectors.userProfileSelector(RootStore.getState())?.gender
  if (!holder) return false
  const isClosed = holder === gender ? id === FieldMySpouse : id === FieldMe
  return isClosed && reason()
}

/** The rules that come with a relation, by their names. */
const rules: Record<string, (id: string, form: Surroundings) => boolean | string> = {
  disableMe: () => I18n.youMustBeIncludedInThisPolicy,
  onlyOne: (id, form) =>
    form.ids('policyHolderRelation').some((other) => other !== form.id && form.get(other) === id),
  requiredFemale: forGender('Female', () => I18n.thisPolicyOnlyForWoman),
  requiredMale: forGender('Male', () => I18n.thisPolicyOnlyForMan),
}

const closes = ({ id, validation }: FieldOption, form: Surroundings) =>
  rules[validation ?? '']?.(id.split('|').pop() ?? id, form) ?? false

/** What is known of one member and not of the next. */
const ofOnePerson = [
  'insuredFullName',
  'insuredMemberDob',
  'insuredGender',
  'insuredNationalId',
  'insuredPassportNumber',
  'insuredMobileNumber',
]

/** Another relation is another person. Where only one is insured, their data stands in the first place. */
function takePerson(_: string, form: Surroundings, before: string): Answers {
  const place = readFieldId(form.id).place === undefined ? '_0' : ''
  return before ? Object.fromEntries(ofOnePerson.map((name) => [name + place, null])) : {}
}

/** What the headline of a member tells once another relation was chosen: its words, as they came. */
export function relationWords(form: Surroundings) {
  const { kind: headline, place } = readFieldId(form.id)
  const kinds =
    headline === 'beneficiarySection' ? ['beneficiaryRelation'] : ['policyHolderRelation', 'relationship']
  const ids = kinds.map((kind) => fieldIdOf(kind, place))
  const id = [...ids, ...(place === 0 ? ['policyHolderRelation'] : [])].find((one) => form.entry(one))
  const relation = id ? form.get(id) : ''
  if (!id || relation === (form.entry(id)?.value ?? '')) return {}
  const words = getNameJsonById(form.entry(id)?.options, relation)
  return { value: relation ? JSON.stringify(words) : null }
}

/** Later stages ask about whoever isn't the policy holder. The birthday of somebody else is no child's. */
const tellSection = (relation: string, { id, entry }: Surroundings, before: string): Answers =>
  id === INSURED
    ? {
        isRenderInsuredSection:
          asksForSection(relation, entry()?.options) ?? entry('isRenderInsuredSection')?.value ?? null,
        ...(before && relation === SonOrDaughter && before !== relation && { insuredDateOfBirth: null }),
      }
    : {}

const relation = {
  kind: 'choice',
  hint: 'selectRelationship',
  title: 'selectInsuredMember',
  closes,
  fills: takePerson,
} as const

export const relations: FieldTable = {
  relationship: relation,
  policyHolderRelation: {
    ...relation,
    fills: (chosen: string, form: Surroundings, before: string) => ({
      ...takePerson(chosen, form, before),
      ...tellSection(chosen, form, before),
    }),
    after: (chosen, { id }) => (id === INSURED ? settleAge(chosen) : undefined),
  },
  /** The words by which later stages call the insured person. */
  policyHolderLanguage: {
    kind: 'text',
    derives(own, { entry, get }) {
      const options = entry(INSURED)?.options
      return options ? JSON.stringify(getNameJsonById(options, get(INSURED))) : own
    },
  },
}
