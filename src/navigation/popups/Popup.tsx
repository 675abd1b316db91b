/*
 * Turns a name into its look and wires up the way out: a popup closes through its table row, if
 * that has a `close`, while a question closes by being answered with `undefined`.
 */
import { answerQuestion, useQuestions, type QuestionName } from '@/core/questions'

import { popupLooks, questionLooks } from '../features'
import { popups, type PopupName } from './table'

const nothing = () => {}

export function Popup({ name, visible }: { name: PopupName; visible: boolean }) {
  const Look = popupLooks[name]
  return <Look visible={visible} onClose={popups[name].close ?? nothing} />
}

export function Question({ name, visible }: { name: QuestionName; visible: boolean }) {
  const question = useQuestions()[name]
  // A question that is over may still be listed among the arranged popups.
  if (!question) return null
  const Look = questionLooks[name]
  const answer = (value: unknown) => answerQuestion(name, value)
  return (
    <Look
      key={question.id}
      visible={visible}
      input={question.input as never}
      onAnswer={answer}
      onClose={() => answer(undefined)}
    />
  )
}
