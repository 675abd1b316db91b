import { Children, useState, type ReactNode } from 'react'

import { Card } from '../Card'
import { Rows } from '../rows'
import { FootBar } from './FootBar'

interface FoldedCardProps {
  /** Asks for the rest of the rows, and puts it away. */
  titles: { more: string; less: string }
  children: ReactNode
}

/** A long list, of which the first row shows until somebody wants the rest. */
export function FoldedCard({ titles, children }: FoldedCardProps) {
  const [isOpen, setOpen] = useState(false)
  const rows = Children.toArray(children)
  const bar = (
    <FootBar title={isOpen ? titles.less : titles.more} isOpen={isOpen} onPress={() => setOpen(!isOpen)} />
  )
  return (
    <Card isList foot={rows.length > 1 && bar}>
      <Rows>{isOpen ? rows : rows[0]}</Rows>
    </Card>
  )
}
