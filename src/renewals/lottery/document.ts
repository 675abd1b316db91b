import { OfflineSettingSelector } from '@/backend'
import { useRootSelector } from '@/core/state'

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null

/** The words of the campaign are published. What isn't there reads as nothing. */
export function useLotteryWords() {
  const published = useRootSelector(OfflineSettingSelector.renewalLotterySelector)
  return (path: string) => {
    const found = path
      .split('.')
      .reduce<unknown>((part, name) => (isRecord(part) ? part[name] : undefined), published)
    return typeof found === 'string' ? found : ''
  }
}
