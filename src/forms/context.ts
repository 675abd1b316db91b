import { createContext, useContext, useMemo, useState, useSyncExternalStore } from 'react'

import type { FieldBinding } from '@/components'
import { labelText } from '@/core/label'
import { RootStore } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

import type { Cell } from './cells'
import type { Entry } from './entries'
import type { FieldTable } from './fields'
import type { FieldId, NamedId } from './names'
import { createForm, noForm, type Form, type FormHome } from './form'

/** The form that the fields on a page or a sheet belong to. */
export const FormContext = createContext<Form | undefined>(undefined)

export function useForm(): Form {
  const form = useContext(FormContext)
  if (!form) throw new Error('There is no form around this field.')
  return form
}

function ownHome(): FormHome {
  let state = noForm
  const listeners = new Set<() => void>()
  return {
    read: () => state,
    write(changes) {
      state = { ...state, ...changes }
      for (const listener of [...listeners]) listener()
    },
    subscribe(listener) {
      listeners.add(listener)
      // Its rules may follow the state of the app.
      const stop = RootStore.subscribe(listener)
      return () => {
        listeners.delete(listener)
        stop()
      }
    },
  }
}

/** A form of the component's own, which lives as long as it does. */
export function useOwnForm(entries: () => readonly Entry[], table?: FieldTable): Form {
  const [form] = useState(() => {
    const own = createForm(ownHome(), table)
    own.open(entries())
    return own
  })
  return form
}

/** Whatever can be told from a form; redraws only when that changes. */
export function useFormValue<Value>(select: (form: Form) => Value, form?: Form): Value {
  const around = useContext(FormContext)
  const source = form ?? around
  if (!source) throw new Error('There is no form to read.')
  return useCell(useMemo(() => source.createCell(() => select(source)), [select, source]))
}

export const useCell = <Value>({ watch, read }: Cell<Value>) => useSyncExternalStore(watch, read, read)

/** Binds an input to a field: `<TextField {...useField('seats')} kind="digits" />`. */
export function useField<Value = string, Id extends string = NamedId>(id: FieldId<Id>): FieldBinding<Value> {
  useLanguage()
  const form = useForm()
  const { value, error, isReadOnly, isRequired } = useCell(form.stateCell(id))
  const label = form.row(id)?.label
  return {
    label: label ? I18n[label] : labelText(form.entry(id)?.params),
    value: value as Value,
    onChange: (next) => form.answer(id, next),
    error,
    isReadOnly,
    isOptional: !isRequired,
  }
}
