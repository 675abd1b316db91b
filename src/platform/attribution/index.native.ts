import { createListeners } from '../listeners'
import type { Attribution, InstallData } from './types'

export type { InstallData } from './types'

type Kit = typeof import('react-native-appsflyer').default

const WAIT_FOR_PERMISSION = 10
const { subscribe, emit } = createListeners<InstallData>()
/** Without keys there is no service, and nothing of it is loaded. */
let started: Promise<Kit | undefined> = Promise.resolve(undefined)

async function start(devKey: string, appId: string) {
  const { default: kit } = await import('react-native-appsflyer')
  kit.onInstallConversionData(({ data }) => emit({ data }))
  await kit.initSdk({
    devKey,
    appId,
    isDebug: false,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: WAIT_FOR_PERMISSION,
  })
  return kit
}

export const attribution: Attribution = {
  configure({ devKey, appId }) {
    if (devKey) started = start(devKey, appId).catch(() => undefined)
  },
  onInstallData: subscribe,
  async resolveLink(link) {
    const kit = await started
    if (!kit) return false
    return new Promise((resolve) => {
      kit.setResolveDeepLinkURLs(
        [link],
        () => resolve(true),
        () => resolve(false),
      )
    })
  },
}
