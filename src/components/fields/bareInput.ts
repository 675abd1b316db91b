import { StyleSheet } from 'react-native'

import { textLooks } from '../textLooks'

const { input } = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    // The box around the input shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})

/** How the platform's text input stands in a box that is drawn for it. */
export const bareInput = [textLooks.entry, input]
