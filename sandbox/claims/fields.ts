import type { Text } from '../data/catalogue/subCategories.ts'
import type { Option, Question } from '../data/claims/questions.ts'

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

type Parts = Partial<Omit<Field, 'id' | 'options'>> & { text?: Text; subText?: Text; options?: Option[] }

const toOption = ({ id, name: [en, vi], validation }: Option) => ({
  id,
  name: JSON.stringify({ lang: { en: { text: en }, vi: { text: vi } } }),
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
export const hidden = (id: string, value: unknown, options?: Option[]) =>
  field(id, { value, options, params: { isHidden: true } })

export const ask = ({ id, text, options, isOptional }: Question, value: unknown) =>
  field(id, {
    text,
    options,
    value,
    required: !isOptional,
    params: isOptional ? { isUsed: !!value } : undefined,
  })
