import { OfflineSettingSelector } from '@/backend'
import { isObject } from '@/core/shape'
import { useRootSelector } from '@/core/state'

/** The words of the campaign are published. What isn't there reads as nothing. */
export function useLotteryWords() {
  const published = useRootSelector(OfflineSettingSelector.renewalLotterySelector)
  return (path: string) => {
    const found = path
      .split('.')
      .reduce<unknown>((part, name) => (isObject(part) ? part[name] : undefined), published)
    return typeof found === 'string' ? found : ''
  }
}
