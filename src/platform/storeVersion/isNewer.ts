/** Whether one version text, such as "1.0.138", stands for a later version than the other. */
export function isNewer(version: string, than: string) {
  const [parts, others] = [version, than].map((text) => text.split('.').map(Number)) as [number[], number[]]
  const length = Math.max(parts.length, others.length)
  for (let index = 0; index < length; index++) {
    const difference = (parts[index] ?? 0) - (others[index] ?? 0)
    if (difference) return difference > 0
  }
  return false
}
