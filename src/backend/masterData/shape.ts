import { isLike } from '@/core/shape'

/**
 * Whether a fetched document is what its readers count on: all that the sample has, and at least one entry where that
 * is a list. A network's own page, for one, isn't.
 */
export const hasShape = <Content>(value: unknown, sample: Content): value is Content =>
  isLike(value, sample) && !(Array.isArray(value) && value.length === 0)
