import { device } from '../device'
import { isNewer } from './isNewer'

export interface StoreVersion {
  /** The store offers a newer version than the one installed. */
  isNeeded: boolean
  storeUrl: string
}

/** Asks the given address what the store offers; undefined when it doesn't answer. */
export async function checkStoreVersion(address: string): Promise<StoreVersion | undefined> {
  try {
    const answer = await fetch(address)
    if (!answer.ok) return undefined
    const { version, storeUrl } = (await answer.json()) as { version: string; storeUrl: string }
    return { isNeeded: isNewer(version, device.appVersion), storeUrl }
  } catch {
    return undefined
  }
}
