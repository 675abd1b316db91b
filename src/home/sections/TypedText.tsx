/*
 * Shows a growing part of a text, with the text and the count of letters kept in one state.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'

import { Text } from '@/components'

const KEYSTROKE = 30

/** Types each text that replaces another, letter by letter. The first one stands there at once. */
export function TypedText({ text }: { text: string }) {
  const [typed, setTyped] = useState({ text, length: text.length })
  // Set during drawing, so React draws again before the new text can appear at the old length.
  if (typed.text !== text) setTyped({ text, length: 0 })
  const isDone = typed.length >= text.length

  useEffect(() => {
    if (isDone) return
    const timer = setInterval(
      () => setTyped((current) => ({ ...current, length: current.length + 1 })),
      KEYSTROKE,
    )
    // Three letters take three ticks, 90 milliseconds, then isDone stops the timer.
    return () => clearInterval(timer)
  }, [isDone])

  return (
    <Text look="body" scorpion numberOfLines={1} style={styles.text}>
      {text.slice(0, typed.length)}
    </Text>
  )
}

const styles = StyleSheet.create({ text: { flex: 1 } })
