/*
 * Mounts a screen for a test inside a real navigation container and the wrapper of renderInApp.
 * Every route is registered, so navigating away from the tested screen finds its target, and
 * navigationRef is attached for code that navigates through it.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'

import { navigationRef, ScreenEnum, type RouteName, type RouteParams } from '@/core/navigation'

import { renderInApp } from './renderInApp'

const Stack = createNativeStackNavigator<Record<string, RouteParams | undefined>>()
/**
 * Defined once at module level, as a component created during render would be remounted each time.
 */
const Blank = () => null

/** For tests: opens one screen among all routes of the app; the others are blank. */
export const renderScreen = (name: RouteName, Screen: ComponentType, params?: RouteParams) =>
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
