/*
 * Draws the body of the campaign: its title and prize, the codes the user holds and the policies
 * that can earn one. Both lists come from the campaign in the shared state, so the parent passes
 * no data. A list without entries is left out together with its heading.
 */
import { View } from 'react-native'

import { SectionTitle, Stack, Text } from '@/components'
import { useRootSelector } from '@/core/state'

import { RenewalFlowSelectors } from '../campaign'
import { RenewalLotteryCodePolicy, RenewalLotteryPolicy } from './cards'
import { useLotteryWords } from './document'
import { MarkedText } from './MarkedText'

interface LotteryListsProps {
  /** The note stands there without a code, too. */
  isNoteKept?: boolean
}

/** What can be won, the codes that the user holds, and the policies that can earn another. */
export function LotteryLists({ isNoteKept }: LotteryListsProps) {
  const words = useLotteryWords()
  // Read through a selector, so a campaign that is stored later redraws the lists.
  const campaign = useRootSelector(RenewalFlowSelectors.renewalLotterySelector)
  // A campaign not loaded yet, a list left out and a null list all become an empty one, so the
  // lengths below can be read without further checks.
  const codes = campaign?.lotteryPolicies ?? []
  // An entry whose policy number is null or missing is keyed by its place in the list. The codes
  // above are keyed by the code itself, which therefore has to be unique.
  const renewals = campaign?.renewablePolicies ?? []
  return (
    <>
      <MarkedText
        center
        text={words('renewalLottery.title')}
        marks={[{ pattern: words('renewalLottery.titleHighlited'), look: 'bold' }]}
      />
      <Text look="pageTitle" center>
        {words('renewalLottery.price')}
      </Text>
      {codes.length > 0 && (
        <View>
          <SectionTitle isFirst title={words('renewalLottery.listLotteryCode')} />
          <Stack>
            {codes.map((policy) => (
              <RenewalLotteryCodePolicy key={policy.lotteryCode} policy={policy} />
            ))}
          </Stack>
        </View>
      )}
      {renewals.length > 0 && (
        <View>
          <SectionTitle isFirst title={words('renewalLottery.listPolicies')} />
          <Stack>
            {renewals.map((policy, place) => (
              <RenewalLotteryPolicy key={policy.carrierPolicyNumber ?? place} policy={policy} />
            ))}
          </Stack>
        </View>
      )}
      {(isNoteKept || codes.length > 0) && (
        <Text look="note" style={{ fontStyle: 'italic' }}>
          {words('renewalLottery.note')}
        </Text>
      )}
    </>
  )
}
