/**
 * Builds the lists of font files that the native iOS and Android builds embed, from one table of
 * eighteen Montserrat faces. The table first gets a path for each row; iOS then takes the bare
 * paths, while Android registers each face as a family with a single definition. Two faces are
 * listed for Android a second time as plain files.
 */
const FOLDER = 'node_modules/@expo-google-fonts/montserrat'

/**
 * `file` serves twice in the path, as folder and as end of the file's name, and is then dropped:
 * '700Bold_Italic' becomes FOLDER + '/700Bold_Italic/Montserrat_700Bold_Italic.ttf'. An upright
 * face and its italic share a weight, so the family name alone tells them apart. These names must
 * stay equal to the values of `FontFamilies`, by which styles ask for them.
 */
const faces = [
  { fontFamily: 'Montserrat-Thin', file: '100Thin', weight: 100 },
  { fontFamily: 'Montserrat-ThinItalic', file: '100Thin_Italic', weight: 100 },
  { fontFamily: 'Montserrat-ExtraLight', file: '200ExtraLight', weight: 200 },
  { fontFamily: 'Montserrat-ExtraLightItalic', file: '200ExtraLight_Italic', weight: 200 },
  { fontFamily: 'Montserrat-Light', file: '300Light', weight: 300 },
  { fontFamily: 'Montserrat-LightItalic', file: '300Light_Italic', weight: 300 },
  { fontFamily: 'Montserrat-Regular', file: '400Regular', weight: 400 },
  { fontFamily: 'Montserrat-Italic', file: '400Regular_Italic', weight: 400 },
  { fontFamily: 'Montserrat-Medium', file: '500Medium', weight: 500 },
  { fontFamily: 'Montserrat-MediumItalic', file: '500Medium_Italic', weight: 500 },
  { fontFamily: 'Montserrat-SemiBold', file: '600SemiBold', weight: 600 },
  { fontFamily: 'Montserrat-SemiBoldItalic', file: '600SemiBold_Italic', weight: 600 },
  { fontFamily: 'Montserrat-Bold', file: '700Bold', weight: 700 },
  { fontFamily: 'Montserrat-BoldItalic', file: '700Bold_Italic', weight: 700 },
  { fontFamily: 'Montserrat-ExtraBold', file: '800ExtraBold', weight: 800 },
  { fontFamily: 'Montserrat-ExtraBoldItalic', file: '800ExtraBold_Italic', weight: 800 },
  { fontFamily: 'Montserrat-Black', file: '900Black', weight: 900 },
  { fontFamily: 'Montserrat-BlackItalic', file: '900Black_Italic', weight: 900 },
].map(({ file, ...face }) => ({ ...face, path: `${FOLDER}/${file}/Montserrat_${file}.ttf` }))

/**
 * Compared with `fontFamily` letter for letter: a name that is not in the table adds no file and
 * raises no error.
 */
const inDocuments = ['Montserrat-Regular', 'Montserrat-Bold']

/** The faces that the phone's app is built with, so that its first words are set in them. */
export const builtInFonts = {
  ios: { fonts: faces.map(({ path }) => path) },
  android: {
    fonts: [
      ...faces.map(({ fontFamily, path, weight }) => ({ fontFamily, fontDefinitions: [{ path, weight }] })),
      // As files, too, for documents of HTML.
      ...faces.flatMap(({ fontFamily, path }) => (inDocuments.includes(fontFamily) ? [path] : [])),
    ],
  },
}
