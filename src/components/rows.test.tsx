/*
 * Checks that `Rows` keeps a field mounted, and so focused, when rows appear before it.
 */
import { act, render, screen } from '@testing-library/react'
import { TextInput } from 'react-native'

import { DataRow, Rows } from './rows'

test('a field keeps the keyboard when rows come above it', () => {
  const withPrice = (price: string[]) => (
    <Rows>
      {price.map((part) => (
        <DataRow key={part} label={part} />
      ))}
      {price.length > 0 && <DataRow label="Total" />}
      <TextInput />
    </Rows>
  )
  const { rerender } = render(withPrice([]))
  const field = screen.getByRole('textbox')
  act(() => field.focus())
  // The field goes from first row to fourth, but its key still comes from its place among the
  // children, where `false` counts too. Keyed by the row's index, it would be mounted anew and
  // lose the focus.
  rerender(withPrice(['Premium', 'Discount']))
  expect(document.activeElement).toBe(field)
})
