import { useState, type ReactNode } from 'react'
import {
  Animated,
  PanResponder,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type LayoutRectangle,
  type ViewProps,
} from 'react-native'

const LARGEST = 5
/** To which a double tap brings it closer. */
const CLOSER = 2.5
/** In milliseconds: how soon the second tap must follow. */
const DOUBLE_TAP = 300
/** In points: a finger that moves less rests. */
const REST = 8

interface Place {
  scale: number
  x: number
  y: number
}
const whole: Place = { scale: 1, x: 0, y: 0 }

const within = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most)

/** What the fingers hold: the point between them, and how far they are apart. */
function gripOf({ nativeEvent: { touches } }: GestureResponderEvent) {
  const [one, other = one] = touches
  if (!one || !other) return undefined
  return {
    count: Math.min(touches.length, 2),
    x: (one.pageX + other.pageX) / 2,
    y: (one.pageY + other.pageY) / 2,
    span: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
  }
}

function createZoom() {
  const values = { scale: new Animated.Value(1), x: new Animated.Value(0), y: new Animated.Value(0) }
  let place = whole
  let box: Pick<LayoutRectangle, 'width' | 'height'> = { width: 0, height: 0 }
  let grip: ReturnType<typeof gripOf>
  let tapped = 0

  /** No further than to the edge of what is shown. */
  function moveTo({ scale: wanted, x, y }: Place) {
    const scale = within(wanted, 1, LARGEST)
    const [right, bottom] = [(box.width * (scale - 1)) / 2, (box.height * (scale - 1)) / 2]
    place = { scale, x: within(x, -right, right), y: within(y, -bottom, bottom) }
    values.scale.setValue(place.scale)
    values.x.setValue(place.x)
    values.y.setValue(place.y)
  }
  const magnify = (factor: number) => moveTo({ ...place, scale: place.scale * factor })

  function tap() {
    const now = Date.now()
    const isSecond = now - tapped < DOUBLE_TAP
    tapped = isSecond ? 0 : now
    if (isSecond) moveTo(place.scale > 1 ? whole : { ...whole, scale: CLOSER })
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant(event) {
      grip = gripOf(event)
    },
    onPanResponderMove(event) {
      const next = gripOf(event)
      // Another finger has come or gone: what they hold now counts from here.
      if (next && grip?.count === next.count) {
        const factor = next.count > 1 && grip.span > 0 ? next.span / grip.span : 1
        moveTo({
          scale: place.scale * factor,
          x: place.x * factor + next.x - grip.x,
          y: place.y * factor + next.y - grip.y,
        })
      }
      grip = next
    },
    onPanResponderRelease(_, { dx, dy }) {
      if (Math.hypot(dx, dy) < REST) tap()
    },
  })

  return {
    style: { transform: [{ translateX: values.x }, { translateY: values.y }, { scale: values.scale }] },
    handlers: {
      ...panHandlers,
      onLayout({ nativeEvent: { layout } }) {
        box = layout
      },
      // Only browsers have one.
      onWheel: ({ deltaY }: { deltaY: number }) => magnify(deltaY < 0 ? 1.15 : 1 / 1.15),
    } as ViewProps,
  }
}

/** Fills its place and can be looked at closely: with two fingers, a double tap or the wheel. */
export function Zoomable({ children }: { children: ReactNode }) {
  const [{ style, handlers }] = useState(createZoom)
  return (
    <View {...handlers} style={styles.frame}>
      <Animated.View style={[styles.content, style]}>{children}</Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
})
