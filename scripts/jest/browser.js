// What the tests' browser lacks of a real one.
const util = require('node:util')

globalThis.TextEncoder ??= util.TextEncoder
globalThis.TextDecoder ??= util.TextDecoder
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
}
if (globalThis.window) {
  // A phone's window; without it every size comes out as nothing.
  window.visualViewport ??= Object.assign(new EventTarget(), { width: 390, height: 844, scale: 1 })
  window.matchMedia ??= () => ({
    matches: false,
    addListener() {},
    removeListener() {},
    addEventListener() {},
    removeEventListener() {},
  })
}
globalThis.fetch ??= () => Promise.reject(new TypeError('no network in tests'))
