/*
 * Offers the first gift in the stored list, with the plan it stands for shown at its old premium
 * struck through and a price of zero. The list comes from the root state, and the plan is looked
 * up from the ids in the gift. Without a matching plan the modal stays hidden, even when it is
 * asked to be visible. Taking the gift closes the popup, reloads the list and opens the plan's
 * details, while the other ways out just close it.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { giftBoxImg } from '@/assets/image/gift-box'
import { OfflineSettingSelector } from '@/backend'
import { Card, CloseButton, FullScreenModal, Message, Tag, Text } from '@/components'
import { LogoBox } from '@/components/cards'
import { fmtDong } from '@/core/amount'
import type { PopupProps } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { steps } from '@/core/steps'
import { cookStringDateTimeToStringTime } from '@/core/timestamps'
import { I18n, useLanguage } from '@/i18n'
import { getPlanName, getProductName, PlanService, showPlanDetail, type GiftOffer } from '@/plan'
import { Sizes } from '@/theme'

import { rateAnd } from '../rating'

/** A plan that comes for free. */
export default function GiftScreen({ visible, onClose }: PopupProps) {
  useLanguage()
  const { listItemB1G1, isShowRating } = useRootSelector(OfflineSettingSelector.popupGiftScreenSelector)
  // The cast adds `undefined` to the type because the list can be empty, in which case index 0
  // holds nothing. The optional chaining below depends on that. Further gifts in the list are
  // ignored here.
  const gift = listItemB1G1[0] as GiftOffer | undefined
  // `getPlanId` and `getProductId` are read as plain values, not called. With no gift both are
  // undefined, and what comes back decides through `!!plan` whether the modal shows at all.
  const plan = PlanService.getPlanById(gift?.getPlanId, gift?.getProductId)

  // When `isShowRating` is set, this runs through `rateAnd`, which starts the rating request and
  // calls this at once without waiting for it. The reload isn't awaited either. The details still
  // open for the plan that was on show, since `plan` is held from this render and a new list can't
  // change it.
  function take() {
    onClose()
    void steps.getAllItemB1G1()
    if (plan) void showPlanDetail(plan)
  }

  const title = I18n.congratulationYouHadReceivedAPromotionCode
  return (
    <FullScreenModal
      visible={visible && !!plan}
      title={title}
      onClose={onClose}
      head={
        <View style={styles.head}>
          <CloseButton onPress={onClose} />
        </View>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Message
          picture={giftBoxImg}
          title={title}
          text={I18n.youGotACodeFor100Off}
          answers={[
            { title: I18n.getItNow, onPress: isShowRating ? rateAnd(take) : take },
            { title: I18n.maybeLater, onPress: onClose },
          ]}
        >
          <Card style={styles.card}>
            <Text look="note">{I18n.insurancePolicy}</Text>
            <View style={styles.row}>
              <LogoBox insurer={plan?.insurerKey} productId={plan?.productId} />
              <View style={styles.words}>
                <Text look="name">{getProductName(plan)}</Text>
                <Text look="note">{getPlanName(plan)}</Text>
              </View>
              <View style={styles.price}>
                <Text look="note">{I18n.premium}</Text>
                <View style={styles.row}>
                  <Tag look="discount" title="-100%" />
                  <Text look="note" decorationLine="line-through">
                    {fmtDong(plan?.premium ?? 0)}
                  </Text>
                </View>
                <Text look="total">{fmtDong(0)}</Text>
              </View>
            </View>
            <Text look="note">{I18n.thePromotionIsOnlyValidUntil}</Text>
            <Text look="name">
              {cookStringDateTimeToStringTime(gift?.expireDate as string | undefined) || '--'}
            </Text>
            <Text look="note">{I18n.afterThisTimeThePolicyWillExpire}</Text>
          </Card>
          <Text look="note">{I18n.theCampaignMayBeEndedSooner}</Text>
        </Message>
      </ScrollView>
    </FullScreenModal>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-end', padding: Sizes.Medium },
  page: { paddingHorizontal: Sizes.Medium, paddingBottom: Sizes.Large },
  card: { alignSelf: 'stretch', gap: Sizes.Light },
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Light },
  words: { flex: 1 },
  price: { alignItems: 'flex-end' },
})
