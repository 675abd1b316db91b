import { AccessibilityInfo } from 'react-native'

/** Tells whoever hears the app what they can't see appear. */
export const readOut = (text: string) => AccessibilityInfo.announceForAccessibility(text)
