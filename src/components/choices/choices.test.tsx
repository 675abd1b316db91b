import { fireEvent, render, screen } from '@testing-library/react'

import { I18n } from '@/i18n'

import { CheckItemButton, GenderGroup, type ChoiceItem } from '.'

// Records from the store are frozen.
const genders = Object.freeze([
  Object.freeze({ id: 'M', title: 'Male' }),
  Object.freeze({ id: 'F', title: 'Female' }),
])
const chosen = () => screen.queryAllByRole('radio', { checked: true }).map((row) => row.textContent)

test('a group holds one choice and reports it when it holds', () => {
  const reported: [ChoiceItem, number, (string | null)[]][] = []
  render(<GenderGroup groups={genders} callback={(item, index) => reported.push([item, index, chosen()])} />)
  fireEvent.click(screen.getByRole('radio', { name: 'Male' }))
  fireEvent.click(screen.getByRole('radio', { name: 'Female' }))
  fireEvent.click(screen.getByRole('radio', { name: 'Female' }))
  expect(chosen()).toEqual(['Female'])
  expect(reported.map(([item, index]) => [item, index])).toEqual([
    [{ id: 'M', title: 'Male', isSelected: true }, 0],
    [{ id: 'F', title: 'Female', isSelected: true }, 1],
    [{ id: 'F', title: 'Female', isSelected: true }, 1],
  ])
  expect(genders[0]).toEqual({ id: 'M', title: 'Male' })
})

test.each([
  [true, ['Other']],
  [false, ['Male']],
])('with isForceUpdate %s a new list gives %j', (isForceUpdate, expected) => {
  const { rerender } = render(<GenderGroup groups={genders} isForceUpdate={isForceUpdate} />)
  fireEvent.click(screen.getByRole('radio', { name: 'Male' }))
  rerender(<GenderGroup groups={[{ title: 'Other', isSelected: true }]} isForceUpdate={isForceUpdate} />)
  expect(chosen()).toEqual(expected)
})

test('a group that is read only keeps its choice', () => {
  const callback = jest.fn()
  render(
    <GenderGroup
      readonly
      groups={[{ title: 'Male', isSelected: true }, { title: 'Female' }]}
      callback={callback}
    />,
  )
  fireEvent.click(screen.getByRole('radio', { name: 'Female' }))
  expect(chosen()).toEqual(['Male'])
  expect(callback).not.toHaveBeenCalled()
})

test('the keyboard chooses too', () => {
  render(<GenderGroup groups={genders} />)
  fireEvent.keyDown(screen.getByRole('radio', { name: 'Female' }), { key: ' ' })
  expect(chosen()).toEqual(['Female'])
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
