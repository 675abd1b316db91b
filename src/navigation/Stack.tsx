import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { Suspense } from 'react'

import { ScreenEnum, type ScreenName } from '@/core/navigation'

import { screens } from './features'
import { PlainPage } from './PlainPage'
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
            component={screens[name] ?? PlainPage}
            getId={identity ? ({ params }) => params?.[identity] as string | undefined : undefined}
          />
        ))}
    </Navigator.Navigator>
  )
}
