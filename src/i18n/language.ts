import { createListeners } from '@/platform/listeners'

import { LanguageCode, tables, type Texts } from './tables'

export type TextKey = keyof Texts

const switches = createListeners<void>()
/** Calls the listener after each switch; the result ends that. */
export const onLanguageChange = switches.subscribe

let current: LanguageCode = LanguageCode.Vietnamese
let hotline = ''

export const getLanguage = () => current

export function setLanguage(code: LanguageCode) {
  if (code === current) return
  current = code
  switches.emit()
}

/** The customer hotline's number, shown where a text says `{hotline}`. */
export function setHotline(number: string) {
  hotline = number
}

function withHotline(text: unknown): unknown {
  if (typeof text === 'string') return text.replace('{hotline}', () => hotline)
  return text && Object.fromEntries(Object.entries(text).map(([name, member]) => [name, withHotline(member)]))
}

export const read = <Key extends TextKey>(key: Key) => withHotline(tables[current][key]) as Texts[Key]

/** The text of a key that arrives in data; `undefined` when there is none. */
export function getString(key: string): string | undefined {
  const text: unknown = read(key as TextKey)
  return typeof text === 'string' ? text : undefined
}

export const checkCurrentLanguageIsEnglish = () => current === LanguageCode.English
