import { StackActions, useNavigation, useRoute } from '@react-navigation/native'

import type { ParamsFor, PlaceName } from './params'

/** Puts another screen in the place of the one that asks. What a link has opened above it stays. */
export function useReplace() {
  const navigation = useNavigation()
  const { key } = useRoute()
  return <Name extends PlaceName>(name: Name, ...[params]: ParamsFor<Name>) => {
    const target = navigation.getState()?.key
    navigation.dispatch({ ...StackActions.replace(name, params), source: key, target })
  }
}
