import type { ReactNode } from 'react'
import { View } from 'react-native'

import { ModalHead, useEdges, useWayBack } from '@/components'
import { Tone } from '@/theme'

interface MembersHeadProps {
  title: string
  /** The way out, where it isn't "Close". */
  closeTitle?: string
  /** In place of the way out. */
  end?: ReactNode
  onClose: () => void
}

/** Heads a page that lists insured people, and stands above the application like a sheet. */
export function MembersHead({ title, ...way }: MembersHeadProps) {
  const { top } = useEdges()
  useWayBack(way.onClose)
  return (
    <View style={{ zIndex: 1, paddingTop: top, backgroundColor: Tone.surface }}>
      <ModalHead title={title.replace('\n', ' ')} {...way} />
    </View>
  )
}
