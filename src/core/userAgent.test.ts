/*
 * Checks the user agent for a plain, a UAT and a SIT build. The flags are set on the shared
 * settings object, since the header reads them at each call. The closing "undefined" is the word
 * written when no screen is open.
 */
import { device } from '@/platform/device'

import { settings } from './settings'
import { getCustomUserAgentHeader } from './userAgent'

test.each([
  [{}, 'Tavaro24/ios-'],
  [{ IS_UAT: true }, 'Tavaro24UAT/ios-'],
  [{ IS_SIT: true }, 'Tavaro24SIT/ios-'],
])('a build with %j calls itself %s', (build, start) => {
  const given = { ...settings }
  Object.assign(settings, { IS_UAT: false, IS_SIT: false }, build)
  const value = getCustomUserAgentHeader()
  // Restored before the expectation, because a failing one throws and would leave its flags to
  // later cases.
  Object.assign(settings, given)
  expect(value).toBe(
    `${start}${device.appVersion}.${device.buildNumber}-${device.uniqueId}-${device.hardwareId}-undefined`,
  )
})
