import { useFormValue } from '@/forms'
import { AnsweredRows } from '@/review'
import type { SectionProps } from '@/sections'

import { EditedSection } from './EditedSection'

/** What was asked about the claim. */
export function Answers({ group: { headline, fields } }: SectionProps) {
  // The witnesses themselves say that there were some.
  const answered = useFormValue((form) =>
    fields.flatMap(({ id }) =>
      id === 'question_AccidentWitnesses' || form.entry(id)?.value === '' ? [] : [id],
    ),
  )
  return (
    <EditedSection headline={headline}>
      <AnsweredRows ids={answered} />
    </EditedSection>
  )
}
