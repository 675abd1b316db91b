import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { CloseButton, ModalHead, useEdges, useWayBack } from '@/components'
import { fit, Tone } from '@/theme'

interface MembersHeadProps {
  title: string
  /** In place of "Close". */
  end?: ReactNode
  onClose: () => void
}

/** Heads a page that lists insured people, and stands above the application like a sheet. */
export function MembersHead({ title, end, onClose }: MembersHeadProps) {
  const { top } = useEdges()
  useWayBack(onClose)
  return (
    <View style={{ zIndex: 1, paddingTop: top, backgroundColor: Tone.surface }}>
      <ModalHead
        title={title.replace('\n', ' ')}
        // As high as a button, so that nothing moves when one comes.
        end={<View style={styles.end}>{end ?? <CloseButton onPress={onClose} />}</View>}
        onClose={onClose}
      />
      <View style={[styles.above, { height: top }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  end: { minHeight: fit(40), justifyContent: 'center' },
  // The shadow of the head falls downwards only.
  above: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Tone.surface },
})
