/*
 * Drives forms made by createForm as a screen would: entries go in through open, answers are laid
 * over them, and get, state and list give back what the two amount to. The rules come from small
 * tables, in which one answer may empty, fill, lock or judge other fields. Some tests work on the
 * form alone; others draw it, to see what shows and who is drawn again. Each slice of the state
 * has a name of its own, so tests don't read each other's answers; a second form over the same
 * slice plays a restart.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'

import { TextField } from '@/components'
import { renderInApp } from '@/components/testing/renderInApp'
import { defineState, RootStore } from '@/core/state'
import { I18n } from '@/i18n'

import {
  answersOf,
  createForm,
  entriesOf,
  Field,
  FormContext,
  isComplete,
  noForm,
  reading,
  recordsIn,
  useField,
  useFormValue,
  useOwnForm,
  type Corrections,
  type Entry,
  type FieldName,
  type FieldTable,
  type Form,
} from '.'
import { choicesOf } from './choices'

/**
 * The kind before the number picks the row, so nationalId_1 and nationalId_2 share one. For
 * gender_1, near reads policyHolderRelation_1 if the form has it, otherwise policyHolderRelation.
 */
const table: FieldTable = {
  make: { kind: 'choice', clears: ['model', 'seats'] },
  model: { kind: 'choice' },
  dateOfBirth: { kind: 'day' },
  policyHolderRelation: { kind: 'text', fills: (value) => (value === 'father' ? { gender: 'M' } : {}) },
  gender: { kind: 'choice', isReadOnly: (form) => form.near('policyHolderRelation') === 'father' },
  nationalId: {
    kind: 'text',
    // Days are compared as text: '1992-04-18' sorts before '2010', so the field is required;
    // '2015-01-01' doesn't, so it isn't.
    isRequired: (form) => form.near('dateOfBirth') < '2010',
    // The field finds itself too, so only a count above 1 means a duplicate. Reading all numbers
    // through get also has each of these fields judged again when another one changes.
    check: (value, form) =>
      form.ids('nationalId').filter((id) => form.get(id) === value).length > 1 ? 'duplicate' : undefined,
  },
  question: { kind: 'text' },
  question_ClaimType: { kind: 'text', check: () => 'signed' },
  isAgreeTNC: { kind: 'tick' },
}

/**
 * Holds what list must not lose: entries without a row, such as seats, a time behind a day, and a
 * key that Entry doesn't know. At first only the error of nationalId_1 keeps the form from being
 * complete; nationalId_2 may stay empty, as its person was born in 2015.
 */
const entries: Entry[] = [
  { id: 'headline', params: { isHidden: true } },
  { id: 'make', value: 'A', required: true },
  { id: 'model', value: '7', required: true },
  { id: 'seats', value: 110 },
  { id: 'nationalId', value: '111' },
  { id: 'policyHolderRelation_1', value: '' },
  { id: 'gender_1' },
  { id: 'dateOfBirth_1', value: '1992-04-18' },
  { id: 'nationalId_1', errorMessage: 'expired', value: '222' },
  { id: 'dateOfBirth_2', value: '2015-01-01T07:00:00' },
  { id: 'nationalId_2' },
  { id: 'isAgreeTNC', value: 'N', unheardOf: [1] } as Entry,
]

let number = 0
function open(draft?: string) {
  const home = defineState({ name: `form${number++}`, initial: noForm })
  const form = createForm(home, table)
  form.open(entries, draft)
  return { home, form }
}

test('what was not answered goes back as it came, in its order', () => {
  const { form } = open()
  expect(form.list()).toEqual(entries)
  // The day is the same as before, but its id is now among the answers, so list gives the entry a
  // verdict.
  form.answer('dateOfBirth_1', '1992-04-18')
  form.answer('dateOfBirth_2', '2016-01-01')
  form.answer('isAgreeTNC', true)
  // @ts-expect-error -- no feature has named it
  form.answer('unknown', 'x')
  const list = form.list()
  expect(list.map(({ id }) => id)).toEqual(entries.map(({ id }) => id))
  // Compared by identity: list must hand back the very objects that nobody touched. Answered ones
  // are written the way they came, so the new day keeps T07:00:00 and true becomes 'Y'.
  expect(list.filter((entry, index) => entry !== entries[index])).toEqual([
    { id: 'dateOfBirth_1', value: '1992-04-18', isValid: true },
    { id: 'dateOfBirth_2', value: '2016-01-01T07:00:00', isValid: true },
    { id: 'isAgreeTNC', value: 'Y', isValid: true, unheardOf: [1] },
  ])
})

