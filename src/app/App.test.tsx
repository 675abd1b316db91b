/*
 * Checks that use of the app reaches `noteTouch`, from the screen as well as from a dialog.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { Modal, Text } from 'react-native'

import { noteTouch } from './idle'

import { App } from '.'

/**
 * Jest lifts `jest.mock` above the other code and lets its factory refer only to outer variables
 * whose names begin with `mock`.
 */
const mockScreens = () => (
  <>
    <Text>screen</Text>
    <Modal>
      <Text>dialog</Text>
    </Modal>
  </>
)
// The inner function delays the call until rendering, when `mockScreens` has its value.
jest.mock('@/navigation', () => ({ RootNavigator: () => mockScreens() }))
jest.mock('./startUp', () => ({ startUp: () => () => {} }))
jest.mock('./idle')

test.each(['screen', 'dialog'])(
  'every touch of a %s counts, every key and every turn of the wheel',
  (place) => {
    render(<App />)
    for (const use of [fireEvent.pointerDown, fireEvent.keyDown, fireEvent.wheel]) {
      // Cleared for each event, so that one can't pass on the call of another.
      jest.mocked(noteTouch).mockClear()
      use(screen.getByText(place))
      expect(noteTouch).toHaveBeenCalled()
    }
  },
)
