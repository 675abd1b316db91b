/*
 * Gives the campaign's pages a common frame: a banner with a picture and a close button, the
 * caller's content and an optional foot. It keeps no state, so closing is wholly up to the
 * caller's onClose.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { renewalLotteryCloseIcon } from '@/assets/image/renewal-lottery'
import { Picture, Press, Screen, type PictureHandle } from '@/components'
import { ClothBand } from '@/components/banners'
import { I18n } from '@/i18n'
import { fit, Sizes } from '@/theme'

interface LotteryPageProps {
  picture: PictureHandle
  /**
   * Goes with the fixed picture width of 315, so it has to follow the proportions of the picture
   * passed.
   */
  height: number
  onClose: () => void
  foot?: ReactNode
  children?: ReactNode
}

/** A page of the campaign, which lies over the app until it is closed. */
export const LotteryPage = ({ picture, height, onClose, foot, children }: LotteryPageProps) => (
  <Screen
    banner={
      <ClothBand ground="Derby" isCentred>
        <Picture source={picture} width={315} height={height} />
        <Press name={I18n.close} onPress={onClose} style={styles.close}>
          <Picture source={renewalLotteryCloseIcon} size={40} />
        </Press>
      </ClothBand>
    }
    isLaidOver
    foot={foot}
    style={styles.page}
  >
    {children}
  </Screen>
)

/**
 * The close button is placed absolutely, so it lies over the banner and doesn't push the picture
 * aside.
 */
const styles = StyleSheet.create({
  page: { gap: Sizes.Medium, paddingTop: Sizes.SemiLarge },
  close: { position: 'absolute', top: fit(42), right: Sizes.Medium },
})
