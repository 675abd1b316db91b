import { AuthenticationSelectors } from '@/core/session'
import { RootStore } from '@/core/state'

import { OfflineSettingService } from './settings'

interface StoredFile {
  uri: string
  headers?: Record<string, string>
}

const isWhole = (address: string) => /^[a-z][a-z\d+.-]*:/i.test(address)

function originOf(address: string) {
  try {
    return new URL(address).origin
  } catch {
    return undefined
  }
}

/**
 * Where a picture or document is fetched from: a path of the backend, or an address that stands for itself. The
 * user's token and the app's secret go along only to the backend, wherever the address came from.
 */
export function storedFile(address: string): StoredFile {
  const base = OfflineSettingService.getBaseUrl()
  const uri = isWhole(address) ? address : `${base.replace(/\/+$/, '')}/${address.replace(/^\/+/, '')}`
  if (originOf(uri) !== originOf(base)) return { uri }

  const token = AuthenticationSelectors.tokenSelector(RootStore.getState())
  return {
    uri,
    headers: {
      'X-Secret-Key': OfflineSettingService.getSecretKey(),
      ...(token && { Authorization: `Bearer ${token}` }),
    },
  }
}
