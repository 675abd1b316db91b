import { useSyncExternalStore } from 'react'

import { createListeners } from '@/platform/listeners'

import type { PopupProps } from './navigation/popups'
import { onSessionEnd } from './session'

/**
 * What the app asks in popups: for each name, what the popup is given and how it may be answered. A feature adds its
 * own in its `popups.ts`.
 */
export interface Questions {}

export type QuestionName = keyof Questions
type Input<Name extends QuestionName> = Parameters<Questions[Name]>
type Answer<Name extends QuestionName> = ReturnType<Questions[Name]>

export interface QuestionProps<Name extends QuestionName> extends PopupProps {
  input: Input<Name>[0]
  /** Closes the popup, too. */
  onAnswer: (answer: Answer<Name>) => void
}

interface Question {
  id: number
  input: unknown
  /** Gone once the question has been answered; until the next one, its popup still fades. */
  answer?: (answer: unknown) => void
}

const { subscribe, emit } = createListeners<void>()
let questions: Partial<Record<QuestionName, Question>> = {}
let count = 0

function set(name: QuestionName, question: Question) {
  questions = { ...questions, [name]: question }
  emit()
}

/**
 * Shows a popup and waits for its answer: `undefined` when it is closed without one, when the session changes, and
 * when the same is asked anew.
 *
 *     if (await askUser('PopupDelete', { name })) …
 */
export function askUser<Name extends QuestionName>(name: Name, ...inputs: Input<Name>) {
  const [input]: readonly unknown[] = inputs
  answerQuestion(name, undefined)
  return new Promise<Answer<Name> | undefined>((resolve) => {
    set(name, { id: ++count, input, answer: resolve as (answer: unknown) => void })
  })
}

export function answerQuestion(name: QuestionName, answer: unknown) {
  const question = questions[name]
  if (!question?.answer) return
  set(name, { ...question, answer: undefined })
  question.answer(answer)
}

export const getQuestions = () => questions

const isOpen = (name: QuestionName) => !!questions[name]?.answer

/** The names of what is being asked. */
export const openQuestions = () => (Object.keys(questions) as QuestionName[]).filter(isOpen)

export const useQuestions = () => useSyncExternalStore(subscribe, getQuestions, getQuestions)

export const useIsAsked = (name: QuestionName) => !!useQuestions()[name]?.answer

export function closeQuestions() {
  for (const name of openQuestions()) answerQuestion(name, undefined)
}

onSessionEnd((end) => {
  // Whoever unlocks the app again finds the question where it was.
  if (end !== 'lock') closeQuestions()
})
