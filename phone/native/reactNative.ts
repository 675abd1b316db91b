import { Platform } from 'react-native'

import { phone } from '../phone'
import { listening, provide } from './modules'

// The app draws when it wants to.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
// What waits until the app has nothing else to do is left out.
globalThis.requestIdleCallback = () => 0

// React Native's own JavaScript, down to its native modules.
for (const path of ['AppState/AppState', 'Linking/Linking']) jest.unmock(`react-native/Libraries/${path}`)

const openURL = async (url: string) => phone.openLink(url)
const intents = { ...listening, getInitialURL: async () => null, openURL }

const frame = { x: 0, y: 0, width: 390, height: 844 }
const measures = { ...frame, scale: 3, fontScale: 1 }

provide({
  LinkingManager: intents,
  IntentAndroid: intents,
  AppState: {
    ...listening,
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window: measures, screen: measures } }) },
})

// A hole for the camera above and, on Android, three buttons below.
const edges = Platform.OS === 'ios' ? { top: 59, bottom: 34 } : { top: 48, bottom: 48 }
const initialMetrics = { frame, insets: { ...edges, left: 0, right: 0 } }

jest.doMock('react-native-safe-area-context', () => {
  const { createElement } = require('react') as typeof import('react')
  const edgesOf = jest.requireActual<typeof import('react-native-safe-area-context')>(
    'react-native-safe-area-context',
  )
  const SafeAreaProvider: typeof edgesOf.SafeAreaProvider = (props) =>
    createElement(edgesOf.SafeAreaProvider, { initialMetrics, ...props })
  return { ...edgesOf, SafeAreaProvider }
})
