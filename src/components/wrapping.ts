import { withLastWords } from './markup'
import { unbroken } from './unbroken'

/** Longer texts have more than a line or two, also beside each other. */
const SENTENCE = 40

interface Place {
  isTitle?: boolean
  isCentred?: boolean
}

/** Where the lines of a text may not end. */
export const wrapped = (text: string, { isTitle, isCentred }: Place = {}) =>
  isTitle || (isCentred && text.length > SENTENCE) ? withLastWords(unbroken(text)) : unbroken(text)
