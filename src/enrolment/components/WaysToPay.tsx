import { Stack } from '@/components'
import { Field } from '@/forms'
import { divideSection, Section } from '@/sections'

import { useJourneyFields } from '../journey/state'

/** E-wallets stand among the other ways to pay online. */
const LEFT_OUT = 'paymentEWallets'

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
      {groups.map((group) =>
        group.headline.id === LEFT_OUT ? null : <Section key={group.headline.id} group={group} />,
      )}
    </>
  )
}
