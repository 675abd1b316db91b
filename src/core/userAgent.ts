import { device } from '@/platform/device'

import { IS_IOS } from './constants'
import { currentRouteName } from './navigation'
import { settings } from './settings'

/** The name of this phone in sign-in and registration requests. */
export const getDeviceModel = () => (IS_IOS ? device.hardwareId : device.modelName)

/** Tells the backend which build on which phone asks, and from which screen. */
export function getCustomUserAgentHeader() {
  const build = settings.IS_UAT ? 'UAT' : settings.IS_SIT ? 'SIT' : ''
  const details = [
    IS_IOS ? 'ios' : 'android',
    `${device.appVersion}.${device.buildNumber}`,
    device.uniqueId,
    device.hardwareId,
    currentRouteName() || 'undefined',
  ]
  return `Tavaro24${build}/${details.join('-')}`
}
