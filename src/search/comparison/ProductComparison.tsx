/*
 * Loads the comparison of one pair of plans and shows it as a table, with a placeholder that holds
 * the loader until then. A comparison that has arrived is also reported for tracking, while an
 * impossible one leads back to the previous screen.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'

import { Missing, Stack } from '@/components'
import { globalGoBack } from '@/core/navigation'

import type { Comparison, Pair } from './comparisonOf'
import { ComparisonTable } from './ComparisonTable'
import { loadComparison } from './load'
import { trackComparison } from './track'

/** Compares two plans, and no others as long as it lives. */
export function ProductComparison({ pair }: { pair: Pair }) {
  const [comparison, setComparison] = useState<Comparison>()
  const [isImpossible, setIsImpossible] = useState(false)

  const load = useCallback(async () => {
    const loaded = await loadComparison(pair)
    if (typeof loaded === 'object') setComparison(loaded)
    // A result of 'missing' sets neither state, so the placeholder stays and can load again.
    setIsImpossible(loaded === 'impossible')
  }, [pair])

  useEffect(() => {
    if (comparison) trackComparison(comparison, pair)
  }, [comparison, pair])
  useFocusEffect(
    useCallback(() => {
      // Runs while the screen has focus, so a result that comes in under another screen doesn't
      // close that one.
      if (isImpossible) globalGoBack()
    }, [isImpossible]),
  )

  if (comparison) return <ComparisonTable pair={pair} rows={comparison.rows} />
  return (
    <Stack isFirst>
      <Missing load={load} />
    </Stack>
  )
}
