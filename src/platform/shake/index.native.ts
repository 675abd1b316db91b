import { Accelerometer } from 'expo-sensors'

import type { Unsubscribe } from '../listeners'

const INTERVAL = 100
/** In g; a phone in a moving hand stays well below. */
const SHAKEN = 2.2
const REST = 1000

export function subscribeToShake(listener: () => void): Unsubscribe {
  let last = 0
  Accelerometer.setUpdateInterval(INTERVAL)
  const subscription = Accelerometer.addListener(({ x, y, z }) => {
    const isShaken = Math.hypot(x, y, z) > SHAKEN
    if (!isShaken || Date.now() - last < REST) return
    last = Date.now()
    listener()
  })
  return () => subscription.remove()
}
