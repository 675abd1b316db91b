import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { getMatchingLanguage } from '@/core/language'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { Press } from '../Press'
import { Text } from '../Text'
import { ChoiceMark, type ChoiceKind } from './ChoiceMark'

interface ChoiceRowProps {
  kind: ChoiceKind
  title: string
  isSelected: boolean
  isBold?: boolean
  isReadOnly?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** One thing that can be chosen: one of several, or any number of them. */
export function ChoiceRow({ kind, title, isSelected, isBold, isReadOnly, onPress, style }: ChoiceRowProps) {
  return (
    <Press
      role={kind}
      name={title}
      aria-checked={isSelected}
      disabled={isReadOnly}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <ChoiceMark kind={kind} isSelected={isSelected} isReadOnly={isReadOnly} />
      <Text
        look="entry"
        bold={isBold && !isReadOnly}
        grayLine={isReadOnly && !isSelected}
        style={styles.title}
      >
        {title}
      </Text>
    </Press>
  )
}

interface CheckItem {
  title?: string
  isSelected?: boolean
  isBoldTitle?: boolean
  /** The key of the title's text. */
  keyValue?: string
  titleVn?: string
}

interface CheckItemButtonProps {
  info: CheckItem
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** One of several that may be chosen together. Its owner turns it over. */
export function CheckItemButton({ info, ...props }: CheckItemButtonProps) {
  useLanguage()
  const title = info.keyValue
    ? I18n.getString(info.keyValue)
    : getMatchingLanguage(info.titleVn, info.title) || info.title
  return (
    <ChoiceRow
      {...props}
      kind="checkbox"
      title={title ?? ''}
      isSelected={info.isSelected === true}
      isBold={info.isBoldTitle === true}
    />
  )
}

/** As high as its words; a finger has more. */
export const ROW_HEIGHT = fit(30)

const styles = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.RegularNext,
  },
  title: { flexShrink: 1 },
})
