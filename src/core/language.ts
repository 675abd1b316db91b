import { checkCurrentLanguageIsEnglish, I18n } from '@/i18n'

/** The value that belongs to the current language. */
export const inLanguage = <Value>(vietnamese: Value, english: Value) =>
  checkCurrentLanguageIsEnglish() ? english : vietnamese

export const getMatchingLanguage = (
  vietnamese: string | null | undefined,
  english: string | null | undefined,
) => inLanguage(vietnamese, english) || ''

/** The same of a text that comes in both. */
export const matchingText = (text: { vi?: string | null; en?: string | null } | null | undefined) =>
  getMatchingLanguage(text?.vi, text?.en)

export const getMatchingLanguageTerms = <Item>(
  vietnamese: Item[] | null | undefined,
  english: Item[] | null | undefined,
) => inLanguage(vietnamese, english) ?? []

/** Sorts by name, as the current language does. */
export const byName = (one: { name: string }, other: { name: string }) =>
  one.name.localeCompare(other.name, I18n.getLanguage())

/** Of a pair of documents, the English one first. */
export const getPDFDocumentWithCurrentLang = <Document>(pair: readonly Document[] | null | undefined) =>
  inLanguage(pair?.[1], pair?.[0])
