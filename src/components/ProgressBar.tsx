/*
 * Draws a share as a filled part of a rounded bar and tells screen readers the same whole percent
 * that sets its width. The warm styles lie over the plain ones and replace just what they name.
 */
import { StyleSheet, View } from 'react-native'

import { Colors, fit } from '@/theme'

interface ProgressBarProps {
  /** From 0 to 1. */
  share: number
  /** What comes along. */
  name: string
  isWarm?: boolean
}

export function ProgressBar({ share, name, isWarm }: ProgressBarProps) {
  // Held within 0 and 1 before rounding: 0.456 gives 46, 1.2 gives 100, -0.1 gives 0.
  const percent = Math.round(Math.min(1, Math.max(0, share)) * 100)
  return (
    <View
      accessible
      role="progressbar"
      aria-label={name}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.way, isWarm && styles.warmWay]}
    >
      <View style={[styles.done, isWarm && styles.warmDone, { width: `${percent}%` }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  way: { height: fit(6), borderRadius: fit(3), backgroundColor: Colors.Fetal, overflow: 'hidden' },
  warmWay: { height: fit(4), backgroundColor: Colors.Derby },
  done: { height: '100%', borderRadius: fit(3), backgroundColor: Colors.GreenToast },
  warmDone: { backgroundColor: Colors.Coral },
})
