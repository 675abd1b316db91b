/*
 * Draws placeholder cards, each with a round plate, two bars for words and one for a figure, and a
 * spinner over them all. The list is marked as busy for screen readers.
 */
import { StyleSheet, View } from 'react-native'

import { Colors, fit, Sizes } from '@/theme'

import { Card } from './Card'
import { Spinner } from './Spinner'

interface SkeletonProps {
  rows?: number
}

/** What a list shows until its rows are there: blank cards, fading downwards. */
export function Skeleton({ rows = 5 }: SkeletonProps) {
  // Opacity falls in equal parts and never reaches 0: five rows get 1, 0.8, 0.6, 0.4 and 0.2. With
  // no rows the callback doesn't run, so nothing is divided by zero.
  return (
    <View aria-busy style={styles.list}>
      {Array.from({ length: rows }, (_, index) => (
        <Card key={index} style={[styles.row, { opacity: 1 - index / rows }]}>
          <View style={styles.plate} />
          <View style={styles.words}>
            <View style={[styles.bar, { width: fit(index % 2 ? 58 : 66) }]} />
            <View style={[styles.bar, styles.second]} />
          </View>
          <View style={[styles.bar, styles.figure]} />
        </Card>
      ))}
      <View style={styles.spinner}>
        <Spinner size="large" />
      </View>
    </View>
  )
}

/**
 * A bar has no width of its own, so each use must add one; the spinner fills the list without
 * adding to its height.
 */
const styles = StyleSheet.create({
  list: { gap: Sizes.Regular },
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.RegularNext, padding: fit(12) },
  plate: {
    width: fit(56),
    height: fit(56),
    borderRadius: fit(28),
    backgroundColor: Colors.SerenadeNext,
  },
  words: { flex: 1, gap: fit(8) },
  bar: { height: fit(12), borderRadius: fit(6), backgroundColor: Colors.SerenadeNext },
  second: { width: fit(42) },
  figure: { width: fit(74), height: fit(16), borderRadius: fit(8) },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
