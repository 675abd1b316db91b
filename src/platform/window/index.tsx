import { Modal } from 'react-native'

import type { WindowProps } from './types'

/** Clear glass over everything that is shown so far. */
export const Window = ({ name, ...props }: WindowProps) => (
  <Modal
    {...props}
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="none"
    aria-label={name}
  />
)
