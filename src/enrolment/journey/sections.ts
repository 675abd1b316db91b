import type { JourneyField } from './types'

/** A headline and what follows it. */
export interface FieldGroup {
  headline: JourneyField
  fields: JourneyField[]
}

type Fields = readonly JourneyField[] | null | undefined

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

/** The sections of a form. */
export const divideForm = divide(({ type, params }) => [type, params?.form_type].includes('headline'))

/** The parts of a section, such as one for each member. */
export const divideSection = divide(({ type, params }) =>
  [type, params?.form_type, params?.type].includes('subHeadline'),
)

export const getHeadlineGroups = (fields: Fields) => divideForm(fields).groups
export const getSubHeadlineGroups = (fields: Fields) => divideSection(fields).groups
