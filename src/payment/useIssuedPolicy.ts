import { useEffect, useReducer } from 'react'

import { useReturn } from '@/core/hooks'
import { useSession } from '@/core/session'
import { settings } from '@/core/settings'
import { currentJourney, issuePolicyCheck } from '@/enrolment'

import { showIssued } from './outcomes'
import { verdictOf } from './verdict'

const PERIOD = Number(settings.ISSUE_CHECK_POLLING_TIME)

/**
 * Asks now and then whether the policy of an application is issued, which is mostly the open one, and shows it then,
 * whatever lies above the screen that waits. Whoever comes back may have paid in another app, and is told at once.
 */
export function useIssuedPolicy(paid?: string) {
  const [returns, noteReturn] = useReducer((count: number) => count + 1, 0)
  useReturn(noteReturn)
  const isSignedIn = useSession() === 'signedIn'
  useEffect(() => {
    if (!isSignedIn) return undefined
    let isWaiting = true
    const processId = paid ?? currentJourney().processId
    let timer = setTimeout(ask, returns ? 0 : PERIOD)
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
  }, [paid, returns, isSignedIn])
}
