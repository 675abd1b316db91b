import { isEqual } from '@/core/equal'
import { readFieldId } from '@/core/fieldId'

import { differences } from './cells'
import { indexOf, type Entry } from './entries'
import type { Answers } from './fields'
import type { FormHome } from './form'
import type { FieldName } from './names'

/** What was entered on a step and not sent. */
interface Draft {
  answers: Answers
  begun: Readonly<Record<string, string>>
  /** What the step held by then, as a text: other values since come from elsewhere. */
  over: string
}

/** By the process and its step, written as "process/step". */
export type Drafts = Readonly<Record<string, Draft>>

/** Somebody or something that a process is about. */
interface Subject {
  /** What says who or what it is. Where that is told for the first time, it is nobody else. */
  names: readonly FieldName[]
  /** Whether an answer goes once it is somebody or something else. */
  isTied: (id: string) => boolean
}

/** What was entered on later steps outlasts the correction of an earlier one, but for this. */
export interface Corrections {
  subjects: readonly Subject[]
  /** Ticks that confirm everything else. They are given anew after any correction. */
  confirming?: readonly FieldName[]
}

const nothing = { answers: {}, begun: {} }

/** The same whether the rules of the fields are loaded by then or not. */
function textOf(entries: readonly Entry[], unasked: readonly string[]) {
  const fields = [...indexOf(entries).byId.values()]
  const answers = fields.map(({ id, value = null, params }) => [id, value, !!params?.isUsed] as const)
  return JSON.stringify(answers.filter(([id]) => !unasked.includes(id)))
}

/** What holds nothing says nothing: no value, or a list without any. */
const heldIn = (text: string) =>
  Object.fromEntries(
    (JSON.parse(text) as [id: string, value: unknown, isUsed: boolean][]).flatMap(([id, value, isUsed]) =>
      isUsed || (value !== null && !isEqual(value, [])) ? [[id, JSON.stringify([value, isUsed])]] : [],
    ),
  )

/** A step asks for what can be changed on it; the rest it only shows, or carries along. */
const isAsked = (entry: Entry | undefined) => !!entry && !entry.readonly && !entry.params?.isHidden

/** How the answer to a field compares with what it came with. */
interface Comparison {
  isChanged: (id: string) => boolean
  /** It came without any. */
  isFirst: (id: string) => boolean
}

/** Keeps what was entered on the steps of a process until it is sent, for users who leave them and come back. */
export function createDrafts(
  { read, write, unasked = [], corrections }: FormHome,
  { isChanged, isFirst }: Comparison,
) {
  const { subjects = [], confirming = [] } = corrections ?? {}
  const isOf = (names: readonly string[], id: string) => names.includes(readFieldId(id).kind)
  const processOf = (draft: string) => draft.split('/', 1)[0]

  /** With what was entered since the form was opened. */
  function all(): Drafts {
    const { draft, drafts, answers, begun, entries } = read()
    const isEntered = Object.keys({ ...answers, ...begun }).length > 0
    return draft && isEntered
      ? { ...drafts, [draft]: { answers, begun, over: textOf(entries, unasked) } }
      : drafts
  }

  /** What outlasts the correction of these fields of other steps. */
  function leave(draft: Draft, corrected: readonly string[], isNew: (id: string) => boolean): Draft {
    if (!corrected.length) return draft
    const others = subjects.filter(({ names }) => corrected.some((id) => isOf(names, id) && !isNew(id)))
    const left = <Value>(entered: Readonly<Record<string, Value>>) =>
      Object.fromEntries(
        Object.entries(entered).filter(
          ([id]) => !isOf(confirming, id) && !others.some(({ isTied }) => isTied(id)),
        ),
      )
    return { ...draft, answers: left(draft.answers), begun: left(draft.begun) }
  }

  /** What still counts over these entries: nothing, if what the step asks for was answered elsewhere meanwhile. */
  function resume(draft: Draft, entries: readonly Entry[]) {
    const before = heldIn(draft.over)
    const changed = differences(before, heldIn(textOf(entries, unasked)))
    const { byId } = indexOf(entries)
    // A place that was free is somebody's now.
    const isNew = (id: string) => !(id in before) && !byId.get(id)?.params?.isUsed
    const isAnsweredElsewhere = changed.some(
      (id) => !isOf(confirming, id) && (id in draft.answers || isAsked(byId.get(id))),
    )
    return isAnsweredElsewhere ? nothing : leave(draft, changed, isNew)
  }

  return {
    /** What is held once these entries take the place of others. */
    turnTo(draft: string, entries: readonly Entry[]) {
      const { [draft]: found, ...drafts } = all()
      const { answers, begun } = found ? resume(found, entries) : nothing
      return { draft, drafts, answers, begun }
    },

    /** The step was sent. */
    settle() {
      const { draft, answers, drafts } = read()
      const corrected = Object.keys(answers).filter(isChanged)
      const left = Object.entries(drafts).map(([other, entered]) => {
        const isOfProcess = processOf(other) === processOf(draft)
        return [other, isOfProcess ? leave(entered, corrected, isFirst) : entered] as const
      })
      write({ draft: '', drafts: Object.fromEntries(left) })
    },

    /** The process has ended. */
    forget(processId: string) {
      const { draft, drafts } = read()
      const isHeld = processOf(draft) === processId
      const others = Object.entries(drafts).filter(([other]) => processOf(other) !== processId)
      write({ drafts: Object.fromEntries(others), ...(isHeld && { draft: '', ...nothing }) })
    },
  }
}
