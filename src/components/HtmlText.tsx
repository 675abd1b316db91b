import { useMemo } from 'react'

import { links } from '@/platform/links'
import { Colors } from '@/theme'

import { readMarkup } from './markup'
import { Text, type TextProps } from './Text'

interface HtmlTextProps extends Omit<TextProps, 'children'> {
  html: string
}

/** A text with markup. Values that people or other systems wrote are put into it with `fillHtml`. */
export function HtmlText({ html, ...props }: HtmlTextProps) {
  const runs = useMemo(() => readMarkup(html), [html])
  return (
    <Text {...props}>
      {runs.map(({ text, isBold, link }, index) =>
        link ? (
          <Text key={index} semibold color={Colors.TiaMaria} role="link" onPress={() => links.open(link)}>
            {text}
          </Text>
        ) : (
          <Text key={index} bold={isBold}>
            {text}
          </Text>
        ),
      )}
    </Text>
  )
}
