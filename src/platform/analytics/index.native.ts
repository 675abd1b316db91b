/** Without Google's files the build has no such service, and the app does without. */
const kit = import('@react-native-firebase/analytics')
  .then(({ getAnalytics, logEvent }) => {
    const service = getAnalytics()
    return (name: string, parameters: object) => logEvent(service, name, { ...parameters })
  })
  .catch(() => undefined)

export const analytics = {
  configure(_options: { address: string }) {},
  logEvent: (name: string, parameters: object = {}) =>
    void kit.then((log) => log?.(name, parameters)).catch(() => {}),
}
