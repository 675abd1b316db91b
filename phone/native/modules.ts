const all: object = jest.requireMock('react-native/Libraries/BatchedBridge/NativeModules').default

/** Adds native modules of React Native, or of packages for it. */
export function provide(modules: Record<string, object>) {
  for (const [name, value] of Object.entries(modules)) {
    Object.defineProperty(all, name, { value, enumerable: true, configurable: true })
  }
}

/** As in a build that was made without them. */
export function leaveOut(name: RegExp) {
  for (const module of Object.keys(all)) if (name.test(module)) Reflect.deleteProperty(all, module)
}

/** Of a module that tells what happens on the phone. */
export const listening = { addListener: () => ({ remove() {} }), removeListeners() {} }
