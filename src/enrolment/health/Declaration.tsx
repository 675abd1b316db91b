/*
 * Shows health questions with their answers, without a way to change them. The number of questions
 * goes into the title, and a folded card lists them. Each answer is read from the form by the id
 * of its question.
 */
import { SectionTitle, Text } from '@/components'
import { FoldedCard } from '@/components/cards'
import { labelText } from '@/core/label'
import { useFormValue } from '@/forms'
import { fill, I18n, useLanguage } from '@/i18n'
import { NOTHING } from '@/review'
import type { SectionEntry, SectionProps } from '@/sections'

import { Question } from './Question'

/** What was declared about somebody's health. */
export default function Declaration({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  return (
    <>
      <SectionTitle title={fill(labelText(headline.params), { '{%s%}': fields.length })} />
      <FoldedCard titles={{ more: I18n.showAllHealthQuestion, less: I18n.hideAllHealthQuestion }}>
        {fields.map((question, index) => (
          <Question key={question.id} index={index} question={question}>
            <Answer question={question} />
          </Question>
        ))}
      </FoldedCard>
    </>
  )
}

/** What wasn't answered wasn't declared. */
function Answer({ question: { id } }: { question: SectionEntry }) {
  const given = useFormValue(({ get }) => get(id))
  // 'Y' becomes yes and any other value that isn't empty becomes no. An empty one must not read as
  // no, so it gets NOTHING.
  const words = given === 'Y' ? I18n.yes : given ? I18n.no : NOTHING
  return (
    <Text look="body">
      {I18n.answer} <Text look="name">{words}</Text>
    </Text>
  )
}
