/*
 * Draws a plan's promotion tags over the top edge of its card. The store holds links from plans to
 * tags apart from the tags themselves, so the link of this plan is found first and its tags are
 * then looked up among the known ones. Without a link or tags nothing is drawn, and no room is
 * taken either.
 */
import { StyleSheet, View } from 'react-native'

import { giftIcon, quickPurchaseIcon } from '@/assets/image/home'
import { Picture, Text } from '@/components'
import { useRootSelector } from '@/core/state'
import { getListTags, isSamePlan, PlanSelectors, type PlanKey, type PromotionTag } from '@/plan'
import { fit, Sizes } from '@/theme'

/**
 * A tag's iconId is the key here; where it yields undefined, the picture is left out and the name
 * stands alone.
 */
const icons = { gift: giftIcon, quickPurchase: quickPurchaseIcon, none: undefined }

/** The promotions of a plan, hanging from the top edge of its card like cloth labels. */
export function PromotionTags({ plan }: { plan: PlanKey }) {
  const links = useRootSelector(PlanSelectors.productionTagSelector)
  const known = useRootSelector(PlanSelectors.promotionTagSelector)
  const link = links.find((one) => isSamePlan(one, plan))
  const tags = link ? getListTags<PromotionTag>(link.promotionProductTags, known) : []
  if (!tags.length) return null
  return (
    <>
      <View style={styles.room} />
      <View style={styles.strip}>
        {tags.map(({ id, iconId, visualColor, tagNameEn }) => (
          <View
            key={id}
            style={[styles.tag, { backgroundColor: visualColor, maxWidth: `${96 / tags.length}%` }]}
          >
            {icons[iconId] && <Picture source={icons[iconId]} size={16} />}
            <Text look="tag" white numberOfLines={1} style={styles.words}>
              {tagNameEn}
            </Text>
          </View>
        ))}
      </View>
    </>
  )
}

/**
 * The strip is positioned absolutely and takes no height, so room pushes the card's content down
 * in its stead. With pointerEvents none, presses on a tag reach what lies beneath. The tags share
 * 96% of the strip, two getting at most 48% each, which leaves a little for the gaps.
 */
const styles = StyleSheet.create({
  room: { height: fit(11) },
  strip: {
    position: 'absolute',
    top: 0,
    left: Sizes.Medium,
    right: Sizes.Medium,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: Sizes.ExtraLight,
    pointerEvents: 'none',
  },
  tag: {
    height: fit(20),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.ExtraLight,
    paddingHorizontal: Sizes.Light,
    borderBottomLeftRadius: Sizes.Light,
    borderBottomRightRadius: Sizes.Light,
  },
  words: { flexShrink: 1 },
})
