export interface Mark<Look> {
  /** A published pattern. One that is none marks nothing. */
  pattern: string
  look: Look
}
export interface Part<Look> {
  text: string
  looks: Look[]
}

function placesOf(text: string, pattern: string) {
  if (!pattern) return []
  try {
    return [...text.matchAll(new RegExp(pattern, 'g'))].flatMap(({ index, 0: { length } }) =>
      length ? [{ from: index, to: index + length }] : [],
    )
  } catch {
    return []
  }
}

/** Divides a text where the parts begin and end that patterns set off. */
export function markParts<Look>(text: string, marks: readonly Mark<Look>[]): Part<Look>[] {
  const places = marks.flatMap(({ pattern, look }) =>
    placesOf(text, pattern).map((place) => ({ ...place, look })),
  )
  const edges = new Set([0, text.length, ...places.flatMap(({ from, to }) => [from, to])])
  const sorted = [...edges].toSorted((one, other) => one - other)
  return sorted.slice(0, -1).map((from, place) => ({
    text: text.slice(from, sorted[place + 1]),
    looks: places.filter((one) => one.from <= from && from < one.to).map(({ look }) => look),
  }))
}
