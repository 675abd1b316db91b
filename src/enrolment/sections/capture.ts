import { useLayoutEffect, useState } from 'react'

import { defineState, useRootSelector } from '@/core/state'

const capture = defineState({ name: 'capture', initial: { isAwaited: false }, user: 'all', passing: 'all' })

/** Whether the page waits for a card or certificate to be scanned, which may fill in what follows. */
export const useIsScanAwaited = () => useRootSelector(capture.field('isAwaited'))

/** For what scans them: whether the fields are open, be it since all is there or since somebody fills them in by hand. */
export function useScannedFields(isKnown: () => boolean) {
  const [isOpen, setOpen] = useState(isKnown)
  useLayoutEffect(() => {
    capture.write({ isAwaited: !isOpen })
    return () => capture.write({ isAwaited: false })
  }, [isOpen])
  return [isOpen, setOpen] as const
}
