import type { Text } from './data/catalogue/subCategories.ts'
import { refuse } from './feature.ts'

export interface Choice {
  id: string
  name: Text
  /** The choice within a sentence, such as "your child". */
  phrase?: Text
  /** Explains the choice. */
  about?: Text
  /** What the choice holds beyond its name. */
  data?: object
  /** A rule that the app applies to the choice. */
  validation?: string
}

/** One entry of a form as the app reads it. */
export interface Field {
  id: string
  type: string
  value: unknown
  required: boolean
  readonly: boolean
  name?: string
  options?: { id: string; name: string; validation?: string }[]
  params: Record<string, unknown>
}

export type Parts = Partial<Omit<Field, 'id' | 'options'>> & {
  text?: Text
  subText?: Text
  options?: Choice[]
}

const toOption = ({ id, name, phrase, about, data, validation }: Choice) => ({
  id,
  name: JSON.stringify({
    lang: {
      en: { text: name[0], sysText: phrase?.[0], subText: about?.[0] },
      vi: { text: name[1], sysText: phrase?.[1], subText: about?.[1] },
    },
    data,
  }),
  validation,
})

export const field = (id: string, { text, subText, options, params, ...more }: Parts = {}): Field => ({
  id,
  type: 'text',
  value: null,
  required: false,
  readonly: false,
  options: options?.map(toOption),
  ...more,
  params: {
    lang: {
      en: { text: text?.[0] ?? '', subText: subText?.[0] },
      vi: { text: text?.[1] ?? '', subText: subText?.[1] },
    },
    ...params,
  },
})

export const headline = (id: string, parts?: Parts) => field(id, { type: 'headline', ...parts })
export const subHeadline = (id: string, parts?: Parts) => field(id, { type: 'subHeadline', ...parts })

/** Not shown, but other fields go by it. */
export const hidden = (id: string, value: unknown, options?: Choice[]) =>
  field(id, { value, options, params: { isHidden: true } })

/** Refuses the form of another step: a phone may not know how far its user has come on another one. */
export function checkStep(present: Pick<Field, 'id'>[], sent: Pick<Field, 'id'>[]) {
  const ids = new Set(sent.map(({ id }) => id))
  if (!present.every(({ id }) => ids.has(id))) throw refuse(400, 'INVALID_VARIABLE_STAGES(400011)')
}
