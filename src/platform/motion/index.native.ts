/*
 * Holds the system's setting in a variable, since the system answers only later but `isReduced`
 * must answer at once.
 */
import { AccessibilityInfo } from 'react-native'

import { createListeners } from '../listeners'

const { subscribe, emit } = createListeners<void>()
/**
 * Stays false until the first answer; `note` then tells those who subscribed meanwhile.
 */
let isReduced = false

function note(isWished: boolean) {
  isReduced = isWished
  emit()
}
void AccessibilityInfo.isReduceMotionEnabled().then(note, () => {})
AccessibilityInfo.addEventListener('reduceMotionChanged', note)

export const motion = { isReduced: () => isReduced, subscribe }
