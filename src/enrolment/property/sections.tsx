import { SectionTitle, Stack } from '@/components'
import { labelText } from '@/core/label'
import { useLanguage } from '@/i18n'
import { FieldCard, type SectionProps } from '@/sections'

/** Fields that say by themselves what they are about. */
export const untitled = {
  default: ({ group }: SectionProps) => (
    <Stack isFirst>
      <FieldCard fields={group.fields} />
    </Stack>
  ),
}

/** A photo, whose field has the words for the section. */
export const titledByField = {
  default: function TitledByField({ group: { fields } }: SectionProps) {
    useLanguage()
    const words = fields[0]?.params
    return (
      <>
        <SectionTitle title={labelText(words)} note={labelText(words, 'subText')} />
        <FieldCard fields={fields} />
      </>
    )
  },
}
