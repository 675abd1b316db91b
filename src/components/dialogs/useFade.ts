import { use, useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, Platform } from 'react-native'

import { Covered } from './modalRule'

const DURATION = 200

export type Fade = ReturnType<typeof useFade>

/**
 * Lets something come and go softly. It is there from the moment it is shown until it has faded, and `progress`
 * runs from 0 to 1 and back. Between the two it is settled. What gets covered is gone at once: an animation that
 * nobody sees never ends, and while it fades, it would take the keyboard from what covers it.
 */
export function useFade(isShown: boolean, onHidden?: () => void) {
  const isCovered = use(Covered)
  const [isPresent, setIsPresent] = useState(isShown)
  const [hasCome, setHasCome] = useState(false)
  const [progress] = useState(() => new Animated.Value(0))
  if (isShown && !isPresent) setIsPresent(true)
  const tell = useEffectEvent(() => onHidden?.())

  useEffect(() => {
    if (!isPresent) return
    const settle = () => {
      setHasCome(isShown)
      if (isShown) return
      setIsPresent(false)
      tell()
    }
    if (isCovered) {
      progress.setValue(0)
      return settle()
    }
    const animation = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    })
    animation.start(({ finished }) => {
      if (finished) settle()
    })
    return () => animation.stop()
  }, [isShown, isPresent, isCovered, progress])

  return { isPresent: isPresent && !isCovered, isLeaving: !isShown, isSettled: isShown && hasCome, progress }
}
