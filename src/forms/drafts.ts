import type { Entry } from './entries'
import type { Answers } from './fields'
import type { FormHome } from './form'

/** What was entered on a step and not sent. */
interface Draft {
  answers: Answers
  begun: Readonly<Record<string, string>>
  /** What had been answered by then, as a text: what was entered counts over nothing else. */
  over: string
}

/** By the process and its step, written as "process/step". */
export type Drafts = Readonly<Record<string, Draft>>

/** The same whether the rules of the fields are loaded by then or not. What holds nothing says nothing. */
function textOf(entries: readonly Entry[], unasked: readonly string[]) {
  const answers = entries.map(({ id, value = null, params }) => [id, value, !!params?.isUsed] as const)
  return JSON.stringify(
    answers.filter(([id, value, isUsed]) => (value !== null || isUsed) && !unasked.includes(id)),
  )
}

/**
 * Keeps what was entered on the steps of a process until it is sent, for users who leave them and come back.
 * `isChanged` tells whether a field was given another value than it came with.
 */
export function createDrafts({ read, write, unasked = [] }: FormHome, isChanged: (id: string) => boolean) {
  const processOf = (draft: string) => draft.split('/', 1)[0]
  const without = (processId: string | undefined) =>
    Object.fromEntries(Object.entries(read().drafts).filter(([draft]) => processOf(draft) !== processId))

  /** With what was entered since the form was opened. */
  function all(): Drafts {
    const { draft, drafts, answers, begun, entries } = read()
    const isEntered = Object.keys({ ...answers, ...begun }).length > 0
    return draft && isEntered
      ? { ...drafts, [draft]: { answers, begun, over: textOf(entries, unasked) } }
      : drafts
  }

  return {
    /** What is held once these entries take the place of others. */
    turnTo(draft: string, entries: readonly Entry[]) {
      const { [draft]: found, ...drafts } = all()
      const { answers, begun } = found?.over === textOf(entries, unasked) ? found : { answers: {}, begun: {} }
      return { draft, drafts, answers, begun }
    },

    /** The step was sent. What was entered on later ones was entered for the answers that it had before. */
    settle() {
      const { draft, answers, drafts } = read()
      const isOther = Object.keys(answers).some(isChanged)
      write({ draft: '', drafts: isOther ? without(processOf(draft)) : drafts })
    },

    /** The process has ended. */
    forget(processId: string) {
      const isHeld = processOf(read().draft) === processId
      write({ drafts: without(processId), ...(isHeld && { draft: '', answers: {}, begun: {} }) })
    },
  }
}
