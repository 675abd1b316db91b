import { use, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'

import { useReducedMotion } from '@/core/hooks'
import { currentRouteName, navigationRef } from '@/core/navigation'

import { Covered } from './modalRule'

const DURATION = 200

export type Fade = ReturnType<typeof useFade>

interface FadeOptions {
  onHidden?: () => void
  /** It keeps nobody from what lies beneath, and fades over the next screen, too. */
  isAside?: boolean
}

/**
 * Lets something come and go softly. It is there from the moment it is shown until it has faded, and `progress`
 * runs from 0 to 1 and back. What gets covered is gone at once: an animation that nobody sees never ends, and while it
 * fades, it would take the keyboard from what covers it. So is what has led to another screen, which could not be used
 * before.
 */
export function useFade(isShown: boolean, { onHidden, isAside }: FadeOptions = {}) {
  const isCovered = use(Covered)
  const isStill = useReducedMotion()
  const [isPresent, setIsPresent] = useState(isShown)
  const [progress] = useState(() => new Animated.Value(0))
  const place = useRef('')
  if (isShown && !isPresent) setIsPresent(true)
  const tell = useEffectEvent(() => onHidden?.())

  useEffect(() => {
    if (!isPresent) return
    const settle = () => {
      if (isShown) return
      setIsPresent(false)
      tell()
    }
    const end = () => {
      progress.setValue(0)
      settle()
    }
    if (isShown) place.current = currentRouteName()
    const isLeft = () => !isShown && !isAside && !!place.current && place.current !== currentRouteName()
    if (isCovered || isLeft()) return end()
    const animation = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: isStill ? 0 : DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    })
    animation.start(({ finished }) => {
      if (finished) settle()
    })
    const stopListening = navigationRef.addListener('state', () => isLeft() && end())
    return () => {
      stopListening()
      animation.stop()
    }
  }, [isShown, isPresent, isCovered, isAside, isStill, progress])

  return { isPresent: isPresent && !isCovered, isLeaving: !isShown, progress }
}
