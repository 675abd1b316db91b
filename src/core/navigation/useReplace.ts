import { StackActions, useNavigation, useRoute } from '@react-navigation/native'

import type { RouteParams } from './reference'

/** Puts another screen in the place of the one that asks. What a link has opened above it stays. */
export function useReplace() {
  const navigation = useNavigation()
  const { key } = useRoute()
  return (name: string, params?: RouteParams) => {
    const target = navigation.getState()?.key
    navigation.dispatch({ ...StackActions.replace(name, params), source: key, target })
  }
}
