/*
 * Checks that the props of a text give the same flattened style in whatever order they are
 * written, and that the rest are handed on.
 */
import { StyleSheet } from 'react-native'

import { Colors, FontSizes } from '@/theme'

import { splitTextProps } from './textStyles'

// Semibold with medium shows that styles merge property by property: medium ranks later and takes
// the family, but the weight 600 stays because medium sets none.
test.each([
  [{ h1: true, small: true }, { fontSize: FontSizes.Small }],
  [{ small: true, h1: true }, { fontSize: FontSizes.Small }],
  [{ size: 20, small: true }, { fontSize: 20 }],
  [{ size: 0, height: 0, bold: false }, {}],
  [
    { semibold: true, medium: true },
    { fontFamily: 'Montserrat-Medium', fontWeight: '600' },
  ],
  [{ align: 'justify', center: true }, { textAlign: 'center' }],
  [{ black: true, color: Colors.Red }, { color: Colors.Black }],
  [{ orange: true, white: true }, { color: Colors.Orange }],
])('%j draws %j, however the props are ordered', (props, style) => {
  expect(StyleSheet.flatten(splitTextProps(props).styles)).toEqual(style)
})

test('what chooses no style is passed on', () => {
  const onPress = () => {}
  expect(splitTextProps({ bold: true, numberOfLines: 2, onPress }).others).toEqual({
    numberOfLines: 2,
    onPress,
  })
})
