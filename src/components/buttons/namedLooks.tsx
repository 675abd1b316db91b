/*
 * Gives `Button` several names, most with a look of their own and some with a narrower set of
 * props. Pressing and drawing stay in `Button`; only looks, margins and a few flags are settled
 * here.
 */
import { StyleSheet } from 'react-native'

import { Colors } from '@/theme'

import { Button, type ButtonProps } from '../Button'

export const SolidRoundButton = Button

interface SolidButtonProps {
  title: string
  action: () => void
  disable?: boolean
  /**
   * Left out or 0, it becomes 40.
   */
  marginBottom?: number
}

/** The main pill at the end of a page. */
export const SolidButton = ({ title, action, disable, marginBottom }: SolidButtonProps) => (
  <Button
    title={title}
    onPress={() => action()}
    disabled={disable}
    style={{ marginBottom: marginBottom || 40 }}
  />
)

interface SecondButtonProps {
  title: string
  action: () => void
  noMargin?: boolean
}

/**
 * With `noMargin` the style is false, which React Native skips.
 */
export const BorderButton = ({ title, action, noMargin }: SecondButtonProps) => (
  <Button look="second" title={title} onPress={() => action()} style={!noMargin && styles.apart} />
)

export const BorderlessButton = ({ title, action, noMargin }: SecondButtonProps) => (
  <Button look="plain" title={title} onPress={() => action()} style={!noMargin && styles.apart} />
)

/** Grey until its owner says that it is not disabled. */
export const SquareRoundButton = ({ style, ...props }: ButtonProps) => (
  <Button look="square" {...props} style={[props.disabled === undefined && styles.unsettled, style]} />
)

/**
 * `props` is spread last, so a `look` from the caller replaces the chosen one. `isSelected` is
 * taken out first and always arrives as a boolean.
 */
export const HighlightSquareRoundButton = ({ isSelected, ...props }: ButtonProps) => (
  <Button look={isSelected ? 'chosen' : 'choice'} isSelected={!!isSelected} {...props} />
)

const styles = StyleSheet.create({
  apart: { marginBottom: 15 },
  unsettled: { backgroundColor: Colors.Gray },
})
