/*
 * Shown after cash was handed to an agent, with the bill, amount and agent taken from the screen's
 * parameters. While it is open, one hook deals with the issued policy and another starts a timer
 * for a rating. The buttons lead to the list of policies, the hotline or the home screen.
 */
import { StyleSheet, View } from 'react-native'

import { clockCircleIcon, phoneCircleIcon, shareCircleIcon } from '@/assets/image/cash-to-agent-method'
import { clockPerspectiveImg } from '@/assets/image/payment'
import { NoticePage, Picture, Text } from '@/components'
import { callHotline } from '@/core/links'
import { resetToHome, useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { AgentIsCharge, PaymentCode, PaymentInformation } from '../components/cards'
import { goToPoliciesToCome } from '../places'
import { rateAnd, useRatingWhileWaiting } from '../rating'
import { useIssuedPolicy } from '../useIssuedPolicy'

/** The agent has the money; the insurer's policy follows. */
export default function CashToAgentIsProcessing() {
  useLanguage()
  // Called for its effect alone; the page doesn't use what it returns.
  useIssuedPolicy()
  // Asks after 7000 ms, and leaving earlier clears the timer. The home button may ask too, but a
  // purchase already stored as rated is skipped.
  useRatingWhileWaiting()
  // `data` itself must be passed, as its fields are read without a check, though each field may be
  // undefined.
  const { data } = useParams<'CashToAgentIsProcessingScreen'>()
  // `as const` keeps each entry a pair, so the loop below gets an icon and a text with their own
  // types. The list is built on each render, so its texts are read afresh.
  const help = [
    [shareCircleIcon, I18n.confirmPaymentByEnterTheAgentPassword],
    [clockCircleIcon, I18n.youWillReceiveYourPolicyWithin48Hours],
    [phoneCircleIcon, I18n.contactCustomerSupportInCaseYouDonNotReceiveYourPolicyAfter48Hours],
  ] as const
  // `goToPoliciesToCome` can be passed straight to `onPress` because it ignores arguments;
  // `goToPolicies` would take the press event for its parameters.
  return (
    <NoticePage
      picture={clockPerspectiveImg}
      title={I18n.paymentCashIsProcessing}
      answers={[
        { title: I18n.policyInfo, onPress: goToPoliciesToCome },
        { title: I18n.contactHotline, onPress: callHotline },
        { title: `← ${I18n.backToHomeScreen}`, onPress: rateAnd(resetToHome), look: 'plain' },
      ]}
    >
      <PaymentCode code={data.billId} copyTitle={I18n.copyCode} />
      <PaymentInformation title={I18n.paymentAmount} amount={data.cashAmount} extraData={data} />
      <AgentIsCharge name={data.agentName} code={data.agentCode} />
      <View style={styles.help}>
        {help.map(([icon, text]) => (
          <View key={text} style={styles.row}>
            <Picture source={icon} size={32} />
            <Text look="body" style={styles.words}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    </NoticePage>
  )
}

const styles = StyleSheet.create({
  help: { alignSelf: 'stretch', gap: Sizes.Regular, marginTop: Sizes.Regular },
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  words: { flex: 1 },
})
