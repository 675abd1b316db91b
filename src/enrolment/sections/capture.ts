import { useLayoutEffect, useState } from 'react'

import { defineState, useRootSelector } from '@/core/state'
import { useFormValue, type Form } from '@/forms'
import { opensSection, type SectionEntry } from '@/sections'

const capture = defineState({
  name: 'capture',
  initial: { isAwaited: undefined as boolean | undefined },
  user: 'all',
  passing: 'all',
})

/** What scans a card or certificate has yet to load, and then says how it stands. */
const isToCome = ({ entry }: Form) =>
  ['scanNID', 'scanMRC'].some((id) => {
    const headline = entry(id) as SectionEntry | undefined
    return !!headline && opensSection(headline) && !headline.params?.isHidden
  })

/** Whether the page waits for a card or certificate to be scanned, which may fill in what follows. */
export function useIsScanAwaited() {
  const isScanToCome = useFormValue(isToCome)
  return useRootSelector(capture.field('isAwaited')) ?? isScanToCome
}

/** Shows what the scan would fill in. */
export const openScannedFields = () => capture.write({ isAwaited: false })

/** For the section that scans: whether its fields are open, since they are known or are filled in by hand. */
export function useScannedFields(isKnown: () => boolean) {
  const [wasKnown] = useState(isKnown)
  useLayoutEffect(() => {
    capture.write({ isAwaited: !wasKnown })
    return () => capture.write({ isAwaited: undefined })
  }, [wasKnown])
  return [!useIsScanAwaited(), (isOpen: boolean) => capture.write({ isAwaited: !isOpen })] as const
}
