/*
 * Lists the fields of the payout section as review rows, in the order of the group, inside an
 * editable section.
 */
import { ReviewRows } from '@/review'
import type { SectionProps } from '@/sections'

import { EditedSection } from './EditedSection'

/** How the money is paid. */
export function PayoutWay({ group: { headline, fields } }: SectionProps) {
  return (
    <EditedSection headline={headline}>
      <ReviewRows isLabelBold ids={fields.map(({ id }) => id)} />
    </EditedSection>
  )
}
