/*
 * Draws two round buttons that show a sign and no words, so each gives `Press` a name to be known
 * by. Both start from the `disc` style; the paper and camera styles are laid over it and replace
 * only what differs.
 */
import { StyleSheet } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Shadows, Sizes } from '@/theme'

import { Press } from '../Press'
import { Sign } from '../Sign'
import { useWayBack } from '../useWayBack'

interface RoundButtonProps {
  onPress?: () => void
  disabled?: boolean
}

/** White on the peach ground; on white paper it is peach itself. */
export function CircleBackButton({
  onPress,
  disabled,
  isOnPaper,
}: RoundButtonProps & { isOnPaper?: boolean }) {
  useLanguage()
  // While disabled the hook gets undefined, so it holds no handler that the button itself refuses.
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

export function CircleCameraButton({ onPress }: RoundButtonProps) {
  useLanguage()
  return (
    <Press name={I18n.takePhoto} onPress={onPress} style={[styles.disc, styles.camera]}>
      <Sign name="camera" size={30} />
    </Press>
  )
}

/**
 * Width, height and radius all come from this one number, so the disc stays round when it changes.
 */
const CAMERA = fit(80)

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
  camera: { width: CAMERA, height: CAMERA, borderRadius: CAMERA / 2 },
})
