/*
 * Keeps the wish heart and the support pill at the head of the page and, while all benefits are
 * open, hangs a bar with the plan's names below them. The bar reads the same page context as the
 * benefit card, so closing it there folds the benefits and thereby removes the bar itself.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { Header, Picture, Press, SupportPill, Text } from '@/components'
import { LogoBox } from '@/components/cards'
import { circleUpIconImg } from '@/assets/image/icon'
import { I18n, useLanguage } from '@/i18n'
import { WishHeart } from '@/plan'
import { Colors, Shadows, Sizes } from '@/theme'

import { FROM_PLAN_PAGE } from '../purchase'
import { trackWishlisted } from '../tracking'
import { namesOf } from './PlanHead'
import { usePlanPage } from './PlanPage'

/** Stays above the page. */
export const PlanDetailHeader = memo(function PlanDetailHeader() {
  // The component has no props, so `memo` lets it skip its parent's redraws; it still follows
  // changes of the page context.
  const { reference, isFirstGeneration, isWhole } = usePlanPage()
  return (
    <View style={styles.head}>
      <Header
        end={
          <>
            <WishHeart
              plan={reference}
              journey={{ plan: reference, from: FROM_PLAN_PAGE }}
              onAdded={trackWishlisted}
            />
            <SupportPill />
          </>
        }
      />
      {isWhole && !isFirstGeneration && <FloatingHeaderComponent />}
    </View>
  )
})

/** Tells whose benefits these are, while there are too many for one look. */
function FloatingHeaderComponent() {
  useLanguage()
  const page = usePlanPage()
  // Taken from the same function as the plan's head, so both show the same names. An empty plan
  // name draws no second line.
  const names = namesOf(page)
  return (
    <View style={styles.floating}>
      <LogoBox
        insurer={page.listed?.insurerKey ?? page.quote.plan?.CarrierId}
        productId={page.productId}
        shape="small"
      />
      <View style={styles.names}>
        <Text look="name" numberOfLines={1}>
          {names.product}
        </Text>
        {names.plan ? <Text look="note">{names.plan}</Text> : null}
      </View>
      <Press onPress={() => page.setWhole(false)} style={styles.close}>
        <Text look="label">{I18n.hideAllBenefit}</Text>
        <Picture source={circleUpIconImg} />
      </Press>
    </View>
  )
}

/**
 * With `top: '100%'` the bar begins at the lower edge of the head and, being absolute, takes no
 * room and shifts nothing. It therefore lies over the page, and the `zIndex` on `head` keeps
 * content drawn later from covering it.
 */
const styles = StyleSheet.create({
  head: { zIndex: 1 },
  floating: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingVertical: Sizes.Regular,
    paddingHorizontal: Sizes.Medium,
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
  names: { flex: 1 },
  close: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Light },
})
