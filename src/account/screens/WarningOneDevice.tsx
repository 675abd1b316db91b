/*
 * Tells the user that the account can't be used on this device and offers two ways on: a call to
 * the hotline, or the way back to the sign-in. The device id stands on the page itself, where it
 * can be selected by hand or copied with a button.
 */
import { StyleSheet, View } from 'react-native'

import { oneDeviceOneAccountIcon } from '@/assets/image/device'
import { Button, NoticePage, Text, useWayBack } from '@/components'
import { callHotline, copyToClipboard } from '@/core/links'
import { resetNavigation, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { device } from '@/platform/device'
import { Colors, Sizes } from '@/theme'

/**
 * Shared by the back answer and by `useWayBack`, so that both lead to the sign-in and not to
 * different places.
 */
const goBack = () => resetNavigation(ScreenEnum.LogIn)

/** The account lives on another phone. The hotline can move it here, and asks for this phone's id. */
export default function WarningOneDevice() {
  useLanguage()
  useWayBack(goBack)
  return (
    <NoticePage
      picture={oneDeviceOneAccountIcon}
      title={I18n.sorryEachAccountCanOnlyBeUsedOn1FixedDeviceAtTime}
      text={I18n.sorryEachAccountCanOnlyBeUsedOn1FixedDeviceAtTimeDesc}
      answers={[
        { title: I18n.contactHotline, onPress: callHotline },
        { title: I18n.back, onPress: goBack },
      ]}
    >
      <View style={styles.device}>
        <Text look="note">{I18n.deviceID}</Text>
        <Text look="name" selectable>
          {device.uniqueId}
        </Text>
        <Button
          look="smallSecond"
          title={I18n.copyDeviceID}
          onPress={() => void copyToClipboard(device.uniqueId)}
          style={styles.copy}
        />
      </View>
    </NoticePage>
  )
}

/**
 * `stretch` gives the box the full width even where its parent centres its children.
 */
const styles = StyleSheet.create({
  device: {
    alignSelf: 'stretch',
    alignItems: 'center',
    marginTop: Sizes.RegularNext,
    padding: Sizes.Medium,
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.SeashellOrangePeach,
  },
  copy: { marginTop: Sizes.RegularNext },
})
