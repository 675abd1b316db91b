import { useRef, useState } from 'react'
import { Animated, FlatList, StyleSheet, View } from 'react-native'

import { PageDots } from '@/components'
import { useRootSelector } from '@/core/state'
import { SearchSettingService } from '@/search'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'
import { fit, SCREEN_WIDTH } from '@/theme'

import { pressItem } from '../actions'
import { bannerInterval, homeSections } from '../content'
import type { HomeItem } from '../layout'
import { useRotation } from '../useRotation'
import { Banner } from './Banner'

const HERO_HEIGHT = SCREEN_WIDTH * 0.76616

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

const selectInterval = bannerInterval('Hero Banner')

/** Large banners, one after the other. */
export function HomeHeroBanner() {
  const banners = useRootSelector(homeSections.heroBanners) ?? []
  const interval = useRootSelector(selectInterval)
  const list = useRef<FlatList<HomeItem>>(null)
  const [position] = useState(() => new Animated.Value(0))
  const { setIndex, setIsHeld } = useRotation(banners.length, interval, (index) =>
    list.current?.scrollToOffset({ offset: index * SCREEN_WIDTH }),
  )

  return (
    <View style={styles.band}>
      <FlatList
        ref={list}
        data={banners}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Banner banner={item} onPress={() => press(item)} style={styles.page} />}
        getItemLayout={(_, index) => ({ index, length: SCREEN_WIDTH, offset: index * SCREEN_WIDTH })}
        initialNumToRender={1}
        windowSize={3}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onTouchStart={() => setIsHeld(true)}
        onTouchEnd={() => setIsHeld(false)}
        onTouchCancel={() => setIsHeld(false)}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          position.setValue(contentOffset.x / SCREEN_WIDTH)
          setIndex(Math.round(contentOffset.x / SCREEN_WIDTH))
        }}
      />
      <PageDots count={banners.length} position={position} look="picture" style={styles.dots} />
    </View>
  )
}

const styles = StyleSheet.create({
  band: { height: HERO_HEIGHT },
  page: { width: SCREEN_WIDTH, height: HERO_HEIGHT },
  dots: { position: 'absolute', bottom: fit(36), alignSelf: 'center', pointerEvents: 'none' },
})
