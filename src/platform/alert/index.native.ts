/*
 * Shows a native alert without a title, which Android also lets users dismiss by tapping outside.
 */
import { Alert } from 'react-native'

import type { ShowSystemAlert } from './types'

export const showSystemAlert: ShowSystemAlert = (message, buttonText) =>
  Alert.alert('', message, [{ text: buttonText, style: 'cancel' }], { cancelable: true })
