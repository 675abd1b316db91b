import regular from '@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf'
import italic from '@expo-google-fonts/montserrat/400Regular_Italic/Montserrat_400Regular_Italic.ttf'
import medium from '@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf'
import semiBold from '@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf'
import semiBoldItalic from '@expo-google-fonts/montserrat/600SemiBold_Italic/Montserrat_600SemiBold_Italic.ttf'
import bold from '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'

import { FontFamilies } from '@/theme'

const faces = [
  [FontFamilies.MontserratRegular, regular],
  [FontFamilies.MontserratItalic, italic],
  [FontFamilies.MontserratMedium, medium],
  [FontFamilies.MontserratSemiBold, semiBold],
  [FontFamilies.MontserratSemiBoldItalic, semiBoldItalic],
  [FontFamilies.MontserratBold, bold],
] as const

const FAMILIAR = ['Helvetica Neue', 'Roboto', 'Segoe UI', 'Arial', 'Liberation Sans', 'DejaVu Sans']

// A face fits every weight, or the browser would embolden it once more.
const face = (family: string, source: string) =>
  `@font-face{font-family:"${family}";font-weight:1 999;font-display:swap;src:${source}}`

/**
 * Tells the browser where the faces are. It fetches one when the first word needs it and shows the word in a
 * face of the system until then.
 */
const styles = document.createElement('style')
styles.textContent = faces
  .flatMap(([family, file]) => [
    face(family, FAMILIAR.map((name) => `local("${name}")`).join()),
    face(family, `url("${file}")`),
  ])
  .join('')
document.head.append(styles)
