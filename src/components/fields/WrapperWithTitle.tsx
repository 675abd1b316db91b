import type { ReactNode } from 'react'
import { View } from 'react-native'

import { Card } from '../Card'
import { SectionTitle } from '../SectionTitle'

interface WrapperWithTitleProps {
  title: string
  /** Only a section that is exactly not optional has the mark for what is required. */
  isOptional?: boolean
  /** May hold markup. */
  subTitle?: string
  /** The section brings cards of its own. */
  isZeroPadding?: boolean
  children?: ReactNode
}

/** One section of a form: its title on the ground, its fields on a card below. */
export function WrapperWithTitle({
  title,
  isOptional,
  subTitle,
  isZeroPadding,
  children,
}: WrapperWithTitleProps) {
  return (
    <View>
      <SectionTitle title={title} isRequired={isOptional === false} note={subTitle} />
      {isZeroPadding ? children : <Card isForm>{children}</Card>}
    </View>
  )
}
