/*
 * Asks health questions, each with a row of radio buttons. The section numbers them and puts their
 * count into the title. Each row reads its own value and read-only state from the form and writes
 * the choice back under the id of the question, so no answer is kept in the components.
 */
import { StyleSheet } from 'react-native'

import { Card, ChoiceRow, RadioGroup, Rows, SectionTitle, wordsOf } from '@/components'
import { labelText } from '@/core/label'
import { useForm, useFormValue } from '@/forms'
import { fill, I18n, useLanguage } from '@/i18n'
import type { SectionEntry, SectionProps } from '@/sections'
import { Sizes } from '@/theme'

import { Question } from './Question'

/**
 * A question may bring its own list of answers. They are stored as they stand, but their titles
 * are looked up in lower case: 'Y' is shown by the text named 'y', or as 'Y' if there is no such
 * text.
 */
const answersOf = ({ params }: SectionEntry) => (params?.validAnswers as string[] | undefined) ?? ['Y', 'N']

/** Questions about somebody's health, to be answered by yes or no. */
export default function Questions({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  return (
    <>
      <SectionTitle title={fill(labelText(headline.params), { '{%s%}': fields.length })} />
      <Card isList>
        <Rows>
          {fields.map((question, index) => (
            <Question key={question.id} index={index} question={question}>
              <Answers question={question} />
            </Question>
          ))}
        </Rows>
      </Card>
    </>
  )
}

function Answers({ question }: { question: SectionEntry }) {
  const { id, params } = question
  const form = useForm()
  const given = useFormValue(({ get }) => get(id))
  const isReadOnly = useFormValue(({ state }) => state(id).isReadOnly)
  return (
    <RadioGroup label={wordsOf(labelText(params))} style={styles.answers}>
      {answersOf(question).map((answer) => (
        <ChoiceRow
          key={answer}
          kind="radio"
          title={I18n.getString(answer.toLowerCase()) ?? answer}
          isSelected={answer === given}
          isReadOnly={isReadOnly}
          onPress={() => form.answer(id, answer)}
        />
      ))}
    </RadioGroup>
  )
}

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', gap: Sizes.Large },
})
