import type { JourneyField } from './types'

/** A headline and what follows it. */
export interface FieldGroup {
  headline: JourneyField
  fields: JourneyField[]
}

type Fields = readonly JourneyField[] | null | undefined

export const opensSection = ({ type, params }: JourneyField) =>
  type === 'headline' || params?.form_type === 'headline'
/** Opens a part of a section, such as one for each member. */
export const opensPart = ({ type, params }: JourneyField) =>
  [type, params?.form_type, params?.type].includes('subHeadline')

/** Divides a list at its headlines; `before` is what stands above the first one. Hidden fields are left out. */
const divide = (opens: (field: JourneyField) => boolean) => (fields: Fields) => {
  const before: JourneyField[] = []
  const groups: FieldGroup[] = []
  for (const field of fields ?? []) {
    if (opens(field)) groups.push({ headline: field, fields: [] })
    else if (!field.params?.isHidden) (groups.at(-1)?.fields ?? before).push(field)
  }
  return { before, groups }
}

export const divideForm = divide(opensSection)
export const divideSection = divide(opensPart)
