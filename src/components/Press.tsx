import { useState, type ComponentRef, type Ref } from 'react'
import {
  Platform,
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type Insets,
  type LayoutChangeEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { TOUCH_SIZE } from '@/theme'

export interface PressProps extends Omit<PressableProps, 'style' | 'children' | 'hitSlop'> {
  ref?: Ref<ComponentRef<typeof View>>
  /** What the control is called where its words don't say it. */
  name?: string
  style?: StyleProp<ViewStyle>
  children?: React.ReactNode
}

/**
 * Whatever can be pressed. However small it is drawn, a finger finds it within 44 points, and in the browser the
 * keyboard works it.
 */
export function Press({ name, role = 'button', style, children, disabled, onPress, ...props }: PressProps) {
  const [reach, setReach] = useState<Insets>()
  const isMeant = usePressFilter()

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const vertical = Math.max(0, (TOUCH_SIZE - layout.height) / 2)
    const horizontal = Math.max(0, (TOUCH_SIZE - layout.width) / 2)
    if (vertical === (reach?.top ?? 0) && horizontal === (reach?.left ?? 0)) return
    setReach({ top: vertical, bottom: vertical, left: horizontal, right: horizontal })
  }

  return (
    <Pressable
      role={role}
      aria-label={name}
      aria-disabled={!!disabled}
      disabled={disabled}
      onPress={onPress && ((event) => isMeant(event) && onPress(event))}
      onLayout={measure}
      hitSlop={reach}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      {...keyboard(role, disabled ? undefined : onPress)}
      {...props}
    >
      {Platform.OS === 'web' && reach && <View style={[styles.reach, outwards(reach, style)]} />}
      {children}
    </Pressable>
  )
}

let pressedLast: object | undefined

/**
 * In the browser, what a press brings is there before a double tap is over. Its second half is meant for what the
 * first one was, and never for a control that has come in that one's place.
 */
function usePressFilter() {
  const [control] = useState({})
  return ({ nativeEvent }: GestureResponderEvent) => {
    const isSecondHalf = Number((nativeEvent as { detail?: number }).detail) > 1
    if (isSecondHalf && pressedLast !== control) return false
    pressedLast = control
    return true
  }
}

/** Measured from within the edge, as the browser places what lies in a box. */
function outwards({ top = 0, left = 0 }: Insets, style: StyleProp<ViewStyle>) {
  const edge = Math.ceil(Number(StyleSheet.flatten(style)?.borderWidth ?? 0))
  return { top: -top - edge, bottom: -top - edge, left: -left - edge, right: -left - edge }
}

/** The keys that a browser user expects beside those that every button has. */
function keyboard(
  role: PressableProps['role'],
  onPress: PressableProps['onPress'],
): Pick<PressableProps, 'onKeyDown'> | undefined {
  if (Platform.OS !== 'web' || role === 'button') return undefined
  const expected = role === 'link' ? 'Enter' : ' '
  return {
    onKeyDown(event) {
      if (event.nativeEvent.key !== expected) return
      event.preventDefault()
      onPress?.(event as unknown as GestureResponderEvent)
    },
  }
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  reach: { position: 'absolute' },
})
