import type { ReactNode } from 'react'

export interface WindowProps {
  /** What the window is about, read out when it opens. */
  name?: string
  /** Another window lies over it, so that nothing in it is read out. */
  isCovered?: boolean
  /** Android's back button or, in the browser, the Escape key. */
  onRequestClose?: () => void
  children?: ReactNode
}
