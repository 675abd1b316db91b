/*
 * Turns a card over by squeezing its width to nothing, swapping the side and widening it again.
 * The animated value drives the squeeze, while the state decides which face is drawn.
 */
import { useState } from 'react'
import { Animated, Platform } from 'react-native'

import { Press } from '@/components'
import { useReducedMotion } from '@/core/hooks'

import type { PolicyCardRecord } from '../cards'
import { CardBack, CardFront } from './Faces'

/**
 * Milliseconds for each half, so a whole turn takes 280.
 */
const HALF_TURN = 140

/** A card that shows its other side when pressed. */
export function FlipCard({ card, ratio }: { card: PolicyCardRecord; ratio: number }) {
  const [isTurned, setTurned] = useState(false)
  // Made once and kept, so that drawing again doesn't restart the width at 1.
  const [width] = useState(() => new Animated.Value(1))
  const isStill = useReducedMotion()
  const to = (toValue: number) =>
    Animated.timing(width, {
      toValue,
      duration: isStill ? 0 : HALF_TURN,
      useNativeDriver: Platform.OS !== 'web',
    })
  // It is seen from the edge when the sides change.
  const turn = () =>
    to(0).start(() => {
      setTurned(!isTurned)
      to(1).start()
    })
  const Face = isTurned ? CardBack : CardFront
  return (
    <Press onPress={turn}>
      <Animated.View style={{ transform: [{ scaleX: width }] }}>
        <Face card={card} ratio={ratio} />
      </Animated.View>
    </Press>
  )
}
