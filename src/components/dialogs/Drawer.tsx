import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

import { Colors, DISTANT_LEFT_SIDE, SCREEN_WIDTH } from '@/theme'

import { usePhoneEdges } from '../edges'
import { Layer } from './Layer'
import { useModalRule } from './modalRule'
import { useFade } from './useFade'

interface DrawerProps {
  visible: boolean
  /** The user pressed beside the drawer. Its owner closes it. */
  onClose: () => void
  /** What the drawer is for. */
  title: string
  children?: ReactNode
}

/** Comes in from the right and leaves a strip of the screen uncovered. */
export function Drawer({ visible, onClose, title, children }: DrawerProps) {
  const { top } = usePhoneEdges()
  const fade = useFade(useModalRule(visible))
  if (!fade.isPresent) return null
  const translateX = fade.progress.interpolate({ inputRange: [0, 1], outputRange: [WIDTH, 0] })
  return (
    <Layer fade={fade} name={title} isSlidIn onPressOutside={onClose} onBackButton={onClose}>
      <View style={styles.screen}>
        <Animated.View style={[styles.drawer, { paddingTop: top, transform: [{ translateX }] }]}>
          {children}
        </Animated.View>
      </View>
    </Layer>
  )
}

const WIDTH = SCREEN_WIDTH - DISTANT_LEFT_SIDE

const styles = StyleSheet.create({
  // In a wide browser window the drawer belongs to the column, not to the window.
  screen: {
    flex: 1,
    width: SCREEN_WIDTH,
    alignItems: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  drawer: {
    flex: 1,
    width: WIDTH,
    backgroundColor: Colors.White,
  },
})
