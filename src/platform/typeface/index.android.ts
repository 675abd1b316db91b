/*
 * Reads the regular and bold faces from the app's assets as Base64 and joins them into one style.
 */
import BlobUtil from 'react-native-blob-util'

import { asStyle } from './inDocuments'

const read = (name: string): Promise<string> =>
  BlobUtil.fs.readFile(BlobUtil.fs.asset(`fonts/Montserrat_${name}.ttf`), 'base64')

export const facesForDocuments = async () =>
  asStyle(await Promise.all([read('400Regular'), read('700Bold')] as const))
