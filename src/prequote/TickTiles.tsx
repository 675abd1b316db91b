/*
 * Draws options as checkbox tiles under a common frame. It keeps no state: the chosen ids come in
 * as the value, and each press hands a new list to onChange, so a tile changes only once the owner
 * passes that list back.
 */
import { StyleSheet, View } from 'react-native'

import {
  ChoiceMark,
  InputWrapper,
  Picture,
  Press,
  Text,
  type FieldBinding,
  type TileOption,
} from '@/components'
import { Colors, Sizes } from '@/theme'

/**
 * The binding supplies value and onChange; whatever else it carries goes on to the wrapper.
 */
interface TickTilesProps extends FieldBinding<readonly string[]> {
  options: readonly TileOption[]
}

/** Things of which any number may be chosen. */
export function TickTiles({ value, onChange, options, ...frame }: TickTilesProps) {
  // Builds a new list and leaves the old one alone. With ['1', '3'], pressing '3' gives ['1'], and
  // pressing '2' gives ['1', '3', '2'], so ids stand in the order of ticking.
  const turn = (id: string) =>
    onChange(value.includes(id) ? value.filter((one) => one !== id) : [...value, id])
  return (
    <InputWrapper isGroup {...frame}>
      <View style={styles.tiles}>
        {options.map(({ id, name, picture }) => {
          const isTicked = value.includes(id)
          return (
            <Press
              key={id}
              role="checkbox"
              name={name}
              aria-checked={isTicked}
              onPress={() => turn(id)}
              style={[styles.tile, isTicked && styles.ticked]}
            >
              {picture && <Picture source={picture} size={32} />}
              <Text look="body" bold={isTicked} style={styles.name}>
                {name}
              </Text>
              <ChoiceMark kind="checkbox" isSelected={isTicked} />
            </Press>
          )
        })}
      </View>
    </InputWrapper>
  )
}

const styles = StyleSheet.create({
  tiles: { gap: Sizes.Regular },
  tile: {
    minHeight: Sizes.Wide,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.RegularNext,
    paddingVertical: Sizes.Thin,
    paddingHorizontal: Sizes.RegularNext,
    borderWidth: 1,
    borderColor: Colors.Silver,
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.White,
  },
  ticked: { borderColor: Colors.Coral, backgroundColor: Colors.Serenade },
  name: { flex: 1 },
})
