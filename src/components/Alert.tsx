import { useEffect } from 'react'
import { View, type ViewProps } from 'react-native'

import { readOut } from '@/platform/readOut'

import { wordsOf } from './markup'

interface AlertProps extends Omit<ViewProps, 'role'> {
  /** What stands in it; may hold markup. */
  message: string
}

/** Words that are read out as soon as they are there. */
export function Alert({ message, ...view }: AlertProps) {
  useEffect(() => readOut(wordsOf(message)), [message])
  return <View role="alert" {...view} />
}
