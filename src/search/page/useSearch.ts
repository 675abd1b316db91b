import { useRef, useState } from 'react'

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

/** Searches for words; an answer counts only as long as nothing else was searched for or typed. */
export function useSearch() {
  const [stage, setStage] = useState<'typing' | 'searching' | 'found'>('typing')
  const latest = useRef({})

  function startAnew(next: typeof stage) {
    const turn = {}
    latest.current = turn
    setStage(next)
    return () => latest.current === turn
  }

  async function search(keyword: string) {
    const isLatest = startAnew('searching')
    try {
      await SearchProductService.searchProduct(keyword)
    } catch {
      // The client has told the user why.
      if (isLatest()) setStage('typing')
      return
    }
    trackSearch(keyword)
    if (isLatest()) setStage('found')
  }

  return { stage, search, forget: () => void startAnew('typing') }
}
