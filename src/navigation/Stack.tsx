import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { Suspense } from 'react'

import { ScreenEnum, type ScreenName } from '@/core/navigation'

import { screenOf } from './features'
import { routes, type Stack } from './routes'

const Navigator = createNativeStackNavigator<Record<string, Record<string, unknown> | undefined>>()

const entries = Object.entries(routes) as [ScreenName, NonNullable<(typeof routes)[ScreenName]>][]

export function ScreenStack({ stack }: { stack: Stack }) {
  return (
    <Navigator.Navigator
      screenOptions={{ headerShown: false, gestureEnabled: false }}
      screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
    >
      {entries
        .filter(([, { stacks }]) => stacks.includes(stack))
        .map(([name, { identity }]) => (
          <Navigator.Screen
            key={name}
            name={ScreenEnum[name]}
            component={screenOf(name)}
            getId={identity ? ({ params }) => params?.[identity] as string | undefined : undefined}
          />
        ))}
    </Navigator.Navigator>
  )
}
