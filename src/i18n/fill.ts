type Values = Record<string, string | number>

/**
 * Puts values in the place of placeholders: `fill('{n} seats', { '{n}': 4 })`.
 * Only the first of each placeholder is replaced, and a value is never searched for further ones.
 */
export function fill(text: string, values: Values) {
  const found = Object.entries(values)
    .map(([placeholder, value]) => ({ placeholder, value, at: text.indexOf(placeholder) }))
    .filter(({ at }) => at >= 0)
    .sort((one, other) => one.at - other.at)

  let filled = ''
  let end = 0
  for (const { placeholder, value, at } of found) {
    filled += text.slice(end, at) + value
    end = at + placeholder.length
  }
  return filled + text.slice(end)
}

// Of several blanks markup would show one.
const escapeHtml = (value: string | number) =>
  String(value).replace(/[&<>"']| (?= )/g, (character) => `&#${character.charCodeAt(0)};`)

/** A value as bold markup, to be put into a text with markup by `fill`. */
export const bold = (value: string | number) => `<b>${escapeHtml(value)}</b>`

/** `fill` for texts with markup: each value is shown as it is written, whatever it holds. */
export const fillHtml = (text: string, values: Values) =>
  fill(text, Object.fromEntries(Object.entries(values).map(([name, value]) => [name, escapeHtml(value)])))

/**
 * Sets off words in a plain text, wherever they stand in it. The outcome is markup that shows the text as it is
 * written, whatever it and the words hold.
 */
export function markWords(text: string, words: readonly string[], { ignoresCase = false } = {}) {
  const patterns = words
    .filter(Boolean)
    .toSorted((one, other) => other.length - one.length)
    .map((word) => word.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'))
  if (!patterns.length) return escapeHtml(text)
  const pieces = text.split(new RegExp(`(${patterns.join('|')})`, ignoresCase ? 'gi' : 'g'))
  return pieces.map((piece, index) => (index % 2 ? bold(piece) : escapeHtml(piece))).join('')
}
