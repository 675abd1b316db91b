/*
 * Draws a search field whose text lives with the caller: typing goes out through onChange and
 * comes back as value. The cross takes the same path, so clearing is an ordinary change to an
 * empty text. The header look changes only the frame and the sign's colour, not the behaviour.
 */
import type { ComponentRef, Ref } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'

import { Colors, fit, PILL_RADIUS, Sizes } from '@/theme'

import { bareInput } from '../fields/bareInput'
import { Sign } from '../Sign'
import { RemoveComponent } from './RemoveComponent'

interface SearchBoxProps {
  value: string
  placeHolder: string
  onChange: (text: string) => void
  /** The keyboard's own key searches, where typing alone doesn't. */
  onSubmit?: () => void
  /** A white pill, to stand on the cloth of a header. */
  isInHeader?: boolean
  /** What stands there is a proposal: typing replaces it. */
  isProposal?: boolean
  /**
   * Reaches the inner TextInput itself, so a caller can focus it; the ref from useFocusLater fits
   * here.
   */
  input?: Ref<ComponentRef<typeof TextInput>>
}

export function SearchBox({
  value,
  placeHolder,
  onChange,
  onSubmit,
  isInHeader,
  isProposal,
  input,
}: SearchBoxProps) {
  return (
    <View style={[styles.box, isInHeader && styles.inHeader]}>
      <Sign name="search" size={20} strip={2.5} color={isInHeader ? Colors.Coral : Colors.Black} />
      <TextInput
        ref={input}
        aria-label={placeHolder}
        value={value}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        placeholder={placeHolder}
        placeholderTextColor={Colors.Scorpion}
        returnKeyType={onSubmit ? 'done' : 'search'}
        autoCorrect={false}
        selectTextOnFocus={isProposal}
        allowFontScaling={false}
        style={bareInput}
      />
      {value !== '' && <RemoveComponent onPress={() => onChange('')} />}
    </View>
  )
}

/**
 * inHeader comes after box in the style array, so its height, border and radius win, while row,
 * gap, padding and white ground stay from box.
 */
const styles = StyleSheet.create({
  box: {
    height: fit(42),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingHorizontal: Sizes.RegularNext,
    borderWidth: 1,
    borderColor: Colors.SilverSimilar,
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.White,
  },
  inHeader: { height: fit(40), borderWidth: 0, borderRadius: PILL_RADIUS },
})
