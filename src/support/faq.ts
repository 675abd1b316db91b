/*
 * Finds one question by category and question id in the content of the current language. A missing
 * language, category or list ends the search with undefined instead of an error.
 */
import { inLanguage } from '@/core/language'

interface Question {
  questionId: string | number
}
interface Category<Item extends Question> {
  categoryId: string | number
  categoryName?: string
  listFaqQuestionEntities?: readonly Item[] | null
}
export interface FAQContent<Item extends Question> {
  en?: readonly Category<Item>[]
  vi?: readonly Category<Item>[]
}

/** Links write the ids as texts, the content as numbers. */
const isSame = (one: string | number, other: string | number) => String(one) === String(other)

/**
 * The caller's Item type is kept in the result. Ids are compared as texts, so '12' finds 12, but
 * '012' doesn't.
 */
export const getFAQById = <Item extends Question>(
  content: FAQContent<Item> | null | undefined,
  category: string | number,
  question: string | number,
) =>
  inLanguage(content?.vi, content?.en)
    ?.find(({ categoryId }) => isSame(categoryId, category))
    ?.listFaqQuestionEntities?.find(({ questionId }) => isSame(questionId, question))
