import { AndroidConfig } from 'expo/config-plugins'

/** Blocks what kits ask for and nobody uses. Stands first in the list, as the first plugin has the last word. */
export default AndroidConfig.Permissions.withBlockedPermissions
