import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Shadows, Sizes } from '@/theme'

import { Button, type ButtonLook } from '../Button'
import { HtmlText } from '../HtmlText'
import { wordsOf } from '../markup'
import { Picture, type PictureHandle } from '../Picture'
import { ActionModal } from './ActionModal'

export interface Answer {
  title: string
  onPress: () => void
  look?: ButtonLook
}

export interface MessageDialogProps {
  visible: boolean
  picture?: PictureHandle
  /** The one sentence that matters; may hold markup. */
  title?: string
  /** What is to be said beyond it; may hold markup. */
  text?: string
  /** The first is the one that most people want. */
  answers: readonly Answer[]
  /** Puts the answers side by side. */
  isInRow?: boolean
  /** The user pressed beside the dialog. */
  onClose?: () => void
  onModalHide?: () => void
  /** Stands below the words. */
  children?: ReactNode
}

/** Says one thing and takes an answer. */
export function MessageDialog({
  picture,
  title,
  text,
  answers,
  isInRow,
  children,
  ...modal
}: MessageDialogProps) {
  return (
    <ActionModal {...modal} name={wordsOf(title || text || '')}>
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        {picture && <Picture source={picture} size={128} />}
        {title ? <HtmlText look="sectionTitle" center html={title} /> : null}
        {text ? <HtmlText look="body" center html={text} /> : null}
        {children}
        <View style={[styles.answers, isInRow && styles.row]}>
          {answers.map(({ title: answer, onPress, look }, index) => (
            <Button
              key={answer}
              title={answer}
              onPress={onPress}
              look={look ?? (index ? 'second' : 'main')}
              style={isInRow && styles.half}
            />
          ))}
        </View>
      </ScrollView>
    </ActionModal>
  )
}

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH - 2 * fit(30),
    flexGrow: 0,
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
  content: {
    alignItems: 'center',
    gap: Sizes.RegularNext,
    paddingVertical: fit(30),
    paddingHorizontal: Sizes.SemiLarge,
  },
  answers: { alignSelf: 'stretch', gap: Sizes.Regular, marginTop: Sizes.Light },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
})
