import { loadKit } from '../loadKit.native'

/** Without Google's files the build has no such service, and the app does without. */
const kit = loadKit('NativeRNFBTurboAnalytics', () => import('@react-native-firebase/analytics'))
  .then((service) => {
    if (!service) return undefined
    const analytics = service.getAnalytics()
    return (name: string, parameters: object) => service.logEvent(analytics, name, { ...parameters })
  })
  .catch(() => undefined)

export const analytics = {
  configure(_options: { address: string }) {},
  logEvent: (name: string, parameters: object = {}) =>
    void kit.then((log) => log?.(name, parameters)).catch(() => {}),
}
