/*
 * Renders real buttons and a text input, gives them made-up boxes and sends key events, to check
 * where the arrow keys move the focus and when they also press. The boxes are needed because the
 * test DOM lays nothing out: without them all distances would be zero and no key would lead
 * anywhere.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { TextInput, View } from 'react-native'

import { arrowKeys, choosingKeys } from './arrowKeys'
import { Press } from './Press'
import { Text } from './Text'

const WIDTH = 50
const HEIGHT = 44

/** A search field above two rows of three. */
function place(this: HTMLElement) {
  // The input has no text, so its number is 0 and its index -1. Button 5 has index 4: left 50, top
  // 88.
  const index = Number(this.textContent) - 1
  const isField = index < 0
  const left = isField ? 0 : (index % 3) * WIDTH
  const top = isField ? 0 : (1 + Math.floor(index / 3)) * HEIGHT
  return { left, top, right: left + (isField ? 3 : 1) * WIDTH, bottom: top + HEIGHT } as DOMRect
}

// From Search, 1, 2 and 3 are equally far down, and the stable sort keeps the first. Right of 3
// nothing follows, so the focus stays.
test.each([
  ['2', 'ArrowDown', '5'],
  ['5', 'ArrowLeft', '4'],
  ['3', 'ArrowRight', '3'],
  ['6', 'ArrowUp', '3'],
  ['2', 'ArrowUp', 'Search'],
  ['Search', 'ArrowDown', '1'],
  ['Search', 'ArrowRight', 'Search'],
])('from %s, %s leads to %s', (from, key, to) => {
  jest.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockImplementation(place)
  render(
    <View {...arrowKeys}>
      <TextInput aria-label="Search" />
      {['1', '2', '3', '4', '5', '6'].map((name) => (
        <Press key={name} name={name}>
          <Text>{name}</Text>
        </Press>
      ))}
    </View>,
  )
  const start = screen.getByLabelText(from)
  act(() => start.focus())
  fireEvent.keyDown(start, { key })
  expect(document.activeElement).toBe(screen.getByLabelText(to))
})

test('among radio buttons the arrows choose, and Enter does what a press does', () => {
  jest.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockImplementation(place)
  const onPress = jest.fn()
  render(
    <View {...choosingKeys}>
      {['1', '2'].map((name) => (
        <Press key={name} role="radio" name={name} onPress={() => onPress(name)}>
          <Text>{name}</Text>
        </Press>
      ))}
    </View>,
  )
  const [first, second] = screen.getAllByRole('radio') as [HTMLElement, HTMLElement]
  act(() => first.focus())
  fireEvent.keyDown(first, { key: 'ArrowRight' })
  expect(document.activeElement).toBe(second)
  fireEvent.keyDown(second, { key: 'Enter' })
  fireEvent.keyUp(second, { key: 'Enter' })
  // One press comes from the arrow, the other from Enter; focusing the first button adds none.
  expect(onPress.mock.calls.flat()).toEqual(['2', '2'])
})
