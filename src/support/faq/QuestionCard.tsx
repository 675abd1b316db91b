/*
 * Shows a question as a card with the searched words marked, regardless of capitals. A press hands
 * the whole question to the detail screen, which thus needs no lookup by id.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'

import type { FaqQuestion } from '@/backend'
import { Card, HtmlText } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { markWords } from '@/i18n'
import { Sizes } from '@/theme'

interface QuestionCardProps {
  question: FaqQuestion
  /** Set off wherever they stand in the question. */
  words?: string
}

/**
 * memo compares by identity, so a card is spared a new render only while its question stays the
 * same object.
 */
export const QuestionCard = memo(function QuestionCard({ question, words = '' }: QuestionCardProps) {
  return (
    <Card onPress={() => globalNavigate(ScreenEnum.DetailFAQ, { faqItem: question })} style={styles.card}>
      <HtmlText
        look="body"
        html={markWords(question.question ?? '', [words.trim()], { ignoresCase: true })}
      />
    </Card>
  )
})

const styles = StyleSheet.create({ card: { marginBottom: Sizes.Regular } })
