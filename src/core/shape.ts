const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * Whether something from outside has everything that the sample has, of the same kinds: `[{ id: '' }]` is a list of
 * records with an id. What the sample leaves open may be anything.
 */
export function isLike(value: unknown, sample: unknown): boolean {
  if (sample === undefined || sample === null) return true
  if (Array.isArray(sample)) return Array.isArray(value) && value.every((item) => isLike(item, sample[0]))
  if (!isRecord(sample)) return typeof value === typeof sample
  return isRecord(value) && Object.keys(sample).every((key) => isLike(value[key], sample[key]))
}
