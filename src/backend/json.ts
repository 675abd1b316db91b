/** Only lists have a bare "null" among their items; in a record a name stands before it. */
const HOLDS_NOTHING = /[[,]\s*null\s*[\],]/
const withoutNothing = (_: string, value: unknown): unknown =>
  Array.isArray(value) ? value.filter((item) => item !== null) : value

/** Lists come without items that are nothing, so that nobody who reads them meets one. */
export const readJson = (text: string): unknown =>
  JSON.parse(text, HOLDS_NOTHING.test(text) ? withoutNothing : undefined)
