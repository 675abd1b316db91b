/*
 * Draws one choice of a picker as a radio button with its notes, and a check mark when it is
 * chosen. The row keeps no choice of its own: it is told what is chosen and reports a press. The
 * sign that explains a choice stands outside the pressable part, so opening it doesn't choose
 * anything, and it can be opened for a closed choice too.
 */
import { StyleSheet, View } from 'react-native'

import { Colors, Sizes } from '@/theme'

import { FieldInfo } from '../fields/FieldInfo'
import { Press } from '../Press'
import { Sign } from '../Sign'
import { Text } from '../Text'

/** One of the things that a picker offers. */
export interface PickerItem<Id = string | number> {
  id: Id
  name: string
  /** The heading above it and the neighbours that share it. */
  group?: string
  description?: string
  /** Explains the choice, in a text with markup that the user can open. */
  info?: string
  /** It can't be chosen; a text says why. */
  isClosed?: boolean | string
}

/**
 * The `id` is left out, so whoever draws the row ties it to the choice in `onPress`.
 */
interface PickerRowProps extends Omit<PickerItem, 'id'> {
  isChosen: boolean
  onPress: () => void
}

export function PickerRow({ name, group, description, info, isClosed, isChosen, onPress }: PickerRowProps) {
  return (
    <View style={[styles.row, !!group && styles.ofGroup, isChosen && styles.chosen]}>
      <Press
        role="radio"
        name={name}
        aria-checked={isChosen}
        disabled={!!isClosed}
        onPress={onPress}
        style={styles.choice}
      >
        <View style={styles.words}>
          <Text look="body" bold={isChosen} grayLine={!!isClosed}>
            {name}
          </Text>
          {typeof isClosed === 'string' && <Text look="note">{isClosed}</Text>}
          {description ? <Text look="note">{description}</Text> : null}
        </View>
        {isChosen && <Sign name="check" size={20} strip={3} />}
      </Press>
      {info ? <FieldInfo label={name} info={info} /> : null}
      {!isChosen && <View style={styles.line} />}
    </View>
  )
}

/**
 * How far the background of a chosen row stays from the sides. The same amount is taken off the
 * padding, so the words still begin at `Sizes.Medium`; rows of a group begin one more
 * `Sizes.Medium` further in.
 */
const EDGE = Sizes.ExtraLight

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    marginHorizontal: EDGE,
    paddingHorizontal: Sizes.Medium - EDGE,
  },
  ofGroup: { marginLeft: EDGE + Sizes.Medium },
  chosen: { borderRadius: Sizes.Regular, backgroundColor: Colors.Serenade },
  choice: {
    flex: 1,
    minHeight: Sizes.Wide,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Sizes.ExtraLight,
  },
  words: { flex: 1 },
  line: {
    position: 'absolute',
    left: Sizes.Medium - EDGE,
    right: Sizes.Medium - EDGE,
    bottom: 0,
    height: 0.5,
    backgroundColor: Colors.SilverSimilar,
  },
})
