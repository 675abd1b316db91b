/*
 * Lets a controlled field work on its own: a render function gets the state and its setter.
 */
import { useState, type ReactNode } from 'react'

import type { FieldBinding } from '../fields'

/** Holds the value of one field. */
export function Held<Value>({
  first,
  children,
}: {
  first: Value
  children: (field: Omit<FieldBinding<Value>, 'label'>) => ReactNode
}) {
  // A later change of first is ignored.
  const [value, onChange] = useState(first)
  return children({ value, onChange })
}
