import { Stack } from '@/components'
import { useFormValue } from '@/forms'
import { FieldCard } from '@/sections'

import { entriesIn } from './AskingSections'
import { Words } from './Words'

/** How the insured person was treated, and what is claimed. */
export function Questions() {
  const questions = useFormValue((form) => entriesIn(form).filter(({ id }) => id.startsWith('question_')))
  return (
    <Stack isFirst>
      <Words id="description" />
      <FieldCard isNumbered fields={questions} />
    </Stack>
  )
}
