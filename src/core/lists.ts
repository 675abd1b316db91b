type List<Item> = readonly Item[] | null | undefined

/** The records in a list from outside, whatever else stands among them or in the list's place. */
export const recordsOf = <Item extends object>(list: unknown): Item[] =>
  Array.isArray(list) ? list.filter((item) => typeof item === 'object' && item !== null) : []

/** The same with texts. */
export const textsOf = (list: unknown): string[] =>
  Array.isArray(list) ? list.filter((item) => typeof item === 'string') : []

/** The first entry whose `key` holds the value. */
export const findBy = <Item, Key extends keyof Item>(list: List<Item>, key: Key, value: unknown) =>
  list?.find((item) => item[key] === value)

export function groupBy<Item>(list: List<Item>, keyOf: (item: Item) => unknown) {
  const groups = new Map<unknown, Item[]>()
  for (const item of list ?? []) {
    const key = keyOf(item)
    const group = groups.get(key)
    if (group) group.push(item)
    else groups.set(key, [item])
  }
  return [...groups.values()]
}

/** The values without repeats; 1 and "1" count as the same. */
export const uniq = <Value>(list: readonly Value[]) =>
  groupBy(list, String).flatMap((group) => group.slice(0, 1))

/** Entries with the same value under the key, together; groups in the order of their first entry. */
export const groupCollections = <Item, Key extends keyof Item>(list: List<Item>, key: Key) =>
  groupBy(list, (item) => item[key])

const numberIn = (value: unknown) => Number.parseInt(String(value ?? '').replace(/\D/g, ''), 10)

/** In the order of the numbers that the texts hold; entries without one keep their place. */
export function sortByKeyName<Item, Key extends keyof Item>(list: readonly Item[], key: Key) {
  const hasNumber = (item: Item) => !Number.isNaN(numberIn(item[key]))
  const sorted = list.filter(hasNumber).sort((one, other) => numberIn(one[key]) - numberIn(other[key]))
  let next = 0
  return list.map((item) => (hasNumber(item) ? (sorted[next++] ?? item) : item))
}

export const sortByNumberInName = <Item extends { Name: string }>(list: readonly Item[]) =>
  sortByKeyName(list, 'Name')
