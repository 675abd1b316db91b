import { use, useState, type ReactNode } from 'react'
import { Modal, Platform, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Colors, SCREEN_WIDTH } from '@/theme'

import { arrowKeys } from '../arrowKeys'
import { Foreground } from '../Foreground'
import { Covered, useModalRule } from './modalRule'

interface FullScreenModalProps {
  visible: boolean
  title: string
  /** The phone's back button or, in the browser, the Escape key. */
  onClose: () => void
  isBackButtonIgnored?: boolean
  /** Stays at the top, with the way out. No toast lies over it. */
  head: ReactNode
  children?: ReactNode
}

/** A sheet of white paper over the whole screen. */
export function FullScreenModal({
  visible,
  title,
  onClose,
  isBackButtonIgnored = false,
  head,
  children,
}: FullScreenModalProps) {
  const { top } = useSafeAreaInsets()
  const [headHeight, setHeadHeight] = useState(0)
  const isShown = useModalRule(visible)
  if (use(Covered)) return null
  return (
    <Modal
      visible={isShown}
      animationType="slide"
      aria-label={title}
      // In a wide browser window the paper covers the column of the app, not what lies beside it.
      transparent={Platform.OS === 'web'}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={isBackButtonIgnored && Platform.OS === 'android' ? undefined : onClose}
    >
      <View {...arrowKeys} style={styles.paper}>
        <View
          onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}
          style={[styles.head, { paddingTop: top }]}
        >
          {head}
        </View>
        {children}
      </View>
      <Foreground top={headHeight} />
    </Modal>
  )
}

const styles = StyleSheet.create({
  paper: { flex: 1, width: SCREEN_WIDTH, alignSelf: 'center', backgroundColor: Colors.White },
  // What scrolls below it passes under its shadow.
  head: { zIndex: 1 },
})
