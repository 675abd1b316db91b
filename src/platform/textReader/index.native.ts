/*
 * Gives the pieces of text in a picture, or undefined where reading isn't supported or fails.
 */
import { extractTextFromImage, isSupported } from 'expo-text-extractor'

import type { TextReader } from './types'

export const textReader: TextReader = {
  read: async (path) => (isSupported ? extractTextFromImage(path).catch(() => undefined) : undefined),
}
