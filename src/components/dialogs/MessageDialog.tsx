import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { fit, Sizes, Tone } from '@/theme'

import type { AnswersProps } from '../Answers'
import { HtmlText } from '../HtmlText'
import { inFlow, wordsOf } from '../markup'
import { Picture, type PictureHandle } from '../Picture'
import { RevealContext, useRevealing } from '../reveal'
import { ActionModal } from './ActionModal'
import { DialogCard } from './DialogCard'

interface MessageDialogProps extends AnswersProps {
  visible: boolean
  /** What the dialog is about, read out when it opens, where its children alone tell it. */
  name?: string
  picture?: PictureHandle
  /** The one sentence that matters; may hold markup. */
  title?: string
  /** What is to be said beyond it; may hold markup. */
  text?: string
  /** The user pressed beside the dialog. */
  onClose?: () => void
  onModalHide?: () => void
  /** Stands below the words. */
  children?: ReactNode
  /** Stands above the answers, in sight however much there is to read. */
  foot?: ReactNode
  /** There is more to read than room for it, which is as high as told. */
  onTight?: (room: number) => void
}

/** Says one thing and takes an answer. */
export function MessageDialog({
  picture,
  title,
  text,
  name = wordsOf(title || text || ''),
  answers,
  isInRow,
  children,
  foot,
  onTight,
  ...modal
}: MessageDialogProps) {
  const revealing = useRevealing(undefined)
  return (
    <ActionModal {...modal} name={name}>
      <DialogCard
        scroller={revealing.scroller}
        onTight={onTight}
        contentContainerStyle={styles.content}
        foot={foot && <View style={styles.foot}>{foot}</View>}
        answers={answers}
        isInRow={isInRow}
      >
        <View ref={revealing.page} collapsable={false} style={styles.top} />
        {picture && <Picture source={picture} width={224} height={128} />}
        {title ? <HtmlText look="sectionTitle" center html={inFlow(title)} /> : null}
        {text ? <HtmlText look="body" center html={inFlow(text)} /> : null}
        <RevealContext value={revealing.reveal}>{children}</RevealContext>
      </DialogCard>
    </ActionModal>
  )
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: Sizes.RegularNext,
    paddingTop: fit(30),
    paddingHorizontal: Sizes.SemiLarge,
    // Room for the shadows of cards.
    paddingBottom: Sizes.RegularNext,
  },
  top: { position: 'absolute', top: 0 },
  foot: {
    paddingHorizontal: Sizes.SemiLarge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Tone.groundLine,
  },
})
