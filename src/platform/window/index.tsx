import { useEffect } from 'react'
import { Modal } from 'react-native'

import { keepFocus } from './keepFocus'
import type { WindowProps } from './types'

/** Clear glass over everything that is shown so far. */
export function Window({ name, ...props }: WindowProps) {
  useEffect(keepFocus, [])
  return (
    <Modal
      {...props}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      aria-label={name}
    />
  )
}
