/*
 * Lays its children out in a row that scrolls sideways and brings the chosen one to the middle of
 * the screen. Each chip notes its middle when it is laid out, and a change of `selected` scrolls
 * by that note.
 */
import { Children, useEffect, useRef, type ComponentRef, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { SCREEN_WIDTH, Sizes } from '@/theme'

/** Chips side by side; the chosen one moves to the middle. */
export function RowOfChips({ selected, children }: { selected: number; children: ReactNode }) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null)
  // Kept in a ref, as measuring a chip needn't cause another render.
  const middles = useRef<number[]>([])
  useEffect(() => {
    // A chip that hasn't been laid out has no middle yet, and the row stays where it is. On a
    // screen 400 wide, a middle at 500 scrolls to 300.
    const middle = middles.current[selected]
    if (middle !== undefined) row.current?.scrollTo({ x: middle - SCREEN_WIDTH / 2, animated: true })
  }, [selected])
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {Children.map(children, (chip, index) => (
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            // A chip that starts at 120 and is 80 wide has its middle at 160.
            middles.current[index] = layout.x + layout.width / 2
          }}
        >
          {chip}
        </View>
      ))}
    </ScrollView>
  )
}

/**
 * The negative margin widens the row on both sides, and the equal padding inside puts the first
 * chip back in line.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: -Sizes.Medium },
  chips: { gap: Sizes.Regular, paddingHorizontal: Sizes.Medium },
})
