import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Sizes } from '@/theme'

import { InputWrapper, type FieldBinding, type FrameOptions } from '../fields'
import { Picture, type PictureHandle } from '../Picture'
import { Press } from '../Press'
import { Text } from '../Text'
import { RadioGroup, type RadioGroupProps } from './RadioGroup'

export interface TileOption<Id extends string = string> {
  id: Id
  name: string
  picture?: PictureHandle
  /** Below the name, such as a price. */
  note?: string
  /** Above the picture. */
  head?: ReactNode
  /** Ends the tile. */
  foot?: ReactNode
}

interface ChoiceTilesProps<Id extends string>
  extends Omit<FieldBinding<Id>, 'value'>, FrameOptions, Pick<RadioGroupProps, 'asksFirst'> {
  value: Id | undefined
  options: readonly TileOption<Id>[]
  /** Below each other, each as wide as the page. */
  isStacked?: boolean
}

/** A field whose value is one of two or three, each with a picture or in few words. */
export function ChoiceTiles<Id extends string>({
  value,
  onChange,
  options,
  isReadOnly,
  asksFirst,
  isStacked,
  ...frame
}: ChoiceTilesProps<Id>) {
  return (
    <InputWrapper isGroup {...frame}>
      <RadioGroup label={frame.label} asksFirst={asksFirst} style={[styles.group, isStacked && styles.stack]}>
        {options.map(({ id, name, picture, note, head, foot }) => (
          <Press
            key={id}
            role="radio"
            name={note ? `${name}, ${note}` : name}
            aria-checked={id === value}
            disabled={isReadOnly}
            onPress={() => onChange(id)}
            style={[styles.tile, isStacked ? styles.row : styles.column, id === value && styles.chosen]}
          >
            {picture && (
              <View style={styles.sight}>
                {head}
                <Picture source={picture} size={56} />
              </View>
            )}
            <Text look="body" center bold={id === value} grayLine={isReadOnly && id !== value}>
              {name}
            </Text>
            {note ? (
              <Text look="amount" center>
                {note}
              </Text>
            ) : null}
            {foot}
          </Press>
        ))}
      </RadioGroup>
    </InputWrapper>
  )
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', gap: Sizes.RegularNext },
  stack: { flexDirection: 'column' },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: Sizes.Medium },
  column: { flex: 1, paddingHorizontal: Sizes.Thin },
  tile: {
    minHeight: Sizes.Wide,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.ExtraLight,
    paddingVertical: Sizes.Regular,
    borderWidth: 1,
    borderColor: Colors.Silver,
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.White,
  },
  sight: { alignItems: 'center', gap: Sizes.ExtraLight },
  chosen: { borderColor: Colors.Coral, backgroundColor: Colors.Serenade },
})
