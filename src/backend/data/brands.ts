/** Reads brands, each on a line of its own, with their models on the indented lines after it. */
export function readBrands(lines: string) {
  const brands: { brand: string; models: string[] }[] = []
  for (const line of lines.trim().split('\n')) {
    if (line.startsWith(' ')) brands.at(-1)?.models.push(...line.trim().replace(/,$/, '').split(', '))
    else brands.push({ brand: line, models: [] })
  }
  return brands
}
