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

const escapeHtml = (value: string | number) =>
  String(value).replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`)

/** A value as bold markup, to be put into a text with markup by `fill`. */
export const bold = (value: string | number) => `<b>${escapeHtml(value)}</b>`

/** `fill` for texts with markup: each value is shown as it is written, whatever it holds. */
export const fillHtml = (text: string, values: Values) =>
  fill(text, Object.fromEntries(Object.entries(values).map(([name, value]) => [name, escapeHtml(value)])))
