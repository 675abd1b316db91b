/*
 * Checks that keys move a thumb by the right amount and stop it at its neighbour or bound, read
 * from the spoken values of both thumbs.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'

import { Slider } from './Slider'

/**
 * Keeps the values in state, since the slider shows just what it is handed back.
 */
function Range({ start }: { start: number[] }) {
  const [values, setValues] = useState(start)
  return (
    <Slider
      values={values}
      min={10}
      max={100}
      step={5}
      onChange={setValues}
      names={['From', 'To']}
      format={(value) => `${value} kg`}
    />
  )
}

// PageDown on "To" asks for 60 - 10 × 5 = 10 and is held at 20.
test.each([
  ['From', 'ArrowRight', '25 kg 60 kg'],
  ['From', 'Home', '10 kg 60 kg'],
  ['From', 'End', '60 kg 60 kg'],
  ['To', 'PageDown', '20 kg 20 kg'],
  ['To', 'PageUp', '20 kg 100 kg'],
])('"%s" moves with %s, never beyond its neighbour', (name, key, expected) => {
  render(<Range start={[20, 60]} />)
  fireEvent.keyDown(screen.getByRole('slider', { name }), { key })
  const thumbs = screen.getAllByRole('slider')
  expect(thumbs.map((thumb) => thumb.getAttribute('aria-valuetext')).join(' ')).toBe(expected)
})
