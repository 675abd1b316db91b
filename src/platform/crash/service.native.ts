/*
 * Hands breadcrumbs and errors to Crashlytics through one shared promise of the loaded kit. Calls
 * made while it loads wait for it, and they come to nothing when the kit is absent or fails to
 * load.
 */
import { loadKit } from '../loadKit.native'

/** Without Google's files the build has no such service, and the app does without. */
const kit = loadKit('NativeRNFBTurboCrashlytics', () => import('@react-native-firebase/crashlytics'))
  .then((service) => {
    if (!service) return undefined
    const crashlytics = service.getCrashlytics()
    return {
      log: (text: string) => service.log(crashlytics, text),
      record: (error: Error) => service.recordError(crashlytics, error),
    }
  })
  .catch(() => undefined)

export const service = {
  log: (text: string) => void kit.then((crashlytics) => crashlytics?.log(text)).catch(() => {}),
  record(error: unknown) {
    // Anything can be thrown in JavaScript, so a bare "timeout" becomes Error("timeout") here.
    const known = error instanceof Error ? error : new Error(String(error))
    void kit.then((crashlytics) => crashlytics?.record(known)).catch(() => {})
  },
}
