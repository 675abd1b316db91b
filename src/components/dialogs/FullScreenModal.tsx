import { use, type ReactNode } from 'react'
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
  children?: ReactNode
}

/** A sheet of white paper over the whole screen. */
export function FullScreenModal({
  visible,
  title,
  onClose,
  isBackButtonIgnored = false,
  children,
}: FullScreenModalProps) {
  const { top } = useSafeAreaInsets()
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
      <View {...arrowKeys} style={[styles.paper, { paddingTop: top }]}>
        {children}
      </View>
      <Foreground />
    </Modal>
  )
}

const styles = StyleSheet.create({
  paper: { flex: 1, width: SCREEN_WIDTH, alignSelf: 'center', backgroundColor: Colors.White },
})
