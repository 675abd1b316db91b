import { Children, useRef, useState, type ComponentRef, type ReactNode } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'

import { SCREEN_WIDTH } from '@/theme'

import { scrolledByKeys } from './scrolledByKeys'

type Slides = ReturnType<typeof useSlides>

/** Which slide of a deck is shown, and the way to another. `position` moves the `PageDots`. */
export function useSlides() {
  const deck = useRef<ComponentRef<typeof ScrollView>>(null)
  const [position] = useState(() => new Animated.Value(0))
  const [index, setIndex] = useState(0)
  // On its way to a slide the deck counts as being there, so that a quick second press leads on.
  const awaited = useRef<number>(undefined)
  return {
    deck,
    position,
    index,
    show(next: number) {
      awaited.current = next
      setIndex(next)
      deck.current?.scrollTo({ x: next * SCREEN_WIDTH, animated: true })
    },
    follow(offset: number) {
      position.setValue(offset / SCREEN_WIDTH)
      const nearest = Math.round(offset / SCREEN_WIDTH)
      if (awaited.current === nearest) awaited.current = undefined
      if (awaited.current === undefined) setIndex(nearest)
    },
    /** A finger has taken the deck. */
    take() {
      awaited.current = undefined
    },
  }
}

/** Slides as wide as the screen, leafed by a finger or by what stands around them. */
export function SlideDeck({ slides, children }: { slides: Slides; children: ReactNode }) {
  const { deck, index, follow, take } = slides
  const [furthest, setFurthest] = useState(index)
  if (index > furthest) setFurthest(index)
  return (
    <ScrollView
      ref={deck}
      {...scrolledByKeys}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScrollBeginDrag={take}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      style={styles.deck}
      contentContainerStyle={styles.row}
    >
      {Children.map(children, (slide, place) => (
        // Nobody waits for the pictures of slides that are further away than the next.
        <View style={styles.slide}>{place <= furthest + 1 && slide}</View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  deck: { width: SCREEN_WIDTH },
  row: { height: '100%' },
  slide: { width: SCREEN_WIDTH, height: '100%' },
})
