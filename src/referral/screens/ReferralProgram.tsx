/*
 * Shows the user's referral code, the figures earned with it and the invited friends, with a
 * button that shares the invitation. The programme is kept in the screen's own state, while the
 * sort order comes from shared state, and the list is derived from both. Nothing here loads on
 * mounting: load is handed to Missing, which is drawn while there is no programme. Once there is
 * one, the header shows either the figures or, without friends, the guide. Each card gets refresh,
 * which fetches the programme anew.
 */
import { useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import {
  howToGetRewardBanner,
  numberOfSharesIcon,
  referralProgramHeader,
  rewardedVouchersIcon,
  successPurchaseIcon,
} from '@/assets/image/referral-program'
import { OfflineSettingSelector, shareText } from '@/backend'
import {
  Button,
  Card,
  Columns,
  FieldInfo,
  Header,
  List,
  Missing,
  Picture,
  Screen,
  SectionTitle,
  SupportPill,
  Text,
} from '@/components'
import { PageBanner } from '@/components/banners'
import { callHotline, copyToClipboard } from '@/core/links'
import { askUser } from '@/core/questions'
import { useRootSelector } from '@/core/state'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { ReferralProgramCard } from '../components/ReferralProgramCard'
import { ReferralProgramGuide } from '../components/ReferralProgramGuide'
import { inOrder, selectOrder } from '../order'
import { invitationText, MGMFlowService, type Invitation, type ReferralProgram } from '../programme'

/**
 * A function rather than a constant, so that the titles are read from I18n at each render. The
 * backend may send null for referrerData; each number is then undefined and is drawn as 0.
 */
const figuresOf = ({ referrerData: user }: ReferralProgram) => [
  { title: I18n.numberOfShares, source: numberOfSharesIcon, number: user?.sharedCount },
  { title: I18n.successfulPurchases, source: successPurchaseIcon, number: user?.purchaseCount },
  { title: I18n.rewardedVouchers, source: rewardedVouchersIcon, number: user?.rewardCount },
]

/**
 * Builds one HTML string: a bold heading with its text on the next line, and an empty line between
 * the three parts.
 */
const explanation = () =>
  [
    [I18n.tooltipRPHeading1, I18n.tooltipRPSubHeading1],
    [I18n.tooltipRPHeading2, I18n.tooltipRPSubHeading2],
    [I18n.tooltipRPHeading3, I18n.tooltipRPSubHeading3],
  ]
    .map(([heading = '', text]) => `${bold(heading)}<br>${text}`)
    .join('<br><br>')
/**
 * Invitations carry no id, so the phone number and the creation time together tell them apart. The
 * pair has to be unique within the list.
 */
const keyOf = ({ referralMobileNumber, created }: Invitation) => `${referralMobileNumber}/${created}`

/**
 * Drawn only for a code that is not empty, so there is always something to copy.
 */
const Code = ({ code }: { code: string }) => (
  <Card style={styles.code}>
    <View style={styles.words}>
      <Text look="note">{I18n.myReferralCode}</Text>
      <Text look="pageTitle">{code}</Text>
    </View>
    <Button look="smallSecond" title={I18n.copyReferral} onPress={() => void copyToClipboard(code)} />
  </Card>
)

/**
 * Drawn only when there is at least one invitation, so the count in the last title is never 0. The
 * figures are keyed by their titles, which must therefore differ.
 */
const Achieved = ({ programme }: { programme: ReferralProgram }) => (
  <>
    <SectionTitle
      title={I18n.highlightNumbers}
      end={<FieldInfo label={I18n.highlightNumbers} info={explanation()} />}
    />
    <Card>
      <Columns isParted>
        {figuresOf(programme).map(({ title, source, number }) => (
          <View key={title} style={styles.figure}>
            <Picture source={source} size={48} />
            <Text look="note" center>
              {title}
            </Text>
            <Text look="stage">{number ?? 0}</Text>
          </View>
        ))}
      </Columns>
    </Card>
    <Card
      name={I18n.howToGetRewards}
      onPress={() => void askUser('PopupReferralProgramGuide')}
      style={styles.guide}
    >
      <Picture source={howToGetRewardBanner} size={56} />
      <Text look="name">{I18n.howToGetRewards}</Text>
    </Card>
    <SectionTitle title={fill(I18n.myInvitations, { '{n}': programme.referralData.length })} />
  </>
)

/** Friends whom the user has brought, and what they have earned. */
export default function ReferralProgramScreen() {
  useLanguage()
  // Undefined means that nothing has been loaded yet, which differs from a programme without
  // friends: the first disables sharing and draws Missing, the second allows sharing and draws the
  // guide.
  const [programme, setProgramme] = useState<ReferralProgram>()
  // A template: invitationText replaces its [deepLink] and [referralCode] when the user shares.
  const words = useRootSelector(OfflineSettingSelector.mgmContentShareSelector)
  const load = useCallback(async () => {
    const loaded = await MGMFlowService.getReferralProgram()
    // A load that brings no data leaves the former programme in place, so a failed refresh does
    // not empty the screen.
    if (loaded) setProgramme(loaded)
  }, [])
  // Drops the promise, so that cards get a plain callback that returns nothing.
  const refresh = useCallback(() => void load(), [load])

  const code = programme?.referrerData?.referralCode
  const order = useRootSelector(selectOrder)
  // Sorts again only when the programme or the order changes. Before the first load the list is
  // empty, yet its header is still drawn.
  const invitations = useMemo(() => inOrder(programme?.referralData ?? [], order), [programme, order])
  return (
    <Screen
      isStill
      header={<Header fades end={<SupportPill onPress={() => void callHotline()} />} />}
      bar={
        <Button
          title={I18n.shareMyReferralCode}
          disabled={!programme}
          onPress={() => void shareText(invitationText(words, code))}
        />
      }
    >
      <List
        data={invitations}
        keyExtractor={keyOf}
        renderItem={({ item }) => <ReferralProgramCard invitation={item} onRefreshData={refresh} />}
        initialNumToRender={6}
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <>
            <View style={styles.banner}>
              <PageBanner picture={referralProgramHeader} title={I18n.inviteYourFriendsGetRewards} />
            </View>
            {code ? <Code code={code} /> : null}
            {!programme && <Missing load={load} />}
            {programme && invitations.length > 0 && <Achieved programme={programme} />}
            {programme && !invitations.length && (
              <Card style={styles.inline}>
                <ReferralProgramGuide />
              </Card>
            )}
          </>
        }
      />
    </Screen>
  )
}

/**
 * The banner's negative margin cancels the page's side padding, so that the picture reaches both
 * edges of the list.
 */
const styles = StyleSheet.create({
  page: { gap: Sizes.Regular, paddingHorizontal: Sizes.Medium, paddingBottom: Sizes.Large },
  banner: { marginHorizontal: -Sizes.Medium },
  code: { flexDirection: 'row', alignItems: 'center', marginTop: Sizes.Medium },
  words: { flex: 1 },
  figure: { alignItems: 'center', gap: Sizes.ExtraLight },
  guide: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular, marginTop: Sizes.Medium },
  inline: { marginTop: Sizes.Medium },
})
