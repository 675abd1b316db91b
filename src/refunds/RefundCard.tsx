/*
 * Draws one refund with its state, product, amount and channel. viewRefund decides which parts
 * appear. Pressing the head leads to the details, and the button, where there is one, to the form
 * for the bank account. Both go through opening, which fetches the refund before it navigates.
 */
import { Button, Card, DataRow, Press, Rows, Sign } from '@/components'
import { CardHead, LogoBox } from '@/components/cards'
import { getMatchingLanguage } from '@/core/language'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { fmtStringDateTimeToDate } from '@/core/timestamps'
import { I18n } from '@/i18n'
import { tellAs } from '@/review'
import { Sizes } from '@/theme'
import { StyleSheet, View } from 'react-native'

import { viewRefund, type RefundRecord } from './record'
import { RefundStatus } from './RefundStatus'
import { RefundFlowService } from './service'

/**
 * Called during the render with a screen and a refund, it returns the handler that runs on the
 * press.
 */
const opening =
  (screen: 'RefundDetailScreen' | 'InputBankRefundInformationScreen', { ebaoPolicyNo }: RefundRecord) =>
  async () => {
    // The next screen gets the record fetched here, not the one from the list, which may have
    // changed since it was loaded.
    const refund = await RefundFlowService.getCrmRefundFromEbtPolicyNo(ebaoPolicyNo)
    // Without a record the user stays on the list.
    if (refund) globalNavigate(ScreenEnum[screen], { refund })
  }

/** A refund in the list. */
export function RefundCard({ refund }: { refund: RefundRecord }) {
  const { product, policyNo, refundAmount, refundDate } = refund
  // A refund is never both paid and lacking an account, so the date and the button exclude each
  // other. An unpaid partner refund counts as step 3 and shows neither.
  const { lacksAccount, channel, isPaid } = viewRefund(refund)
  return (
    <Card style={styles.card}>
      <Press onPress={opening('RefundDetailScreen', refund)} style={styles.head}>
        <View style={styles.state}>
          <RefundStatus refund={refund} />
          <Sign name="next" />
        </View>
        <CardHead
          start={<LogoBox insurer={product?.insurerKey} />}
          title={getMatchingLanguage(product?.productNameVi, product?.productNameEn)}
          note={`${I18n.policyNumberVi}: ${policyNo ?? ''}`}
        />
      </Press>
      <Rows>
        <DataRow label={I18n.refundAmount} value={tellAs('money', refundAmount)} kind="amount" />
        <DataRow label={I18n.refundChannel} value={channel} />
        {isPaid && <DataRow label={I18n.refundDate} value={fmtStringDateTimeToDate(refundDate)} />}
      </Rows>
      {lacksAccount && (
        <Button
          look="small"
          title={I18n.provideBankInformationAction}
          onPress={opening('InputBankRefundInformationScreen', refund)}
        />
      )}
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { gap: Sizes.Regular },
  head: { gap: Sizes.Regular },
  state: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