test('an answer with all that follows from it is one change', () => {
  const { form } = open()
  const heard = jest.fn()
  const stop = form.subscribe(heard)
  // Empties model and seats as well, yet all three values are written at once. Written singly,
  // they would let listeners see the new make beside the old model.
  form.answer('make', 'B')
  expect(heard).toHaveBeenCalledTimes(1)
  expect([form.get('make'), form.get('model'), form.get('seats')]).toEqual(['B', '', undefined])
  form.answer('policyHolderRelation_1', 'father')
  expect(heard).toHaveBeenCalledTimes(2)
  stop()
  // The fill keeps the number of the answered field. The same answer locks gender_1, but a field
  // that is open either before or after the answer still takes the value.
  expect(form.state('gender_1')).toMatchObject({ value: 'M', isReadOnly: true })
  expect(form.get('gender')).toBe('')
})

test('errors are those of the values as they are now', () => {
  const { form } = open()
  expect(form.state('nationalId_1').error).toBe('expired')
  form.answer('nationalId_1', '111')
  expect([form.state('nationalId').error, form.state('nationalId_1').error]).toEqual([
    'duplicate',
    'duplicate',
  ])
  form.answer('nationalId', '333')
  expect(form.state('nationalId_1').error).toBeUndefined()
  form.refuse('nationalId_1', 'refused')
  expect(form.list().find(({ id }) => id === 'nationalId_1')).toMatchObject({
    isValid: false,
    errorMessage: 'refused',
  })
  // A new answer drops the refusal, so the rules decide again: born in 1992, this person needs a
  // value.
  form.answer('nationalId_1', '')
  expect(form.state('nationalId_1')).toMatchObject({ isRequired: true, error: I18n.requiredField })
  form.answer('dateOfBirth_1', '2012-01-01')
  // '2012-01-01' doesn't sort before '2010', so the field may be empty. That nationalId_2 is empty
  // too makes no duplicate, because check isn't asked about empty values.
  expect(form.state('nationalId_1')).toMatchObject({ isRequired: false, error: undefined })
})

test('only digits after "_" number a field', () => {
  const form = createForm(defineState({ name: 'ids', initial: noForm }), table)
  form.open(entriesOf({ question_ClaimType: '1', question_2: '2', question_other: '3', constructor: '4' }))
  expect(form.state('question_ClaimType').error).toBe('signed')
  expect(form.row('question_2')).toBe(table['question'])
  // "other" is no number, so the kind is question_other. The table lacks it, and the part before
  // "_" is tried next.
  expect(form.row('question_other')).toBe(table['question'])
  // Every plain object inherits a constructor. The lookup accepts own keys only, or this id would
  // get a function for a row.
  expect(form.row('constructor')).toBeUndefined()
})

test('removing a person moves the later ones up and empties the last place', () => {
  const form = createForm(defineState({ name: 'people', initial: noForm }), table)
  form.open(
    entriesOf({
      policyHolderRelation_1: 'father',
      nationalId_1: '1',
      policyHolderRelation_2: 'x',
      nationalId_2: '2',
      policyHolderRelation_3: 'y',
      nationalId_3: '3',
    }),
  )
  const [names, numbers] = [
    ['policyHolderRelation', 'nationalId'],
    [1, 2, 3],
  ]
  const people = recordsIn(form, names, numbers)
  // Two records are left for three numbers: place 1 gets 'x' and '2', place 2 gets 'y' and '3',
  // and place 3 has no record and is emptied. With answer in place of put, clears and fills would
  // act on values that merely move.
  form.put(answersOf(people.toSpliced(0, 1), names, numbers))
  expect(form.values()).toEqual({
    policyHolderRelation_1: 'x',
    nationalId_1: '2',
    policyHolderRelation_2: 'y',
    nationalId_2: '3',
    policyHolderRelation_3: '',
    nationalId_3: '',
  })
})

test('what came read-only is neither emptied nor judged', () => {
  const form = createForm(defineState({ name: 'locked', initial: noForm }), table)
  form.open([
    { id: 'make', value: 'A' },
    { id: 'model', value: '7', readonly: true },
    { id: 'nationalId', value: '1', readonly: true },
    { id: 'nationalId_1', value: '2' },
  ])
  form.answer('make', 'B')
  // make clears model, but model is locked both before and after that answer, so it is passed
  // over.
  expect(form.get('model')).toBe('7')
  form.answer('nationalId_1', '1')
  // The locked value still counts: '1' is found twice, and only the field that can be changed is
  // told.
  expect([form.state('nationalId').error, form.state('nationalId_1').error]).toEqual([undefined, 'duplicate'])
})

