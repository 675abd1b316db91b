import { isEmpty, type Form } from '@/forms'
import { I18n } from '@/i18n'
import { createListeners } from '@/platform/listeners'

/** Hears which document has to be looked at. */
export const firstLacking = createListeners<string>()

/** Says below each document what it lacks. Answers whether there is nothing to say. */
export function checkDocuments(form: Form) {
  const lacking = form.ids().filter((id) => {
    const { value, error, isHidden, isRequired } = form.state(id)
    return form.row(id) && !isHidden && (error || (isRequired && isEmpty(value)))
  })
  for (const id of lacking) {
    const isName = form.row(id)?.kind === 'text'
    if (!form.state(id).error)
      form.refuse(id, isName ? I18n.pleaseEnterYourDocumentName : I18n.pleaseProvideThisDocument)
  }
  const [first] = lacking
  if (first) firstLacking.emit(first)
  return !first
}
