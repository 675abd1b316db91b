/*
 * Covers the app while a bill is being paid in the e-wallet, and closes only when one of two
 * checks from `../money` gives a truthy answer. One runs by itself when the user returns, the
 * other when the user tries to close the popup. Both take the bill id from the input together with
 * the same payment method, `MomoGw`.
 */
import { StyleSheet, View } from 'react-native'

import { momoLogoImg } from '@/assets/image/payment-logo'
import { CloseButton, CustomsActivityIndicatorComponent, FullScreenModal, Picture, Text } from '@/components'
import { useReturn } from '@/core/hooks'
import { PaymentMethodEnum } from '@/core/paymentMethods'
import { useIsAsked, type QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { leaveBill, lookForMoney } from '../money'

export default function PaymentIsProcessingMomoModal({
  visible,
  input,
  onClose,
}: QuestionProps<'PaymentIsProcessingMomoModal'>) {
  useLanguage()
  const { billId } = input
  // It stays mounted when it is closed, and out of sight while the user proves who they are.
  const isOpen = useIsAsked('PaymentIsProcessingMomoModal')
  // Users who come back by themselves, or in another window, needn't say so.
  useReturn(async () => {
    // `isOpen` is tested first, so a closed but still mounted popup starts no lookup on return. A
    // falsy result leaves the popup up, ready for the next return.
    if (isOpen && (await lookForMoney(billId, PaymentMethodEnum.MomoGw))) onClose()
  })

  // The close button and the modal's own close request both come here, so neither closes the popup
  // directly. It stays open when `leaveBill` answers falsy.
  const leave = async () => {
    if (await leaveBill(billId, PaymentMethodEnum.MomoGw)) onClose()
  }
  return (
    <FullScreenModal
      visible={visible}
      title={I18n.paymentIsProcessingInMomo}
      onClose={() => void leave()}
      head={
        <View style={styles.head}>
          <CloseButton onPress={() => void leave()} />
        </View>
      }
    >
      <View style={styles.page}>
        <Picture source={momoLogoImg} size={96} />
        <Text look="sectionTitle" center>
          {I18n.paymentIsProcessingInMomo}
        </Text>
        <View style={styles.spinner}>
          <CustomsActivityIndicatorComponent />
        </View>
      </View>
    </FullScreenModal>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-start', padding: Sizes.Medium },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Sizes.Medium, padding: Sizes.Large },
  spinner: { height: Sizes.ExtraWide, alignSelf: 'stretch' },
})
