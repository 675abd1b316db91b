import type { ReactNode } from 'react'
import {
  Animated,
  KeyboardAvoidingView,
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
      <Animated.View style={[styles.cover, { opacity: progress }]}>
        <Pressable
          tabIndex={-1}
          aria-hidden
          onPress={onPressOutside}
          style={[styles.dim, { backgroundColor: dim }]}
        />
        <KeyboardAvoidingView behavior="padding" style={[styles.layer, style]}>
          {children}
        </KeyboardAvoidingView>
      </Animated.View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  cover: { flex: 1 },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  dim: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    // It takes the focus when the layer opens.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
