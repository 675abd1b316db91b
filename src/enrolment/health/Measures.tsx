/*
 * Places the fields of a group beside each other in a card, under the title of the section.
 */
import { Card, Columns, SectionTitle } from '@/components'
import { labelText } from '@/core/label'
import { Field } from '@/forms'
import { useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

/** Figures of the body, beside each other. */
export default function Measures({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  // Without fields, a title would stand above an empty card.
  if (!fields.length) return null
  return (
    <>
      <SectionTitle title={labelText(headline.params)} />
      <Card isForm>
        <Columns>
          {fields.map(({ id }) => (
            <Field key={id} id={id} />
          ))}
        </Columns>
      </Card>
    </>
  )
}
