import { memo, use, type ReactNode } from 'react'
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { Colors } from '@/theme'

import { Foreground } from '../Foreground'
import { Covered } from './modalRule'
import type { Fade } from './useFade'

const DIM = `${Colors.Onion}73`

interface LayerProps {
  fade: Fade
  /** What the layer is about, read out when it opens. */
  name?: string
  /** A press beside the content; in the browser also the Escape key. */
  onPressOutside?: () => void
  onBackButton?: () => void
  dim?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Lies over every screen and dims it. */
export function Layer({ fade, name, onPressOutside, onBackButton, dim = DIM, style, children }: LayerProps) {
  // Gone at once: while it fades, it would take the keyboard from what covers it.
  if (use(Covered)) return null
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      aria-label={name}
      onRequestClose={Platform.OS === 'web' ? (onBackButton ?? onPressOutside) : onBackButton}
    >
      <Animated.View
        onAccessibilityEscape={onPressOutside}
        // A press while it comes or goes is the rest of a double tap, and meant for nothing here.
        style={[styles.cover, { opacity: fade.progress, pointerEvents: fade.isSettled ? 'auto' : 'none' }]}
      >
        {/* Not a button: the focus goes to the content when the layer opens. */}
        <View
          aria-hidden
          onStartShouldSetResponder={() => true}
          onResponderRelease={onPressOutside}
          style={[StyleSheet.absoluteFill, { backgroundColor: dim }]}
        />
        <KeyboardAvoidingView behavior="padding" style={[styles.layer, style]}>
          <Content isLeaving={fade.isLeaving}>{children}</Content>
        </KeyboardAvoidingView>
      </Animated.View>
      {!fade.isLeaving && <Foreground />}
    </Modal>
  )
}

/** Stays as it was while the layer fades, whatever its owner empties meanwhile. */
const Content = memo(
  ({ children }: { isLeaving: boolean; children: ReactNode }) => children,
  (_, { isLeaving }) => isLeaving,
)

const styles = StyleSheet.create({
  cover: { flex: 1 },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
})
