/*
 * Binds a job title to a text field that follows the rules of `personName`.
 */
import { I18n, useLanguage } from '@/i18n'

import { TextField, type FieldBinding } from '../fields'

export function InputJobTitle(field: FieldBinding<string>) {
  useLanguage()
  return <TextField label={I18n.jobTitle} hint={I18n.enterYourJobTitle} kind="personName" {...field} />
}
