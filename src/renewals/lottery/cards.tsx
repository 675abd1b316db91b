/*
 * Draws the two cards of the renewal lottery: one shows a code that is in the draw and can mail
 * it, the other offers a policy whose renewal earns a code. Both spread their policy into the same
 * head. The campaign's entry for a renewable policy is matched with the user's own record in the
 * store, because checkRenewal is given that record and not the entry. Mailing ends either in a
 * toast or in reactToFailure.
 */
import { StyleSheet, View } from 'react-native'

import { renewIconImg } from '@/assets/image/signs'
import { orangeMailIcon } from '@/assets/image/claim'
import { reactToFailure, RenewalFlowEnum } from '@/backend'
import { Button, Card, Columns, Tag, Text } from '@/components'
import { CardHead, LogoBox } from '@/components/cards'
import { fmtDong } from '@/core/amount'
import { useRootSelector } from '@/core/state'
import { fmtStringDateTimeToDate } from '@/core/timestamps'
import { showSuccess } from '@/core/toast'
import { I18n } from '@/i18n'
import { PolicySelectors } from '@/policies'
import { Sizes, Tone } from '@/theme'

import type { CampaignRenewal, LotteryPolicy } from '../campaign'
import { sendRenewalLotteryToEmail } from '../campaignRequests'
import { checkRenewal } from '../check'

/**
 * Takes either kind of policy, as it reads only three fields that both have. When the insurer's
 * number is null or empty, the note is initPolicyNumber alone, so the label never stands before
 * nothing.
 */
const Head = ({ insurerId, productName, carrierPolicyNumber }: LotteryPolicy | CampaignRenewal) => {
  const { policyNumber, initPolicyNumber } = I18n.renewalLottery
  return (
    <CardHead
      start={<LogoBox insurer={insurerId} />}
      title={productName ?? ''}
      note={carrierPolicyNumber ? `${policyNumber} ${carrierPolicyNumber}` : initPolicyNumber}
    />
  )
}

async function mail(code: string) {
  const answer = await sendRenewalLotteryToEmail(code)
  // Only an answer with data counts as sent. The return matters: without it a failure would be
  // followed by the success toast.
  if (!answer.data) return reactToFailure(answer, RenewalFlowEnum.SendEmail)
  showSuccess(I18n.sendingEmail)
}

/** A code that takes part in the draw. */
export function RenewalLotteryCodePolicy({ policy }: { policy: LotteryPolicy }) {
  const { yourLotteryCode, expectedDialingDate, sendYourLotteryCodeViaEmail } = I18n.renewalLottery
  return (
    <Card style={styles.card}>
      <Head {...policy} />
      <Text look="note">{yourLotteryCode}</Text>
      <View style={styles.code}>
        <Text look="pageTitle" center tone="link">
          {policy.lotteryCode}
        </Text>
      </View>
      <View style={styles.draw}>
        <Text look="label">{expectedDialingDate}</Text>
        <Tag title={fmtStringDateTimeToDate(policy.estimateDialingDate)} />
      </View>
      <Button
        look="smallSecond"
        icon={orangeMailIcon}
        title={sendYourLotteryCodeViaEmail}
        onPress={() => mail(policy.lotteryCode)}
      />
    </Card>
  )
}

/** The user's own record of a policy, which the campaign names by the insurer's number only. */
function useOwnPolicy(number: string | null | undefined) {
  const policies = useRootSelector(PolicySelectors.policyDataSelector)?.all
  // An empty number must not reach the search: undefined would equal the missing number of some
  // other record, and the first such policy would be taken for this one.
  return number ? policies?.find(({ carrierPolicyNumber }) => carrierPolicyNumber === number) : undefined
}

/** A policy that earns a code when it is renewed. */
export function RenewalLotteryPolicy({ policy }: { policy: CampaignRenewal }) {
  // Undefined while the store has no policies or none with this number. The card is drawn all the
  // same, but its button then does nothing.
  const own = useOwnPolicy(policy.carrierPolicyNumber)
  const { insuredPeriod, to, sumInsured, renew } = I18n.renewalLottery
  // The word in `to` is the whole separator, so any spaces around it have to be part of the
  // translation.
  const period = [policy.insuredPeriodFrom, policy.insuredPeriodTo].map(fmtStringDateTimeToDate).join(to)
  return (
    <Card style={styles.card}>
      <Head {...policy} />
      <Columns isParted>
        <View style={styles.fact}>
          <Text look="label">{insuredPeriod}</Text>
          <Text look="body">{period}</Text>
        </View>
        <View style={styles.fact}>
          <Text look="label">{sumInsured}</Text>
          <Text look="body">{fmtDong(policy.whatYouPay ?? 0)}</Text>
        </View>
      </Columns>
      <Button look="small" icon={renewIconImg} title={renew} onPress={() => own && checkRenewal(own)} />
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { gap: Sizes.Regular },
  code: { padding: Sizes.ExtraLight, borderRadius: Sizes.Regular, backgroundColor: Tone.tile },
  draw: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Sizes.Regular },
  fact: { gap: Sizes.ExtraLight },
})
