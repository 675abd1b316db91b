import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { getMatchingLanguage } from '@/core/language'
import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import { Press } from './Press'
import { Sign } from './Sign'
import { Text } from './Text'

export interface ChoiceItem {
  title?: string
  isSelected?: boolean
  isBoldTitle?: boolean
}

interface ChoiceRowProps {
  kind: 'radio' | 'checkbox'
  title: string
  isSelected: boolean
  isBold?: boolean
  isReadOnly?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  /** In place of a title, for words that lead somewhere. */
  children?: ReactNode
}

/** One thing that can be chosen: one of several, or any number of them. */
export function ChoiceRow({
  kind,
  title,
  isSelected,
  isBold,
  isReadOnly,
  onPress,
  style,
  children,
}: ChoiceRowProps) {
  return (
    <Press
      role={kind}
      name={title}
      aria-checked={isSelected}
      disabled={isReadOnly}
      onPress={onPress}
      style={[styles.row, style]}
    >
      {kind === 'radio' ? (
        <View style={[styles.ring, isSelected && styles.chosenRing]}>
          {isSelected && <View style={styles.dot} />}
        </View>
      ) : (
        <View style={[styles.box, isSelected && styles.chosenBox]}>
          {isSelected && <Sign name="check" size={18} strip={3.4} color={Colors.White} />}
        </View>
      )}
      {children ?? (
        <Text look="entry" bold={isBold && !isReadOnly} grayLine={isReadOnly} style={styles.title}>
          {title}
        </Text>
      )}
    </Press>
  )
}

interface RowProps<Item> {
  info: Item
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

export function RadioButton({ info, readonly, ...props }: RowProps<ChoiceItem> & { readonly?: boolean }) {
  return (
    <ChoiceRow
      {...props}
      kind="radio"
      title={info.title ?? ''}
      isSelected={info.isSelected === true}
      isBold={info.isBoldTitle === true}
      isReadOnly={readonly}
    />
  )
}

interface CheckItem extends ChoiceItem {
  /** The key of the title's text. */
  keyValue?: string
  titleVn?: string
}

/** One of several that may be chosen together. Its owner turns it over. */
export function CheckItemButton({ info, ...props }: RowProps<CheckItem>) {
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

interface ChoiceGroupProps<Item extends ChoiceItem> {
  groups: readonly Item[]
  callback?: (item: Item, index: number) => void
  /** Follows later changes of `groups`. */
  isForceUpdate?: boolean
  readonly?: boolean
  /** What is asked. */
  name?: string
  /** The titles are keys of texts. */
  isTitleKey?: boolean
  style?: StyleProp<ViewStyle>
}

/** Choices of which one holds. It keeps the choice; its owner's records stay as they are. */
export function ChoiceGroup<Item extends ChoiceItem>({
  groups,
  callback,
  isForceUpdate = false,
  readonly,
  name,
  isTitleKey,
  style,
}: ChoiceGroupProps<Item>) {
  useLanguage()
  const [own, setOwn] = useState({ groups, items: groups })
  const items = isForceUpdate && own.groups !== groups ? groups : own.items

  function choose(chosen: number) {
    const next = items.map((item, index) => ({ ...item, isSelected: index === chosen }))
    setOwn({ groups, items: next })
    const item = next[chosen]
    if (item) callback?.(item, chosen)
  }

  return (
    <View role="radiogroup" aria-label={name} style={[styles.group, style]}>
      {items.map((item, index) => (
        <RadioButton
          key={index}
          info={isTitleKey ? { ...item, title: I18n.getString(item.title ?? '') } : item}
          readonly={readonly}
          onPress={() => choose(index)}
        />
      ))}
    </View>
  )
}

export const GenderGroup = ChoiceGroup

/** Its titles are keys of texts. */
export const RadioButtonFilterGroup = <Item extends ChoiceItem>(props: ChoiceGroupProps<Item>) => (
  <ChoiceGroup {...props} isTitleKey />
)

const SIZE = fit(22)
const DOT = fit(11)

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Sizes.SemiLargeNext },
  row: {
    minHeight: fit(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.RegularNext,
  },
  title: { flexShrink: 1 },
  ring: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 1.5,
    borderColor: Colors.Silver,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
  chosenRing: { borderWidth: 2, borderColor: Colors.Coral },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.Coral },
  box: {
    width: SIZE,
    height: SIZE,
    borderRadius: fit(6),
    borderWidth: 1.5,
    borderColor: Colors.Silver,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
  chosenBox: { borderColor: Colors.Coral, backgroundColor: Colors.Coral },
})
