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
  type Entry,
  type FieldTable,
} from '.'
import { choicesOf } from './choices'

const table: FieldTable = {
  brand: { kind: 'choice', clears: ['model', 'cc'] },
  model: { kind: 'choice' },
  birthday: { kind: 'day' },
  relation: { kind: 'text', fills: (value) => (value === 'father' ? { gender: 'M' } : {}) },
  gender: { kind: 'choice', isReadOnly: (form) => form.near('relation') === 'father' },
  nid: {
    kind: 'text',
    isRequired: (form) => form.near('birthday') < '2010',
    check: (value, form) =>
      form.ids('nid').filter((id) => form.get(id) === value).length > 1 ? 'duplicate' : undefined,
  },
  phone: { kind: 'text' },
  phone_esign: { kind: 'text', check: () => 'signed' },
  agrees: { kind: 'tick' },
}

const entries: Entry[] = [
  { id: 'headline', params: { isHidden: true } },
  { id: 'brand', value: 'A', required: true },
  { id: 'model', value: '7', required: true },
  { id: 'cc', value: 110 },
  { id: 'nid', value: '111' },
  { id: 'relation_1', value: '' },
  { id: 'gender_1' },
  { id: 'birthday_1', value: '1992-04-18' },
  { id: 'nid_1', errorMessage: 'expired', value: '222' },
  { id: 'birthday_2', value: '2015-01-01T07:00:00' },
  { id: 'nid_2' },
  { id: 'agrees', value: 'N', unheardOf: [1] } as Entry,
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
  form.answer('birthday_1', '1992-04-18')
  form.answer('birthday_2', '2016-01-01')
  form.answer('agrees', true)
  // @ts-expect-error -- no feature has named it
  form.answer('unknown', 'x')
  const list = form.list()
  expect(list.map(({ id }) => id)).toEqual(entries.map(({ id }) => id))
  expect(list.filter((entry, index) => entry !== entries[index])).toEqual([
    { id: 'birthday_1', value: '1992-04-18', isValid: true },
    { id: 'birthday_2', value: '2016-01-01T07:00:00', isValid: true },
    { id: 'agrees', value: 'Y', isValid: true, unheardOf: [1] },
  ])
})

test('an answer with all that follows from it is one change', () => {
  const { form } = open()
  const heard = jest.fn()
  const stop = form.subscribe(heard)
  form.answer('brand', 'B')
  expect(heard).toHaveBeenCalledTimes(1)
  expect([form.get('brand'), form.get('model'), form.get('cc')]).toEqual(['B', '', undefined])
  form.answer('relation_1', 'father')
  expect(heard).toHaveBeenCalledTimes(2)
  stop()
  expect(form.state('gender_1')).toMatchObject({ value: 'M', isReadOnly: true })
  expect(form.get('gender')).toBe('')
})

test('errors are those of the values as they are now', () => {
  const { form } = open()
  expect(form.state('nid_1').error).toBe('expired')
  form.answer('nid_1', '111')
  expect([form.state('nid').error, form.state('nid_1').error]).toEqual(['duplicate', 'duplicate'])
  form.answer('nid', '333')
  expect(form.state('nid_1').error).toBeUndefined()
  form.refuse('nid_1', 'refused')
  expect(form.list().find(({ id }) => id === 'nid_1')).toMatchObject({
    isValid: false,
    errorMessage: 'refused',
  })
  form.answer('nid_1', '')
  expect(form.state('nid_1')).toMatchObject({ isRequired: true, error: I18n.requiredField })
  form.answer('birthday_1', '2012-01-01')
  expect(form.state('nid_1')).toMatchObject({ isRequired: false, error: undefined })
})

test('only digits after "_" number a field', () => {
  const form = createForm(defineState({ name: 'ids', initial: noForm }), table)
  form.open(entriesOf({ phone_esign: '1', phone_2: '2', phone_other: '3', constructor: '4' }))
  expect(form.state('phone_esign').error).toBe('signed')
  expect(form.row('phone_2')).toBe(table['phone'])
  expect(form.row('phone_other')).toBe(table['phone'])
  expect(form.row('constructor')).toBeUndefined()
})

