import { StyleSheet, View } from 'react-native'

import { counterImg, wishlistNoResultImg } from '@/assets/image/search'
import { PlanCard } from '@/catalogue'
import { Cloth, Header, Link, Message, Missing, Picture, Screen, Stack, Text } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { resetToAllProducts } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { getProductName, PlanSelectors, PlanService, removeWish, type CataloguePlan } from '@/plan'
import { Colors, fit, Sizes } from '@/theme'

/** The plans that the user wants to come back to. */
export default function WishlistScreenComponent() {
  useLanguage()
  const plans = useRootSelector(PlanSelectors.wishListPlansSelector)
  const hasCatalogue = useRootSelector(PlanSelectors.rawPlansSelector).length > 0
  useEffectOnce(() => {
    PlanService.getWishlist().catch(() => {})
  })
  return (
    <Screen header={<Header />} banner={plans.length > 0 && <WishlistCounter count={plans.length} />}>
      <Stack isFirst>
        {plans.map((plan) => (
          <WishlistItem key={`${plan.productId} ${plan.planId}`} product={plan} />
        ))}
        {!hasCatalogue && <Missing load={PlanService.loadCatalogue} />}
        {hasCatalogue && !plans.length && <WishlistNoResult />}
      </Stack>
    </Screen>
  )
}

const WishlistCounter = ({ count }: { count: number }) => (
  <View style={styles.counter}>
    <Cloth ground="Derby" fades />
    <View style={styles.words}>
      <Text look="pageTitle">{I18n.wishlistMainTitle}</Text>
      <Text look="body">
        {I18n.wishlistItemYouHave}
        <Text bold>{count}</Text>
        {I18n.wishlistItemCount}
      </Text>
    </View>
    <Picture source={counterImg} size={110} />
  </View>
)

const WishlistNoResult = () => (
  <Message
    picture={wishlistNoResultImg}
    title={I18n.wishlistIsEmpty}
    text={I18n.wishlistDescEmpty}
    answers={[{ title: I18n.exploreNow, onPress: resetToAllProducts }]}
  />
)

const WishlistItem = ({ product }: { product: CataloguePlan }) => (
  <PlanCard
    plan={product}
    variant="wished"
    end={
      <Link
        isSmall
        sign="bin"
        title={I18n.remove}
        name={`${I18n.remove} ${getProductName(product)}`}
        onPress={() => void removeWish(product)}
      />
    }
  />
)

const styles = StyleSheet.create({
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Sizes.Medium,
    minHeight: fit(126),
    backgroundColor: Colors.Derby,
  },
  words: { flex: 1 },
})
