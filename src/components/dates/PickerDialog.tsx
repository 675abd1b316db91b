import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Sizes } from '@/theme'

import { Button } from '../Button'
import { ActionModal } from '../dialogs/ActionModal'
import { HtmlText } from '../HtmlText'
import { Text } from '../Text'

export interface PickerDialogProps {
  visible: boolean
  title?: string
  /** A sentence below the title; may hold markup. */
  about?: string
  actionTitle: string
  cancelTitle?: string
  onCancel?: () => void
  /** The user pressed beside the dialog. */
  onClose?: () => void
}

/** Holds what a day or a time is chosen in. */
export function PickerDialog({
  visible,
  title,
  about,
  actionTitle,
  onChoose,
  cancelTitle,
  onCancel,
  onClose,
  children,
}: PickerDialogProps & { onChoose: () => void; children: ReactNode }) {
  return (
    <ActionModal visible={visible} name={title} onClose={onClose}>
      <View style={styles.card}>
        {title ? (
          <Text look="sectionTitle" center>
            {title}
          </Text>
        ) : null}
        {about ? <HtmlText look="body" center html={about} /> : null}
        {children}
        <View style={styles.answers}>
          <Button title={actionTitle} onPress={onChoose} />
          {cancelTitle ? <Button look="second" title={cancelTitle} onPress={onCancel} /> : null}
        </View>
      </View>
    </ActionModal>
  )
}

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH - 2 * Sizes.Medium,
    gap: Sizes.RegularNext,
    padding: Sizes.Medium,
    paddingBottom: fit(20),
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.White,
  },
  answers: { gap: Sizes.Regular },
})