test('removing a person moves the later ones up and empties the last place', () => {
  const form = createForm(defineState({ name: 'people', initial: noForm }), table)
  form.open(
    entriesOf({ relation_1: 'father', nid_1: '1', relation_2: 'x', nid_2: '2', relation_3: 'y', nid_3: '3' }),
  )
  const [names, numbers] = [
    ['relation', 'nid'],
    [1, 2, 3],
  ]
  const people = recordsIn(form, names, numbers)
  form.put(answersOf(people.toSpliced(0, 1), names, numbers))
  expect(form.values()).toEqual({
    relation_1: 'x',
    nid_1: '2',
    relation_2: 'y',
    nid_2: '3',
    relation_3: '',
    nid_3: '',
  })
})

test('what came read-only is neither emptied nor judged', () => {
  const form = createForm(defineState({ name: 'locked', initial: noForm }), table)
  form.open([
    { id: 'brand', value: 'A' },
    { id: 'model', value: '7', readonly: true },
    { id: 'nid', value: '1', readonly: true },
    { id: 'nid_1', value: '2' },
  ])
  form.answer('brand', 'B')
  expect(form.get('model')).toBe('7')
  form.answer('nid_1', '1')
  expect([form.state('nid').error, form.state('nid_1').error]).toEqual([undefined, 'duplicate'])
})

test('a value that others decide goes back as they decide it', () => {
  const form = createForm(defineState({ name: 'derived', initial: noForm }), {
    city: { kind: 'text' },
    address: { kind: 'text', derives: (own, form) => (form.get('city') ? `in ${form.get('city')}` : own) },
  })
  const came = [{ id: 'city' }, { id: 'address', value: 'somewhere' }]
  form.open(came)
  expect(form.list()).toEqual(came)
  form.answer('city', 'Huế')
  expect(form.state('address').value).toBe('in Huế')
  expect(form.list()[1]).toEqual({ id: 'address', value: 'in Huế', isValid: true })
})

test('what was begun and not finished holds the form back', () => {
  const { form } = open()
  form.answer('nid_1', '333')
  expect(isComplete(form)).toBe(true)
  form.hold('nid', true)
  expect(isComplete(form)).toBe(false)
  form.hold('nid', false)
  expect(isComplete(form)).toBe(true)
})

const name = (text: string, more?: object) => JSON.stringify({ lang: { vi: { text, ...more } } })

test('choices of the second level stand under the name of the first', () => {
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
  form.open([
    { id: 'brand', options: [{}, whole, { id: 7 }] },
    { id: 'model', options: {} },
  ] as Entry[])
  expect(form.list()).toEqual([
    { id: 'brand', options: [whole] },
    { id: 'model', options: [] },
  ])
})

test('a day is taken once it was judged', async () => {
  const verdicts = [{ error: 'too young' }, undefined, {}]
  const form = createForm(defineState({ name: 'judged', initial: noForm }), {
    birthday: { kind: 'day', judge: async () => verdicts.shift() },
  })
  form.open([{ id: 'birthday', value: '1990-05-12' }])
  renderInApp(
    <FormContext value={form}>
      <Field id="birthday" />
    </FormContext>,
  )
  async function choose() {
    fireEvent.click(screen.getByRole('combobox'))
    await act(async () => fireEvent.click(screen.getByRole('button', { name: I18n.OK })))
  }
  await choose()
  expect(form.state('birthday')).toMatchObject({ value: '', error: 'too young' })
  act(() => form.answer('birthday', '1990-05-12'))
  await choose()
  expect(form.state('birthday')).toMatchObject({ value: '1990-05-12', error: undefined })
})

test('what was entered on a step is there until it is sent, also after a restart', () => {
  const { home, form } = open('7/first')
  form.answer('brand', 'B')
  form.hold('brand', true)
  form.open([{ id: 'phone_esign' }], '7/second')
  form.answer('phone_esign', '0912')
  form.begin('email', 'an@')
  expect(form.changes()).toEqual({ phone_esign: '0912' })

  const restarted = createForm(home, table)
  restarted.open(entries, '7/first')
  expect(restarted.state('brand')).toMatchObject({ value: 'B', isHeld: false })
  restarted.open([{ id: 'phone_esign' }], '7/second')
  expect([restarted.get('phone_esign'), restarted.begun('email')]).toEqual(['0912', 'an@'])

  restarted.settle()
  restarted.open(entries, '7/first')
  restarted.open([{ id: 'phone_esign' }], '7/second')
  expect([restarted.get('phone_esign'), restarted.begun('email')]).toEqual(['', ''])
})

