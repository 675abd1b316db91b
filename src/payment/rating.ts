import { useEffect } from 'react'

import { currentJourney } from '@/enrolment'
import { askForReview } from '@/platform/review'
import { asyncStorage } from '@/platform/storage'

/** Asks for a rating in the store, once for each purchase. */
async function askForRating() {
  const { carrierProductId, processId } = currentJourney()
  const key = `${carrierProductId}-${processId}-quick-survey`
  if ((await asyncStorage.getItem(key)) === 'rating') return
  void askForReview()
  void asyncStorage.setItem(key, 'rating')
}

/** Asks for it, and goes on, whatever comes of it. */
export const rateAnd = (leave: () => unknown) => () => {
  void askForRating()
  void leave()
}

const QUIET_TIME = 7000

/** Whoever waits for their policy is asked after a while. */
export function useRatingWhileWaiting() {
  useEffect(() => {
    const timer = setTimeout(() => void askForRating(), QUIET_TIME)
    return () => clearTimeout(timer)
  }, [])
}
