import { Children, createContext, use } from 'react'
import {
  StyleSheet,
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native'

import { checkCurrentLanguageIsEnglish } from '@/i18n'
import '@/platform/typeface'
import { Colors, FontFamilies, FontSizes, Tone, type ToneName } from '@/theme'

import { headingLevels, textLooks, type TextLook } from './textLooks'
import { splitTextProps, type TextSwitches, type TextValues } from './textStyles'
import { joined, wrapped } from './wrapping'

export { AlignTextEnum, DecorationLineTextEnum, TransformTextEnum } from './textStyles'

export interface TextProps extends PlatformTextProps, TextSwitches, TextValues {
  /** The kind of words; the props beside it change single traits. */
  look?: TextLook
  /** The colour by what the words are for, where the look leaves it open. */
  tone?: ToneName
}

/** Words inside other words take over what they don't set themselves. */
const InsideText = createContext(false)

/**
 * Words. The props name design tokens (`title`, `bold`, `vermilion`); of two that set the same trait the later
 * one of the table in `textStyles` wins, and `style` wins over all.
 */
export function Text({ look, tone, style, children, allowFontScaling = false, ...props }: TextProps) {
  const isInside = use(InsideText)
  const { styles: chosen, others } = splitTextProps(props)
  const base = look ? textLooks[look] : isInside ? undefined : styles.base
  const all = [base, tone && tones[tone], ...chosen, style]
  const level = look && headingLevels[look]
  return (
    <PlatformText
      {...(level && { role: 'heading', 'aria-level': level })}
      {...others}
      allowFontScaling={allowFontScaling}
      style={isInside ? all : [linesFor(StyleSheet.flatten(all)?.fontSize), all]}
    >
      {typeof children === 'string' ? (
        joined(
          wrapped(children, {
            isPart: isInside,
            isTitle: !!level || props.role === 'heading',
            isCentred: props.center,
          }),
        )
      ) : (
        <InsideText value={true}>
          {Children.map(children, (child) =>
            typeof child === 'string' ? joined(wrapped(child, { isPart: true })) : child,
          )}
        </InsideText>
      )}
    </PlatformText>
  )
}

/** Words stand in lines one and a half times their height. */
const LINE = 1.5
/** How far the marks of a Vietnamese capital rise above the narrower lines of a heading. */
const MARKS = 0.12

function linesFor(fontSize = FontSizes.Regular): TextStyle {
  if (fontSize < FontSizes.Title) return { lineHeight: Math.ceil(fontSize * LINE) }
  const line = checkCurrentLanguageIsEnglish() ? 1.2 : 1.3
  return { lineHeight: Math.ceil(fontSize * line), paddingTop: Math.ceil(fontSize * MARKS) }
}

const tones = Object.fromEntries(Object.entries(Tone).map(([name, color]) => [name, { color }])) as Record<
  ToneName,
  TextStyle
>

const styles = StyleSheet.create({
  base: { fontSize: FontSizes.Regular, color: Colors.Black, fontFamily: FontFamilies.MontserratRegular },
})
