const all: object = jest.requireMock('react-native/Libraries/BatchedBridge/NativeModules').default

/** Adds native modules of React Native, or of packages for it. */
export function provide(modules: Record<string, object>) {
  for (const [name, value] of Object.entries(modules)) {
    Object.defineProperty(all, name, { value, enumerable: true })
  }
}

/** Of a module that tells what happens on the phone. */
export const listening = { addListener: () => ({ remove() {} }), removeListeners() {} }
