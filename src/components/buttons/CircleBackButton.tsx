/*
 * Draws a round back button. The one `onPress` goes both to the press and to `useWayBack`, so a
 * caller names the way back once.
 */
import { StyleSheet } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Colors, Shadows, Sizes } from '@/theme'

import { Press } from '../Press'
import { Sign } from '../Sign'
import { useWayBack } from '../useWayBack'

interface CircleBackButtonProps {
  onPress?: () => void
  disabled?: boolean
  /** It stands on white paper, not on the peach ground. */
  isOnPaper?: boolean
}

export function CircleBackButton({ onPress, disabled, isOnPaper }: CircleBackButtonProps) {
  useLanguage()
  // A disabled button hands over undefined, so the hook holds no handler that the button itself
  // refuses.
  useWayBack(disabled ? undefined : onPress)
  return (
    <Press
      name={I18n.back}
      onPress={onPress}
      disabled={disabled}
      style={[styles.disc, isOnPaper && styles.onPaper]}
    >
      <Sign name="back" size={26} strip={2.4} />
    </Press>
  )
}

/**
 * `onPaper` is laid over `disc`, so its `boxShadow` and `elevation` override whichever of them
 * `Shadows.card` sets.
 */
const styles = StyleSheet.create({
  disc: {
    width: Sizes.Wide,
    height: Sizes.Wide,
    borderRadius: Sizes.Wide / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
  onPaper: { backgroundColor: Colors.SeashellPeach, boxShadow: 'none', elevation: 0 },
})
