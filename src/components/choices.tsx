/*
 * Draws radio buttons, checkboxes and a consent line, and joins radio buttons into groups.
 * `ChoiceRow` and `Mark` do the drawing, while `RadioButton` and `CheckItemButton` turn a record
 * into their props. Only `ChoiceGroup` keeps a choice: a press there makes a new list, stores it
 * and reports the chosen item. Everywhere else the owner has to pass the changed state back in.
 */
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
  /**
   * Left out, it counts as not selected.
   */
  isSelected?: boolean
  isBoldTitle?: boolean
}

type ChoiceKind = 'radio' | 'checkbox'

/**
 * Only a drawing: the role, the name and the checked state sit on the `Press` around it.
 */
function Mark({ kind, isSelected }: { kind: ChoiceKind; isSelected: boolean }) {
  if (kind === 'radio') {
    return (
      <View style={[styles.ring, isSelected && styles.chosenRing]}>
        {isSelected && <View style={styles.dot} />}
      </View>
    )
  }
  return (
    <View style={[styles.box, isSelected && styles.chosenBox]}>
      {isSelected && <Sign name="check" size={18} strip={3.4} color={Colors.White} />}
    </View>
  )
}

interface ChoiceRowProps {
  kind: ChoiceKind
  title: string
  isSelected: boolean
  isBold?: boolean
  /**
   * Turns the press off, greys the title and takes away its bold.
   */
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
      <Mark kind={kind} isSelected={isSelected} />
      <Text look="entry" bold={isBold && !isReadOnly} grayLine={isReadOnly} style={styles.title}>
        {title}
      </Text>
    </Press>
  )
}

interface ConsentProps {
  isAccepted: boolean
  onChange: (isAccepted: boolean) => void
  /** What is agreed to, in plain words. */
  name: string
  /** The same words, with links among them where there are any. */
  children?: ReactNode
}

/** A box to tick beside a sentence. A press on the sentence ticks it too, except where it leads elsewhere. */
export function Consent({ isAccepted, onChange, name, children = name }: ConsentProps) {
  // Reports the opposite of what was passed in and keeps nothing, so the tick changes only once
  // the owner passes the new value.
  const change = () => onChange(!isAccepted)
  return (
    <View style={styles.consent}>
      <Press role="checkbox" name={name} aria-checked={isAccepted} onPress={change}>
        <Mark kind="checkbox" isSelected={isAccepted} />
      </Press>
      <Text look="body" onPress={change} style={styles.sentence}>
        {children}
      </Text>
    </View>
  )
}

interface RowProps<Item> {
  info: Item
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * The fixed props stand after the spread, so nothing in `props` can change the kind or the title.
 */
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
  // A key wins over both titles. Without one, an empty result of `getMatchingLanguage` falls back
  // to `title`, and a missing title ends as an empty string.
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
  /**
   * Gets a copy of the item with `isSelected` set to true, not the owner's own record.
   */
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
  // The list is stored together with the `groups` it was made from, so that a later render can
  // tell whether the owner has passed another array.
  const [own, setOwn] = useState({ groups, items: groups })
  // Arrays are compared by identity. With `isForceUpdate`, an owner that builds `groups` anew at
  // every render loses the choice made here, unless the new array carries it. Without the flag,
  // later changes of `groups` are not shown.
  const items = isForceUpdate && own.groups !== groups ? groups : own.items

  function choose(chosen: number) {
    // Every item is copied and its flag set afresh: choosing index 1 of three gives false, true,
    // false, even if several were selected before. Pressing the chosen one again leaves it chosen
    // and still runs `callback`.
    const next = items.map((item, index) => ({ ...item, isSelected: index === chosen }))
    // Storing the present `groups` makes the comparison above find them equal, so the new choice
    // shows instead of the owner's list.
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

/**
 * Ring and box share this size, so titles line up beside either kind.
 */
const SIZE = fit(22)
const DOT = fit(11)

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Sizes.SemiLargeNext },
  row: {
    minHeight: fit(30),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.RegularNext,
  },
  title: { flexShrink: 1 },
  consent: { flexDirection: 'row', gap: Sizes.RegularNext },
  sentence: { flex: 1 },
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
