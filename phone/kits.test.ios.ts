import { leaveOut } from './native/modules'

test("a build without Google's file starts without what only its kit can load", () => {
  leaveOut(/^NativeRNFB/)
  for (const part of ['analytics', 'crash', 'push']) {
    expect(() => jest.requireActual(`@/platform/${part}`)).not.toThrow()
  }
})
