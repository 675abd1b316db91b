import { Flow, SectionTitle, Stack } from '@/components'
import { getFlowFieldTitle } from '@/core/journeyFields'
import { Field } from '@/forms'

import { divideSection } from '@/sections'
import { useJourneyFields } from '../journey/state'

/** The last stage: how the policy is paid for. */
export function WaysToPay() {
  const { before, groups } = divideSection(useJourneyFields())
  return (
    <>
      <Stack isFirst>
        {before.map(({ id }) => (
          <Field key={id} id={id} />
        ))}
      </Stack>
      {groups.map(({ headline, fields }) => (
        <Stack key={headline.id}>
          <SectionTitle title={getFlowFieldTitle(headline)} />
          <Flow isClose>
            {fields.map(({ id }) => (
              <Field key={id} id={id} />
            ))}
          </Flow>
        </Stack>
      ))}
    </>
  )
}
