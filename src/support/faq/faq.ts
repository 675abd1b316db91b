import { useMemo } from 'react'

import { OfflineSettingSelector, type FaqCategory, type FaqQuestion } from '@/backend'
import { inLanguage } from '@/core/language'
import { recordsOf } from '@/core/lists'
import { useRootSelector } from '@/core/state'
import { textIn } from '@/core/text'
import { useLanguage } from '@/i18n'

/** Questions that belong together; there is at least one. */
interface Topic {
  id: number | string
  name: string
  questions: readonly FaqQuestion[]
}

const readQuestion = (question: FaqQuestion): FaqQuestion => ({
  ...question,
  question: textIn(question.question),
  answer: textIn(question.answer),
  answerHtml: textIn(question.answerHtml),
})

/** Any part of a published question may be missing, or wrong. */
export const topicsOf = (published: unknown): Topic[] =>
  recordsOf<FaqCategory>(published)
    .map(({ categoryId, categoryName, listFaqQuestionEntities }) => ({
      id: categoryId,
      name: textIn(categoryName),
      questions: recordsOf<FaqQuestion>(listFaqQuestionEntities).map(readQuestion),
    }))
    .filter(({ questions }) => questions.length > 0)

/** The questions and answers in the current language. */
export function useFaq() {
  useLanguage()
  const { en, vi } = useRootSelector(OfflineSettingSelector.faqListSelector)
  const published = inLanguage(vi, en)
  return useMemo(() => topicsOf(published), [published])
}

/** Links write the ids as texts, the content as numbers. */
const isSame = (one: string | number, other: string | number) => String(one) === String(other)

export const findQuestion = (topics: readonly Topic[], topic: string, question: string) =>
  topics.find(({ id }) => isSame(id, topic))?.questions.find(({ questionId }) => isSame(questionId, question))
