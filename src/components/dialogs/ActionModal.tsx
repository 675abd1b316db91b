import type { ReactNode } from 'react'
import { Animated } from 'react-native'

import { Layer } from './Layer'
import { useModalRule } from './modalRule'
import { useFade } from './useFade'

interface ActionModalProps {
  visible: boolean
  /** What the modal is about, read out when it opens. */
  name?: string
  /** The user pressed beside the content. The owner hides the modal; it never does so itself. */
  onClose?: () => void
  /** The modal has gone. */
  onModalHide?: () => void
  children?: ReactNode
}

/** What every popup is built on: its content in the middle of the dimmed screen. */
export function ActionModal({ visible, name, onClose, onModalHide, children }: ActionModalProps) {
  const fade = useFade(useModalRule(visible), { onHidden: onModalHide })
  if (!fade.isPresent) return null
  const scale = fade.progress.interpolate({ inputRange: [0, 0.7, 1], outputRange: [0.9, 1.03, 1] })
  return (
    <Layer fade={fade} name={name} onPressOutside={onClose}>
      <Animated.View style={{ maxHeight: '90%', transform: [{ scale }] }}>{children}</Animated.View>
    </Layer>
  )
}
