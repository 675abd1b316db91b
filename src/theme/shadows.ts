import { Platform, type ViewStyle } from 'react-native'

import { Colors } from './colors'

const COLOUR = 'rgba(45, 29, 13, 0.1)'

const shadow = (down: number): ViewStyle =>
  Platform.OS === 'android' ? { elevation: 3 } : { boxShadow: `0 ${down}px 20px ${COLOUR}` }

export const Shadows = {
  /** Every card that lies on the ground. */
  card: shadow(6),
  /** Bars that float above the foot of a screen. */
  bar: shadow(-6),
  /** White words on `Coral`, which is too pale to carry them alone. */
  words: {
    textShadowColor: Colors.FLamePea,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
} as const