test('a value that others decide goes back as they decide it', () => {
  const form = createForm(defineState({ name: 'derived', initial: noForm }), {
    currentProvince: { kind: 'text' },
    address: {
      kind: 'text',
      derives: (own, form) => (form.get('currentProvince') ? `in ${form.get('currentProvince')}` : own),
    },
  })
  const came = [{ id: 'currentProvince' }, { id: 'address', value: 'somewhere' }]
  form.open(came)
  expect(form.list()).toEqual(came)
  form.answer('currentProvince', 'Huế')
  expect(form.state('address').value).toBe('in Huế')
  // Nobody answered address; list writes it because the derived value differs from the one that
  // came.
  expect(form.list()[1]).toEqual({ id: 'address', value: 'in Huế', isValid: true })
})

test('what was begun and not finished holds the form back', () => {
  const { form } = open()
  form.answer('nationalId_1', '333')
  expect(isComplete(form)).toBe(true)
  form.hold('nationalId', true)
  expect(isComplete(form)).toBe(false)
  form.hold('nationalId', false)
  expect(isComplete(form)).toBe(true)
})

const name = (text: string, more?: object) => JSON.stringify({ lang: { vi: { text, ...more } } })

test('choices of the second level stand under the name of the first', () => {
  // "|" parts a choice from the one above it: '22|3' is offered as '3' in the group that '22'
  // names, although '22' comes later. '22' itself is then no choice, and '9|1' is dropped because
  // no option has the id '9'.
  const options = [
    { id: '22|3', name: name('Driver') },
    { id: '1', name: name('Me', { subText: 'The holder' }), validation: 'onlyOne' },
    { id: '22', name: name('Group') },
    { id: '9|1', name: name('Of nobody') },
    { id: '22|4', name: name('Guide') },
  ]
  const choices = choicesOf(options, ({ validation }) => validation === 'onlyOne')
  expect(choices).toMatchObject([
    { id: '1', name: 'Me', info: 'The holder', isClosed: true },
    { id: '3', name: 'Driver', group: 'Group' },
    { id: '4', name: 'Guide', group: 'Group' },
  ])
  expect(choicesOf(undefined)).toEqual([])
})

test('choices that came without an id are left out', () => {
  const { form } = open()
  const whole = { id: 'A', name: '{}' }
  // {} has no id and 7 is no text, so one option is left. Options that are no list become an empty
  // one.
  form.open([
    { id: 'make', options: [{}, whole, { id: 7 }] },
    { id: 'model', options: {} },
  ] as Entry[])
  expect(form.list()).toEqual([
    { id: 'make', options: [whole] },
    { id: 'model', options: [] },
  ])
})

test('a day is taken once it was judged', async () => {
  const verdicts = [{ error: 'too young' }, undefined, {}]
  const form = createForm(defineState({ name: 'judged', initial: noForm }), {
    dateOfBirth: { kind: 'day', judge: async () => verdicts.shift() },
  })
  form.open([{ id: 'dateOfBirth', value: '1990-05-12' }])
  renderInApp(
    <FormContext value={form}>
      <Field id="dateOfBirth" />
    </FormContext>,
  )
  // The verdict comes as a promise, so the press is awaited within act; otherwise the form would
  // be looked at too early.
  async function choose() {
    fireEvent.click(screen.getByRole('combobox'))
    await act(async () => fireEvent.click(screen.getByRole('button', { name: I18n.OK })))
  }
  await choose()
  expect(form.state('dateOfBirth')).toMatchObject({ value: '', error: 'too young' })
  act(() => form.answer('dateOfBirth', '1990-05-12'))
  await choose()
  expect(form.state('dateOfBirth')).toMatchObject({ value: '1990-05-12', error: undefined })
})

test('what was entered on a step is there until it is sent, also after a restart', () => {
  const { home, form } = open('7/first')
  form.answer('make', 'B')
  form.hold('make', true)
  form.open([{ id: 'question_ClaimType' }], '7/second')
  form.answer('question_ClaimType', 'accident')
  form.begin('email', 'an@')
  expect(form.changes()).toEqual({ question_ClaimType: 'accident' })

  const restarted = createForm(home, table)
  restarted.open(entries, '7/first')
  // The answer returns with its draft, but a field is held only until another step is opened.
  expect(restarted.state('make')).toMatchObject({ value: 'B', isHeld: false })
  restarted.open([{ id: 'question_ClaimType' }], '7/second')
  expect([restarted.get('question_ClaimType'), restarted.begun('email')]).toEqual(['accident', 'an@'])

  restarted.settle()
  // Leaves the second step and returns to it, so that its answers could come only from a kept
  // draft. After settle there is none.
  restarted.open(entries, '7/first')
  restarted.open([{ id: 'question_ClaimType' }], '7/second')
  expect([restarted.get('question_ClaimType'), restarted.begun('email')]).toEqual(['', ''])
})

