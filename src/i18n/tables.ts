import type { en } from './en'
import { auth as authInEnglish } from './en/auth'
import { shared as sharedInEnglish } from './en/shared'
import { auth as authInVietnamese } from './vi/auth'
import { shared as sharedInVietnamese } from './vi/shared'

export const LanguageCode = { English: 'en', Vietnamese: 'vi' } as const
export type LanguageCode = (typeof LanguageCode)[keyof typeof LanguageCode]

export type Texts = typeof en
type Tables = Record<LanguageCode, Texts>

/** At first only the texts that the first screens need; `loadTexts` brings the others. */
export const tables = {
  en: { ...sharedInEnglish, ...authInEnglish },
  vi: { ...sharedInVietnamese, ...authInVietnamese },
} as Tables

export const completeTables = (complete: Tables) => void Object.assign(tables, complete)
