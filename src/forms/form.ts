import { isEqual } from '@/core/equal'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { RootStore } from '@/core/state'

import { createCells, type Cell } from './cells'
import { createDrafts, type Corrections, type Drafts } from './drafts'
import { indexOf, withWholeOptions, type Entry } from './entries'
import { rowOf, type Answers, type FieldRow, type FieldTable, type Surroundings } from './fields'
import { judge, type FieldState } from './judge'
import type { FieldId, NamedAnswers, NamedId } from './names'
import { emptyValue, isEmpty, readEntry, writeEntry } from './values'

/** What a form holds. */
export interface FormState {
  /** As they came, never edited. */
  entries: readonly Entry[]
  /** What was answered since, by id; nothing stands for an emptied field. */
  answers: Answers
  /** What the backend found wrong with an answer. */
  refusals: Readonly<Record<string, string>>
  /** The fields in which something was begun and not finished, such as an address without its proof. */
  held: readonly string[]
  /** Texts that are no answers yet, such as an address without its proof. */
  begun: Readonly<Record<string, string>>
  /** The process and step that the answers are for, where they are kept until they are sent. */
  draft: string
  /** What was entered on other steps and not sent. */
  drafts: Drafts
}

export const noForm: FormState = {
  entries: [],
  answers: {},
  refusals: {},
  held: [],
  begun: {},
  draft: '',
  drafts: {},
}

/** Where a form is kept: a slice of the state, or a component. */
export interface FormHome {
  read: () => FormState
  write: (changes: Partial<FormState>) => void
  subscribe?: (listener: () => void) => () => void
  /** Fields that may come with another value although nobody has answered anything, such as a price. */
  unasked?: readonly string[]
  /** What the correction of an earlier step does to what was entered on later ones. */
  corrections?: Corrections
}

