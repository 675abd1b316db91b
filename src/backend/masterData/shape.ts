const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

function isLike(value: unknown, sample: unknown): boolean {
  if (Array.isArray(sample)) return Array.isArray(value) && value.every((item) => isLike(item, sample[0]))
  if (!isRecord(sample)) return typeof value === typeof sample
  return isRecord(value) && Object.keys(sample).every((key) => isLike(value[key], sample[key]))
}

/**
 * Whether a fetched document is what its readers count on: all that the sample has, and at least one entry where that
 * is a list. A network's own page, for one, isn't.
 */
export const hasShape = <Content>(value: unknown, sample: Content): value is Content =>
  isLike(value, sample) && !(Array.isArray(value) && value.length === 0)
