/*
 * Runs searches and reports their stage. The plans themselves go into the state through
 * SearchProductService; the stage tells the page when to show them. Both search and forget begin a
 * new turn with startAnew, which makes any answer still on its way outdated.
 */
import { useCallback, useRef, useState } from 'react'

import { showRefusal, type BackendErrorBody } from '@/backend'
import { useEffectOnce } from '@/core/hooks'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

import { SearchProductService } from '../productService'

const trackSearch = (keyword: string) =>
  setCTCustomEvent(EventNameTrackEnum.Searched, {
    [EventPropsTrackEnum.Keyword]: keyword,
    [EventPropsTrackEnum.SearchFilters]: null,
    [EventPropsTrackEnum.ProductName]: null,
    [EventPropsTrackEnum.Insurer]: null,
    [EventPropsTrackEnum.ProductPlan]: null,
    [EventPropsTrackEnum.CategoryName]: null,
    [EventPropsTrackEnum.SellingPricePremium]: null,
  })

export type SearchStage = 'typing' | 'searching' | 'found'

/** Searches for words; an answer counts only on the same screen, and as long as nothing else was searched for or typed. */
export function useSearch() {
  const [stage, setStage] = useState<SearchStage>('typing')
  const latest = useRef<object>(undefined)
  // After unmounting no turn is the latest, so a late answer neither sets the stage nor shows a
  // refusal.
  useEffectOnce(() => () => {
    latest.current = undefined
  })

  // Turns are compared by object identity, so even the same keyword searched for twice makes two
  // turns, and only the second sets the stage.
  const startAnew = useCallback((next: SearchStage) => {
    const turn = {}
    latest.current = turn
    setStage(next)
    return () => latest.current === turn
  }, [])

  const search = useCallback(
    async (keyword: string) => {
      const isLatest = startAnew('searching')
      try {
        await SearchProductService.searchProduct(keyword)
      } catch (error) {
        if (!isLatest()) return
        showRefusal({ error: error as BackendErrorBody })
        return setStage('typing')
      }
      // Tracked even when outdated, since the search did succeed; only the stage depends on the
      // turn.
      trackSearch(keyword)
      if (isLatest()) setStage('found')
    },
    [startAnew],
  )

  return { stage, search, forget: () => void startAnew('typing') }
}
