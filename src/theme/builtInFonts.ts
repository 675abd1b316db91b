const FOLDER = 'node_modules/@expo-google-fonts/montserrat'

const faces = [
  { fontFamily: 'Montserrat-Regular', file: '400Regular', weight: 400 },
  { fontFamily: 'Montserrat-Italic', file: '400Regular_Italic', weight: 400 },
  { fontFamily: 'Montserrat-Medium', file: '500Medium', weight: 500 },
  { fontFamily: 'Montserrat-SemiBold', file: '600SemiBold', weight: 600 },
  { fontFamily: 'Montserrat-SemiBoldItalic', file: '600SemiBold_Italic', weight: 600 },
  { fontFamily: 'Montserrat-Bold', file: '700Bold', weight: 700 },
].map(({ file, ...face }) => ({ ...face, path: `${FOLDER}/${file}/Montserrat_${file}.ttf` }))

/** The faces that the phone's app is built with, so that its first words are set in them. */
export const builtInFonts = {
  ios: { fonts: faces.map(({ path }) => path) },
  android: {
    fonts: faces.map(({ fontFamily, path, weight }) => ({ fontFamily, fontDefinitions: [{ path, weight }] })),
  },
}
