/*
 * Presses the button that `InputWithAction` draws and checks that its action runs once the text
 * holds more than blanks.
 */
import { fireEvent, screen } from '@testing-library/react'

import { renderInApp } from '../testing/renderInApp'
import { InputWithAction } from './InputWithAction'

test('a code is sent off once there is one', () => {
  const onAction = jest.fn()
  const press = () => fireEvent.click(screen.getByRole('button', { name: 'Apply' }))
  const draw = (value: string) => (
    <InputWithAction label="Code" value={value} onChange={() => {}} action="Apply" onAction={onAction} />
  )
  // A single blank is trimmed to nothing, so the button is disabled and the press stays without
  // effect.
  const { rerender } = renderInApp(draw(' '))
  press()
  expect(onAction).not.toHaveBeenCalled()
  rerender(draw('GIFT'))
  press()
  expect(onAction).toHaveBeenCalledTimes(1)
})