/** A form. Its fields are those of the table; without one, those that the features have added. */
export function createForm(home: FormHome, table?: FieldTable) {
  const { read, write, subscribe = RootStore.subscribe } = home
  const rows = new Map<string, FieldRow>()
  /** Features may add theirs later, so only what was found is kept. */
  function row(id: string) {
    const found = rows.get(id) ?? rowOf(id, table)
    if (found) rows.set(id, found)
    return found
  }
  const index = () => indexOf(read().entries)
  const { createCell, note } = createCells(read, subscribe)

  const came = new WeakMap<Entry, unknown>()
  function valueOf(entry: Entry) {
    if (came.has(entry)) return came.get(entry)
    const rules = row(entry.id)
    const value = readEntry(entry, rules)
    if (rules) came.set(entry, value)
    return value
  }
  function ownValueIn({ entries, answers }: FormState, id: string): unknown {
    if (id in answers) return answers[id] ?? emptyValue(row(id))
    const entry = indexOf(entries).byId.get(id)
    return entry ? valueOf(entry) : emptyValue(row(id))
  }
  function valueIn(state: FormState, id: string) {
    const own = ownValueIn(state, id)
    const derives = indexOf(state.entries).byId.has(id) ? row(id)?.derives : undefined
    return derives
      ? derives(
          own as never,
          around(id, () => state),
        )
      : own
  }

  const ids = (kind?: string) => {
    const entries = index()
    return kind === undefined ? entries.ids : (entries.byKind.get(kind) ?? [])
  }
  function get<Value = string>(id: string, state = read) {
    note(id)
    return valueIn(state(), id) as Value
  }

  /** The form as the rules of one field see it. */
  function around(id: string, state = read): Surroundings {
    const { place } = readFieldId(id)
    const near = <Value = string>(kind: string) => {
      const sibling = fieldIdOf(kind, place)
      return get<Value>(index().byId.has(sibling) ? sibling : kind, state)
    }
    const entry = (other = id) => index().byId.get(other)
    function isAnswered(other: string) {
      note(other)
      return other in state().answers
    }
    return { id, entry, ids, near, get: (other) => get(other, state), isAnswered }
  }

  function judged(id: string) {
    const { answers, refusals, held } = read()
    return judge({
      row: row(id),
      form: around(id),
      value: get<unknown>(id),
      answer: answers[id],
      refusal: refusals[id],
      isReadOnly: isLocked(id),
      isHeld: held.includes(id),
    })
  }
  const states = new Map<string, Cell<FieldState>>()
  function stateCell(id: string) {
    const known = states.get(id) ?? createCell(() => judged(id))
    states.set(id, known)
    return known
  }
  const state = (id: string) => stateCell(id).read()

  function writeAnswers(given: Answers) {
    const { answers, refusals } = read()
    const isAnswered = (id: string) => Object.hasOwn(given, id)
    const others = Object.entries(refusals).filter(([id]) => !isAnswered(id))
    write({
      answers: { ...answers, ...given },
      ...(Object.keys(refusals).some(isAnswered) && { refusals: Object.fromEntries(others) }),
    })
  }
  /** Without what the form doesn't have. */
  const known = (given: Answers) =>
    Object.fromEntries(Object.entries(given).filter(([id]) => index().byId.has(id)))
  /** Whether a field can't be changed, in this form or in one with further answers. */
  function isLocked(id: string, state = read) {
    const rule = row(id)?.isReadOnly ?? index().byId.get(id)?.readonly ?? false
    return typeof rule === 'function' ? rule(around(id, state)) : rule
  }

  const cameAs = (id: string) => {
    const entry = index().byId.get(id)
    return entry && valueOf(entry)
  }
  const drafts = createDrafts(home, {
    isChanged: (id) => index().byId.has(id) && !isEqual(ownValueIn(read(), id), cameAs(id)),
    // Without a tick a place is known to be free.
    isFirst: (id) => cameAs(id) !== false && isEmpty(cameAs(id)),
  })

  return {
    subscribe,
    get: <Value = string, Id extends string = NamedId>(id: FieldId<Id>) => get<Value>(id),
    ids: <Id extends string>(kind?: FieldId<Id>) => ids(kind),
    state: <Id extends string>(id: FieldId<Id>) => state(id),
    stateCell,
    createCell,
    row,
    around,
    entry: <Id extends string>(id: FieldId<Id>) => index().byId.get(id),

    /**
     * Begins with these entries. What was entered for the same draft before and not sent is answered still, unless it
     * was answered elsewhere meanwhile.
     */
    open(came: readonly Entry[], draft = '') {
      const entries = came.map(withWholeOptions)
      write({ ...noForm, entries, ...drafts.turnTo(draft, entries) })
    },
    settle: drafts.settle,
    forget: drafts.forget,

    /** One press: the answer and all that follows from it are one change. */
    answer<Id extends string>(id: FieldId<Id>, value: unknown) {
      if (!index().byId.has(id)) return
      const rules = row(id)
      const { place } = readFieldId(id)
      const { answers, ...others } = read()
      const taken = rules?.clean ? rules.clean(value as never) : value
      let given: Answers = { [id]: taken }
      const after = () => ({ ...others, answers: { ...answers, ...given } })
      /** What can be changed neither before nor after this answer stays as it is. */
      const follow = (values: Answers) => {
        const siblings = Object.entries(values).map(([kind, one]) => [fieldIdOf(kind, place), one] as const)
        const open = siblings.filter(([sibling]) => !isLocked(sibling) || !isLocked(sibling, after))
        given = { ...given, ...known(Object.fromEntries(open)) }
      }
      follow(Object.fromEntries((rules?.clears ?? []).map((kind) => [kind, null])))
      follow(rules?.fills?.(taken as never, around(id, after), valueIn(read(), id) as never) ?? {})
      writeAnswers(given)
    },

    /** Several values at once, just as they are; nothing else follows from them. */
    put: (given: NamedAnswers) => writeAnswers(known(given)),

    /** Keeps what the backend found wrong, until the field is answered anew. */
    refuse<Id extends string>(id: FieldId<Id>, message: string) {
      write({ refusals: { ...read().refusals, [id]: message } })
    },

    /** Tells that something was begun in a field and isn't finished, or that it is. */
    hold<Id extends string>(id: FieldId<Id>, isHeld: boolean) {
      const { held } = read()
      if (held.includes(id) === isHeld) return
      write({ held: isHeld ? [...held, id] : held.filter((one) => one !== id) })
    },

    /** A text that is no answer yet, for users who leave it and come back. */
    begun: (id: string) => read().begun[id] ?? '',
    begin(id: string, text: string) {
      const { [id]: before = '', ...others } = read().begun
      if (text !== before) write({ begun: text ? { ...others, [id]: text } : others })
    },

    /** What was answered since the form was opened. */
    changes: () => read().answers,

    /** The value of each field. */
    values: () => Object.fromEntries(ids().map((id) => [id, get<unknown>(id)])),

    /** All entries as they came, with what was answered. */
    list(): Entry[] {
      const { entries, answers } = read()
      return entries.map((entry) => {
        const { id } = entry
        const value = valueIn(read(), id)
        const added = row(id)?.adds?.(around(id))
        const isAsItCame = isEqual(value, valueOf(entry))
        const written = { ...(isAsItCame ? entry : writeEntry(entry, value, row(id))), ...added }
        if (!(id in answers) && isEqual(written, entry)) return entry
        const { error } = state(id)
        const { errorMessage: _, ...others } = written
        return { ...others, isValid: !error, ...(error && { errorMessage: error }) }
      })
    },
  }
}

export type Form = ReturnType<typeof createForm>

/** Whether everything that is shown and has to be filled in is, and nothing is wrong. */
export const isComplete = (form: Pick<Form, 'ids' | 'state'>) =>
  form.ids().every((id) => {
    const { value, error, isHidden, isRequired, isHeld } = form.state(id)
    return isHidden || (!error && !isHeld && !(isRequired && isEmpty(value)))
  })
