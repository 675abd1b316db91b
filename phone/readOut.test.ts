import { fireEvent, render, screen } from '@testing-library/react-native'
import { createElement, type ReactElement } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

import { Alert } from '@/components/Alert'
import { DropDownButton } from '@/components/fields'
import { HoldButton } from '@/components/HoldButton'
import { ProgressBar } from '@/components/ProgressBar'
import { ProgressStrip } from '@/components/ProgressStrip'
import { Slider } from '@/components/Slider'
import { showWarning } from '@/core/toast'

test('what appears is read out to whoever hears the app', async () => {
  const heard = jest.spyOn(AccessibilityInfo, 'announceForAccessibility')
  await render(createElement(Alert, { message: 'The code is <b>wrong</b>' }))
  showWarning('No network')
  expect(heard.mock.calls.flat()).toEqual(['The code is wrong', 'No network'])
})

const months = { values: [6], min: 1, max: 12, step: 1, names: ['Months'], format: String, onChange() {} }

const pieces: Record<string, ReactElement> = {
  slider: createElement(Slider, months),
  'progress bar': createElement(ProgressBar, { share: 0.5, name: 'Download' }),
  'progress strip': createElement(ProgressStrip, { steps: 5, current: 2 }),
}

test.each(Object.entries(pieces))('a screen reader comes to a %s', async (_, piece) => {
  await render(piece)
  expect(screen.getByRole(/slider|progressbar/)).toBeTruthy()
})

test('a field tells by its name what it asks for, and what was chosen', async () => {
  await render(createElement(DropDownButton, { title: 'Hà Nội', placeHolder: 'Province', onPress() {} }))
  expect(screen.getByRole('combobox', { name: 'Province', value: { text: 'Hà Nội' } })).toBeTruthy()
})

test('who cannot hold a button clicks it', async () => {
  const send = jest.fn()
  await render(createElement(HoldButton, { title: 'Send', onHeld: send }))
  await fireEvent(screen.getByRole('button'), Platform.OS === 'ios' ? 'accessibilityTap' : 'click', {})
  expect(send).toHaveBeenCalledTimes(1)
})
