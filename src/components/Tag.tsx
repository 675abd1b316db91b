import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'

import { Colors, fit, FontFamilies, FontSizes, Sizes } from '@/theme'

import { Text } from './Text'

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
      color: Colors.TiaMaria,
    },
  },
  /** Hangs from the top edge of a card like the label of a cloth. */
  promotion: {
    box: {
      position: 'absolute',
      top: 0,
      right: Sizes.Medium,
      height: fit(20),
      borderBottomLeftRadius: Sizes.Light,
      borderBottomRightRadius: Sizes.Light,
      backgroundColor: Colors.FLamePea,
    },
    words: {
      fontFamily: FontFamilies.MontserratSemiBold,
      fontSize: FontSizes.XSmall,
      color: Colors.White,
    },
  },
} satisfies Record<string, { box: ViewStyle; words: TextStyle }>

interface TagProps {
  title: string
  look?: keyof typeof looks
}

export function Tag({ title, look = 'plain' }: TagProps) {
  const { box, words } = looks[look]
  return (
    <View style={[styles.tag, box]}>
      <Text look="note" style={words} numberOfLines={1}>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: fit(6),
  },
})
