import { useMemo } from 'react'

import { links } from '@/platform/links'

import { readMarkup, withLastWords } from './markup'
import { Text, type TextProps } from './Text'
import { headingLevels } from './textLooks'
import { TextLink } from './TextLink'

interface HtmlTextProps extends Omit<TextProps, 'children'> {
  html: string
}

const codeLook = { semibold: true, tone: 'link', decorationLine: 'underline' } as const

/** A text with markup. Values that people or other systems wrote are put into it with `fillHtml`. */
export function HtmlText({ html, ...props }: HtmlTextProps) {
  const isTitle = !!props.look && !!headingLevels[props.look]
  const runs = useMemo(() => readMarkup(isTitle ? withLastWords(html) : html), [html, isTitle])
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
