import type { en } from './en'
import { shared as sharedInEnglish } from './en/shared'
import { shared as sharedInVietnamese } from './vi/shared'

export const LanguageCode = { English: 'en', Vietnamese: 'vi' } as const
export type LanguageCode = (typeof LanguageCode)[keyof typeof LanguageCode]

export type Texts = typeof en
type Tables = Record<LanguageCode, Texts>

/** At first only the shared texts, which the first screen makes do with; `loadTexts` brings the others. */
export const tables = { en: sharedInEnglish, vi: sharedInVietnamese } as Tables

export const completeTables = (complete: Tables) => void Object.assign(tables, complete)
