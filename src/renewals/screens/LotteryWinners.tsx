/*
 * Shows the published picture of the winners over a full background, with a button to close the
 * page and one that calls the hotline. Until a picture is published, only the buttons appear.
 */
import { StyleSheet } from 'react-native'

import { Button, Picture, Press, Screen } from '@/components'
import { fullRenewalLotteryBG, renewalLotteryCloseIcon } from '@/assets/image/renewal-lottery'
import { callHotline, getS3ResourceLink } from '@/core/links'
import { globalGoBack } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { useLotteryWords } from '../lottery/document'

/** A picture of those who have won. */
export default function RenewalLotteryWinnersAnnouncementScreen() {
  useLanguage()
  // Missing words read as an empty string and not as undefined, so the hotline's title needs || to
  // fall back to I18n.
  const words = useLotteryWords()
  // A path for getS3ResourceLink, which makes the address from it.
  const picture = words('winnerAnnouncementUrl')
  return (
    <Screen
      cloth={fullRenewalLotteryBG}
      foot={<Button title={words('contactHotline') || I18n.contactHotline} onPress={callHotline} />}
    >
      <Press name={I18n.close} onPress={globalGoBack} style={styles.close}>
        <Picture source={renewalLotteryCloseIcon} size={40} />
      </Press>
      {picture ? (
        <Picture
          source={{ uri: getS3ResourceLink(picture) }}
          width={351}
          height={615}
          style={styles.picture}
        />
      ) : null}
    </Screen>
  )
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  close: { alignSelf: 'flex-end', marginVertical: Sizes.Regular, minHeight: fit(40) },
})
