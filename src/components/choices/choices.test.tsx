import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'

import { I18n } from '@/i18n'

import { CheckItemButton, ChoiceGroup, GenderGroup } from '.'

const chosen = () => screen.queryAllByRole('radio', { checked: true }).map((row) => row.textContent)
const press = (name: string) => fireEvent.click(screen.getByRole('radio', { name }))

test('a group shows the choice that its owner holds', () => {
  const onChange = jest.fn()
  function Owner() {
    const [value, setValue] = useState('')
    return <GenderGroup value={value} onChange={(id) => (setValue(id), onChange(id))} />
  }
  I18n.setLanguage('en')
  render(<Owner />)
  expect(chosen()).toEqual([])
  press('Male')
  press('Female')
  press('Female')
  fireEvent.keyDown(screen.getByRole('radio', { name: 'Male' }), { key: ' ' })
  expect(chosen()).toEqual(['Male'])
  expect(onChange.mock.calls.flat()).toEqual(['M', 'F', 'F', 'M'])
})

test('what is closed or read only is not chosen', () => {
  const onChange = jest.fn()
  const options = [
    { id: '1', name: 'One' },
    { id: '2', name: 'Two', isClosed: true },
  ]
  const { rerender } = render(<ChoiceGroup value="1" onChange={onChange} options={options} />)
  press('Two')
  rerender(<ChoiceGroup value="2" onChange={onChange} options={options} isReadOnly />)
  press('One')
  expect(onChange).not.toHaveBeenCalled()
})

test.each([
  ['vi', { title: 'Fire', titleVn: 'Cháy nổ' }, 'Cháy nổ'],
  ['vi', { title: 'Fire' }, 'Fire'],
  ['en', { title: 'Fire', titleVn: 'Cháy nổ' }, 'Fire'],
  ['en', { title: 'Fire', titleVn: 'Cháy nổ', keyValue: 'back' }, 'Back'],
] as const)('in "%s" the row of %j is called "%s"', (language, info, name) => {
  I18n.setLanguage(language)
  render(<CheckItemButton info={info} />)
  expect(screen.getByRole('checkbox', { name })).toBeTruthy()
})
