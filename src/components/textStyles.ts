/*
 * Splits the props of a text into the styles they choose and the props to hand on. Tables of
 * sizes, faces, places and colours, together with functions for the props that carry a value, are
 * joined into one ordered list of rules. The position in that list is a rule's rank;
 * splitTextProps looks each prop up by name and sorts what it finds by rank. The prop types are
 * derived from the same tables, so a new size, face or place is a new prop too.
 */
import type { TextStyle } from 'react-native'

import { type ColorName, Colors, FontFamilies, FontSizes, FontWeights } from '@/theme'

export const TransformTextEnum = {
  None: 'none',
  Uppercase: 'uppercase',
  Lowercase: 'lowercase',
  Capitalize: 'capitalize',
} as const

export const AlignTextEnum = {
  Auto: 'auto',
  Left: 'left',
  Right: 'right',
  Center: 'center',
  Justify: 'justify',
} as const

export const DecorationLineTextEnum = {
  None: 'none',
  Underline: 'underline',
  LineThrough: 'line-through',
  UnderlineLineThrough: 'underline line-through',
} as const

type ValueOf<Table> = Table[keyof Table]

const sizes = {
  h1: { fontSize: FontSizes.H1 },
  h2: { fontSize: FontSizes.H2 },
  h3: { fontSize: FontSizes.H3 },
  h4: { fontSize: FontSizes.H4 },
  h5: { fontSize: FontSizes.H5 },
  h6: { fontSize: FontSizes.H6 },
  title: { fontSize: FontSizes.Title },
  header: { fontSize: FontSizes.Header },
  small: { fontSize: FontSizes.Small },
  smaller: { fontSize: FontSizes.Smaller },
  smallNext: { fontSize: FontSizes.SmallNext },
  smallestNext: { fontSize: FontSizes.SmallestNext },
  smallest: { fontSize: FontSizes.Smallest },
  extraSmall: { fontSize: FontSizes.ExtraSmall },
  extraSmallNext: { fontSize: FontSizes.ExtraSmallNext },
  lessNormal: { fontSize: FontSizes.LessNormal },
  huge: { fontSize: FontSizes.Huge },
  extraHuge: { fontSize: FontSizes.ExtraHuge },
  normal: { fontSize: FontSizes.Normal },
  semiLarge: { fontSize: FontSizes.SemiLarge },
  large: { fontSize: FontSizes.Large },
  extraLarge: { fontSize: FontSizes.ExtraLarge },
}

/**
 * Faces rank after size, so regular, the one face that brings a font size, replaces a size given
 * beside it.
 */
const faces = {
  regular: { fontFamily: FontFamilies.MontserratRegular, fontSize: FontSizes.Regular },
  thin: { fontFamily: FontFamilies.MontserratThin },
  thinItalic: { fontFamily: FontFamilies.MontserratThinItalic },
  semibold: { fontFamily: FontFamilies.MontserratSemiBold, fontWeight: FontWeights.SemiBold },
  semiboldItalic: { fontFamily: FontFamilies.MontserratSemiBoldItalic, fontWeight: FontWeights.SemiBold },
  bold: { fontFamily: FontFamilies.MontserratBold },
  boldItalic: { fontFamily: FontFamilies.MontserratBoldItalic },
  fontWeightBlack: { fontFamily: FontFamilies.MontserratBlack },
  blackItalic: { fontFamily: FontFamilies.MontserratBlackItalic },
  extraBold: { fontFamily: FontFamilies.MontserratExtraBold },
  extraBoldItalic: { fontFamily: FontFamilies.MontserratExtraBoldItalic },
  extraLight: { fontFamily: FontFamilies.MontserratExtraLight },
  extraLightItalic: { fontFamily: FontFamilies.MontserratExtraLightItalic },
  italic: { fontFamily: FontFamilies.MontserratItalic, fontStyle: 'italic' },
  fontWeightLight: { fontFamily: FontFamilies.MontserratLight },
  lightItalic: { fontFamily: FontFamilies.MontserratLightItalic },
  medium: { fontFamily: FontFamilies.MontserratMedium },
  mediumItalic: { fontFamily: FontFamilies.MontserratMediumItalic },
} as const

