import { isAtOrigin, isWhole } from './http/address'
import { userCredentials } from './http/credentials'
import { OfflineSettingService } from './settings'

interface StoredFile {
  uri: string
  headers?: Record<string, string>
}

/**
 * Where a picture or document is fetched from: a path of the backend, or an address that stands for itself. The
 * user's token and the app's secret go along only to the backend, wherever the address came from.
 */
export function storedFile(address: string): StoredFile {
  const base = OfflineSettingService.getBaseUrl()
  const uri = isWhole(address) ? address : `${base.replace(/\/+$/, '')}/${address.replace(/^\/+/, '')}`
  return isAtOrigin(uri, base) ? { uri, headers: userCredentials() } : { uri }
}
