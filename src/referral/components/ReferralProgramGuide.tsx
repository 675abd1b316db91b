/*
 * Lays out the explanation of how rewards are earned, from top to bottom: sharing the code, then
 * receiving the reward. It takes no props and keeps no state. Both parts use `Step` for a picture
 * beside its words, and the second adds the same voucher label that the friends' cards carry.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import {
  referrakGuideStep2,
  referralProgramGiftLogo,
  shareCodeGuideIcon,
} from '@/assets/image/referral-program'
import { HtmlText, Picture, Text, type PictureHandle } from '@/components'
import { I18n, markWords, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { VoucherReferralProgramButton } from './VoucherReferralProgramButton'

/**
 * The picture keeps its fixed size and the words take the remaining width, so long translations
 * wrap beside it.
 */
const Step = ({ icon, children }: { icon: PictureHandle; children: ReactNode }) => (
  <View style={styles.row}>
    <Picture source={icon} size={72} />
    <View style={styles.words}>{children}</View>
  </View>
)

/** How rewards are earned. */
export function ReferralProgramGuide() {
  useLanguage()
  return (
    <View style={styles.guide}>
      <Picture source={referralProgramGiftLogo} width={116} height={98} style={styles.logo} />
      <Text look="sectionTitle" center>
        {I18n.howToGetRewards}
      </Text>
      <Text look="name">{I18n.shareCode}</Text>
      <Step icon={shareCodeGuideIcon}>
        <Text look="body">{I18n.shareReferralCodeToMyFriends}</Text>
      </Step>
      <Text look="name">{I18n.receiveRewards}</Text>
      <Text look="body">{I18n.youWillReceiveThisRewardsWhenYourReferee}</Text>
      <Step icon={referrakGuideStep2}>
        <HtmlText look="body" html={markWords(I18n.rpGuide2Full, [I18n.rpGuide2], { ignoresCase: true })} />
        <VoucherReferralProgramButton />
      </Step>
    </View>
  )
}

/**
 * The column has one gap throughout, so its children need no margins of their own.
 */
const styles = StyleSheet.create({
  guide: { gap: Sizes.Regular },
  logo: { alignSelf: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  words: { flex: 1, gap: Sizes.Light },
})
