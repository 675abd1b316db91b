import { getLanguage, getString, read, setLanguage } from './language'
import type { Texts } from './tables'

const operations = { getString, getLanguage, setLanguage }

/** `I18n.back` is the text of `back` in the language current at the moment of reading. */
export const I18n = new Proxy(operations, {
  get: (own, name) => Reflect.get(own, name) ?? read(name as keyof Texts),
}) as typeof operations & Readonly<Texts>
