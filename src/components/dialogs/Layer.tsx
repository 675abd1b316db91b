import type { ReactNode } from 'react'
import {
  Animated,
  Modal,
  Platform,
  Pressable,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { Colors } from '@/theme'

const DIM = `${Colors.Onion}73`

interface LayerProps {
  progress: Animated.Value
  /** A press beside the content; in the browser also the Escape key. */
  onPressOutside?: () => void
  onBackButton?: () => void
  dim?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Lies over every screen and dims it. */
export function Layer({ progress, onPressOutside, onBackButton, dim = DIM, style, children }: LayerProps) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={Platform.OS === 'web' ? (onBackButton ?? onPressOutside) : onBackButton}
    >
      <Animated.View style={[styles.layer, { opacity: progress }, style]}>
        <Pressable
          tabIndex={-1}
          aria-hidden
          onPress={onPressOutside}
          style={[styles.dim, { backgroundColor: dim }]}
        />
        {children}
      </Animated.View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dim: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
  },
})
