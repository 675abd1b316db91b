import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, screen } from '@testing-library/react'
import type { ComponentType } from 'react'

import { renderInApp } from '@/components/testing/renderInApp'
import { navigationRef, ScreenEnum, type RouteParams } from '@/core/navigation'

const Stack = createNativeStackNavigator<Record<string, RouteParams | undefined>>()

/** For tests: opens one screen among all routes of the app; the others are blank. */
export async function openScreen(name: string, Screen: ComponentType, params?: RouteParams) {
  const Blank = () => null
  renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName={name} screenOptions={{ headerShown: false }}>
        {Object.values(ScreenEnum).map((route) => (
          <Stack.Screen
            key={route}
            name={route}
            component={route === name ? Screen : Blank}
            initialParams={route === name ? params : undefined}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await settle()
}

/** Lets everything happen that waits for an answer, or for some time to pass. */
export const settle = (milliseconds = 0) =>
  act(async () => void (await new Promise((resolve) => setTimeout(resolve, milliseconds))))

export async function press(name: string | RegExp, role = 'button') {
  fireEvent.click(screen.getByRole(role, { name }))
  await settle()
}

export async function type(label: string, text: string) {
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } })
  await settle()
}

/** The screen that is shown, and what it was opened with. */
export function shownScreen() {
  const route = navigationRef.getCurrentRoute()
  return { name: route?.name, params: route?.params }
}
