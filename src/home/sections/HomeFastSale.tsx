/*
 * Shows one fast sale offer at a time and turns the card over when the rotation moves on.
 * `useRotation` says which offer is due, and the card follows half a turn later, when the old face
 * is out of sight.
 */
import { useEffect, useState } from 'react'
import { Animated, Platform, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { requireSignIn } from '@/backend'
import { useRootSelector } from '@/core/state'
import { Colors, fit, Shadows, Sizes } from '@/theme'

import { pressItem } from '../actions'
import { bannerInterval, homeSections } from '../content'
import { useRotation } from '../useRotation'
import { Banner } from './Banner'

/**
 * Made once, outside the component, so that each render passes the same selector.
 */
const selectInterval = bannerInterval('Fast Sale Banner')

/** Offers that end soon, on a card that turns over from one to the next. Nothing when there are none. */
export function HomeFastSale({ style }: { style?: StyleProp<ViewStyle> }) {
  const banners = useRootSelector(homeSections.fastSale) ?? []
  const interval = useRootSelector(selectInterval)
  const index = useRotation(banners.length, interval)
  const { face, turn } = useTurningCard(index)
  // The list may shrink while `face` still points past its end: with face 2 and one banner left,
  // the first one steps in.
  const banner = banners[face] ?? banners[0]
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!banner) return null
  return (
    <Animated.View style={[styles.card, { transform: [{ perspective: 900 }, { rotateY: turn }] }, style]}>
      <Banner banner={banner} onPress={() => requireSignIn() && pressItem(banner)} style={styles.offer} />
    </Animated.View>
  )
}

/**
 * In milliseconds. A full change takes two of these, 360 in all.
 */
const HALF_TURN = 180

/** Turns the card until only its edge is seen, and comes back with the other face. */
function useTurningCard(wanted: number) {
  const [face, setFace] = useState(wanted)
  const [progress] = useState(() => new Animated.Value(0))
  // From offer 0 to 1, progress runs from 0 to 1, which is 90 degrees, then jumps to -1 as the
  // face changes. The effect runs again, now with `face` equal to `wanted`, and turns from -90
  // degrees back to 0.
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: face === wanted ? 0 : 1,
      duration: HALF_TURN,
      useNativeDriver: Platform.OS !== 'web',
    })
    animation.start(({ finished }) => {
      // A stopped animation reports `finished` as false. Without this check the face would change
      // while the card can still be seen.
      if (!finished || face === wanted) return
      progress.setValue(-1)
      setFace(wanted)
    })
    return () => animation.stop()
  }, [face, wanted, progress])
  return {
    face,
    turn: progress.interpolate({ inputRange: [-1, 1], outputRange: ['-90deg', '90deg'] }),
  }
}

/**
 * The offer clips its picture to the round corners, not the card, whose shadow could be cut off
 * with it.
 */
const styles = StyleSheet.create({
  card: { height: fit(96), borderRadius: Sizes.SemiLarge, ...Shadows.card },
  offer: { flex: 1, borderRadius: Sizes.SemiLarge, overflow: 'hidden', backgroundColor: Colors.Derby },
})
