import { StyleSheet } from 'react-native'

import { Colors, FontFamilies, FontSizes, Tone } from '@/theme'

const { MontserratBold, MontserratRegular, MontserratSemiBold } = FontFamilies

/** The kinds of words that screens are made of. */
export const textLooks = StyleSheet.create({
  /** The greeting of sign-in. */
  greeting: { fontFamily: MontserratBold, fontSize: FontSizes.Huge, color: Colors.Onion },
  slideTitle: { fontFamily: MontserratSemiBold, fontSize: FontSizes.ExtraLarge, color: Colors.Onion },
  pageTitle: { fontFamily: MontserratBold, fontSize: FontSizes.Title, color: Colors.Onion },
  sectionTitle: { fontFamily: MontserratSemiBold, fontSize: FontSizes.Normal, color: Colors.Onion },
  /** The stage a journey is in, the main words of a pill. */
  stage: { fontFamily: MontserratSemiBold, fontSize: FontSizes.LessNormal, color: Colors.Onion },
  body: { fontFamily: MontserratRegular, fontSize: FontSizes.SmallNext, color: Colors.Onion },
  /** What a person typed or chose. */
  entry: { fontFamily: MontserratRegular, fontSize: FontSizes.SmallNext, color: Colors.Black },
  name: { fontFamily: MontserratSemiBold, fontSize: FontSizes.SmallNext, color: Colors.Onion },
  amount: { fontFamily: MontserratBold, fontSize: FontSizes.SmallNext, color: Colors.Onion },
  total: { fontFamily: MontserratBold, fontSize: FontSizes.Normal, color: Colors.Orange },
  /** Second lines and the labels of rows. */
  note: { fontFamily: MontserratRegular, fontSize: FontSizes.Smaller, color: Colors.Scorpion },
  /** The label of a field. */
  label: { fontFamily: MontserratSemiBold, fontSize: FontSizes.Smaller, color: Colors.Onion },
  link: { fontFamily: MontserratSemiBold, fontSize: FontSizes.SmallNext, color: Tone.link },
  smallLink: { fontFamily: MontserratSemiBold, fontSize: FontSizes.Smaller, color: Tone.link },
  tag: { fontFamily: MontserratSemiBold, fontSize: FontSizes.XSmall, color: Colors.Onion },
  error: { fontFamily: MontserratRegular, fontSize: FontSizes.Smaller, color: Tone.danger },
})

export type TextLook = keyof typeof textLooks

/** The looks that head something, and how high they stand among headings. */
export const headingLevels: { readonly [Look in TextLook]?: number } = {
  greeting: 1,
  slideTitle: 1,
  pageTitle: 1,
  sectionTitle: 2,
}
