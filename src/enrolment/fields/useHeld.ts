import { useEffect } from 'react'

import { useForm } from '@/forms'

/** Holds the form back for as long as something that was begun in a field isn't finished. */
export function useHeld(id: string, isHeld: boolean) {
  const form = useForm()
  useEffect(() => {
    form.hold(id, isHeld)
    return () => form.hold(id, false)
  }, [form, id, isHeld])
}
