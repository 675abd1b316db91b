import { useRef } from 'react'
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import { useTouchDebounce } from '@/core/hooks'
import { Colors, fit, FontFamilies, FontSizes, PILL_RADIUS, Shadows, Sizes } from '@/theme'

import { splitArrows } from './arrows'
import { BusySign, useLongPress } from './busy'
import { Picture, type PictureHandle } from './Picture'
import { Press, type PressProps } from './Press'
import { Sign, type SignName } from './Sign'
import { Text } from './Text'

const { MontserratBold, MontserratRegular, MontserratSemiBold } = FontFamilies

// A single line fits into the least height, the room above and below it included.
const pill: ViewStyle = {
  minHeight: Sizes.LightWide,
  borderRadius: PILL_RADIUS,
  paddingHorizontal: Sizes.SemiLarge,
  paddingVertical: Sizes.RegularNext,
}
const smallPill: ViewStyle = {
  minHeight: fit(40),
  borderRadius: PILL_RADIUS,
  paddingHorizontal: Sizes.SemiLarge,
  paddingVertical: Sizes.Light,
}
const square: ViewStyle = { minHeight: fit(48), borderRadius: 8, paddingHorizontal: Sizes.SemiLarge }
const coralWords = {
  color: Colors.Coral,
  fontFamily: MontserratSemiBold,
  fontSize: FontSizes.SmallNext,
}

interface ButtonStyle {
  box: ViewStyle
  words: TextStyle & { color: string }
  /** Whether the second of two quick taps is dropped. */
  isGuarded?: boolean
}

const notReady: ButtonStyle = {
  box: { backgroundColor: Colors.Concrete, borderColor: Colors.Concrete },
  words: { color: Colors.SilverChaliceSimilar },
}

const looks = {
  /** The one thing that a page or a card is for. */
  main: {
    box: { ...pill, backgroundColor: Colors.Coral },
    words: { color: Colors.White, fontFamily: MontserratSemiBold, fontSize: FontSizes.LessNormal },
    isGuarded: true,
  },
  /** The second choice. */
  second: {
    box: { ...pill, backgroundColor: Colors.White, borderWidth: 1, borderColor: Colors.Coral },
    words: coralWords,
  },
  /** The way past a choice. */
  plain: { box: pill, words: coralWords },
  small: {
    box: { ...smallPill, backgroundColor: Colors.Coral },
    words: { color: Colors.White, fontFamily: MontserratSemiBold, fontSize: FontSizes.SmallNext },
    isGuarded: true,
  },
  smallSecond: {
    box: { ...smallPill, backgroundColor: Colors.White, borderWidth: 1, borderColor: Colors.Coral },
    words: coralWords,
  },
  /** Leads on to something beside the page's own purpose. */
  soft: {
    box: {
      minHeight: Sizes.Wide,
      borderRadius: Sizes.Medium,
      paddingHorizontal: Sizes.SemiLarge,
      backgroundColor: Colors.SeashellPeach,
    },
    words: { color: Colors.Onion, fontFamily: MontserratSemiBold, fontSize: FontSizes.SmallNext },
  },
  /** Gives up what was begun. */
  discard: { box: { ...smallPill, paddingHorizontal: 0 }, words: { ...coralWords, color: Colors.RedDark } },
  square: {
    box: { ...square, backgroundColor: Colors.Orange },
    words: { color: Colors.White, fontFamily: MontserratBold, fontSize: FontSizes.SmallNext },
  },
  /** One of several boxes of which some are chosen. */
  choice: {
    box: { ...square, minHeight: Sizes.Wide },
    words: { color: Colors.Black, fontFamily: MontserratRegular, fontSize: FontSizes.SmallNext },
  },
  chosen: {
    box: { ...square, minHeight: Sizes.Wide, backgroundColor: Colors.Serenade },
    words: { color: Colors.Black, fontFamily: MontserratBold, fontSize: FontSizes.SmallNext },
  },
} satisfies Record<string, ButtonStyle>

export type ButtonLook = keyof typeof looks

/** What a touch does besides pressing; `onPressOut` however it ends. */
type TouchProps = Pick<PressProps, 'onPressOut' | 'onLongPress' | 'delayLongPress' | 'onAccessibilityTap'>

export interface ButtonProps extends TouchProps {
  look?: ButtonLook
  /** An arrow at either end is drawn as a sign. */
  title?: string
  /** A second line. */
  note?: string
  /** Stands before the title. */
  sign?: SignName
  /** A picture in the place of a sign. */
  icon?: PictureHandle
  /** As long as a promise that it answers with isn't settled, the button shows that it is busy. */
  onPress?: (event: GestureResponderEvent) => unknown
  onPressIn?: (event: GestureResponderEvent) => void
  disabled?: boolean
  isGuarded?: boolean
  isSelected?: boolean
  /** What is pressed, where the title leaves it open. */
  name?: string
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export function Button({
  look = 'main',
  title = '',
  note,
  sign,
  icon,
  onPress,
  onPressIn,
  disabled = false,
  isGuarded,
  isSelected,
  name,
  style,
  textStyle,
  ...touch
}: ButtonProps) {
  const { box, words, isGuarded: isUsuallyGuarded }: ButtonStyle = looks[look]
  const { isBusy, press } = useLongPress(onPress)
  const guarded = useGuardedPress({ onPress: press, onPressIn })
  const handlers = (isGuarded ?? isUsuallyGuarded) ? guarded : { onPress: press, onPressIn }
  const color = disabled ? notReady.words.color : words.color
  const { before = sign, words: text, after } = splitArrows(title)
  return (
    <Press
      {...touch}
      {...handlers}
      name={name}
      disabled={disabled}
      aria-pressed={isSelected}
      aria-busy={isBusy}
      style={[styles.box, box, disabled && notReady.box, style]}
    >
      {icon && <Picture source={icon} size={20} />}
      {before && <Sign name={before} size={20} color={color} />}
      <View style={styles.title}>
        {isBusy && <BusySign color={color} />}
        <Text
          style={[
            styles.words,
            words,
            disabled ? notReady.words : words.color === Colors.White && Shadows.words,
            textStyle,
          ]}
        >
          {text}
        </Text>
        {note ? (
          <Text look="note" center color={color}>
            {note}
          </Text>
        ) : null}
      </View>
      {after && <Sign name={after} size={20} color={color} />}
    </Press>
  )
}

interface Handlers {
  onPress?: (event: GestureResponderEvent) => void
  onPressIn?: (event: GestureResponderEvent) => void
}

/** Guards a press as a whole: once its start was let through, so is its end. */
function useGuardedPress({ onPress, onPressIn }: Handlers): Handlers {
  const { debounce } = useTouchDebounce()
  const isLetThrough = useRef<boolean>(undefined)
  return {
    onPressIn:
      onPressIn &&
      ((event) => {
        isLetThrough.current = false
        debounce(() => {
          isLetThrough.current = true
          onPressIn(event)
        })
      }),
    onPress:
      onPress &&
      ((event) => {
        if (isLetThrough.current === undefined) debounce(() => onPress(event))
        else if (isLetThrough.current) onPress(event)
        isLetThrough.current = undefined
      }),
  }
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.Regular,
    paddingVertical: Sizes.ExtraLight,
  },
  // Never narrower than its longest word.
  title: { flexShrink: 1, minWidth: 'auto' },
  words: { textAlign: 'center' },
})
