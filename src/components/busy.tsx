import { useEffect, useState, useSyncExternalStore } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

import { createListeners } from '@/platform/listeners'
import { fit, Sizes } from '@/theme'

/** What is over sooner needs no sign that it goes on. */
const MOMENT = 200

/** False for a moment. */
export function useIsLate() {
  const [isLate, setLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), MOMENT)
    return () => clearTimeout(timer)
  }, [])
  return isLate
}

const { subscribe, emit } = createListeners<void>()
let count = 0

function add(change: 1 | -1) {
  count += change
  emit()
}

/** Whether a button already shows that the app waits for something. */
export const useIsShownByButton = () => useSyncExternalStore(subscribe, () => count > 0)

/** Stands before the words of a button while what it has started goes on. */
export const BusySign = ({ color }: { color: string }) => useIsLate() && <Turning color={color} />

function Turning({ color }: { color: string }) {
  useEffect(() => {
    add(1)
    return () => add(-1)
  }, [])
  return (
    // The button keeps its name.
    <View aria-hidden style={styles.place}>
      <ActivityIndicator size={fit(16)} color={color} />
    </View>
  )
}

/** A press that answers with a promise goes on until that is settled. */
export function useLongPress<Event>(onPress: ((event: Event) => unknown) | undefined) {
  const [running, setRunning] = useState(0)
  const press =
    onPress &&
    ((event: Event) => {
      const task = onPress(event)
      if (!(task instanceof Promise)) return
      setRunning((before) => before + 1)
      void task.finally(() => setRunning((before) => before - 1))
    })
  return { isBusy: running > 0, press }
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    right: '100%',
    bottom: 0,
    justifyContent: 'center',
    marginRight: Sizes.Light,
  },
})
