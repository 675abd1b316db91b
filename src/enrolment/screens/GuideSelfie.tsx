/*
 * Explains in three numbered tips how to take a good selfie, before the camera is used. The page
 * takes no picture itself: it reports to the selfie guide whether the customer wants to go on, and
 * returns to the page before. That report is made by the button with true and by unmounting with
 * false.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { selfieImg } from '@/assets/image/lady-first'
import { Button, Disc, Header, Picture, Screen, Text } from '@/components'
import { globalGoBack } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

import { leaveSelfieGuide } from '../identity/selfieGuide'

/**
 * Each pair holds the text keys of a title and its explanation. The order gives the numbers 1 to
 * 3, and the title also serves as the React key, so it must be unique. Without `as const` the keys
 * would be plain strings and could not index I18n by type.
 */
const tips = [
  ['keepFaceInBox', 'pleaseNotWearAHat'],
  ['pleaseChooseLocationLight', 'avoidLocationsThatAreTooBrightOrTooDark'],
  ['chooseTheFrontFaceAngle', 'takeTheBestPictureInFrontOfyou'],
] as const

function takePicture() {
  // Must come before going back: that unmounts the page, and its cleanup then reports false.
  leaveSelfieGuide(true)
  globalGoBack()
}

/** How a selfie succeeds. */
export default function GuideSelfieScreen() {
  useLanguage()
  // The effect does nothing but return its cleanup, so leaving by any other way, such as the
  // header, is reported as well.
  useEffect(() => () => leaveSelfieGuide(false), [])
  return (
    <Screen
      header={<Header />}
      foot={
        <>
          <Button title={I18n.captureVi} onPress={takePicture} />
          <Text look="note" center>
            {I18n.youNeedToGrantCameraAccessToStartShooting}
          </Text>
        </>
      }
    >
      <View style={styles.head}>
        <Text look="pageTitle" center role="heading">
          {I18n.faceCapture}
        </Text>
        <Text look="body" center>
          {I18n.pictureUseForInsured}
        </Text>
        <Picture source={selfieImg} size={176} />
      </View>
      <View style={styles.tips}>
        {tips.map(([title, text], index) => (
          <View key={title} style={styles.tip}>
            <Disc color={Colors.Orange}>
              <Text look="tag" bold white>
                {index + 1}
              </Text>
            </Disc>
            <View style={styles.words}>
              <Text look="name">{I18n[title]}</Text>
              <Text look="note">{I18n[text]}</Text>
            </View>
          </View>
        ))}
      </View>
    </Screen>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: Sizes.Regular, marginTop: Sizes.SemiLarge },
  tips: { gap: Sizes.Medium, marginTop: Sizes.SemiLarge },
  tip: { flexDirection: 'row', gap: Sizes.RegularNext },
  words: { flex: 1 },
})
