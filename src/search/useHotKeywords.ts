import { useMemo } from 'react'

import { OfflineSettingSelector } from '@/backend'
import { inLanguage } from '@/core/language'
import { textsOf } from '@/core/lists'
import { useRootSelector } from '@/core/state'

/** What others look for, as it is published in the current language. */
export function useHotKeywords(): readonly string[] {
  const { vi, en } = useRootSelector(OfflineSettingSelector.hotKeywordSelector)
  const keywords = inLanguage(vi, en)
  return useMemo(() => textsOf(keywords), [keywords])
}
