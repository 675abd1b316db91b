import { readText } from './text'

/** A record or a list. */
export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null
const isRecord = (value: unknown): value is Record<string, unknown> =>
  isObject(value) && !Array.isArray(value)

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

/** The same value, where its lists have lost the items that aren't like those of the sample. */
export function withoutOdd<Value>(value: Value, sample: unknown): Value {
  if (Array.isArray(sample) && Array.isArray(value)) {
    return value.filter((item) => isLike(item, sample[0])) as Value
  }
  if (!isRecord(sample) || !isRecord(value)) return value
  const members = Object.keys(sample).map((key) => [key, withoutOdd(value[key], sample[key])])
  return { ...value, ...Object.fromEntries(members) }
}

/** The same record, with an empty list where the sample has a list and the record holds null. */
export function withLists<Value>(value: Value, sample: unknown): Value {
  if (!isRecord(value) || !isRecord(sample)) return value
  const missing = Object.keys(sample).filter((key) => Array.isArray(sample[key]) && value[key] === null)
  return missing.length ? { ...value, ...Object.fromEntries(missing.map((key) => [key, []])) } : value
}

/**
 * The same value, where the lists and texts that the sample names can be read: lists without items of another kind,
 * and empty where something else came in their place; texts also where a number did. What isn't there isn't missed.
 */
export function withReadable<Value>(value: Value, sample: unknown): Value {
  if (value === undefined || value === null) return value
  if (Array.isArray(sample)) {
    const [item] = sample as unknown[]
    const items = Array.isArray(value) ? value.filter((one) => isRecord(one) || !isRecord(item)) : []
    return items.map((one) => withReadable(one, item)) as Value
  }
  if (typeof sample === 'string') return readText(value) as Value
  if (!isRecord(sample) || !isRecord(value)) return value
  const known = Object.keys(sample).filter((key) => key in value)
  const members = known.map((key) => [key, withReadable(value[key], sample[key])])
  return { ...value, ...Object.fromEntries(members) }
}

/** The same value without whatever in it is null: where that was, defaults stand in. */
export const withoutNull = <Value>(value: Value): Value =>
  JSON.parse(JSON.stringify(value), (_, member: unknown) => member ?? undefined) as Value
