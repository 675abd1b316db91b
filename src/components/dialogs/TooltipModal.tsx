import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Sizes } from '@/theme'

import { ActionModal } from './ActionModal'

interface TooltipModalProps {
  visible: boolean
  onOkButton?: () => void
  children?: ReactNode
}

/** Explains a field. A press beside it closes it. */
export function TooltipModal({ visible, onOkButton, children }: TooltipModalProps) {
  return (
    <ActionModal visible={visible} onClose={onOkButton}>
      <View style={styles.card}>{children}</View>
    </ActionModal>
  )
}

const styles = StyleSheet.create({
  card: {
    maxWidth: SCREEN_WIDTH - 2 * fit(30),
    padding: fit(12),
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.White,
  },
})
