import { fireEvent, render, screen } from '@testing-library/react'
import { Modal, Text } from 'react-native'

import { noteTouch } from './idle'

import { App } from '.'

const mockScreens = () => (
  <>
    <Text>screen</Text>
    <Modal>
      <Text>dialog</Text>
    </Modal>
  </>
)
jest.mock('@/navigation', () => ({ RootNavigator: () => mockScreens() }))
jest.mock('./startUp', () => ({ startUp: () => () => {} }))
jest.mock('./idle')

test.each(['screen', 'dialog'])('a touch on a %s counts', (place) => {
  jest.mocked(noteTouch).mockClear()
  render(<App />)
  fireEvent.pointerDown(screen.getByText(place))
  fireEvent.mouseDown(screen.getByText(place))
  expect(noteTouch).toHaveBeenCalled()
})
