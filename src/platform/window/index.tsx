import { useEffect } from 'react'
import { Modal } from 'react-native'

import { keepFocus } from './keepFocus'
import type { WindowProps } from './types'

/** Clear glass over everything that is shown so far. */
export function Window({ name, isCovered, ...props }: WindowProps) {
  useEffect(keepFocus, [])
  return (
    <Modal
      {...props}
      // In a browser the focus goes to the window itself when it opens, not to whatever is pressed first in it.
      tabIndex={-1}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      aria-label={name}
      aria-hidden={isCovered}
    />
  )
}
