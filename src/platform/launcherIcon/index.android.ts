import { requireNativeModule } from 'expo'

import type { LauncherIcon } from './types'

interface LauncherIconModule {
  getName(): string | null
  switchTo(name: string): boolean
}
const icons = requireNativeModule<LauncherIconModule>('LauncherIcon')

/** The icon changes once the app is no longer in front. */
export const launcherIcon: LauncherIcon = {
  getName: async () => icons.getName() ?? undefined,
  switchTo: async (name) => icons.switchTo(name),
}
