import { withLastWords } from './markup'
import { unbroken } from './unbroken'

/** Where the lines of a text may not end. */
export const wrapped = (text: string, isTitle: boolean) =>
  isTitle ? withLastWords(unbroken(text)) : unbroken(text)
