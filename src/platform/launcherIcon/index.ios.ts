import { getAppIconName, setAlternateAppIcon } from 'expo-alternate-app-icons'

import { succeeds } from '../succeeds'
import { FIRST_ICON } from './icons'
import type { LauncherIcon } from './types'

/** To an iPhone only the others have names. */
export const launcherIcon: LauncherIcon = {
  getName: async () => getAppIconName() ?? FIRST_ICON,
  switchTo: (name) => succeeds(setAlternateAppIcon(name === FIRST_ICON ? null : name)),
}
