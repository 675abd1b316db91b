import { OfflineSettingSelector, OfflineSettingService, remoteDefaults } from '@/backend/settings'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'
import { parseJson } from '@/core/text'
import { launcherIcon } from '@/platform/launcherIcon'
import { remoteConfig } from '@/platform/remoteConfig'

const REFRESH = 10_000

type Icons = Record<string, { isShow?: unknown } | null>

/** Switches to the icon that is marked as shown; of several, the last. */
async function followIcon(text = '') {
  const icons = (parseJson(text) as Icons | undefined) || {}
  const shown = Object.keys(icons).filter((name) => icons[name]?.isShow === true)
  const wanted = shown.at(-1)
  const current = await launcherIcon.getName()
  if (wanted && !shown.includes(current ?? '')) await launcherIcon.switchTo(wanted)
}

/** The app changes only when a new version is published, so that a half-edited set of values never shows. */
async function refresh() {
  if (!(await remoteConfig.fetchAndActivate())) return false
  const values = remoteConfig.getAll()
  void followIcon(values.iconApp?._value)
  const held = OfflineSettingSelector.lastRemoteConfigVersionSelector(RootStore.getState())
  if (held !== values.lastRemoteConfigVersion?._value) OfflineSettingService.setRemoteConfig(values)
  return true
}

/** Asks for the published values after the given wait, and again and again from then on. */
export function followRemoteConfiguration(firstWait = 0) {
  remoteConfig.configure({ address: settings.REMOTE_CONFIG_URL, timeout: REFRESH })
  remoteConfig.setDefaults(remoteDefaults)
  steps.refreshRemoteConfiguration = refresh
  let isStopped = false
  let timer = setTimeout(round, firstWait)
  async function round() {
    await refresh()
    if (!isStopped) timer = setTimeout(round, REFRESH)
  }
  return () => {
    isStopped = true
    clearTimeout(timer)
  }
}
