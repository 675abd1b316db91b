import { render } from '@testing-library/react'
import type { ReactElement, ReactNode } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { RootStore } from '@/core/state'

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

/** The store and the edges of the screen around a piece, as in the app. */
export const InApp = ({ children }: { children: ReactNode }) => (
  <Provider store={RootStore}>
    <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
  </Provider>
)

/** For tests: draws a piece as it stands in the app. */
export const renderInApp = (piece: ReactElement) => render(piece, { wrapper: InApp })
