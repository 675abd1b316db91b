import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, FontSizes } from '@/theme'

import { Text } from './Text'

interface SeparateLineProps {
  /** Drawn over the middle of the line. */
  title?: string
  /** In place of the usual room around it. */
  styleCustom?: StyleProp<ViewStyle>
}

/** A line between two ways of doing one thing. */
export function SeparateLine({ title, styleCustom = styles.separation }: SeparateLineProps) {
  return (
    <View style={styleCustom}>
      <View style={styles.line} />
      {title ? <Text style={styles.caption}>{title}</Text> : null}
    </View>
  )
}

/** The thinnest line the screen can draw. */
export function SlimLine({ style = styles.slim }: { style?: StyleProp<ViewStyle> }) {
  return <View style={style} />
}

/** The dashed line above what can be torn off a card: its actions, its single amounts. */
export function TearLine({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.tear, style]}>
      <View style={styles.dashes} />
    </View>
  )
}

const styles = StyleSheet.create({
  separation: { width: '100%', marginTop: 15, alignItems: 'center' },
  line: {
    position: 'absolute',
    top: 10,
    width: '100%',
    height: 1,
    backgroundColor: Colors.SilverSimilar,
  },
  caption: {
    paddingHorizontal: 10,
    lineHeight: 20,
    fontSize: FontSizes.Smaller,
    color: Colors.Scorpion,
    backgroundColor: Colors.White,
  },
  slim: { height: StyleSheet.hairlineWidth, margin: 15, backgroundColor: Colors.SilverSimilar },
  // Phones dash only a whole frame: all but its upper side is cut off.
  tear: { height: 1, overflow: 'hidden' },
  dashes: { height: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: Colors.Negroni },
})
