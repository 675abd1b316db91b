import type { Text } from '../data/catalogue/subCategories.ts'

/** The gateway answers in one language at a time. */
export type Say = (text: Text) => string

export const speakIn =
  (languageId: unknown): Say =>
  ([en, vi]) =>
    languageId === 'vi_VN' ? vi : en