const places = {
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
  left: { textAlign: 'left' },
} as const

/**
 * Colours that get no switch of their own. Their literal names are kept for ColorProp to exclude,
 * and a name that the theme doesn't have fails to compile.
 */
const withoutProp = [
  'Blue',
  'BlackHalfOpacity',
  'Black5PercentOpacity',
  'WhiteIOSBackground',
  'BlackWithAlpha',
  'WhiteGrayDisble',
  'WhiteOpacity',
  'BlackOpacity',
  'CodGray',
  'VeryLightGray',
  'WhiteSmoke',
] as const satisfies ColorName[]

type ColorProp = Uncapitalize<Exclude<ColorName, (typeof withoutProp)[number]>>

/**
 * Must rename as ColorProp does: Orange in the theme becomes the prop orange. Object.entries
 * forgets the exact names, so only the cast ties the two together.
 */
const colours = Object.fromEntries(
  Object.entries(Colors)
    .filter(([name]) => !(withoutProp as readonly string[]).includes(name))
    .map(([name, color]) => [name.charAt(0).toLowerCase() + name.slice(1), { color }]),
) as Record<ColorProp, TextStyle>

export interface TextValues {
  size?: number
  weight?: ValueOf<typeof FontWeights>
  transform?: ValueOf<typeof TransformTextEnum>
  align?: ValueOf<typeof AlignTextEnum>
  /** The height of a line. */
  height?: number
  /** The space between letters. */
  spacing?: number
  decorationLine?: ValueOf<typeof DecorationLineTextEnum>
  color?: string
}

export type TextSwitches = Partial<
  Record<keyof typeof sizes | keyof typeof faces | keyof typeof places | ColorProp, boolean>
>

type StyleOf<Value> = (value: Value) => TextStyle

/**
 * A field added to TextValues fails to compile until it has a function here. It has to be placed
 * among the rules as well, or splitTextProps hands it on like a prop it doesn't know.
 */
const values = {
  size: (fontSize) => ({ fontSize }),
  weight: (fontWeight) => ({ fontWeight: fontWeight as TextStyle['fontWeight'] }),
  transform: (textTransform) => ({ textTransform }),
  align: (textAlign) => ({ textAlign }),
  height: (lineHeight) => ({ lineHeight }),
  spacing: (letterSpacing) => ({ letterSpacing }),
  decorationLine: (textDecorationLine) => ({ textDecorationLine }),
  color: (color) => ({ color }),
} satisfies { [Name in keyof TextValues]-?: StyleOf<NonNullable<TextValues[Name]>> }

/** What each prop of a text does to its style. Where two props meet, the later one in this table wins. */
const rules = Object.entries<TextStyle | StyleOf<never>>({
  ...sizes,
  size: values.size,
  ...faces,
  weight: values.weight,
  transform: values.transform,
  align: values.align,
  height: values.height,
  spacing: values.spacing,
  ...places,
  decorationLine: values.decorationLine,
  color: values.color,
  ...colours,
})

/**
 * The rank is the index in the rules: h1 has 0, small has 8 and size has 22, so a size of 20 beats
 * small.
 */
const ruleOf = new Map(rules.map(([name, style], rank) => [name, { rank, style }]))

/** Takes the props that choose a style out of a text's props. */
export function splitTextProps(props: object) {
  const chosen: { rank: number; style: TextStyle }[] = []
  const others: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(props)) {
    const rule = ruleOf.get(name)
    // Handed on whatever its value, even false or undefined. A prop that has a rule but a falsy
    // value, such as a size of 0, lands in neither result.
    if (!rule) others[name] = value
    else if (value) {
      const style = typeof rule.style === 'function' ? rule.style(value as never) : rule.style
      chosen.push({ rank: rule.rank, style })
    }
  }
  // In a list of styles the later one overrides the earlier, property by property, so the highest
  // rank has to come last.
  const styles = chosen.sort((one, other) => one.rank - other.rank).map(({ style }) => style)
  return { styles, others }
}
