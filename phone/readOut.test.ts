import { render } from '@testing-library/react-native'
import { createElement } from 'react'
import { AccessibilityInfo } from 'react-native'

import { Alert } from '@/components/Alert'
import { showWarning } from '@/core/toast'

test('what appears is read out to whoever hears the app', async () => {
  const heard = jest.spyOn(AccessibilityInfo, 'announceForAccessibility')
  await render(createElement(Alert, { message: 'The code is <b>wrong</b>' }))
  showWarning('No network')
  expect(heard.mock.calls.flat()).toEqual(['The code is wrong', 'No network'])
})
