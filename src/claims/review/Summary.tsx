/*
 * Lists the fields of its group as review rows, handing on only their ids, in the group's order.
 */
import { Card, Stack } from '@/components'
import { ReviewRows } from '@/review'
import type { SectionProps } from '@/sections'

/** How much is claimed, and why. */
export function Summary({ group }: SectionProps) {
  return (
    <Stack isFirst>
      <Card isList>
        <ReviewRows isLabelBold ids={group.fields.map(({ id }) => id)} />
      </Card>
    </Stack>
  )
}
