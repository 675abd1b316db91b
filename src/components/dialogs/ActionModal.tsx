import { memo, type ReactNode } from 'react'
import { Animated } from 'react-native'

import { Layer } from './Layer'
import { useModalRule } from './modalRule'
import { useFade } from './useFade'

interface ActionModalProps {
  visible: boolean
  /** The user pressed beside the content. The owner hides the modal; it never does so itself. */
  onClose?: () => void
  /** The modal has gone. */
  onModalHide?: () => void
  children?: ReactNode
}

/** What every popup is built on: its content in the middle of the dimmed screen. */
export function ActionModal({ visible, onClose, onModalHide, children }: ActionModalProps) {
  const isShown = useModalRule(visible)
  const { isPresent, progress } = useFade(isShown, onModalHide)
  if (!isPresent) return null
  const scale = progress.interpolate({ inputRange: [0, 0.7, 1], outputRange: [0.9, 1.03, 1] })
  return (
    <Layer progress={progress} onPressOutside={onClose}>
      <Animated.View style={{ maxHeight: '90%', transform: [{ scale }] }}>
        <Content isLeaving={!isShown}>{children}</Content>
      </Animated.View>
    </Layer>
  )
}

/** Stays as it was while the modal fades, whatever its owner empties meanwhile. */
const Content = memo(
  ({ children }: { isLeaving: boolean; children: ReactNode }) => children,
  (_, { isLeaving }) => isLeaving,
)
