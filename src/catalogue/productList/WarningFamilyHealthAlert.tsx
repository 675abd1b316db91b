/*
 * Shows a dialog that warns of a changed premium and sets two further points apart in a tinted
 * panel below the text. The parent holds its visibility, and the single answer only calls onClose.
 */
import { StyleSheet, View } from 'react-native'

import { warningFamilyHealthImg } from '@/assets/image/home'
import { HtmlText, MessageDialog } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

interface WarningFamilyHealthAlertProps {
  visible: boolean
  onClose: () => void
}

/** Tells that a family's own premium may be higher than the one on the list. */
export function WarningFamilyHealthAlert({ visible, onClose }: WarningFamilyHealthAlertProps) {
  useLanguage()
  // The two points are HTML texts, so they are passed as children through HtmlText and not in the
  // dialog's own text.
  return (
    <MessageDialog
      visible={visible}
      picture={warningFamilyHealthImg}
      title={I18n.thePremiumCouldBeChanged}
      text={I18n.thePremiumCouldBeChangedDesc}
      answers={[{ title: I18n.okIGetIt, onPress: onClose }]}
    >
      <View style={styles.answers}>
        <HtmlText look="body" html={I18n.numberOfMemberInYourPolicy} />
        <HtmlText look="body" html={I18n.ageOfEachInsuredMember} />
      </View>
    </MessageDialog>
  )
}

const styles = StyleSheet.create({
  answers: {
    alignSelf: 'stretch',
    gap: Sizes.Light,
    padding: Sizes.Medium,
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.SeashellOrangePeach,
  },
})
