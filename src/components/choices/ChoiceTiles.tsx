import { StyleSheet, View } from 'react-native'

import { Colors, Sizes } from '@/theme'

import { arrowKeys } from '../arrowKeys'
import { InputWrapper, type FieldBinding, type FrameOptions } from '../fields'
import { Picture, type PictureHandle } from '../Picture'
import { Press } from '../Press'
import { Text } from '../Text'

export interface TileOption<Id extends string = string> {
  id: Id
  name: string
  picture?: PictureHandle
}

interface ChoiceTilesProps<Id extends string> extends Omit<FieldBinding<Id>, 'value'>, FrameOptions {
  value: Id | undefined
  options: readonly TileOption<Id>[]
}

/** A field whose value is one of two or three, each with a picture or in few words. */
export function ChoiceTiles<Id extends string>({
  value,
  onChange,
  options,
  isReadOnly,
  ...frame
}: ChoiceTilesProps<Id>) {
  return (
    <InputWrapper isGroup {...frame}>
      <View role="radiogroup" aria-label={frame.label} {...arrowKeys} style={styles.group}>
        {options.map(({ id, name, picture }) => (
          <Press
            key={id}
            role="radio"
            name={name}
            aria-checked={id === value}
            disabled={isReadOnly}
            onPress={() => onChange(id)}
            style={[styles.tile, id === value && styles.chosen]}
          >
            {picture && <Picture source={picture} size={56} />}
            <Text look="body" center bold={id === value} grayLine={isReadOnly}>
              {name}
            </Text>
          </Press>
        ))}
      </View>
    </InputWrapper>
  )
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', gap: Sizes.RegularNext },
  tile: {
    flex: 1,
    minHeight: Sizes.Wide,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.ExtraLight,
    paddingVertical: Sizes.Regular,
    paddingHorizontal: Sizes.Thin,
    borderWidth: 1,
    borderColor: Colors.Silver,
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.White,
  },
  chosen: { borderColor: Colors.Coral, backgroundColor: Colors.Serenade },
})
