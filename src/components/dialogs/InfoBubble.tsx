import { useRef, useState, type ComponentRef, type ReactNode } from 'react'
import type { View } from 'react-native'

import { Press } from '../Press'
import { Sign } from '../Sign'
import { CommonToolTip } from './CommonToolTip'

interface InfoBubbleProps {
  /** What is explained. */
  name: string
  /** How high the explanation makes the bubble. */
  height: number
  /** The explanation. */
  children: ReactNode
}

/** An "i" that explains what stands beside it, in a speech bubble above. */
export function InfoBubble({ name, height, children }: InfoBubbleProps) {
  const sign = useRef<ComponentRef<typeof View>>(null)
  const [place, setPlace] = useState<{ x: number; y: number }>()
  const open = () => sign.current?.measureInWindow((x, y) => setPlace({ x, y }))
  return (
    <>
      <Press ref={sign} name={name} onPress={open}>
        <Sign name="info" size={20} />
      </Press>
      <CommonToolTip
        isVisible={!!place}
        name={name}
        tooltipPX={place?.x ?? 0}
        tooltipPY={place?.y ?? 0}
        dynamicHeight={height}
        contentView={children}
        onHideModal={() => setPlace(undefined)}
      />
    </>
  )
}
