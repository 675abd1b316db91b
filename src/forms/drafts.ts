import type { Entry } from './entries'
import type { Answers } from './fields'
import type { FormHome } from './form'

/** What was entered on a step and not sent. */
interface Draft {
  answers: Answers
  /** What the step held before, as a text: the answers count over nothing else. */
  over: string
}

/** By the process and its step, written as "process/step". */
export type Drafts = Readonly<Record<string, Draft>>

interface Fields {
  isAnswerable: (id: string) => boolean
  /** What an entry came with. */
  valueOf: (entry: Entry) => unknown
  /** Whether a field was given another value than it came with. */
  isChanged: (id: string) => boolean
}

/** Keeps what was entered on the steps of a process until it is sent, for whoever leaves them and comes back. */
export function createDrafts({ read, write }: FormHome, { isAnswerable, valueOf, isChanged }: Fields) {
  const textOf = (entries: readonly Entry[], answers: Answers) =>
    JSON.stringify(
      entries
        .filter(({ id }) => id in answers || isAnswerable(id))
        .map((entry) => [entry.id, valueOf(entry)]),
    )

  const processOf = (draft: string) => draft.split('/', 1)[0]
  const without = (processId: string | undefined) =>
    Object.fromEntries(Object.entries(read().drafts).filter(([draft]) => processOf(draft) !== processId))

  /** With what was entered since the form was opened. */
  function all(): Drafts {
    const { draft, drafts, answers, entries } = read()
    const isLeft = draft && Object.keys(answers).length > 0
    return isLeft ? { ...drafts, [draft]: { answers, over: textOf(entries, answers) } } : drafts
  }

  return {
    /** What is held once these entries take the place of others. */
    turnTo(draft: string, entries: readonly Entry[]) {
      const { [draft]: found, ...drafts } = all()
      const isSame = found?.over === textOf(entries, found?.answers ?? {})
      return { draft, drafts, answers: found && isSame ? found.answers : {} }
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
      write({ drafts: without(processId), ...(isHeld && { draft: '', answers: {} }) })
    },
  }
}
