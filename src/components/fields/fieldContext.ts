import { createContext, use } from 'react'

interface FieldState {
  label?: string
  /** The id of the line that says what is wrong, while there is one. */
  errorId?: string
  isRequired: boolean
}

export const FieldContext = createContext<FieldState>({ isRequired: false })

/** Ties a control to the frame around it: its name, whether it is required, and what is wrong with it. */
export function useFieldAccess() {
  const { label, errorId, isRequired } = use(FieldContext)
  return {
    'aria-label': label,
    'aria-required': isRequired,
    'aria-invalid': errorId !== undefined,
    'aria-describedby': errorId,
  }
}
