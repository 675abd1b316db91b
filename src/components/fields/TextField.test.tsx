/*
 * Drives `TextField` in a browser's document to check what each kind of text keeps, how a refusal
 * is explained, and how focus, blur and the caret behave. Tests that type go through a small form
 * that holds the text; the others bind a fixed value.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { useState } from 'react'

import { I18n } from '@/i18n'

import { renderInApp } from '../testing/renderInApp'
import { TextField } from './TextField'
import type { TextKindName } from './textKinds'

/**
 * Holds the text as a real form does. A refused text never reaches `setText`, so the input goes on
 * showing the last one that was kept.
 */
function Form({ kind, first = '' }: { kind: TextKindName; first?: string }) {
  const [text, setText] = useState(first)
  return <TextField label="Field" kind={kind} value={text} onChange={setText} />
}

const input = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Field' })

// Every row replaces "before", so getting "before" back means that the text was refused as a
// whole, while "" means that it was emptied. Phone numbers are cut by how they begin: eleven
// digits become ten after 0, but all eleven stay after 84. For money, "0.012.3456 đ" gives the
// digits "00123456", then "123456" without leading zeros, shown as "123.456".
test.each<[TextKindName, string, string]>([
  ['personName', 'Đỗ Nghĩa 2', 'Đỗ Nghĩa '],
  ['personName', 'Đỗ Nghĩa'.normalize('NFD'), 'Đỗ Nghĩa'],
  ['personName', 'Mr. Smith', 'before'],
  ['personName', 'Smith_Jones', 'before'],
  ['personName', '', ''],
  ['phone', '0912 345 678 9', '0912345678'],
  ['phone', '+84 912 345 678', '84912345678'],
  ['digits', 'A1-2', '12'],
  ['money', '0.012.3456 đ', '123.456'],
])('a %s of "%s" is kept as "%s"', (kind, typed, kept) => {
  renderInApp(<Form kind={kind} first="before" />)
  fireEvent.change(input(), { target: { value: typed } })
  expect(input().value).toBe(kept)
})

test('tells why a letter was refused, until the next one is taken', () => {
  renderInApp(<Form kind="businessName" first="Phở" />)
  fireEvent.change(input(), { target: { value: 'Phở &' } })
  expect(input().value).toBe('Phở')
  expect(screen.getByRole('alert').textContent).toBe(I18n.errorInvalidNameOfBusiness)
  fireEvent.change(input(), { target: { value: 'Phở 2' } })
  expect(screen.queryByRole('alert')).toBeNull()
})

test.each([true, false])('what can only be read can’t be cleared: %s', (isReadOnly) => {
  renderInApp(<TextField label="Field" value="x" onChange={() => {}} isReadOnly={isReadOnly} />)
  act(() => input().focus())
  expect(screen.queryAllByRole('button')).toHaveLength(isReadOnly ? 0 : 1)
})

test('says to screen readers what is wrong with it', () => {
  renderInApp(<TextField label="Field" value="x" onChange={() => {}} error="Too <b>short</b>" />)
  expect(input().getAttribute('aria-invalid')).toBe('true')
  const errorId = input().getAttribute('aria-describedby') ?? ''
  expect(document.getElementById(errorId)?.textContent).toBe('Too short')
})

// The empty row matters: a check for a truthy text before the call would leave out a field that is
// left blank.
test.each(['final', ''])('hands over the final text when it is left: "%s"', (text) => {
  const onEndEditing = jest.fn()
  renderInApp(<TextField label="Field" value={text} onChange={() => {}} onEndEditing={onEndEditing} />)
  fireEvent.focus(input())
  fireEvent.blur(input())
  expect(onEndEditing).toHaveBeenCalledWith(text)
})

test('the first letter stays when it is typed at once', async () => {
  renderInApp(<Form kind="text" />)
  act(() => input().focus())
  fireEvent.change(input(), { target: { value: 'A' } })
  // Lets timers that were set on focus run first, so that a late selection of the whole text would
  // show here.
  await new Promise((resolve) => setTimeout(resolve))
  // What is selected would be replaced by the next letter.
  expect(input().selectionStart).toBe(input().selectionEnd)
})

test('the caret stays among the digits where a number is changed', () => {
  renderInApp(<Form kind="money" first="1234567" />)
  expect(input().value).toBe('1.234.567')
  fireEvent.focus(input())
  // The caret stands behind "1.2", with the six characters "34.567" after it. Typing "9" leaves
  // those six in place; the text grouped anew is ten long, so the caret belongs at 10 - 6 = 4,
  // behind "12.9".
  input().setSelectionRange(3, 3)
  // As a browser does when "9" is typed there.
  fireEvent.input(input(), { target: { value: '1.2934.567', selectionStart: 4, selectionEnd: 4 } })
  expect(input().value).toBe('12.934.567')
  expect(input().selectionStart).toBe(4)
})
