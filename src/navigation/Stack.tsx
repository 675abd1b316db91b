import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { ScreenEnum, type ScreenName } from '@/core/navigation'

import { screenOf } from './features'
import { routes, type Stack } from './routes'

const Navigator = createNativeStackNavigator<Record<string, Record<string, unknown> | undefined>>()

const entries = Object.entries(routes) as [ScreenName, NonNullable<(typeof routes)[ScreenName]>][]

export function ScreenStack({ stack }: { stack: Stack }) {
  return (
    <Navigator.Navigator screenOptions={{ headerShown: false }}>
      {entries
        .filter(([, { stacks }]) => stacks.includes(stack))
        .map(([name, { identity, isSwipedBack }]) => (
          <Navigator.Screen
            key={name}
            name={ScreenEnum[name]}
            component={screenOf(name)}
            options={{ gestureEnabled: !!isSwipedBack }}
            getId={identity ? ({ params }) => params?.[identity] as string | undefined : undefined}
          />
        ))}
    </Navigator.Navigator>
  )
}
