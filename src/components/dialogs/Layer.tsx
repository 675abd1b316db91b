import { memo, useId, type ReactNode } from 'react'
import {
  Animated,
  KeyboardAvoidingView,
  Platform,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { Window } from '@/platform/window'
import { Colors } from '@/theme'

import { CoveredFoot, IS_UNDER_KEYBOARD } from '../edges'
import { Foreground, useIsCovered } from '../Foreground'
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
  /** The content comes from the edge of the screen: it is never seen through, only the dim is. */
  isSlidIn?: boolean
  /** Its scroll view moves clear of an iPhone's keyboard by itself, as that of a screen does. */
  isForm?: boolean
  /** Where the toasts at the top begin. */
  toastTop?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Lies over every screen and dims it. */
export function Layer({
  fade,
  name,
  onPressOutside,
  onBackButton,
  dim = DIM,
  isSlidIn,
  isForm,
  toastTop,
  style,
  children,
}: LayerProps) {
  const { progress, isLeaving } = fade
  const id = useId()
  const isCovered = useIsCovered(id)
  return (
    <Window
      name={name}
      isCovered={isCovered}
      onRequestClose={Platform.OS === 'web' ? (onBackButton ?? onPressOutside) : onBackButton}
    >
      <CoveredFoot value={0}>
        <View
          onAccessibilityEscape={onPressOutside ?? onBackButton}
          // While it goes, the screen beneath can be used already.
          style={[styles.cover, { pointerEvents: isLeaving ? 'none' : 'auto' }]}
        >
          {/* Not a button: the focus goes to the content when the layer opens. */}
          <Animated.View
            aria-hidden
            style={[StyleSheet.absoluteFill, { backgroundColor: dim, opacity: progress }]}
          >
            <Pressable
              accessible={false}
              tabIndex={-1}
              onPress={onPressOutside}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
          <Animated.View style={[styles.content, !isSlidIn && { opacity: progress }]}>
            <KeyboardAvoidingView
              behavior="padding"
              enabled={!isForm || IS_UNDER_KEYBOARD}
              style={[styles.layer, style]}
            >
              <Content isLeaving={isLeaving}>{children}</Content>
            </KeyboardAvoidingView>
          </Animated.View>
        </View>
        {!isLeaving && <Foreground id={id} top={toastTop} />}
      </CoveredFoot>
    </Window>
  )
}

/** Stays as it was while the layer fades, whatever its owner empties meanwhile. */
const Content = memo(
  ({ children }: { isLeaving: boolean; children: ReactNode }) => children,
  (_, { isLeaving }) => isLeaving,
)

const styles = StyleSheet.create({
  cover: { flex: 1 },
  content: { flex: 1, pointerEvents: 'box-none' },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
})
