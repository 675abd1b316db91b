import { Stack } from '@/components'
import { Field } from '@/forms'
import { divideSection, SectionList } from '@/sections'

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
      <SectionList groups={groups.filter(({ headline }) => headline.id !== LEFT_OUT)} />
    </>
  )
}
