/*
 * Draws one dot per slide and lets width and colour follow the animated position, so that they
 * change in step with it.
 */
import { Animated, StyleSheet, View } from 'react-native'

import { Colors, Sizes } from '@/theme'

const SMALL = 10
const LONG = 35

interface DotsProps {
  count: number
  /** Which slide is shown; between two of them it is a fraction. */
  position: Animated.Value
}

export function Dots({ count, position }: DotsProps) {
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: count }, (_, index) => {
        // At position 0.5 dots 0 and 1 are both 22.5 wide, halfway between 10 and 35. Dot 2 stays
        // at 10 thanks to the clamp; without it the line would run on below zero.
        const follow = <Value extends number | string>(away: Value, here: Value) =>
          position.interpolate({
            inputRange: [index - 1, index, index + 1],
            outputRange: [away, here, away] as number[],
            extrapolate: 'clamp',
          })
        return (
          <Animated.View
            key={index}
            style={[
              styles.dot,
              { width: follow(SMALL, LONG), backgroundColor: follow<string>(Colors.Alto, Colors.Coral) },
            ]}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Sizes.Light },
  dot: { height: SMALL, borderRadius: SMALL / 2 },
})