describe('what was entered on a later step', () => {
  const first: Entry[] = [
    { id: 'make', value: 'A' },
    { id: 'nationalId', value: '111' },
    { id: 'nationalId_1' },
  ]
  const question: Entry = { id: 'question_ClaimType' }
  const code: Entry = { id: 'promotionCodelist', params: { isHidden: true } }
  const agrees: Entry = { id: 'isAgreeTNC', value: 'N' }
  const premium: Entry = { id: 'premium', value: 5 }
  const shown: Entry = { id: 'make', value: 'A', readonly: true }
  const carried: Entry = { id: 'nationalId', value: '111', params: { isHidden: true } }
  const photos: Entry = { id: 'photos', value: [] }
  const later = [question, code, agrees, premium, shown, carried, photos]
  const correct = (id: 'make' | 'nationalId' | 'nationalId_1', value: string) => (form: Form) => {
    form.answer(id, value)
    form.settle()
  }
  const nothing = () => {}
  // What may be left of the later step, as question, code and tick. A corrected answer costs the
  // tick; another person costs the question too, while the code is tied to nobody.
  const all = ['yes', 'TET', true]
  const unconfirmed = ['yes', 'TET', false]
  const codeAlone = ['', 'TET', false]
  const none = ['', '', false]

  // Each row tells what happens meanwhile, how the later step then comes, and what is left of it.
  // A first value for nationalId_1 replaces nobody, so only the tick goes. Rows about another
  // phone put their entry in front, since the first of two with one id counts. Where it answers
  // the question or the code itself, that answer stands and everything entered here is dropped.
  test.each<[string, (form: Form) => void, Entry[], unknown[]]>([
    ['nothing happens', nothing, later, all],
    ['an earlier step is sent as it was', correct('make', 'A'), later, all],
    ['an earlier answer is corrected', correct('make', 'B'), later, unconfirmed],
    ['somebody else is named', correct('nationalId', '999'), later, codeAlone],
    ['a child is given its first card', correct('nationalId_1', '222'), later, unconfirmed],
    [
      'another phone tells of that card',
      nothing,
      [{ ...carried, id: 'nationalId_1' }, ...later],
      unconfirmed,
    ],
    ['another price comes', nothing, [...later, { ...premium, value: 6 }], all],
    ['another phone corrects an answer', nothing, [{ ...shown, value: 'B' }, ...later], unconfirmed],
    ['another phone names somebody else', nothing, [{ ...carried, value: '999' }, ...later], codeAlone],
    ['another phone answers the step', nothing, [{ ...question, value: 'no' }, ...later], ['no', '', false]],
    ['another phone enters a code', nothing, [{ ...code, value: 'XUAN' }, ...later], ['', 'XUAN', false]],
    ['another list is wanted', nothing, [...later, { id: 'morePhotos', value: [] }], all],
    ['a list is wanted no more', nothing, later.filter((one) => one !== photos), all],
    ['another application ends', (form) => form.forget('8'), later, all],
    ['its application ends', (form) => form.forget('7'), later, none],
  ])('after this: %s', (_, happen, came, left) => {
    const home = defineState({ name: `corrected${number++}`, initial: noForm })
    const corrections: Corrections = {
      subjects: [{ names: ['nationalId' as FieldName], isTied: (id) => id !== 'promotionCodelist' }],
      confirming: ['isAgreeTNC'],
    }
    const form = createForm({ ...home, unasked: ['premium'], corrections }, table)
    // The later step is filled in first; opening the first one then puts its answers among the
    // drafts.
    form.open(later, '7/later')
    form.put({ question_ClaimType: 'yes', promotionCodelist: 'TET', isAgreeTNC: true })
    form.open(first, '7/first')
    happen(form)
    form.open(came, '7/later')
    const asked = ['question_ClaimType', 'promotionCodelist', 'isAgreeTNC'] as const
    // promotionCodelist has no row, so its empty value is undefined and needs turning into ''.
    const held = asked.map((id) => form.get<unknown>(id) ?? '')
    expect(held).toEqual(left)
  })
})

