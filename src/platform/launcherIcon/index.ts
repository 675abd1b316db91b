import type { LauncherIcon } from './types'

/** A browser has no home screen. */
export const launcherIcon: LauncherIcon = {
  getName: async () => undefined,
  switchTo: async () => false,
}
