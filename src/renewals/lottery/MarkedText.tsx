/*
 * Draws a text with some parts in bold, in italics or as a link. The marks split the text into
 * parts, each with the names of its looks, and those names are turned into styles here. An empty
 * text draws nothing.
 */
import type { TextStyle } from 'react-native'

import { Text, withLastWords } from '@/components'
import type { TextProps } from '@/components/Text'
import { FontFamilies, Tone } from '@/theme'

import { markParts, type Mark } from './marks'

/**
 * `satisfies` checks each entry as a text style yet keeps the exact keys, from which MarkLook is
 * derived; a look added here can be used in marks at once.
 */
const looks = {
  bold: { fontFamily: FontFamilies.MontserratSemiBold },
  italic: { fontStyle: 'italic' },
  link: { fontFamily: FontFamilies.MontserratSemiBold, color: Tone.link, textDecorationLine: 'underline' },
} satisfies Record<string, TextStyle>

export type MarkLook = keyof typeof looks

interface MarkedTextProps extends Pick<TextProps, 'look' | 'center' | 'tone' | 'style'> {
  text: string
  marks?: readonly Mark<MarkLook>[]
  /** A press on the parts that look like a link. */
  onOpen?: () => void
}

/** A published text, some parts of which are set off by published patterns. */
export const MarkedText = ({ text, marks = [], onOpen, look = 'body', ...props }: MarkedTextProps) =>
  text ? (
    <Text look={look} {...props}>
      {markParts(look === 'pageTitle' ? withLastWords(text) : text, marks).map((part, place) => (
        <Text
          key={place}
          style={part.looks.map((name) => looks[name])}
          {...(onOpen && part.looks.includes('link') && { onPress: onOpen, role: 'link' })}
        >
          {part.text}
        </Text>
      ))}
    </Text>
  ) : null
