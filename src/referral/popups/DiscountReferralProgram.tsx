/*
 * Tells the user of the reward that comes with a referral code, beside the name of the referrer.
 * Both come in the question's input, which getReferralCode fills from the backend's answer when
 * its caller wants the reward shown. The single button calls onClose, and nothing is sent from
 * here.
 */
import { StyleSheet } from 'react-native'

import { discountReferralProgramIcon } from '@/assets/image/referral-program'
import { DataRow, MessageDialog, Picture, Rows, Text } from '@/components'
import { findBy } from '@/core/lists'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'
import { Sizes, Tone } from '@/theme'

/** Only its button closes it. */
export default function PopupDiscountReferralProgram({
  visible,
  input,
  onClose,
}: QuestionProps<'PopupDiscountReferralProgram'>) {
  // The words are read from I18n during the render, so a change of language shows only once this
  // renders again.
  useLanguage()
  // Picks the translation whose locale equals the current language. Without a match the row below
  // gets an undefined value instead of throwing.
  const reward = findBy(input.rewardData.translations, 'locale', I18n.getLanguage())
  return (
    <MessageDialog
      name={I18n.youGetRewardsFromTheReferralProgram}
      visible={visible}
      answers={[{ title: I18n.okIGotItRP, onPress: onClose }]}
    >
      <Picture source={discountReferralProgramIcon} size={156} />
      <Text look="sectionTitle" center>
        {I18n.youGetRewardsFromTheReferralProgram}
      </Text>
      <Rows style={styles.box}>
        <DataRow label={I18n.referrer} value={input.name} kind="identity" />
        <DataRow label={I18n.reward} value={reward?.shortDescription} />
      </Rows>
      <Text look="note" center>
        {I18n.discountReferralProgramNote}
      </Text>
    </MessageDialog>
  )
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    paddingHorizontal: Sizes.RegularNext,
    borderWidth: 1,
    borderColor: Tone.groundLine,
    borderRadius: Sizes.Medium,
  },
})
