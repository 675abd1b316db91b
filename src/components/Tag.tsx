/*
 * Draws a short title in a small box, in one of several looks. A look styles the box and the
 * words; the caller's `style` and `textStyle` come last and win over it.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { Colors, fit, FontFamilies, FontSizes, Tone } from '@/theme'

import { Text } from './Text'

interface TagStyle {
  box: ViewStyle
  words: TextStyle
}

/**
 * `satisfies` checks each entry but keeps the exact keys, from which `look` takes its type: an
 * entry added here can be chosen at once.
 */
const looks = {
  /** What a thing belongs to. */
  plain: {
    box: { borderRadius: 4, backgroundColor: Colors.GallerySimilar },
    words: { fontSize: FontSizes.Smaller, color: Colors.Grey },
  },
  discount: {
    box: {
      borderWidth: 1,
      borderRadius: 4,
      borderColor: Colors.Orange,
      backgroundColor: Colors.SerenadeDark,
    },
    words: { fontFamily: FontFamilies.MontserratBold, fontSize: FontSizes.XSmall, color: Colors.Orange },
  },
  /** Says whom or what a row is for. */
  hint: {
    box: { borderRadius: 4, backgroundColor: Colors.Derby },
    words: {
      fontFamily: FontFamilies.MontserratSemiBold,
      fontSize: FontSizes.XSmall,
      color: Tone.link,
    },
  },
} satisfies Record<string, TagStyle>

interface TagProps {
  title: string
  look?: keyof typeof looks
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export function Tag({ title, look = 'plain', style, textStyle }: TagProps) {
  // `words` goes to `Text` as a style, which it applies after its own `note` look, so size and
  // colour here replace those of the note.
  const { box, words } = looks[look]
  return (
    <View style={[styles.tag, box, style]}>
      <Text look="note" style={[words, textStyle]} numberOfLines={1}>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  tag: { justifyContent: 'center', paddingHorizontal: fit(6) },
})
