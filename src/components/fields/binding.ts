/**
 * What every input takes, whatever kind of value it holds. A form's hook answers exactly this record, and the
 * input is bound by spreading it: `<TextField {...field('email')} />`.
 */
export interface FieldBinding<Value> {
  label?: string
  value: Value
  onChange: (value: Value) => void
  /** What is wrong; may hold markup. */
  error?: string
  isReadOnly?: boolean
  isOptional?: boolean
}
