/*
 * Wraps a list in a browser and calls `onRefresh` when a finger pulls it down far enough from its
 * top. The touch start decides whether the pull counts, moves turn the distance into a share from
 * 0 to 1 that drives the spinner, and the end refreshes only at 1.
 */
import { useRef, useState, type ComponentRef, type ReactNode } from 'react'
import {
  ActivityIndicator,
  Animated,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import type { PullToRefreshProps } from './types'

/** How far the finger pulls before the page is loaded again, and how far the spinner follows it. */
const ENOUGH = 90
const DISC = 40

const finger = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0]

/** Goes into a list's `refreshControl`, which hands over the list itself. */
export function PullToRefresh({
  onRefresh,
  color,
  style,
  children,
}: PullToRefreshProps & { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const frame = useRef<ComponentRef<typeof View>>(null)
  const start = useRef<ReturnType<typeof finger>>(undefined)
  const [pulled] = useState(() => new Animated.Value(0))

  function begin(event: GestureResponderEvent) {
    // The list has to stay the first child of the frame, before the spinner.
    const list = (frame.current as unknown as HTMLElement | null)?.firstElementChild
    // Without a start, `distance` answers 0 for the whole gesture.
    start.current = list?.scrollTop === 0 ? finger(event) : undefined
  }
  function distance(event: GestureResponderEvent) {
    const now = finger(event)
    if (!start.current || !now) return 0
    const down = now.pageY - start.current.pageY
    // Only a pull more downward than sideways counts: 45 down and 10 across gives 0.5, 120 down is
    // cut to 1, and 45 down with 60 across gives 0.
    return down > Math.abs(now.pageX - start.current.pageX) ? Math.min(down / ENOUGH, 1) : 0
  }
  function letGo(event?: GestureResponderEvent) {
    // A cancel brings no event and so never refreshes. The distance is read before the start is
    // cleared, or it would be 0.
    if (event && distance(event) === 1) onRefresh()
    start.current = undefined
    Animated.timing(pulled, { toValue: 0, duration: 300, useNativeDriver: false }).start()
  }

  // The disc moves from -40, just above the frame, to 20.
  const follow = pulled.interpolate({ inputRange: [0, 1], outputRange: [-DISC, DISC / 2] })
  return (
    <View
      ref={frame}
      style={[style, styles.frame]}
      onTouchStart={begin}
      onTouchMove={(event) => pulled.setValue(distance(event))}
      onTouchEnd={letGo}
      onTouchCancel={() => letGo()}
    >
      {children}
      <Animated.View
        aria-hidden
        style={[styles.disc, { opacity: pulled, transform: [{ translateY: follow }] }]}
      >
        <ActivityIndicator color={color} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  // The list's style makes what it is given to scroll; here only the list itself does.
  frame: { overflowX: 'hidden', overflowY: 'hidden' } as ViewStyle,
  disc: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
})
