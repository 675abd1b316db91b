import { useState, type ReactNode } from 'react'
import { Animated, Platform, StyleSheet, View } from 'react-native'

import { Colors, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/theme'

import { arrowKeys } from '../arrowKeys'
import { usePhoneEdges } from '../edges'
import { Layer } from './Layer'
import { ModalHead } from './ModalHead'
import { useModalRule } from './modalRule'
import { useFade } from './useFade'

interface FullScreenModalProps {
  visible: boolean
  title: string
  /** The phone's back button or, in the browser, the Escape key. */
  onClose: () => void
  isBackButtonIgnored?: boolean
  /** For what is filled in, in a scroll view with `automaticallyAdjustKeyboardInsets`. */
  isForm?: boolean
  /** Stays at the top, with the way out, in place of the title with a button. No toast lies over it. */
  head?: ReactNode
  children?: ReactNode
}

/** A sheet of white paper over the whole screen. */
export function FullScreenModal({
  visible,
  title,
  onClose,
  isBackButtonIgnored = false,
  isForm,
  head = <ModalHead title={title} onClose={onClose} />,
  children,
}: FullScreenModalProps) {
  const { top } = usePhoneEdges()
  const [headHeight, setHeadHeight] = useState(0)
  const fade = useFade(useModalRule(visible))
  if (!fade.isPresent) return null
  const translateY = fade.progress.interpolate({ inputRange: [0, 1], outputRange: [SCREEN_HEIGHT, 0] })
  return (
    <Layer
      fade={fade}
      name={title}
      // In a wide browser window the paper covers the column of the app, not what lies beside it.
      dim={Colors.Transparent}
      isSlidIn
      isForm={isForm}
      toastTop={headHeight}
      onBackButton={isBackButtonIgnored && Platform.OS === 'android' ? undefined : onClose}
    >
      <Animated.View {...arrowKeys} style={[styles.paper, { transform: [{ translateY }] }]}>
        <View
          onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}
          style={[styles.head, { paddingTop: top }]}
        >
          {head}
          <View style={[styles.above, { height: top }]} />
        </View>
        {children}
      </Animated.View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  paper: { flex: 1, width: SCREEN_WIDTH, backgroundColor: Colors.White },
  // What scrolls below it passes under its shadow.
  head: { zIndex: 1 },
  // The shadow of the head falls downwards only.
  above: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.White },
})
