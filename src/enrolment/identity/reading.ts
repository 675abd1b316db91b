import { toDay, type Day } from '@/core/day'

type Told = Partial<Record<'idNumber' | 'name' | 'dob' | 'gender' | 'doi', { value?: string }>>

/** What the service has read from a document; nothing when it couldn't. */
export const extractedFrom = (reading: unknown) =>
  (reading as { result?: { details?: { fieldsExtracted?: Told }[] } } | undefined)?.result?.details?.[0]
    ?.fieldsExtracted

/** Old cards may tell the year only. */
export function birthdayOn(reading: unknown): Day {
  const told = extractedFrom(reading)?.dob?.value ?? ''
  return toDay(/^\d{4}$/.test(told) ? `${told}-01-01` : told)
}

export type Gender = 'M' | 'F'

export function genderOn(reading: unknown): Gender | undefined {
  const told = extractedFrom(reading)?.gender?.value
  return told === 'M' || told === 'F' ? told : undefined
}

export function facesMatch(answer: unknown) {
  const { result } = (answer ?? {}) as { result?: { match?: string; 'to-be-reviewed'?: string } }
  return result?.match === 'yes' && result['to-be-reviewed'] === 'no'
}
