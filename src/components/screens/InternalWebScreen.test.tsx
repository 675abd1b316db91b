import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'

import { globalGoBack, globalNavigate, navigationRef } from '@/core/navigation'
import { RootStore } from '@/core/state'

import InternalWebScreen from './InternalWebScreen'

const Other = () => null
const Stack = createNativeStackNavigator<Record<string, { addressUrl?: string } | undefined>>()

const open = (addressUrl?: string) =>
  render(
    <Provider store={RootStore}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Page" component={InternalWebScreen} initialParams={{ addressUrl }} />
          <Stack.Screen name="Other" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )

const address = () => document.querySelector('iframe')?.getAttribute('src')

test('a page lives only while its screen is on top', () => {
  open('https://partner.example/terms')
  expect(address()).toBe('https://partner.example/terms')
  act(() => globalNavigate('Other'))
  expect(address()).toBeUndefined()
  act(() => globalGoBack())
  expect(address()).toBe('https://partner.example/terms')
})

test.each([undefined, '', 'javascript:alert(1)', 'file:///etc/hosts'])('%j opens nothing', (addressUrl) => {
  open(addressUrl)
  expect(screen.getByRole('banner')).toBeTruthy()
  expect(address()).toBeUndefined()
})
