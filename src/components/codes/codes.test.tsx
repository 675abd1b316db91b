import { act, fireEvent, screen } from '@testing-library/react'
import { useState } from 'react'

import * as smsCode from '@/platform/smsCode'

import { renderInApp } from '../testing/renderInApp'
import { OneTimeCodeField } from './OneTimeCodeField'
import { PinField } from './PinField'

const fields = { OneTimeCodeField, PinField }

function open(name: keyof typeof fields) {
  const onComplete = jest.fn()
  const Field = fields[name]
  function Form() {
    const [code, setCode] = useState('')
    return <Field label="Code" value={code} onChange={setCode} onComplete={onComplete} />
  }
  renderInApp(<Form />)
  const input = screen.getByLabelText<HTMLInputElement>('Code')
  return { input, onComplete, type: (text: string) => fireEvent.change(input, { target: { value: text } }) }
}

test.each(['OneTimeCodeField', 'PinField'] as const)('%s acts once, at the last digit', (name) => {
  const { type, onComplete } = open(name)
  type('12345')
  expect(onComplete).not.toHaveBeenCalled()
  type('123456')
  expect(onComplete.mock.calls).toEqual([['123456']])
  type('12345')
  type('123459')
  expect(onComplete).toHaveBeenLastCalledWith('123459')
})

test.each(['OneTimeCodeField', 'PinField'] as const)('%s begins another code after a whole one', (name) => {
  const { input, type } = open(name)
  type('123456')
  type('1234567')
  expect(input.value).toBe('7')
})

test('a pasted code may come with other characters', () => {
  const { input, type, onComplete } = open('OneTimeCodeField')
  type('Code: 123 456.')
  expect(input.value).toBe('123456')
  expect(onComplete).toHaveBeenCalledWith('123456')
})

test('a code fills itself in from the message that brings it', () => {
  let receive = (_message: string) => {}
  jest.spyOn(smsCode, 'subscribeToSmsCode').mockImplementation((listener) => {
    receive = listener
    return () => {}
  })
  const { input, onComplete } = open('OneTimeCodeField')
  act(() => receive('Your account is ready'))
  expect(input.value).toBe('')
  act(() => receive('Tavaro24: 654321 is your code, valid for 90 seconds'))
  expect(input.value).toBe('654321')
  expect(onComplete).toHaveBeenCalledWith('654321')
})
