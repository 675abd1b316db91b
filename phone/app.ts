import type { Role } from 'react-native'

import { stopTimers } from './native/timers'
import { phone } from './phone'

type Library = typeof import('@testing-library/react-native/pure')
type Element = ReturnType<Library['screen']['getByText']>

/** No answer takes that long, on however busy a machine. */
const PATIENCE = { timeout: 60_000 }

// The arrows of some texts are drawn.
const nameOf = (text: string) => text.replace(/^← *| *→$/g, '').trim()

/** Starts the app as after a restart of the phone, which keeps what it has stored. */
export async function startApp() {
  jest.resetModules()
  const library: Library = require('@testing-library/react-native/pure')
  const { createElement } = require('react') as typeof import('react')
  const { StyleSheet, UIManager } = require('react-native') as typeof import('react-native')
  jest.mocked(UIManager.getViewManagerConfig).mockReturnValue({})
  // Menus open where their button stands.
  const { default: methods } = require('@react-native/jest-preset/jest/MockNativeMethods')
  methods.measureInWindow.mockImplementation((tell: (...place: number[]) => void) => tell(0, 0, 80, 40))
  const { App } = require('@/app') as typeof import('@/app')
  const app = await library.render(createElement(App))
  const user = library.userEvent.setup()

  /** A layer that still goes takes no press. */
  function isReachable(element: Element | null): boolean {
    if (!element) return true
    const { style, pointerEvents, accessibilityState } = element.props
    const takes = StyleSheet.flatten(style)?.pointerEvents ?? pointerEvents
    return takes !== 'none' && !accessibilityState?.disabled && isReachable(element.parent)
  }

  const reach = (look: () => Element[], what: string) =>
    library.waitFor(() => {
      const found = look().find(isReachable)
      if (!found) throw new Error(`Nobody can reach "${what}"`)
      return found
    }, PATIENCE)

  return {
    sees: (text: string | RegExp) => library.screen.findAllByText(text, {}, PATIENCE),
    misses: (text: string | RegExp) =>
      library.waitFor(() => expect(library.screen.queryByText(text)).toBeNull(), PATIENCE),
    async press(text: string | RegExp, role: Role = 'button') {
      const name = typeof text === 'string' ? nameOf(text) : text
      await user.press(await reach(() => library.screen.getAllByRole(role, { name }), String(text)))
    },
    async fill(label: string, text: string) {
      const fields = () => library.screen.getAllByLabelText(label).filter(({ type }) => type === 'TextInput')
      await user.type(await reach(fields, label), text)
    },
    /** What the user does beside the app. */
    meanwhile: (happens: () => void) => library.act(async () => happens()),
    /** Nobody closes an app without leaving it first. */
    async close() {
      await library.act(async () => phone.leaveApp())
      await app.unmount()
      stopTimers()
    },
  }
}
