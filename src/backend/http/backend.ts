import { OfflineSettingService } from '../settings'
import { appCredentials, userCredentials } from './credentials'
import { sender } from './sender'

const UPLOAD_TIMEOUT = 180_000

const backend = { base: OfflineSettingService.getBaseUrl, isBackend: true }

/** The backend, without the user's token. */
export const guest = sender({ ...backend, headers: appCredentials })
const asUser = { ...backend, headers: userCredentials, isForUser: true }
/** The backend, as the signed-in user. */
export const user = sender(asUser)
/** The same for forms with files, which take longer. */
export const upload = sender({ ...asUser, timeout: UPLOAD_TIMEOUT })
