import { Platform } from 'react-native'

import { appConfig } from '@/platform/appConfig'

import { settingDefaults, type SettingName, type Settings } from './settingDefaults'

declare global {
  // Written into the page by its server, so that a built app can be pointed elsewhere.
  var __TAVARO24__: Partial<Settings> | undefined
}

const built: Partial<Settings> = appConfig?.extra?.settings ?? {}
const given: Settings = { ...settingDefaults, ...built, ...globalThis.__TAVARO24__ }

// Served from the address the page came from; a phone reaches a sandbox on the same machine.
const home = Platform.OS === 'web' ? (globalThis.location?.origin ?? '') : 'http://localhost:3000'

const servedFromHome: Partial<Record<SettingName, string>> = {
  DOMAIN_WEB: '',
  BASE_URL_DEV: '',
  EBAO_GATEWAY_URL: '/dirizive/1.0',
  S3_FRONT_END_RESOURCE: '/resources',
  REMOTE_CONFIG_URL: '/remote-config',
  STORE_VERSION_URL: '/store-version',
  PUSH_URL: '/push',
  ENGAGEMENT_URL: '/partners/engagement',
  ANALYTICS_URL: '/partners/analytics',
  SIGN_IN_PROVIDERS_URL: '/providers',
  REFERRAL_PROGRAM_LINK: '/store?referralCode=n',
  PAYOO_MAP: '/counters',
  PAYOO_BILLS: '/cashier',
  CLAIM_PORTAL_URL: '/claim-portal',
  FCHAT_URL: '/chat',
  TEL4VN_GATEWAY_URL: '',
  TEL4_VOIP_WEB_SOKET: '/exchange',
  HYPER_VERGE_NID_URL: '/identity',
  HYPER_VERGE_MRC_URL: '/identity',
  HYPER_VERGE_FACE_URL: '/identity',
}

const addresses = Object.fromEntries(
  Object.entries(servedFromHome).map(([name, path]) => [name, given[name as SettingName] || home + path]),
)

export const settings = {
  ...given,
  ...addresses,
  PRELOAD_TIME: Platform.OS === 'android' ? given.PRELOAD_TIME : '0',
  IS_PRODUCTION: given.ENV === 'production',
  IS_UAT: given.ENV === 'uat',
  IS_SIT: given.ENV === 'development',
}
