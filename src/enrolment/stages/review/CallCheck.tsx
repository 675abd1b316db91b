import { useEffect, useState } from 'react'

import { settings } from '@/core/settings'

import { useHeld } from '../../fields/useHeld'
import { callCheck } from '../../journey/requests'

const PERIOD = Number(settings.ISSUE_CHECK_POLLING_TIME)

/** Some products are bought only after a talk with the call centre: until it has taken place, nobody checks out. */
export function CallCheck() {
  const [hasTalked, setTalked] = useState(false)
  useHeld('consultButton', !hasTalked)
  useEffect(() => {
    let isQuiet = false
    let timer = setTimeout(check, PERIOD)
    let isGone = false
    async function check() {
      // Offline, the toast has told why nothing was asked.
      const { data, error } = await callCheck({ isQuiet }).catch(() => ({
        data: undefined,
        error: undefined,
      }))
      if (isGone) return
      isQuiet = !!error
      if (data) setTalked(data.success === true)
      timer = setTimeout(check, PERIOD)
    }
    return () => {
      isGone = true
      clearTimeout(timer)
    }
  }, [])
  return null
}
