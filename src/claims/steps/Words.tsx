import { HtmlText } from '@/components'
import { labelText } from '@/core/label'
import { useFormValue } from '@/forms'

/** What the backend says in a field that asks nothing. */
export function Words({ id }: { id: string }) {
  const words = useFormValue((form) => labelText(form.entry(id)?.params))
  return words ? <HtmlText look="body" html={words} /> : null
}
