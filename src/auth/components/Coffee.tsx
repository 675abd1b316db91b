/*
 * Draws a purely decorative cup, hidden from screen readers, on a round saucer that is placed
 * absolutely in its parent. The shapes share a 144-unit square and are painted back to front, so
 * their order decides what covers what. The paths and styles stand below the component, which
 * works because they are read when it renders, after the module has run.
 */
import { StyleSheet, View } from 'react-native'

import { Circle, Path, Svg } from '@/platform/svg'
import { Colors, fit, Shadows } from '@/theme'

const CREMA = '#8A4522'
const FOAM = '#DFB283'
/** Rings that add up to the cup's soft shadow. */
const SHADE = [59, 57, 55, 53, 51, 49]

/** A cup on its saucer, as somebody left it on the table. */
export const Coffee = () => (
  <View aria-hidden style={styles.saucer}>
    <Svg width="100%" height="100%" viewBox="0 0 144 144">
      <Circle cx={72} cy={72} r={63.5} fill="none" stroke={Colors.AlbescentWhite} strokeWidth={1.5} />
      <Path d={HANDLE} stroke={Colors.Onion} strokeWidth={20} opacity={0.05} transform="translate(0 3)" />
      {SHADE.map((radius) => (
        <Circle key={radius} cx={72} cy={76} r={radius} fill={Colors.Onion} opacity={0.018} />
      ))}
      <Path d={HANDLE} stroke={Colors.White} strokeWidth={16} />
      <Circle cx={72} cy={72} r={47} fill={Colors.White} />
      <Circle cx={72} cy={72} r={40} fill={Colors.Onion} />
      <Circle cx={72} cy={72} r={36} fill="none" stroke={CREMA} strokeWidth={4.5} />
      <Path d={HEART} fill={Colors.Negroni} />
      <Path d={HEART} fill={FOAM} transform="translate(36 36.5) scale(0.5)" />
    </Svg>
  </View>
)

/**
 * Starts about 37 units from the centre, under the cup of radius 47, and ends beyond the right
 * edge at 144.
 */
const HANDLE = 'M104 54L150 22'
/**
 * Drawn twice. The half-size copy is moved by 36 and 36.5, so the point 72,73 stays put (36 + 72 /
 * 2 = 72); another shape needs another shift.
 */
const HEART = 'M72 92C56 81 53 74 53 67.500C53 57 66 54 72 64C78 54 91 57 91 67.500C91 74 88 81 72 92z'
const SIZE = fit(144)

const styles = StyleSheet.create({
  saucer: {
    position: 'absolute',
    right: fit(-12),
    top: fit(40),
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
})
