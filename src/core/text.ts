const uppercaseFirstCharacter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

/** Vietnamese names end with the name people are called by. */
export const getFirstNameByFullName = (fullName: string) =>
  uppercaseFirstCharacter((fullName.trim().split(' ').pop() ?? '').toLowerCase())

/** Hides the middle of an identity number. */
export const markingNID = (number: string) =>
  number.length < 7 ? number : `${number.slice(0, 4)}XXXX${number.slice(8)}`

/** For comparing what people type without accents. */
export const removeVietnameseAccent = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('đ', 'd')
    .replaceAll('\u02C6', '')
    .normalize('NFD')
    .replace(/[\u0300-\u036F]/g, '')

export const replaceNumber = (text: string) => text.replace(/\d/g, '')

/** Remote switches arrive as texts. */
export const convertBooleanStringToBoolean = (text: unknown) => text === 'true'

/** The text of something from outside, where a number may stand in its place; nothing where it can't be read. */
export const readText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined
export const textIn = (value: unknown) => readText(value) ?? ''

/** Nothing for a text that is no JSON. */
export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

export const isValidJSON = (text: string) => Boolean(parseJson(text))

export const getFileName = (path: string | null | undefined) => path?.split('/').pop() ?? ''

const masks: Readonly<Record<string, RegExp>> = { '9': /\d/, A: /[A-Z]/, S: /[A-Z\d]/ }

/**
 * Puts what was typed into a pattern such as "99A-99999": 9 takes a digit, A a letter, S either, and what else stands
 * there comes by itself. Signs that don't fit are left out.
 */
export function fitToMask(text: string, mask: string) {
  const signs = [...text.toUpperCase()]
  let fitted = ''
  let between = ''
  for (const place of mask) {
    const takes = masks[place]
    if (!takes) {
      between += place
      continue
    }
    const next = signs.findIndex((sign) => takes.test(sign))
    if (next < 0) break
    fitted += between + signs[next]
    between = ''
    signs.splice(0, next + 1)
  }
  return fitted
}
