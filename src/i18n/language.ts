import { createListeners } from '@/platform/listeners'

import { LanguageCode, tables, type Texts } from './tables'

type Key = keyof Texts
/** What names one text; some keys name a group of texts instead. */
export type TextKey = { [Name in Key]: Texts[Name] extends string ? Name : never }[Key]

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

export const read = <Name extends Key>(key: Name) => withHotline(tables[current][key]) as Texts[Name]

/** The text of a key that arrives in data; `undefined` when there is none. */
export function getString(key: string): string | undefined {
  const text: unknown = read(key as Key)
  return typeof text === 'string' ? text : undefined
}

export const checkCurrentLanguageIsEnglish = () => current === LanguageCode.English
