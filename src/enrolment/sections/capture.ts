import { useLayoutEffect, useState } from 'react'

import { defineState, useRootSelector } from '@/core/state'

const capture = defineState({ name: 'capture', initial: { isAwaited: false }, user: 'all', passing: 'all' })

/** Whether the page waits for a card or certificate to be scanned, which may fill in what follows. */
export const useIsScanAwaited = () => useRootSelector(capture.field('isAwaited'))

/** Shows what the scan would fill in. */
export const openScannedFields = () => capture.write({ isAwaited: false })

/** For what scans them: whether the fields are open, be it since all is there or since somebody fills them in by hand. */
export function useScannedFields(isKnown: () => boolean) {
  const [wasKnown] = useState(isKnown)
  useLayoutEffect(() => {
    capture.write({ isAwaited: !wasKnown })
    return openScannedFields
  }, [wasKnown])
  return [!useIsScanAwaited(), (isOpen: boolean) => capture.write({ isAwaited: !isOpen })] as const
}
