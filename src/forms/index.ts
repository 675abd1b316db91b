export { reading } from './cells'
export { choicesOf } from './choices'
export { accountNumber, bank, fullName, mobileNumber } from './commonRows'
export { FormContext, useField, useForm, useFormValue, useOwnForm } from './context'
export type { Corrections } from './drafts'
export { entriesOf, type Entry } from './entries'
export { Field } from './Field'
export {
  addFields,
  follow,
  type Answers,
  type FieldRow,
  type FieldTable,
  type OwnInputProps,
  type Surroundings,
  type TextRow,
} from './fields'
export { createForm, isComplete, noForm, type Form, type FormState } from './form'
export type { FieldState } from './judge'
export type { FieldName } from './names'
export { answersOf, recordsIn } from './places'
export { isEmpty } from './values'
