/*
 * Frames a picker as a dialog: title, sentence, the picker itself and one or two answers. It holds
 * no choice and never hides itself; each answer only calls the owner, who changes visible. Since
 * ActionModal renders nothing once it has gone, a picker inside mounts afresh at the next opening.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { Sizes } from '@/theme'

import { ActionModal } from '../dialogs/ActionModal'
import { DialogCard } from '../dialogs/DialogCard'
import { HtmlText } from '../HtmlText'
import { Text } from '../Text'

export interface PickerDialogProps {
  visible: boolean
  /**
   * Also the name that is read out for the dialog.
   */
  title?: string
  /** A sentence below the title; may hold markup. */
  about?: string
  actionTitle: string
  /**
   * Without it the dialog has one answer, and onCancel is not called.
   */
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
      <DialogCard
        isWide
        contentContainerStyle={styles.content}
        answers={[
          { title: actionTitle, onPress: onChoose },
          ...(cancelTitle ? [{ title: cancelTitle, onPress: () => onCancel?.() }] : []),
        ]}
      >
        {title ? (
          <Text look="sectionTitle" center>
            {title}
          </Text>
        ) : null}
        {about ? <HtmlText look="body" center html={about} /> : null}
        {children}
      </DialogCard>
    </ActionModal>
  )
}

const styles = StyleSheet.create({
  content: { gap: Sizes.RegularNext, padding: Sizes.Medium, paddingBottom: Sizes.Light },
})
