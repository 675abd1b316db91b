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

import '@/platform/doubleTap'
import { TOUCH_SIZE } from '@/theme'

export interface PressProps extends Omit<PressableProps, 'style' | 'children' | 'hitSlop'> {
  ref?: Ref<ComponentRef<typeof View>>
  /** What the control is called where its words don't say it. */
  name?: string
  style?: StyleProp<ViewStyle>
  children?: React.ReactNode
}

const IS_BROWSER = Platform.OS === 'web'

/**
 * Whatever can be pressed. However small it is drawn, a finger finds it within 44 points, and in the browser the
 * keyboard works it.
 */
export function Press({ name, role = 'button', style, children, disabled, onPress, ...props }: PressProps) {
  const [reach, setReach] = useState<Insets>()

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
      onPress={onPress}
      onLayout={IS_BROWSER ? undefined : measure}
      hitSlop={reach}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      {...keyboard(role, disabled ? undefined : onPress)}
      {...props}
    >
      {IS_BROWSER && <View style={styles.reach} />}
      {children}
    </Pressable>
  )
}

/** The keys that a browser user expects beside those that every button has. */
function keyboard(
  role: PressableProps['role'],
  onPress: PressableProps['onPress'],
): Pick<PressableProps, 'onKeyDown'> | undefined {
  if (!IS_BROWSER || role === 'button') return undefined
  const expected = role === 'link' ? 'Enter' : ' '
  return {
    onKeyDown(event) {
      if (event.nativeEvent.key !== expected) return
      event.preventDefault()
      onPress?.(event as unknown as GestureResponderEvent)
    },
  }
}

/** As far beyond the edge as a finger needs. A browser knows the size itself, and measuring each control is slow. */
const outwards = `min(0px, 50% - ${TOUCH_SIZE / 2}px)` as '0%'

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  reach: { position: 'absolute', top: outwards, right: outwards, bottom: outwards, left: outwards },
})
