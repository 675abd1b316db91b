import type { ComponentType } from 'react'

import { Consent, DateField, HtmlText, Notice, SelectField, TextField, type PickerItem } from '@/components'
import { labelText, parseLabel } from '@/core/label'
import { I18n } from '@/i18n'

import { useField, useForm, useFormValue } from './context'
import type { FieldRow, Rule, Surroundings } from './fields'
import type { Form } from './form'

interface InputProps<Row extends FieldRow> {
  id: string
  row: Row
}
type RowOf<Kind extends FieldRow['kind']> = Extract<FieldRow, { kind: Kind }>

const follow = <Value,>(rule: Rule<Value>, form: Surroundings) =>
  typeof rule === 'function' ? (rule as (form: Surroundings) => Value)(form) : rule

function Text({ id, row }: InputProps<RowOf<'text'>>) {
  const field = useField(id)
  const { as, hint, maxLength, tidy } = row
  return (
    <TextField
      {...field}
      kind={as}
      hint={hint && I18n[hint]}
      maxLength={maxLength}
      onEndEditing={(text) => {
        const tidied = tidy?.(text) ?? text
        if (tidied !== text) field.onChange(tidied)
      }}
    />
  )
}

/** The choices that came with the field. */
const optionsOf = (form: Form, id: string): PickerItem<string>[] =>
  form.entry(id)?.options?.map((option) => ({ id: option.id, name: labelText(parseLabel(option.name)) })) ??
  []

function Choice({ id, row }: InputProps<RowOf<'choice'>>) {
  const field = useField(id)
  const options = useFormValue((form) =>
    row.options ? follow(row.options, form.around(id)) : optionsOf(form, id),
  )
  return <SelectField {...field} options={options} hint={row.hint ? I18n[row.hint] : (field.label ?? '')} />
}

function ChosenDay({ id, row }: InputProps<RowOf<'day'>>) {
  const field = useField(id)
  const { min, max } = useFormValue((form) => ({
    min: follow(row.min, form.around(id)),
    max: follow(row.max, form.around(id)),
  }))
  return <DateField {...field} min={min} max={max} />
}

function Tick({ id }: InputProps<RowOf<'tick'>>) {
  const { label = '', value, onChange } = useField<boolean>(id)
  return <Consent name={label} isAccepted={value} onChange={onChange} />
}

function Words({ id }: InputProps<RowOf<'notice'>>) {
  const { label = '' } = useField<unknown>(id)
  return (
    <Notice>
      <HtmlText html={label} />
    </Notice>
  )
}

function Own({ id, row: { Input } }: InputProps<RowOf<'own'>>) {
  return <Input id={id} {...useField<unknown>(id)} />
}

const inputs: { [Kind in FieldRow['kind']]: ComponentType<InputProps<RowOf<Kind>>> } = {
  text: Text,
  choice: Choice,
  day: ChosenDay,
  tick: Tick,
  notice: Words,
  own: Own,
}

/** A field as its row in the table says; nothing for one that isn't there, or that isn't to be seen. */
export function Field({ id }: { id: string }) {
  const form = useForm()
  const isHidden = useFormValue((form) => form.state(id).isHidden)
  const row = form.row(id)
  if (!row || isHidden) return null
  const Input = inputs[row.kind] as ComponentType<InputProps<FieldRow>>
  return <Input id={id} row={row} />
}
