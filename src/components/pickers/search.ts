import { removeVietnameseAccent } from '@/core/text'

/**
 * Finds the items whose name contains a text, whatever its accents and case; their order stays. The names are
 * prepared at the first search, and once, so that typing stays quick in lists of thousands.
 */
export function createSearch<Item extends { name: string }>(items: readonly Item[]) {
  let names: string[] | undefined
  return (query: string): readonly Item[] => {
    const wanted = removeVietnameseAccent(query)
    if (!wanted) return items
    const prepared = (names ??= items.map(({ name }) => removeVietnameseAccent(name)))
    return items.filter((_, index) => prepared[index]?.includes(wanted))
  }
}