test('a key press redraws those who show what it changes', () => {
  const { form } = open()
  const drawn = jest.fn()
  function Input({ id }: { id: string }) {
    drawn(id)
    return <TextField {...useField(id)} label={id} />
  }
  function Continue() {
    drawn('continue')
    return <button disabled={!useFormValue(isComplete)}>Continue</button>
  }
  render(
    <FormContext value={form}>
      <Input id="nationalId" />
      <Input id="nationalId_1" />
      <Input id="model" />
      <Continue />
    </FormContext>,
  )
  const button = screen.getByRole<HTMLButtonElement>('button')
  expect(button.disabled).toBe(true)
  drawn.mockClear()
  fireEvent.change(screen.getByRole('textbox', { name: 'nationalId_1' }), { target: { value: '22' } })
  // The check of nationalId reads nationalId_1 too, but its state comes out equal, so it isn't
  // drawn. The button is, because the error is gone and the form complete.
  expect(drawn.mock.calls.flat()).toEqual(['nationalId_1', 'continue'])
  expect(button.disabled).toBe(false)
  drawn.mockClear()
  fireEvent.change(screen.getByRole('textbox', { name: 'nationalId_1' }), { target: { value: '222' } })
  act(() => void RootStore.dispatch({ type: 'something else' }))
  expect(drawn.mock.calls.flat()).toEqual(['nationalId_1'])
})

test('blanks are no answer', () => {
  const form = createForm(defineState({ name: 'blanks', initial: noForm }), { jobTitle: { kind: 'text' } })
  form.open([{ id: 'jobTitle', value: '', required: true }])
  form.answer('jobTitle', '  ')
  expect(isComplete(form)).toBe(false)
  form.answer('jobTitle', ' Designer')
  expect(isComplete(form)).toBe(true)
})

test('a form of its own is drawn by the table', () => {
  function Sheet() {
    const form = useOwnForm(() => entriesOf({ policyHolderRelation: '', nationalId: '1', unknown: '' }), {
      policyHolderRelation: { kind: 'text', label: 'fullName' },
      nationalId: {
        kind: 'text',
        label: 'nid',
        isHidden: (form) => form.get('policyHolderRelation') !== 'father',
      },
    })
    return (
      <FormContext value={form}>
        {form.ids().map((id) => (
          <Field key={id} id={id} />
        ))}
      </FormContext>
    )
  }
  render(<Sheet />)
  const input = screen.getByRole('textbox')
  fireEvent.focus(input)
  fireEvent.change(input, { target: { value: 'father ' } })
  // With its blank, 'father ' doesn't match yet. Leaving the field trims it, and nationalId is no
  // longer hidden. The entry named unknown has no row and draws nothing.
  expect(screen.getAllByRole('textbox')).toHaveLength(1)
  fireEvent.blur(input)
  expect(screen.getAllByRole('textbox')).toHaveLength(2)
})

test('what is worked out hears of other fields, of other values worked out, and of what lies outside', () => {
  let limit = 1
  const outside = defineState({ name: 'outside', initial: { count: 0 } })
  const form = createForm(defineState({ name: 'cells', initial: noForm }), {
    occupation: { kind: 'text' },
    second: { kind: 'text', isHidden: (form) => form.get('occupation') === 'x' },
    jobTitle: { kind: 'text', isReadOnly: () => reading(() => limit) > 1 },
  })
  form.open(entriesOf({ occupation: '', second: '', jobTitle: '' }))
  // Built on states that are themselves worked out: occupation changes the state of second, and
  // that changes this list.
  const shown = form.createCell(() => form.ids().filter((id) => !form.state(id).isHidden))
  const heard = jest.fn()
  shown.read()
  const stop = shown.watch(heard)
  form.answer('jobTitle', 'z')
  expect(shown.read()).toEqual(['occupation', 'second', 'jobTitle'])
  form.answer('occupation', 'x')
  expect(heard).toHaveBeenCalled()
  expect(shown.read()).toEqual(['occupation', 'jobTitle'])

  const locked = form.createCell(() => form.state('jobTitle').isReadOnly)
  const heardOfLock = jest.fn()
  expect(locked.read()).toBe(false)
  const stopLock = locked.watch(heardOfLock)
  outside.write({ count: 1 })
  expect(heardOfLock).not.toHaveBeenCalled()
  // Setting the variable tells nobody. Only the write after it has limit read again, and as 2 > 1
  // the lock changes; the earlier write found 1 and called no one.
  limit = 2
  outside.write({ count: 2 })
  expect(heardOfLock).toHaveBeenCalledTimes(1)
  expect(locked.read()).toBe(true)
  stop()
  stopLock()
})
