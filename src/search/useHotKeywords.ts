import { OfflineSettingSelector } from '@/backend'
import { inLanguage } from '@/core/language'
import { useRootSelector } from '@/core/state'

/** What others look for, as it is published in the current language. */
export function useHotKeywords(): readonly string[] {
  const { vi, en } = useRootSelector(OfflineSettingSelector.hotKeywordSelector)
  const keywords = inLanguage(vi, en)
  return Array.isArray(keywords) ? keywords : []
}
