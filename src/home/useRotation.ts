import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'

import { useReducedMotion } from '@/core/hooks'

interface Turns {
  count: number
  /** Milliseconds for which each shows, whoever turned to it. */
  interval: number
  index: number
  turnTo: (index: number) => void
  /** The user looks at what is shown, or is about to turn it. */
  isHeld?: boolean
}

/** Turns from each of `count` things to the next, and round again. It rests while the screen is left. */
export function useTurns({ count, interval, index, turnTo, isHeld }: Turns) {
  const isFocused = useIsFocused()
  const isStill = useReducedMotion() || isHeld || !isFocused
  const turn = useEffectEvent(turnTo)
  useEffect(() => {
    if (count < 2 || isStill) return
    const timer = setInterval(() => turn((index + 1) % count), interval)
    return () => clearInterval(timer)
  }, [count, interval, index, isStill])
}

/** Which of `count` things has its turn. */
export function useRotation(count: number, interval: number) {
  const [reached, turnTo] = useState(0)
  const index = reached < count ? reached : 0
  useTurns({ count, interval, index, turnTo })
  return index
}
