import { useEffect, useMemo, useState } from 'react'

import { OfflineSettingSelector } from '@/backend'
import { useRootSelector } from '@/core/state'

import { readUnits, type Unit } from './address'
import { loadBuiltInUnits } from './builtInUnits'

let builtIn: Unit[] = []

/** The published units, and the built-in ones for what those lack. */
export function useUnits(): Unit[][] {
  const published = useRootSelector(OfflineSettingSelector.provincesSelector)
  const [held, setHeld] = useState(builtIn)

  useEffect(() => {
    if (held.length > 0) return
    loadBuiltInUnits()
      .then((units) => {
        builtIn = units
        setHeld(units)
      })
      // The next address that is asked for tries again.
      .catch(() => {})
  }, [held])

  return useMemo(() => [readUnits(published), held], [published, held])
}
