import { useContext, useEffect, useRef, type ComponentRef } from 'react'
import type { View } from 'react-native'

import { RevealContext } from '@/components'

import { firstLacking } from './lacking'

/** What stands around a field, and comes into sight when that is the first one that lacks something. */
export function useFrame(id: string) {
  const frame = useRef<ComponentRef<typeof View>>(null)
  const reveal = useContext(RevealContext)
  useEffect(
    () =>
      firstLacking.subscribe((lacking) => {
        if (lacking === id) reveal(frame.current)
      }),
    [id, reveal],
  )
  return frame
}
