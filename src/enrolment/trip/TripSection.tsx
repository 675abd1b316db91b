/*
 * Shows the trip as a section of the review: its notices first, then a card with the rows of its
 * fields. Trip leaves the end of the title line to its caller; TripSection puts a link there that
 * asks for the edit modal.
 */
import type { ReactNode } from 'react'

import { Card, Link, SectionTitle, Stack } from '@/components'
import { labelText } from '@/core/label'
import { askUser } from '@/core/questions'
import { Field, useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { ReviewRows } from '@/review'
import type { SectionProps } from '@/sections'

/** The trip that is insured, with what there is to know about it. */
export function Trip({ group: { headline, fields }, end }: SectionProps & { end?: ReactNode }) {
  useLanguage()
  // A field without a row counts as no notice. The ids picked here aren't taken out of the list
  // that goes to ReviewRows.
  const notices = useFormValue((form) =>
    fields.flatMap(({ id }) => (form.row(id)?.kind === 'notice' ? [id] : [])),
  )
  return (
    <>
      <SectionTitle
        title={labelText(headline.params)}
        note={labelText(headline.params, 'subText')}
        end={end}
      />
      <Stack>
        {notices.map((id) => (
          <Field key={id} id={id} />
        ))}
        <Card isList>
          <ReviewRows ids={fields.map(({ id }) => id)} />
        </Card>
      </Stack>
    </>
  )
}

const edit = () => void askUser('EditTripsInformationModalComponent')

/** The same with the way to change it. */
export default function TripSection(props: SectionProps) {
  return <Trip {...props} end={<Link sign="edit" title={I18n.editTrip} onPress={edit} />} />
}
