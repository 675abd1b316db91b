import { useFormValue, type Form } from '@/forms'
import { divideForm, Section, type SectionEntry } from '@/sections'

export const entriesIn = (form: Form) =>
  form.ids().flatMap((id) => (form.entry(id) as SectionEntry | undefined) ?? [])

/** The sections of a step; what stands above them is up to the step. */
export function AskingSections() {
  const { groups } = divideForm(useFormValue(entriesIn))
  return groups.map((group, index) => <Section key={group.headline.id} group={group} index={index} />)
}
