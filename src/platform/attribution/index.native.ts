/*
 * Wraps the AppsFlyer kit, loading it on demand and turning its callbacks into promises. Install
 * data runs from the kit through emit to the subscribers, while a failed start or naming comes
 * back as a Reply rather than a rejection.
 */
import { createListeners } from '../listeners'
import type { Reply } from '../reply'
import type { Attribution, InstallData } from './types'

export type { InstallData } from './types'

const { subscribe, emit } = createListeners<InstallData>()

/** Builds without its keys lack the kit, and nothing of it is loaded. */
const load = async () => (await import('react-native-appsflyer')).default
const failed = (error: unknown): Reply => ({ isSuccess: false, said: String(error) })

async function begin(devKey: string, appId: string): Promise<Reply> {
  const kit = await load()
  // Registered before initSdk, so that data arriving during the start finds its listener.
  kit.onInstallConversionData(({ data }) => emit({ data }))
  const said = await kit.initSdk({
    devKey,
    appId,
    isDebug: false,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
  })
  return { isSuccess: true, said }
}
let started: Promise<Reply> | undefined

async function name(id: string) {
  const kit = await load()
  return new Promise<Reply>((resolve) => {
    kit.setCustomerUserId(id, (said: unknown) => resolve({ isSuccess: true, said }))
  })
}

export const attribution: Attribution = {
  setCustomer: (id) => name(id).catch(failed),
  // The promise is kept even when the start failed: later calls get the same reply, and their keys
  // are ignored.
  start: ({ devKey, appId }) => (started ??= begin(devKey, appId).catch(failed)),
  onInstallData: subscribe,
  async resolveLink(link) {
    // Before any start this is undefined, so the answer is false without loading the kit.
    if (!(await started)?.isSuccess) return false
    const kit = await load()
    return new Promise((resolve) => {
      kit.setResolveDeepLinkURLs(
        [link],
        () => resolve(true),
        () => resolve(false),
      )
    })
  },
}
