import type { Text } from '../catalogue/subCategories.ts'
import type { Choice } from '../../formFields.ts'
import type { Appraisal } from '../../enrolment/appraisals.ts'
import type { Answers } from '../policies.ts'

/** A field of a form; its label stands in `labels` under its id, unless it has one of its own. */
export interface Field {
  id: string
  label?: Text
  isRequired?: boolean
  isReadonly?: boolean | ((answers: Answers) => boolean)
  /** Opens a section, or a part of one, that reaches to the next field that does. */
  opens?: 'headline' | 'subHeadline'
  /** Those with a price go by what the plan costs. */
  choices?: Choice[] | ((planPremium: number) => Choice[])
  /** What it holds until somebody answers; "{processId}" stands for the number of the application. */
  first?: string
  /** A box that, once ticked, makes an answer unnecessary. */
  unless?: string
  /** Whether the place that it opens is taken. */
  isUsed?: (answers: Answers) => boolean
  /** The way of telling a vehicle for which it is needed. */
  dependOn?: string
  /** The step on which the customer changes what this section shows. */
  editIn?: string
  /** On a trip of a family: who can take this place. */
  groupType?: 'adult' | 'child'
  params?: Record<string, unknown>
  /** What has to change in earlier answers for it to be asked anew. */
  isAnewAfter?: 'anything' | 'anotherInsured' | 'anotherVehicle' | 'anotherBeneficiary'
  /** It is part of the form only then. */
  when?: (answers: Answers, productId: string, appraisal?: Appraisal) => boolean
}

const all =
  (more: Omit<Field, 'id'>) =>
  (...ids: string[]): Field[] =>
    ids.map((id) => ({ id, ...more }))

export const ask = all({ isRequired: true })
export const allow = all({})
export const show = all({ isReadonly: true })
/** Carries data, and has no face. */
export const keep = all({ params: { isHidden: true } })
/** Boxes to tick. */
export const agree = all({ isRequired: true, first: 'N', isAnewAfter: 'anything' })

/** Part of the form only then, and where the fields themselves say so. */
export const only = (when: NonNullable<Field['when']>, fields: Field[]): Field[] =>
  fields.map((field) => ({
    ...field,
    when: (...told) => when(...told) && (!field.when || field.when(...told)),
  }))

export const section = (id: string, ...fields: Field[][]): Field[] => [
  { id, opens: 'headline' },
  ...fields.flat(),
]

/** Places for further people, each a part of the section with fields of its own. */
export const places = (numbers: number[], fields: Field[], more: Partial<Field> = {}): Field[] =>
  numbers.flatMap((number) => [
    { id: `informationOfInsured_${number}`, opens: 'subHeadline' as const, ...more },
    ...fields.map((field) => ({ ...field, id: `${field.id}_${number}` })),
  ])

export interface Stage {
  /** Only applications for these products have it. */
  products?: string[]
  application: 'REGISTRATION' | 'IDENTITY' | 'VERIFY' | 'UNDERWRITING' | 'REVIEW' | 'PAYMENT'
  /** With the code of the product before it, the name of the step. */
  task: string
  title: Text
  about: Text
  fields: Field[]
  /** Only applications with such answers have it. */
  when?: (answers: Answers) => boolean
}
