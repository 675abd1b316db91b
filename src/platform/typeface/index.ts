/*
 * Gives the browser the typeface in two ways. On import, it writes a style element into the page
 * with rules for all eighteen faces, each under a family name from the theme, so whatever imports
 * this needs a `document`. On request, `facesForDocuments` reads only the regular and bold files
 * and returns them as a style that carries the fonts inside it. The two ways share the imported
 * files but no state.
 */
import thin from '@expo-google-fonts/montserrat/100Thin/Montserrat_100Thin.ttf'
import thinItalic from '@expo-google-fonts/montserrat/100Thin_Italic/Montserrat_100Thin_Italic.ttf'
import extraLight from '@expo-google-fonts/montserrat/200ExtraLight/Montserrat_200ExtraLight.ttf'
import extraLightItalic from '@expo-google-fonts/montserrat/200ExtraLight_Italic/Montserrat_200ExtraLight_Italic.ttf'
import light from '@expo-google-fonts/montserrat/300Light/Montserrat_300Light.ttf'
import lightItalic from '@expo-google-fonts/montserrat/300Light_Italic/Montserrat_300Light_Italic.ttf'
import regular from '@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf'
import italic from '@expo-google-fonts/montserrat/400Regular_Italic/Montserrat_400Regular_Italic.ttf'
import medium from '@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf'
import mediumItalic from '@expo-google-fonts/montserrat/500Medium_Italic/Montserrat_500Medium_Italic.ttf'
import semiBold from '@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf'
import semiBoldItalic from '@expo-google-fonts/montserrat/600SemiBold_Italic/Montserrat_600SemiBold_Italic.ttf'
import bold from '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'
import boldItalic from '@expo-google-fonts/montserrat/700Bold_Italic/Montserrat_700Bold_Italic.ttf'
import extraBold from '@expo-google-fonts/montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf'
import extraBoldItalic from '@expo-google-fonts/montserrat/800ExtraBold_Italic/Montserrat_800ExtraBold_Italic.ttf'
import black from '@expo-google-fonts/montserrat/900Black/Montserrat_900Black.ttf'
import blackItalic from '@expo-google-fonts/montserrat/900Black_Italic/Montserrat_900Black_Italic.ttf'

import { FontFamilies } from '@/theme'

import { files } from '../files'
import { asStyle } from './inDocuments'

/**
 * Each cut and slant is a family of its own, so a style picks a face by its family name and not by
 * weight or slant. A family missing here gets no rule, and its text falls back to another font.
 */
const faces = [
  [FontFamilies.MontserratThin, thin],
  [FontFamilies.MontserratThinItalic, thinItalic],
  [FontFamilies.MontserratExtraLight, extraLight],
  [FontFamilies.MontserratExtraLightItalic, extraLightItalic],
  [FontFamilies.MontserratLight, light],
  [FontFamilies.MontserratLightItalic, lightItalic],
  [FontFamilies.MontserratRegular, regular],
  [FontFamilies.MontserratItalic, italic],
  [FontFamilies.MontserratMedium, medium],
  [FontFamilies.MontserratMediumItalic, mediumItalic],
  [FontFamilies.MontserratSemiBold, semiBold],
  [FontFamilies.MontserratSemiBoldItalic, semiBoldItalic],
  [FontFamilies.MontserratBold, bold],
  [FontFamilies.MontserratBoldItalic, boldItalic],
  [FontFamilies.MontserratExtraBold, extraBold],
  [FontFamilies.MontserratExtraBoldItalic, extraBoldItalic],
  [FontFamilies.MontserratBlack, black],
  [FontFamilies.MontserratBlackItalic, blackItalic],
] as const

/**
 * Tried from left to right through `local()`: the first one installed is used, and nothing is
 * fetched for it.
 */
const FAMILIAR = ['Helvetica Neue', 'Roboto', 'Segoe UI', 'Arial', 'Liberation Sans', 'DejaVu Sans']

// A face fits every weight, or the browser would embolden it once more.
const face = (family: string, source: string) =>
  `@font-face{font-family:"${family}";font-weight:1 999;font-display:swap;src:${source}}`

/**
 * Tells the browser where the faces are. It fetches one when the first word needs it and shows the word in a
 * face of the system until then.
 */
const styles = document.createElement('style')
// Each family gets two rules with the same name and weights, and their order matters: of two that
// match alike, the later one wins. So the fetched file takes over once it is there, and until then
// the text falls through to the local face. The other way round, an installed Arial would keep the
// real face from showing.
styles.textContent = faces
  .flatMap(([family, file]) => [
    face(family, FAMILIAR.map((name) => `local("${name}")`).join()),
    face(family, `url("${file}")`),
  ])
  .join('')
document.head.append(styles)

/** Documents are cut off from the app and its files: they get the typeface with their text, as a style. */
export async function facesForDocuments() {
  // Two faces have to do for every weight, since each is written into the document as text a third
  // longer than its file. `asStyle` splits them at 500: weight 500 is drawn with the regular face,
  // 600 with the bold one.
  const [plain, strong] = await Promise.all([regular, bold].map((file) => files.readBase64(String(file))))
  // Without either of the two there is no style at all, and the document keeps its other fonts.
  return plain && strong ? asStyle([plain, strong]) : ''
}
