/*
 * Shows the hero banners of the home layout in a deck that also turns by itself. The state from
 * useSlides is shared: the deck is driven by it, the dots follow its position, and useTurns reads
 * its index and moves it on through show. A touch anywhere on the band holds the turning until the
 * finger lifts or the touch is cancelled.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { PageDots, SlideDeck, useSlides } from '@/components'
import { useRootSelector } from '@/core/state'
import { SearchSettingService } from '@/search'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'
import { fit, SCREEN_WIDTH } from '@/theme'

import { pressItem } from '../actions'
import { bannerInterval, homeSections } from '../content'
import type { HomeItem } from '../layout'
import { useTurns } from '../useRotation'
import { Banner } from './Banner'

/**
 * Height follows width at a fixed ratio: a screen 375 wide gives a band about 287 high.
 */
const HERO_HEIGHT = SCREEN_WIDTH * 0.76616

/**
 * Clears the shortlist first, then reports, then follows the banner's action. A banner without
 * bannerId is not reported but still opens.
 */
function press(banner: HomeItem) {
  SearchSettingService.clearAllAddedItemOnShortlist()
  if (banner.bannerId) {
    setCTCustomEvent(EventNameTrackEnum.HeroBannerClicked, {
      [EventPropsTrackEnum.BannerID]: banner.bannerId,
      [EventPropsTrackEnum.BannerName]: banner.bannerName,
      [EventPropsTrackEnum.BannerType]: banner.bannerType,
      [EventPropsTrackEnum.ImageID]: banner.imageId,
      [EventPropsTrackEnum.ProductID]: banner.productId,
      [EventPropsTrackEnum.ProductNameV2]: banner.productName,
      [EventPropsTrackEnum.PlanID]: banner.planId,
      [EventPropsTrackEnum.PlanName]: banner.planName,
      [EventPropsTrackEnum.ActionType]: banner.actionData?.type,
      [EventPropsTrackEnum.DeepLink]: banner.actionData?.data?.deepLink,
    })
  }
  pressItem(banner)
}

/**
 * Made once outside the component, so that each drawing passes the store the same selector.
 */
const selectInterval = bannerInterval('Hero Banner')

/** Large banners, one after the other. */
export function HomeHeroBanner() {
  // Without banners the count is 0, and useTurns starts no timer below two.
  const banners = useRootSelector(homeSections.heroBanners) ?? []
  const interval = useRootSelector(selectInterval)
  const slides = useSlides()
  const [isHeld, setIsHeld] = useState(false)
  const release = () => setIsHeld(false)
  // The timer depends on the index, so any turn, by hand or by itself, starts a full interval
  // anew.
  useTurns({ count: banners.length, interval, index: slides.index, turnTo: slides.show, isHeld })

  return (
    <View
      onTouchStart={() => setIsHeld(true)}
      onTouchEnd={release}
      onTouchCancel={release}
      style={styles.band}
    >
      <SlideDeck slides={slides}>
        {banners.map((banner, index) => (
          <Banner key={index} banner={banner} onPress={() => press(banner)} style={styles.banner} />
        ))}
      </SlideDeck>
      <PageDots count={banners.length} position={slides.position} look="picture" style={styles.dots} />
    </View>
  )
}

const styles = StyleSheet.create({
  band: { height: HERO_HEIGHT },
  banner: { flex: 1 },
  dots: { position: 'absolute', bottom: fit(36), alignSelf: 'center', pointerEvents: 'none' },
})
