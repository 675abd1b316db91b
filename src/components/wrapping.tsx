import type { ReactNode } from 'react'
import { Platform, Text, type TextStyle } from 'react-native'

import { withLastWords } from './markup'
import { unbroken } from './unbroken'

/** Longer texts have more than a line or two, also beside each other. */
const SENTENCE = 40

interface Place {
  /** Other words follow or precede it. */
  isPart?: boolean
  isTitle?: boolean
  isCentred?: boolean
}

/** Where the lines of a text may not end. */
export function wrapped(text: string, { isPart, isTitle, isCentred }: Place = {}) {
  const whole = unbroken(text, isPart)
  return isTitle || (isCentred && text.length > SENTENCE) ? withLastWords(whole) : whole
}

const hyphened = /(?<!\p{L})(e-\p{L}+)/iu

/** "E-Sign" is one word. A browser keeps its hyphen, by which the word is found. */
export function joined(text: string): ReactNode {
  if (!hyphened.test(text)) return text
  return text.split(hyphened).map((part, index) =>
    index % 2 ? (
      <Text key={index} style={noWrap}>
        {Platform.OS === 'web' ? part : part.replace('-', '\u2011')}
      </Text>
    ) : (
      part
    ),
  )
}

const noWrap = { whiteSpace: 'nowrap' } as TextStyle
