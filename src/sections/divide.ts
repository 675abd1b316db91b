import type { Entry } from '@/forms'

/** An entry of a form that the backend divides into sections. */
export interface SectionEntry extends Entry {
  type?: string
  params?:
    | (NonNullable<Entry['params']> & {
        /** "headline" opens a section, "subHeadline" a part of one. */
        form_type?: string
        type?: string
        /** The stage on which the customer changes what this section shows. */
        editScreenPrefix?: string
        [key: string]: unknown
      })
    | null
}

/** A headline and what follows it. */
export interface FieldGroup {
  headline: SectionEntry
  fields: SectionEntry[]
}

type Entries = readonly SectionEntry[] | null | undefined

export const opensSection = ({ type, params }: SectionEntry) =>
  type === 'headline' || params?.form_type === 'headline'
/** Opens a part of a section, such as one for each member. */
export const opensPart = ({ type, params }: SectionEntry) =>
  [type, params?.form_type, params?.type].includes('subHeadline')

/** Divides a list at its headlines; `before` is what stands above the first one. Hidden fields are left out. */
const divide = (opens: (entry: SectionEntry) => boolean) => (entries: Entries) => {
  const before: SectionEntry[] = []
  const groups: FieldGroup[] = []
  for (const entry of entries ?? []) {
    if (opens(entry)) groups.push({ headline: entry, fields: [] })
    else if (!entry.params?.isHidden) (groups.at(-1)?.fields ?? before).push(entry)
  }
  return { before, groups }
}

export const divideForm = divide(opensSection)
export const divideSection = divide(opensPart)
