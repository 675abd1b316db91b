import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { useReturn } from '@/core/hooks'
import { settings } from '@/core/settings'

import { useHeld } from '../../fields/useHeld'
import { callCheck } from '../../journey/requests'

const PERIOD = Number(settings.ISSUE_CHECK_POLLING_TIME)

/**
 * Some products are bought only after a talk with the call centre: until it has taken place, the user can't
 * check out. That is asked now and then, and whenever the user may be back from it.
 */
export function CallCheck() {
  const [hasTalked, setTalked] = useState(false)
  useHeld('consultButton', !hasTalked)
  const isAwaited = useIsFocused() && !hasTalked
  const isFaultTold = useRef(false)
  async function check() {
    if (!isAwaited) return
    // Offline, the toast has told why nothing was asked.
    const answer = await callCheck({ isQuiet: isFaultTold.current }).catch(() => undefined)
    isFaultTold.current = !!answer?.error
    if (answer?.data?.success === true) setTalked(true)
  }
  useReturn(check)
  const checkNow = useEffectEvent(check)
  useEffect(() => {
    if (!isAwaited) return
    void checkNow()
    const timer = setInterval(() => void checkNow(), PERIOD)
    return () => clearInterval(timer)
  }, [isAwaited])
  return null
}
