import { useEffect, useEffectEvent, useRef, useSyncExternalStore, type DependencyList } from 'react'
import { AppState } from 'react-native'

import { motion } from '@/platform/motion'

const ONCE: DependencyList = []
const TOUCH_LOCK = 1500

/** Runs the effect after the first render; a function that it returns runs on unmount. */
export function useEffectOnce(effect: () => unknown) {
  useEffect(() => {
    const close = effect()
    return typeof close === 'function' ? () => void close() : undefined
  }, ONCE)
}

/** Runs the effect whenever a dependency is another one; the clean-up runs before the next run and on unmount. */
export function useEffectWithParams(effect: () => unknown, deps?: DependencyList, cleanup?: () => void) {
  useEffect(() => {
    void effect()
    return cleanup
  }, deps)
}

/** Runs whenever the user comes back to the app. */
export function useReturn(act: () => unknown) {
  const run = useEffectEvent(act)
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') run()
    })
    return () => listener.remove()
  }, ONCE)
}

/** Whether the user wants things to move as little as possible. */
export const useReducedMotion = () =>
  useSyncExternalStore(motion.subscribe, motion.isReduced, motion.isReduced)

/** Drops the taps that follow one within a moment, so that a double tap submits once. */
export function useTouchDebounce() {
  const lock = useRef<ReturnType<typeof setTimeout>>(undefined)
  const release = () => {
    clearTimeout(lock.current)
    lock.current = undefined
  }
  useEffect(() => release, ONCE)

  const debounce = (action: () => void) => {
    if (lock.current !== undefined) return
    lock.current = setTimeout(release, TOUCH_LOCK)
    action()
  }
  return { debounce }
}
