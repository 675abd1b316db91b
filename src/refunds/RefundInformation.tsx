/*
 * Shows what is paid back for a cancelled policy, both on the refund's own page and on the
 * policy's page. The two share the rows of facts and of the account, and take from viewRefund what
 * to show, but they follow different rules for the account. The refund's page passes on the record
 * it already holds, while the policy's page fetches the record before it opens another screen.
 */
import { StyleSheet, View } from 'react-native'

import { alertCircleRectangle, bankRefundAddIcon, bankRefundCheckedIcon } from '@/assets/image/refund'
import { Button, Card, DataRow, Link, Picture, Rows, SectionTitle, Stack, Text } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { askUser } from '@/core/questions'
import { fmtStringDateTimeToDate } from '@/core/timestamps'
import { I18n, useLanguage } from '@/i18n'
import { tellAs } from '@/review'
import { Sizes, Tone } from '@/theme'

import { bankNameOf } from './accountFields'
import { viewRefund, type RefundRecord } from './record'
import { RefundStatus } from './RefundStatus'
import type { RefundParams } from './routes'
import { RefundFlowService } from './service'
import { useRefund } from './state'

/**
 * Stands in for account details that are null, undefined or an empty string, which is why the rows
 * use || and not ??.
 */
const NOTHING = '--'

/** The money is there. */
export const RefundComplete = ({ refund }: { refund: RefundRecord }) => (
  <View style={styles.complete}>
    <Picture source={bankRefundCheckedIcon} size={40} />
    <View style={styles.words}>
      <Text look="name" tone="success">
        {I18n.refundComplete}
      </Text>
      <Text look="note">{`${I18n.sentOn} ${fmtStringDateTimeToDate(refund.refundDate)}`}</Text>
      <Link
        isSmall
        title={I18n.whenWillIReceiveMyRefundAmmount.replace('\n', ' ')}
        onPress={() => void askUser('PopupRefundGuide')}
      />
    </View>
  </View>
)

/** Where the money goes, as rows. */
export const accountRows = (refund: RefundRecord) => [
  <DataRow key="bank" label={I18n.BankName} value={bankNameOf(refund) || NOTHING} kind="identity" />,
  viewRefund(refund).isInsurer && (
    <DataRow key="branch" label={I18n.bankBranch} value={refund.bankBranchName || NOTHING} />
  ),
  <DataRow key="number" label={I18n.accountNumber} value={refund.accountNumber || NOTHING} kind="identity" />,
  <DataRow key="holder" label={I18n.accountHolderName} value={refund.accountHolder || NOTHING} />,
]

/**
 * Leaves the way to the form to its caller, since one page navigates at once and the other fetches
 * first.
 */
const AccountRequest = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.request}>
    <View style={styles.note}>
      <Picture source={alertCircleRectangle} size={20} />
      <Text look="label" tone="danger">{`${I18n.noteColon}:`}</Text>
    </View>
    <Text look="note" tone="danger">
      {I18n.noteColonDesc}
    </Text>
    <Button look="soft" icon={bankRefundAddIcon} title={I18n.inputBankAccount} onPress={onPress} />
  </View>
)

/**
 * The rows that both pages begin with. Labels serve as keys, so no two of them may be equal.
 */
function factRows(refund: RefundRecord) {
  const { isPartner, payer } = viewRefund(refund)
  const way = isPartner
    ? I18n.refundAmountWillBeSendViaPaymentPartner
    : I18n.refundAmountWillBeSent + I18n.refundAmountWillBeSendtBy
  // The note loses its first line break together with the spaces before it: "sent \nby" becomes
  // "sent by". A later break would stay, as the pattern has no g flag. The const assertion keeps
  // "amount" a literal type instead of a string.
  const facts = [
    { label: I18n.dateOfCancellation, value: fmtStringDateTimeToDate(refund.cancellationDate) },
    { label: I18n.cancellationReason, value: refund.cancellationReason ?? '' },
    { label: I18n.refundAmount, value: tellAs('money', refund.refundAmount), kind: 'amount' },
    { label: I18n.refundChannel, value: payer, note: way.replace(/\s*\n/, ' ') },
  ] as const
  return facts.map((fact) => <DataRow key={fact.label} {...fact} />)
}

/** What is paid back, on the refund's own page. */
export function RefundInformation({ refund, policy }: RefundParams) {
  // An empty record is at step 1 and has no account, so it gets both the account rows, filled with
  // dashes, and the request. At step 2 only the request is drawn. A partner's refund shows no
  // account rows on this page.
  const { asksForAccount, hasAccountRows, isPartner } = viewRefund(refund)
  return (
    <>
      <SectionTitle title={I18n.refundInformation} />
      <Card isList>
        <Rows>
          {factRows(refund)}
          {hasAccountRows && !isPartner && accountRows(refund)}
          {asksForAccount && (
            <AccountRequest
              onPress={() => globalNavigate(ScreenEnum.InputBankRefundInformationScreen, { refund, policy })}
            />
          )}
        </Rows>
      </Card>
    </>
  )
}

/** The same on the page of a cancelled policy. */
export function PolicyRefundInformation({ policy }: Required<Pick<RefundParams, 'policy'>>) {
  useLanguage()
  // This hook has to run before the early return below, since React needs the same hooks at every
  // render. The empty object stands in when the policy has no refund.
  const refund = useRefund((policy.refundData ?? {}) as RefundRecord)
  if (!policy.refundData) return null
  // This page asks for an account only at step 2, so a policy whose cancellation has no date yet
  // gets no request, unlike on the refund's own page. Account rows are drawn here for partners
  // too, if the record holds a full account or the refund is not yet past step 1.
  const { lacksAccount, hasAccountRows, isPaid } = viewRefund(refund)

  // Looks the refund up by the policy's number and passes the policy along with it. If nothing is
  // found, the press leads nowhere.
  const opening = (screen: 'RefundDetailScreen' | 'InputBankRefundInformationScreen') => async () => {
    const present = await RefundFlowService.getCrmRefundFromEbtPolicyNo(policy.policyNumber)
    if (present) globalNavigate(ScreenEnum[screen], { refund: present, policy })
  }
  return (
    <>
      <SectionTitle title={I18n.refundInformation} />
      <Card>
        <Stack>
          <RefundStatus refund={refund} />
          <Rows>
            {factRows(refund)}
            {hasAccountRows && accountRows(refund)}
            {lacksAccount && <AccountRequest onPress={opening('InputBankRefundInformationScreen')} />}
            {isPaid && <RefundComplete refund={refund} />}
          </Rows>
          <Button
            look="small"
            title={isPaid ? I18n.viewRefundDetail : I18n.checkRefundProgress}
            onPress={opening('RefundDetailScreen')}
          />
        </Stack>
      </Card>
    </>
  )
}

/**
 * The words take the width that the picture leaves, so that long texts wrap beside it.
 */
const styles = StyleSheet.create({
  complete: {
    flexDirection: 'row',
    gap: Sizes.Regular,
    padding: Sizes.Regular,
    borderRadius: Sizes.Regular,
    backgroundColor: Tone.tile,
  },
  words: { flex: 1, gap: Sizes.ExtraLight, alignItems: 'flex-start' },
  request: { gap: Sizes.Regular, paddingVertical: Sizes.Regular },
  note: { flexDirection: 'row', alignItems: 'center', gap: Sizes.ExtraLight },
})
