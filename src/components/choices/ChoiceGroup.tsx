import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Sizes, TOUCH_SIZE } from '@/theme'

import { arrowKeys } from '../arrowKeys'
import { RadioButton, ROW_HEIGHT, type ChoiceItem } from './ChoiceRow'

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
    <View role="radiogroup" aria-label={name} {...arrowKeys} style={[styles.group, style]}>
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

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Sizes.SemiLargeNext,
    rowGap: TOUCH_SIZE - ROW_HEIGHT,
  },
})
