/*
 * Turns a question and its answer into a form field, required unless the question is optional.
 */
import type { Question } from '../data/claims/questions.ts'
import { field } from '../formFields.ts'

export const ask = ({ id, text, options, isOptional }: Question, value: unknown) =>
  field(id, {
    text,
    options,
    value,
    required: !isOptional,
    params: isOptional ? { isUsed: !!value } : undefined,
  })
