import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'

import { I18n } from '@/i18n'
import { Colors, fit, SCREEN_WIDTH, Sizes } from '@/theme'

import { ActionModal } from './ActionModal'

interface TooltipModalProps {
  visible: boolean
  /** What is explained. */
  name?: string
  onOkButton?: () => void
  children?: ReactNode
}

/** Explains a field. A press beside it closes it. */
export function TooltipModal({ visible, name, onOkButton, children }: TooltipModalProps) {
  return (
    <ActionModal visible={visible} name={name} onClose={onOkButton}>
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        {children}
        {/* Whoever hears the screen doesn't find the place beside the card. */}
        <Pressable role="button" aria-label={I18n.close} onPress={onOkButton} style={styles.exit} />
      </ScrollView>
    </ActionModal>
  )
}

const styles = StyleSheet.create({
  card: {
    maxWidth: SCREEN_WIDTH - 2 * fit(30),
    flexGrow: 0,
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.White,
  },
  content: { padding: fit(12) },
  exit: { height: 1, outlineStyle: 'solid', outlineWidth: 0 },
})
