/*
 * Draws a one-line search input that holds no text of its own: what is typed goes to `onChange`,
 * and the box shows the `value` its owner hands back. An owner that doesn't store the new text
 * leaves the input at the old one.
 */
import { StyleSheet, TextInput, View } from 'react-native'

import { Colors, fit, Sizes } from '@/theme'

import { bareInput } from '../fields/bareInput'
import { Sign } from '../Sign'

interface SearchBoxProps {
  value: string
  /**
   * Also the accessible name of the input, as no label stands beside it.
   */
  placeHolder: string
  onChange: (text: string) => void
}

export function SearchBox({ value, placeHolder, onChange }: SearchBoxProps) {
  return (
    <View style={styles.box}>
      <Sign name="search" size={20} strip={2.5} color={Colors.Black} />
      <TextInput
        aria-label={placeHolder}
        value={value}
        onChangeText={onChange}
        placeholder={placeHolder}
        placeholderTextColor={Colors.Scorpion}
        returnKeyType="search"
        autoCorrect={false}
        allowFontScaling={false}
        style={bareInput}
      />
    </View>
  )
}

/**
 * The height is fixed, which goes with `allowFontScaling={false}` on the input: text enlarged by
 * the system setting could outgrow the box.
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
})
