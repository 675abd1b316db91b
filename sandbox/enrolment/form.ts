import type { Text } from '../data/catalogue/subCategories.ts'
import { type Field, keep } from '../data/enrolment/fields.ts'
import { labels } from '../data/enrolment/labels.ts'
import { wayOfTelling } from '../data/enrolment/stages.ts'
import type { Journey } from '../data/journeys.ts'
import { field } from '../formFields.ts'
import { offerOf } from '../policies.ts'
import { appraisalParams } from './appraisals.ts'
import { codeOf, stageOf } from './stage.ts'

/** An entry of a form on its way: the app sends the same list back with what was entered. */
export interface SentField {
  id: string
  value?: unknown
  params?: { isUsed?: boolean } | null
}

/** "insuredFullName_2" is the field "insuredFullName" of the second person. */
const parse = (id: string) => {
  const [, kind = id, number] = /^(.+)_(\d+)$/.exec(id) ?? []
  return { kind, number: number === undefined ? undefined : Number(number) }
}

const isUsed = ({ members, answers }: Journey, id: string) => {
  const { kind, number } = parse(id)
  if (kind.startsWith('beneficiary') && number !== undefined) return number < Number(answers.beneficiaries)
  return number === undefined || number === 0 || members.includes(number)
}

const units: Record<string, Text> = { heightNumber: ['cm', 'cm'], weightNumber: ['kg', 'kg'] }

/** Each place for a further person is called by its number. */
function labelOf(id: string): Text | undefined {
  const { kind, number } = parse(id)
  const label = labels[kind]
  if (number !== undefined && kind === 'policyHolderRelation') return labels.relationOfMember
  if (!label || !number || kind !== 'informationOfInsured') return label
  return [`${label[0]} ${number}`, `${label[1]} ${number}`]
}

const toEntry = (spec: Field, journey: Journey) => {
  const { id, opens, choices, first, dependOn, editIn, groupType, params } = spec
  const isReadonly =
    typeof spec.isReadonly === 'function' ? spec.isReadonly(journey.answers) : spec.isReadonly
  return field(id, {
    type: opens ?? 'text',
    text: spec.label ?? labelOf(id),
    subText: units[id],
    value: journey.answers[id] ?? first?.replace('{processId}', journey.processId) ?? null,
    required: spec.isRequired ?? false,
    readonly: isReadonly ?? false,
    options: typeof choices === 'function' ? choices(journey.price?.plan ?? 0) : choices,
    params: {
      form_type: opens,
      dependOn,
      groupType,
      editScreenPrefix: editIn && `${codeOf(journey)}_${editIn}`,
      isUsed: spec.isUsed?.(journey.answers) ?? (opens === 'subHeadline' ? isUsed(journey, id) : undefined),
      ...params,
      ...appraisalParams(journey, id),
    },
  })
}

const productIdOf = (journey: Journey) => offerOf(journey).product.id

const fieldsOf = (journey: Journey) =>
  stageOf(journey).fields.filter(
    ({ when }) => !when || when(journey.answers, productIdOf(journey), journey.appraisal),
  )

/** What every stage tells of the purchase, for those who come back to it. */
const ofPurchase = keep('riderDetailsList', 'premium')

/** The form of the stage at which an application stands. */
export function toForm(journey: Journey) {
  const { title, about } = stageOf(journey)
  const fields = fieldsOf(journey)
  const further = ofPurchase.filter(({ id }) => !fields.some((own) => own.id === id))
  return [
    field('screenTitle', { text: title }),
    field('description', { text: about }),
    ...[...further, ...fields].map((spec) => toEntry(spec, journey)),
  ]
}

/** Takes over what was entered; what is only shown stays as it is. */
export function fillIn(journey: Journey, sent: SentField[]) {
  const entries = new Map(sent.map((entry) => [entry.id, entry]))
  const fields = fieldsOf(journey)
  for (const { id, isReadonly } of fields) {
    const entry = entries.get(id)
    if (entry && isReadonly !== true) journey.answers[id] = entry.value ?? null
  }
  const places = fields.filter(({ opens, isReadonly }) => opens === 'subHeadline' && !isReadonly)
  const numbers = places.map(({ id }) => parse(id).number ?? 0).filter(Boolean)
  if (numbers.length > 0) {
    journey.members = numbers.filter(
      (number) => entries.get(`informationOfInsured_${number}`)?.params?.isUsed,
    )
  }
}

const isEmpty = (value: unknown) => value === undefined || value === null || value === ''

/** The ids of the fields that are still to be filled. */
export function missingIn(journey: Journey) {
  const { answers } = journey
  const way = answers[wayOfTelling(productIdOf(journey))]
  const isAsked = ({ id, dependOn, unless }: Field) =>
    isUsed(journey, id) && (!dependOn || dependOn === way) && !(unless && answers[unless] === 'Y')
  return fieldsOf(journey)
    .filter((field) => field.isRequired && isAsked(field))
    .filter(({ id, first }) => isEmpty(answers[id]) || answers[id] === first)
    .map(({ id }) => id)
}
