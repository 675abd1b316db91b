import { useState, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

import { usePan } from '@/components'
import { useReducedMotion } from '@/core/hooks'
import { fit } from '@/theme'

interface CarouselProps {
  count: number
  /** The item that stands in front at the beginning. */
  first?: number
  onFront: (index: number) => void
  /** Told while a finger is on it, so that the page around it keeps still. */
  onHold?: (isHeld: boolean) => void
  /** Items lie in a pile; else they stand in a row. */
  isPile?: boolean
  width: number
  height: number
  children: (index: number, isInFront: boolean) => ReactNode
}

const wrap = (place: number, count: number) => ((place % count) + count) % count

/** How much of the cards before and after a pile shows. */
const PEEK = fit(19)
/** Far enough for a card of a pile to change places with the next one unseen. */
const ASIDE = 0.62
/** A push this far leads on, as a share of the item. */
const ENOUGH = 0.2

type Position = Animated.Value

function inPile(position: Position, place: number, height: number) {
  const [scale, near] = [0.91, 0.95]
  const rest = (height * (1 - scale)) / 2 + PEEK
  const steps = [place - 1, place - 0.5, place, place + 0.5, place + 1]
  const swap = [place - 0.5, place - 0.499, place + 0.499, place + 0.5]
  const clamped = { extrapolate: 'clamp' } as const
  return {
    zIndex: position.interpolate({ inputRange: swap, outputRange: [0, 1, 1, 0], ...clamped }),
    transform: [
      {
        translateY: position.interpolate({
          inputRange: steps,
          outputRange: [rest, height * ASIDE, 0, -height * ASIDE, -rest],
          ...clamped,
        }),
      },
      {
        scale: position.interpolate({
          inputRange: steps,
          outputRange: [scale, near, 1, near, scale],
          ...clamped,
        }),
      },
    ],
  }
}

const inRow = (position: Position, place: number, width: number) => ({
  transform: [
    {
      translateX: position.interpolate({
        inputRange: [place - 1, place + 1],
        outputRange: [width, -width],
      }),
    },
    {
      scale: position.interpolate({
        inputRange: [place - 1, place, place + 1],
        outputRange: [0.95, 1, 0.95],
        extrapolate: 'clamp' as const,
      }),
    },
  ],
})

/** Items that follow each other without an end. Only the one in front and its neighbours are drawn. */
export function Carousel({
  count,
  first = 0,
  onFront,
  onHold,
  isPile = false,
  width,
  height,
  children,
}: CarouselProps) {
  const [front, setFront] = useState(first)
  const [position] = useState(() => new Animated.Value(first))
  const [isPushed, setPushed] = useState(false)
  const isStill = useReducedMotion()
  const size = isPile ? height : width

  function settle(next: number) {
    setPushed(false)
    if (next !== front) {
      setFront(next)
      onFront(wrap(next, count))
    }
    // The pile changes its order on the way, which phones do in JavaScript only.
    if (isStill) position.setValue(next)
    else Animated.spring(position, { toValue: next, useNativeDriver: false, bounciness: 2 }).start()
  }
  const pushOf = ({ dx, dy }: { dx: number; dy: number }) => -(isPile ? dy : dx) / size
  const panHandlers = usePan({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => {
      const [along, across] = isPile ? [dy, dx] : [dx, dy]
      return count > 1 && Math.abs(along) > 6 && Math.abs(along) > Math.abs(across)
    },
    onPanResponderGrant: () => setPushed(true),
    onPanResponderMove: (_, push) => position.setValue(front + Math.max(-1, Math.min(1, pushOf(push)))),
    onPanResponderRelease(_, push) {
      const way = pushOf(push)
      settle(front + (Math.abs(way) > ENOUGH ? Math.sign(way) : 0))
    },
    onPanResponderTerminate: () => settle(front),
    onPanResponderTerminationRequest: () => false,
  })

  const places = count > 1 ? [front - 1, front, front + 1] : [front]
  return (
    <View
      {...panHandlers}
      onTouchStart={() => onHold?.(true)}
      onTouchEnd={() => onHold?.(false)}
      onTouchCancel={() => onHold?.(false)}
      style={[styles.frame, { height: height + (isPile ? 2 * PEEK : 0) }]}
    >
      {places.map((place) => (
        <Animated.View
          key={place}
          // Users who can't see the others read the list.
          aria-hidden={place !== front}
          style={[
            styles.item,
            // A push ends on an item without pressing it.
            { width, height, pointerEvents: isPushed ? 'none' : 'auto' },
            isPile ? inPile(position, place, height) : inRow(position, place, width),
          ]}
        >
          {children(wrap(place, count), place === front)}
        </Animated.View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  item: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
})
