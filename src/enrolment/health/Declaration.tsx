import { useState } from 'react'

import { Card, Rows, SectionTitle, Text } from '@/components'
import { FootBar } from '@/components/cards'
import { labelText } from '@/core/label'
import { useFormValue } from '@/forms'
import { fill, I18n, useLanguage } from '@/i18n'
import { NOTHING } from '@/review'
import type { SectionEntry, SectionProps } from '@/sections'

import { Question } from './Question'

/** What was declared about somebody's health. */
export default function Declaration({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <SectionTitle title={fill(labelText(headline.params), { '{%s%}': fields.length })} />
      <Card
        isList
        foot={
          fields.length > 1 && (
            <FootBar
              title={isOpen ? I18n.hideAllHealthQuestion : I18n.showAllHealthQuestion}
              isOpen={isOpen}
              onPress={() => setOpen(!isOpen)}
            />
          )
        }
      >
        <Rows>
          {(isOpen ? fields : fields.slice(0, 1)).map((question, index) => (
            <Question key={question.id} index={index} question={question}>
              <Answer question={question} />
            </Question>
          ))}
        </Rows>
      </Card>
    </>
  )
}

/** Nobody has declared what wasn't answered. */
function Answer({ question: { id } }: { question: SectionEntry }) {
  const given = useFormValue(({ get }) => get<unknown>(id))
  const words = given === 'Y' ? I18n.yes : given ? I18n.no : NOTHING
  return (
    <Text look="body">
      {I18n.answer} <Text look="name">{words}</Text>
    </Text>
  )
}
