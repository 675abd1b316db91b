/*
 * Turns the route table into a native stack: `ScreenStack` keeps the entries whose `stacks`
 * include the one asked for and draws each with the component of the same name from `screens`. A
 * route with an `identity` gets a `getId` that reads this parameter, so that another value means
 * another screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ReactNode } from 'react'

import { ScreenEnum } from '@/core/navigation'

import { WithChat } from './ChatButton'
import { screens } from './features'
import { routes, type RoutedScreen, type Stack } from './routes'

const Navigator = createNativeStackNavigator<Record<string, Record<string, unknown> | undefined>>()

/**
 * `Object.entries` widens the names to `string`; the cast brings them back.
 */
const entries = Object.entries(routes) as [RoutedScreen, (typeof routes)[RoutedScreen]][]

const screenLayout = ({ children }: { children: ReactNode }) => <WithChat>{children}</WithChat>

export function ScreenStack({ stack }: { stack: Stack }) {
  return (
    <Navigator.Navigator screenOptions={{ headerShown: false }} screenLayout={screenLayout}>
      {entries
        .filter(([, { stacks }]) => stacks.includes(stack))
        .map(([name, { identity, isSwipedBack }]) => (
          <Navigator.Screen
            key={name}
            name={ScreenEnum[name]}
            component={screens[name]}
            options={{ gestureEnabled: !!isSwipedBack }}
            getId={identity ? ({ params }) => params?.[identity] as string | undefined : undefined}
          />
        ))}
    </Navigator.Navigator>
  )
}
