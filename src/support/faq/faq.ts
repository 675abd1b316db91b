import { OfflineSettingSelector, type FaqCategory } from '@/backend'
import { inLanguage } from '@/core/language'
import { useRootSelector } from '@/core/state'
import { useLanguage } from '@/i18n'

const none: FaqCategory[] = []

/** The questions and answers in the current language. */
export function useFaq(): readonly FaqCategory[] {
  useLanguage()
  const { en, vi } = useRootSelector(OfflineSettingSelector.faqListSelector)
  return inLanguage(vi, en) ?? none
}

/** Links write the ids as texts, the content as numbers. */
const isSame = (one: string | number, other: string | number) => String(one) === String(other)

export const findQuestion = (categories: readonly FaqCategory[], category: string, question: string) =>
  categories
    .find(({ categoryId }) => isSame(categoryId, category))
    ?.listFaqQuestionEntities?.find(({ questionId }) => isSame(questionId, question))
