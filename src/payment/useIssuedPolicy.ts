import { useEffect } from 'react'

import { settings } from '@/core/settings'
import { currentJourney, issuePolicyCheck } from '@/enrolment'

import { lastBill } from './lastBill'
import { showIssued } from './outcomes'
import { verdictOf } from './verdict'

const PERIOD = Number(settings.ISSUE_CHECK_POLLING_TIME)

/** Asks now and then whether the policy is issued, and shows it then, whatever lies above the screen that waits. */
export function useIssuedPolicy() {
  useEffect(() => {
    let isWaiting = true
    // Another application may be open by now.
    const processId = lastBill.read().processId || currentJourney().processId
    let timer = setTimeout(ask, PERIOD)
    async function ask() {
      const answer = await issuePolicyCheck(processId)
      if (!isWaiting) return
      if (answer.data && verdictOf(answer) === 'issued') showIssued(answer.data)
      else timer = setTimeout(ask, PERIOD)
    }
    return () => {
      isWaiting = false
      clearTimeout(timer)
    }
  }, [])
}
