import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, fit, Sizes } from '@/theme'

const looks = {
  paper: { size: 10, long: 35, color: Colors.Alto, present: Colors.Coral, edge: undefined },
  /** Over a picture, whatever its colours. */
  picture: {
    size: 7,
    long: 36,
    color: Colors.White,
    present: Colors.White,
    edge: { borderWidth: 1, borderColor: Colors.Pancho },
  },
}

interface PageDotsProps {
  count: number
  /** Which page is shown; between two of them it is a fraction. */
  position: Animated.Value
  look?: keyof typeof looks
  style?: StyleProp<ViewStyle>
}

/** One dot for each page that can be leafed to; the present one is long. */
export function PageDots({ count, position, look = 'paper', style }: PageDotsProps) {
  const { size, long, color, present, edge } = looks[look]
  return (
    <View aria-hidden style={[styles.row, style]}>
      {Array.from({ length: count }, (_, index) => {
        const follow = <Value extends number | string>(away: Value, here: Value) =>
          position.interpolate({
            inputRange: [index - 1, index, index + 1],
            outputRange: [away, here, away] as number[],
            extrapolate: 'clamp',
          })
        const dot = { height: fit(size), borderRadius: fit(size) / 2, ...edge }
        return (
          <Animated.View
            key={index}
            style={[
              dot,
              { width: follow(fit(size), fit(long)), backgroundColor: follow<string>(color, present) },
            ]}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Sizes.Light } })
