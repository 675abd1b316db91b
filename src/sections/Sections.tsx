/*
 * Divides the ids of the form at their headlines: notices above the first headline stand first,
 * each by itself, the other fields there share a card, and SectionList gets the groups.
 */
import { Stack } from '@/components'
import { Field, useFormValue } from '@/forms'

import { divideForm, type SectionEntry } from './divide'
import { SectionList } from './table'
import { FieldCard } from './TitledSection'

/** The whole form around it: what stands above the first headline, then each section. */
export function Sections() {
  // An id without an entry gives an empty list, which flatMap drops.
  const entries = useFormValue((form) =>
    form.ids().flatMap((id) => (form.entry(id) as SectionEntry | undefined) ?? []),
  )
  const notices = useFormValue((form) => form.ids().filter((id) => form.row(id)?.kind === 'notice'))
  const { before, groups } = divideForm(entries)
  return (
    <>
      <Stack isFirst>
        {before.flatMap(({ id }) => (notices.includes(id) ? [<Field key={id} id={id} />] : []))}
        <FieldCard fields={before.filter(({ id }) => !notices.includes(id))} />
      </Stack>
      <SectionList groups={groups} />
    </>
  )
}
