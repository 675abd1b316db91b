import { useFormValue, type Form } from '@/forms'
import { divideForm, SectionList, type SectionEntry } from '@/sections'

export const entriesIn = (form: Form) =>
  form.ids().flatMap((id) => (form.entry(id) as SectionEntry | undefined) ?? [])

/** The sections of a step; what stands above them is up to the step. */
export function AskingSections() {
  return <SectionList groups={divideForm(useFormValue(entriesIn)).groups} />
}
