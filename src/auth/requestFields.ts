import { GeneralInformationSelectors } from '@/backend'
import { RootStore } from '@/core/state'
import { getDeviceModel } from '@/core/userAgent'
import { I18n } from '@/i18n'
import { device } from '@/platform/device'
import { push } from '@/platform/push'
import { within } from '@/platform/within'

const installData = () => GeneralInformationSelectors.appsflyerConversionDataSelector(RootStore.getState())
const getReferralCode = () => GeneralInformationSelectors.referralCodeSelector(RootStore.getState())

/** The app has asked for the token since its start. One that isn't there by now may never come, and goes along next time. */
const TOKEN_WAIT = 1000

/** What the backend wants to know beside what the user entered. */
const fields = {
  deviceId: () => device.uniqueId,
  deviceName: getDeviceModel,
  deviceType: () => device.systemName,
  /** Empty where there is no push service; signing in works all the same. */
  deviceToken: () => within(TOKEN_WAIT, push.getToken(), ''),
  appVersion: () => device.appVersion,
  language: () => I18n.getLanguage(),
  appsflyerId: () => device.uniqueId,
  appsflyerData: () => installData() || '{}',
  referralCode: getReferralCode,
  isConsentChecked: () => true,
  withEBTToken: () => false,
}

export type RequestField = keyof typeof fields

export async function readFields(names: readonly RequestField[]) {
  const values = await Promise.all(names.map(async (name) => [name, await fields[name]()] as const))
  return Object.fromEntries(values)
}
