import { useEffect, useState } from 'react'

import { settings } from '@/core/settings'

import { useHeld } from '../../fields/useHeld'
import { callCheck } from '../../journey/requests'

/** Some products are bought only after a talk with the call centre: until it has taken place, nobody checks out. */
export function CallCheck() {
  const [hasTalked, setTalked] = useState(false)
  useHeld('consultButton', !hasTalked)
  useEffect(() => {
    const timer = setInterval(async () => {
      const { data } = await callCheck()
      if (data) setTalked(data.success === true)
    }, Number(settings.ISSUE_CHECK_POLLING_TIME))
    return () => clearInterval(timer)
  }, [])
  return null
}