test('what was entered counts only over the same answers, and for the process that goes on', () => {
  const { form } = open('7/first')
  const second = [{ id: 'phone_esign' }, { id: 'agrees', value: 'N' }]
  const enter = () => {
    form.open(second, '7/second')
    form.answer('phone_esign', '0912')
    form.open(entries, '7/first')
  }
  const phoneAfter = (change: () => void, came: Entry[] = second) => {
    enter()
    change()
    form.open(came, '7/second')
    return form.get('phone_esign')
  }
  expect(phoneAfter(() => {})).toBe('0912')
  // Somebody has sent the step from another phone.
  expect(phoneAfter(() => {}, [{ id: 'phone_esign' }, { id: 'agrees', value: 'Y' }])).toBe('')

  expect(phoneAfter(() => form.settle())).toBe('0912')
  form.settle()
  const answerFirst = (nid: string) => () => {
    form.answer('nid', nid)
    form.settle()
  }
  expect(phoneAfter(answerFirst('111'))).toBe('0912')
  form.settle()
  expect(phoneAfter(answerFirst('999'))).toBe('')

  expect(phoneAfter(() => form.forget('8'))).toBe('0912')
  expect(phoneAfter(() => form.forget('7'))).toBe('')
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
      <Input id="nid" />
      <Input id="nid_1" />
      <Input id="model" />
      <Continue />
    </FormContext>,
  )
  const button = screen.getByRole<HTMLButtonElement>('button')
  expect(button.disabled).toBe(true)
  drawn.mockClear()
  fireEvent.change(screen.getByRole('textbox', { name: 'nid_1' }), { target: { value: '22' } })
  expect(drawn.mock.calls.flat()).toEqual(['nid_1', 'continue'])
  expect(button.disabled).toBe(false)
  drawn.mockClear()
  fireEvent.change(screen.getByRole('textbox', { name: 'nid_1' }), { target: { value: '222' } })
  act(() => void RootStore.dispatch({ type: 'something else' }))
  expect(drawn.mock.calls.flat()).toEqual(['nid_1'])
})

test('a form of its own is drawn by the table', () => {
  function Sheet() {
    const form = useOwnForm(() => entriesOf({ relation: '', nid: '1', unknown: '' }), {
      relation: { kind: 'text', label: 'fullName', tidy: (text) => text.trim() },
      nid: { kind: 'text', label: 'nid', isHidden: (form) => form.get('relation') !== 'father' },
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
  expect(screen.getAllByRole('textbox')).toHaveLength(1)
  fireEvent.blur(input)
  expect(screen.getAllByRole('textbox')).toHaveLength(2)
})

test('what is worked out hears of other fields, of other values worked out, and of what lies outside', () => {
  let limit = 1
  const outside = defineState({ name: 'outside', initial: { count: 0 } })
  const form = createForm(defineState({ name: 'cells', initial: noForm }), {
    first: { kind: 'text' },
    second: { kind: 'text', isHidden: (form) => form.get('first') === 'x' },
    third: { kind: 'text', isReadOnly: () => reading(() => limit) > 1 },
  })
  form.open(entriesOf({ first: '', second: '', third: '' }))
  const shown = form.createCell(() => form.ids().filter((id) => !form.state(id).isHidden))
  const heard = jest.fn()
  shown.read()
  const stop = shown.watch(heard)
  form.answer('third', 'z')
  expect(shown.read()).toEqual(['first', 'second', 'third'])
  form.answer('first', 'x')
  expect(heard).toHaveBeenCalled()
  expect(shown.read()).toEqual(['first', 'third'])

  const locked = form.createCell(() => form.state('third').isReadOnly)
  const heardOfLock = jest.fn()
  expect(locked.read()).toBe(false)
  const stopLock = locked.watch(heardOfLock)
  outside.write({ count: 1 })
  expect(heardOfLock).not.toHaveBeenCalled()
  limit = 2
  outside.write({ count: 2 })
  expect(heardOfLock).toHaveBeenCalledTimes(1)
  expect(locked.read()).toBe(true)
  stop()
  stopLock()
})
