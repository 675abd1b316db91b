import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

import { arrowKeys, choosingKeys } from '../arrowKeys'

export interface RadioGroupProps {
  label: string | undefined
  /** A choice counts only after a question. */
  asksFirst?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Holds choices of which one counts: in a browser, the arrow keys lead from one to the next. */
export const RadioGroup = ({ label, asksFirst, style, children }: RadioGroupProps) => (
  <View role="radiogroup" aria-label={label} {...(asksFirst ? arrowKeys : choosingKeys)} style={style}>
    {children}
  </View>
)
