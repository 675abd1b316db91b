import { fill } from '@/i18n'

import { getMatchingLanguage, matchingText } from './language'
import { parseJson } from './text'

interface LabelText {
  text?: string | null
  subText?: string | null
  /** The same within a sentence. */
  sysText?: string | null
  /** Explains it. */
  hover?: string | null
  helpText?: string | null
  description?: string | null
}

/** A name or title as the backend writes it, in both languages. */
export interface Label {
  lang?: { vi?: LabelText | null; en?: LabelText | null } | null
}

export const labelText = (label: Label | null | undefined, part: keyof LabelText = 'text') =>
  getMatchingLanguage(label?.lang?.vi?.[part], label?.lang?.en?.[part])

/** The names of options arrive as JSON texts. */
export function parseLabel(name: string | Label | null | undefined): Label | null {
  return typeof name === 'string' ? ((parseJson(name) as Label | undefined) ?? null) : (name ?? null)
}

/** A row of one of the gateway's master tables. `Id` is a text and is compared as one. */
export interface MasterRecord {
  Id: string
  /** In English; amounts and periods hold their value here. */
  Description: string
  VN_Description?: string
}

export const masterText = (record: Pick<MasterRecord, 'Description' | 'VN_Description'> | null | undefined) =>
  getMatchingLanguage(record?.VN_Description, record?.Description)

/** A text that counts people says nothing before their number is known. */
export function textForPeople(text: { vi?: string; en?: string } | undefined, people: unknown) {
  const words = matchingText(text)
  return words.includes('{n}') && !people ? '' : fill(words, { '{n}': String(people) })
}
