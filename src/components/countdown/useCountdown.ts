import { useEffect, useId, useState } from 'react'

import { CountdownLocalService, passingWaits } from './waits'

const SECOND = 1000

/**
 * The seconds left of a wait. With a key the wait goes on while the app is closed, and every screen that
 * names the key shares it; without one it begins with the component. Until the end time is read, the whole wait
 * counts as ahead, so that nothing opens too early.
 */
export function useCountdown(seconds: number, key?: string) {
  const ownKey = useId()
  const [left, setLeft] = useState(seconds * SECOND)

  const waits = key === undefined ? passingWaits : CountdownLocalService
  const name = key ?? ownKey
  const longest = seconds * SECOND
  const restart = async () => setLeft(await waits.save(name, longest))

  useEffect(() => {
    let isCurrent = true
    const first = key === undefined ? waits.save(name, longest) : waits.get(name, longest)
    void first.then((milliseconds) => isCurrent && setLeft(milliseconds))
    return () => {
      isCurrent = false
    }
  }, [key, name, waits, longest])

  useEffect(() => {
    if (left === 0) return undefined
    let isCurrent = true
    const untilNext = left % SECOND || SECOND
    const timer = setTimeout(async () => {
      const milliseconds = await waits.get(name, longest)
      if (isCurrent) setLeft(milliseconds)
    }, untilNext)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [left, name, waits, longest])

  return {
    secondsLeft: Math.ceil(left / SECOND),
    restart,
    /** Ends the wait on this screen; its end time stays. */
    stop: () => setLeft(0),
  }
}
