import { Stack } from '@/components'
import { FieldCard, type SectionProps } from '@/sections'

/** A form of the insurer, which has its own title. */
export function PrintSection({ group }: SectionProps) {
  return (
    <Stack isFirst>
      <FieldCard fields={group.fields} />
    </Stack>
  )
}
