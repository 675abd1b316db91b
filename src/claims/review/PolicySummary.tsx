import { DataRow, Rows, SectionTitle, Card } from '@/components'
import { labelText } from '@/core/label'
import { getProductName, PlanService } from '@/plan'
import type { SectionProps } from '@/sections'

import { useClaimJourney } from '../journey/state'

/** These may come with a name only, in the language that the backend knows of the user. */
const factOf = (entry: SectionProps['group']['headline']) => {
  const { name = '', value, params } = entry as typeof entry & { name?: string }
  return { label: labelText(params) || name, value: String(value ?? '') }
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
