import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

/**
 * Goes round `count` things, each of which shows for `interval` milliseconds, whoever turned to it. It rests while the
 * screen is left or something is held. Things that must first be moved to, such as the pages of a list, say how in
 * `turnTo` and set the index as they arrive.
 */
export function useRotation(count: number, interval: number, turnTo?: (index: number) => void) {
  const [reached, setIndex] = useState(0)
  const [isHeld, setIsHeld] = useState(false)
  const isFocused = useIsFocused()
  const index = reached < count ? reached : 0
  const turn = useEffectEvent(turnTo ?? setIndex)

  useEffect(() => {
    if (count < 2 || isHeld || !isFocused) return
    const timer = setInterval(() => turn((index + 1) % count), interval)
    return () => clearInterval(timer)
  }, [count, interval, index, isHeld, isFocused])

  return { index, setIndex, setIsHeld }
}
