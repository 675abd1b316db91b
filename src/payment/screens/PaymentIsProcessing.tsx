/*
 * Shows the bill's id as a payment code, with the amount, while the payment is awaited. Two rows
 * lead to the guides for paying with a wallet or in cash, and the buttons change the method or go
 * home. Two hooks run alongside for their effects, as their results aren't used here. The way home
 * is wrapped by rateAnd, which is called on rendering and returns the handler for the press.
 */
import { StyleSheet, View } from 'react-native'

import { clockPerspectiveImg } from '@/assets/image/payment'
import { giveCashLogoImg, paymentOnlineLogoImg } from '@/assets/image/payment-logo'
import { Card, MenuRow, NoticePage, SectionTitle } from '@/components'
import { globalNavigate, resetToHome, ScreenEnum, useParams } from '@/core/navigation'
import { PaymentMethodEnum } from '@/core/paymentMethods'
import { I18n, markWords, useLanguage } from '@/i18n'

import { changeMethod } from '../changeMethod'
import { PaymentCode, PaymentInformation } from '../components/cards'
import { rateAnd, useRatingWhileWaiting } from '../rating'
import { useIssuedPolicy } from '../useIssuedPolicy'

/** The code with which a counter or a wallet takes the money. */
export default function PaymentIsProcessing() {
  useLanguage()
  useIssuedPolicy()
  useRatingWhileWaiting()
  // The page also opens without a bill; the code and the amount are then undefined.
  const { billGenarateResponse: bill = {} } = useParams<'PaymentIsProcessing'>()
  return (
    <NoticePage
      picture={clockPerspectiveImg}
      title={I18n.paymentCashIsProcessing}
      text={markWords(I18n.paymentCashProcessingDesc, [I18n.paymentPartnerPosts])}
      answers={[
        {
          title: I18n.changePaymentMethod,
          // The method named is the one being left, so it has to match the kind of bill shown
          // here.
          onPress: () => void changeMethod(bill.billId, PaymentMethodEnum.Cash),
        },
        { title: I18n.backToHomeEmployee, onPress: rateAnd(resetToHome), look: 'plain' },
      ]}
    >
      <PaymentCode code={bill.billId} copyTitle={I18n.copy} />
      <PaymentInformation title={I18n.paymentAmount} amount={bill.paymentAmount} extraData={bill} isBare />
      <View style={styles.ways}>
        <SectionTitle title={I18n.paymentCodeInstruction} />
        <Card isList>
          <MenuRow
            icon={paymentOnlineLogoImg}
            title={I18n.payWithEWallet}
            note={I18n.enterPaymentCodeInyourEWallet}
            onPress={() => globalNavigate(ScreenEnum.CashPayWithMomoScreen)}
          />
          <MenuRow
            icon={giveCashLogoImg}
            isLast
            title={I18n.payWithCash}
            note={I18n.giveCashToTheSellerAtPOS}
            onPress={() => globalNavigate(ScreenEnum.CashMethodScreen)}
          />
        </Card>
      </View>
    </NoticePage>
  )
}

/**
 * Makes the rows take the full width even where the parent centres its children.
 */
const styles = StyleSheet.create({ ways: { alignSelf: 'stretch' } })
