/*
 * Turns a string with markup into nested texts. The string is wrapped first, then read into runs,
 * and each run becomes a link or a styled piece within one outer Text that takes the remaining
 * props.
 */
import { useMemo } from 'react'

import { links } from '@/platform/links'

import { readMarkup } from './markup'
import { Text, type TextProps } from './Text'
import { headingLevels } from './textLooks'
import { TextLink } from './TextLink'
import { wrapped } from './wrapping'

interface HtmlTextProps extends Omit<TextProps, 'children'> {
  html: string
}

/**
 * A run of code gets the tone and underline of a link, yet has no press handler.
 */
const codeLook = { semibold: true, tone: 'link', decorationLine: 'underline' } as const

/** A text with markup. Values that people or other systems wrote are put into it with `fillHtml`. */
export function HtmlText({ html, ...props }: HtmlTextProps) {
  const { look, center } = props
  const isTitle = !!look && !!headingLevels[look]
  // The markup is read again only when the string, the kind of look or the centring changes.
  const runs = useMemo(
    () => readMarkup(wrapped(html, { isTitle, isCentred: center })),
    [html, isTitle, center],
  )
  // A link wins over bold and code: such a run becomes a TextLink without either style.
  return (
    <Text {...props}>
      {runs.map(({ text, isBold, isCode, link }, index) =>
        link ? (
          <TextLink key={index} onPress={() => void links.open(link)}>
            {text}
          </TextLink>
        ) : (
          <Text key={index} bold={isBold} {...(isCode && codeLook)}>
            {text}
          </Text>
        ),
      )}
    </Text>
  )
}
