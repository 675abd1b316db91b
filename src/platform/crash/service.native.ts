/** Without Google's files the build has no such service, and the app does without. */
const kit = import('@react-native-firebase/crashlytics')
  .then(({ getCrashlytics, log, recordError }) => {
    const crashlytics = getCrashlytics()
    return {
      log: (text: string) => log(crashlytics, text),
      record: (error: Error) => recordError(crashlytics, error),
    }
  })
  .catch(() => undefined)

export const service = {
  log: (text: string) => void kit.then((crashlytics) => crashlytics?.log(text)).catch(() => {}),
  record(error: unknown) {
    const known = error instanceof Error ? error : new Error(String(error))
    void kit.then((crashlytics) => crashlytics?.record(known)).catch(() => {})
  },
}
