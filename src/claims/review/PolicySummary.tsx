import { DataRow, Rows, SectionTitle, Card } from '@/components'
import { getProductName, PlanService } from '@/plan'
import type { SectionProps } from '@/sections'

import { useClaimJourney } from '../journey/state'

/** These come with a name in the user's language. */
const factOf = (entry: SectionProps['group']['headline']) => {
  const { name, value } = entry as { name?: string; value?: unknown }
  return { label: name ?? '', value: String(value ?? '') }
}

/** The policy that is claimed on. */
export function PolicySummary({ group: { fields } }: SectionProps) {
  const { carrierPlanId, carrierProductId } = useClaimJourney()
  return (
    <>
      <SectionTitle
        isFirst
        title={getProductName(PlanService.getPlanById(carrierPlanId, carrierProductId))}
      />
      <Card isList>
        <Rows>
          {fields.map((field) => (
            <DataRow key={field.id} isLabelBold {...factOf(field)} />
          ))}
        </Rows>
      </Card>
    </>
  )
}
