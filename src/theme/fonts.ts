/**
 * Holds the weights and family names that text styles may use, as constants whose literal values
 * also become types. Because of `as const`, adding an entry widens the matching type by itself.
 * The family names are the ones under which the built-in faces are registered, so both tables must
 * change together.
 */
export const FontWeights = {
  Thin: '100',
  ExtraLight: '200',
  Light: '300',
  Regular: '400',
  Medium: '500',
  SemiBold: '600',
  Bold: 'bold',
  ExtraBold: '800',
  Black: '900',
  ExtraBlack: '950',
  Normal: 'normal',
} as const

/**
 * A union of the values, not of the keys: '600' fits and 'SemiBold' does not. Bold is 'bold' here,
 * so '700' is refused.
 */
export type FontWeight = (typeof FontWeights)[keyof typeof FontWeights]

/** A face is chosen by its family: each weight and slant of the typeface is a family of its own. */
export const FontFamilies = {
  MontserratSemiBold: 'Montserrat-SemiBold',
  MontserratRegular: 'Montserrat-Regular',
  MontserratBold: 'Montserrat-Bold',
  MontserratBoldItalic: 'Montserrat-BoldItalic',
  MontserratBlack: 'Montserrat-Black',
  MontserratBlackItalic: 'Montserrat-BlackItalic',
  MontserratExtraBold: 'Montserrat-ExtraBold',
  MontserratExtraBoldItalic: 'Montserrat-ExtraBoldItalic',
  MontserratExtraLight: 'Montserrat-ExtraLight',
  MontserratExtraLightItalic: 'Montserrat-ExtraLightItalic',
  MontserratItalic: 'Montserrat-Italic',
  MontserratLight: 'Montserrat-Light',
  MontserratLightItalic: 'Montserrat-LightItalic',
  MontserratMedium: 'Montserrat-Medium',
  MontserratMediumItalic: 'Montserrat-MediumItalic',
  MontserratSemiBoldItalic: 'Montserrat-SemiBoldItalic',
  MontserratThin: 'Montserrat-Thin',
  MontserratThinItalic: 'Montserrat-ThinItalic',
} as const

/**
 * The registered names, such as 'Montserrat-Bold', rather than the keys such as `MontserratBold`.
 */
export type FontFamily = (typeof FontFamilies)[keyof typeof FontFamilies]
