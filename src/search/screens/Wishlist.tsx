/*
 * Shows the wished plans from the store, with their count above and a way to remove each. Loading
 * fills the store and the plans are read from there through a selector; the screen itself keeps
 * only whether a load has succeeded. That flag separates a list that is empty from one that
 * couldn’t be had.
 */
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { counterImg, wishlistNoResultImg } from '@/assets/image/search'
import { Cloth, Header, Link, Message, Missing, Picture, Screen, Stack, Text } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { resetToAllProducts } from '@/core/navigation'
import { RootStore, useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { getProductName, PlanSelectors, PlanService, removeWish, type CataloguePlan } from '@/plan'
import { Colors, fit, Sizes } from '@/theme'

import { PlanCard } from '../cards/PlanCard'

/** Loads the list with what it needs of the catalogue, and answers whether both are there. */
async function loadWishes() {
  // Reads the store at each call, because the answer may change while the catalogue loads.
  const hasCatalogue = () => PlanSelectors.rawPlansSelector(RootStore.getState()).length > 0
  // The catalogue comes first and is skipped when it is there already.
  if (!hasCatalogue()) await PlanService.loadCatalogue()
  const { data } = await PlanService.getWishlist()
  // A reply without data, or a catalogue that is still empty, counts as not loaded. Otherwise the
  // user would read that the wishlist is empty when nobody knows.
  return !!data && hasCatalogue()
}

/** The plans that the user wants to come back to. */
export default function WishlistScreenComponent() {
  useLanguage()
  const plans = useRootSelector(PlanSelectors.wishListPlansSelector)
  const [isLoaded, setLoaded] = useState(false)
  // When the load rejects, the flag keeps its value and the error goes on to the caller.
  const load = useCallback(async () => setLoaded(await loadWishes()), [])
  // With plans in the store this only brings them up to date, so a failure is passed over and the
  // known plans stay. Without plans the load is left to Missing, which is rendered in that case.
  useEffectOnce(() => {
    if (plans.length) load().catch(() => {})
  })
  // There are three states: plans are shown whether or not a load has finished; without plans the
  // flag decides between the message for an empty list and another try.
  return (
    <Screen header={<Header />} banner={plans.length > 0 && <WishlistCounter count={plans.length} />}>
      <Stack isFirst>
        {plans.map((plan) => (
          <WishlistItem key={`${plan.productId} ${plan.planId}`} product={plan} />
        ))}
        {!plans.length && (isLoaded ? <WishlistNoResult /> : <Missing load={load} />)}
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

/**
 * Each card has a link with the same title, so its name adds the product, by which the links can
 * be told apart.
 */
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
