type List<Item> = readonly Item[] | null | undefined

/** Rows in the order of their ids; neighbours of the same group stand together. */
export function sortAndGroupWaitingPrtiod<Row extends { Id: string | number; Group?: string | null }>(
  rows: List<Row>,
) {
  const idOf = ({ Id }: Row) => Number.parseInt(String(Id), 10)
  const groups: Row[][] = []
  for (const row of [...(rows ?? [])].sort((one, other) => idOf(one) - idOf(other))) {
    const last = groups.at(-1)
    if (row.Group && last?.[0]?.Group === row.Group) last.push(row)
    else groups.push([row])
  }
  return groups
}
