import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { fullRenewalLotteryBG, renewalLotteryCloseIcon } from '@/assets/image/renewal-lottery'
import { Picture, Press, Screen, type PictureHandle } from '@/components'
import { I18n } from '@/i18n'
import { fit, Sizes } from '@/theme'

interface LotteryPageProps {
  picture: PictureHandle
  height: number
  onClose: () => void
  foot?: ReactNode
  children?: ReactNode
}

/** A page of the campaign, which lies over the app until it is closed. */
export const LotteryPage = ({ picture, height, onClose, foot, children }: LotteryPageProps) => (
  <Screen cloth={fullRenewalLotteryBG} foot={foot} style={styles.page}>
    <View>
      <View style={styles.picture}>
        <Picture source={picture} width={315} height={height} />
      </View>
      <Press name={I18n.close} onPress={onClose} style={styles.close}>
        <Picture source={renewalLotteryCloseIcon} size={40} />
      </Press>
    </View>
    {children}
  </Screen>
)

const styles = StyleSheet.create({
  page: { gap: Sizes.Medium },
  picture: { alignItems: 'center', paddingTop: fit(12) },
  close: { position: 'absolute', top: fit(12), right: 0 },
})
