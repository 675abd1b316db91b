/*
 * Shows a guest what an account is good for and offers two answers. Signing up prepares the way
 * back to the plan last looked at, closes the sheet and opens the login screen; leaving only
 * closes it.
 */
import { StyleSheet, View } from 'react-native'

import { warningGuest } from '@/assets/image/home'
import { OfflineSettingSelector } from '@/backend'
import { Button, CustomBottomSheet, Picture, Text } from '@/components'
import { DOT_CIRCLE_TEXT } from '@/core/constants'
import { resetNavigation, ScreenEnum, type PopupProps } from '@/core/navigation'
import { RootStore } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { handleCreateLinking } from '../returnLink'

/** Invites a guest who tried something that needs an account. */
export default function WarningGuest({ visible, onClose }: PopupProps) {
  useLanguage()
  const signIn = () => {
    // The last session state is read when the button is pressed, since nothing on the sheet
    // depends on it. If that session did not start from a plan's details, no link is made and the
    // guest just signs in.
    handleCreateLinking(OfflineSettingSelector.lastSessionStateSelector(RootStore.getState()))
    onClose()
    resetNavigation(ScreenEnum.LogIn)
  }
  // Built at each render, so that the texts follow the language. Each text is also the key of its
  // row, so no two may be the same.
  const benefits = [
    I18n.saveYourProgressToGetCoveredFaster,
    I18n.comparePoliciesToFindTheBestOffer,
    I18n.exclusiveProductsMatchingYourNeeds,
    I18n.manageAllYourPoliciesInOnePlace,
  ]
  return (
    <CustomBottomSheet name={I18n.signInToAccessAllFeatures} visible={visible} onClose={onClose}>
      <View style={styles.page}>
        <Picture source={warningGuest} size={150} />
        <Text look="sectionTitle" center>
          {I18n.signInToAccessAllFeatures}
        </Text>
        <View style={styles.benefits}>
          {benefits.map((benefit) => (
            <View key={benefit} style={styles.benefit}>
              <Text look="tag" tone="link" aria-hidden>
                {DOT_CIRCLE_TEXT}
              </Text>
              <Text look="body" style={styles.words}>
                {benefit}
              </Text>
            </View>
          ))}
        </View>
        <View style={styles.answers}>
          <Button title={I18n.signUpNow} onPress={signIn} />
          <Button look="plain" title={I18n.exits} onPress={onClose} />
        </View>
      </View>
    </CustomBottomSheet>
  )
}

/**
 * The words take the width that the dot leaves, so a long benefit wraps beside it. The baseline
 * keeps the dot level with the first line.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: Sizes.Medium },
  benefits: { alignSelf: 'stretch', gap: Sizes.Light },
  benefit: { flexDirection: 'row', alignItems: 'baseline', gap: Sizes.Regular },
  words: { flex: 1 },
  answers: { alignSelf: 'stretch', marginTop: Sizes.Light },
})
