import { useMemo } from 'react'

import { links } from '@/platform/links'

import { readMarkup } from './markup'
import { Text, type TextProps } from './Text'
import { TextLink } from './TextLink'

interface HtmlTextProps extends Omit<TextProps, 'children'> {
  html: string
}

const codeLook = { semibold: true, tone: 'link', decorationLine: 'underline' } as const

/** A text with markup. Values that people or other systems wrote are put into it with `fillHtml`. */
export function HtmlText({ html, ...props }: HtmlTextProps) {
  const runs = useMemo(() => readMarkup(html), [html])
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
