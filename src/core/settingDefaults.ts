// Every build setting the app reads, with the value it has when the environment names none. What stands here becomes
// part of the app; settings of the native projects alone are read by app.config.ts.
// An address left empty is the address the app itself came from, which is where the sandbox answers.
export const settingDefaults = {
  ENV: 'production',
  APP_NAME: 'Tavaro24',

  DEEPLINK_SCHEME: 'tavaro24',
  DOMAIN_WEB: '',
  PATH_APP: 'app',
  REFERRAL_PROGRAM_LINK: '',

  BASE_URL_DEV: '',
  CLAIM_PORTAL_URL: '',
  SECRET_GENERATE_OTP: '',
  EBAO_GATEWAY_URL: '',
  S3_FRONT_END_RESOURCE: '',
  REMOTE_CONFIG_URL: '',
  STORE_VERSION_URL: '',
  /** Where a browser finds what a phone's push service would bring. */
  PUSH_URL: '',

  SIGN_IN_PROVIDERS_URL: '',
  GOOGLE_WEB_CLIENT_ID: '',
  IOS_CLIENT_ID: '',
  FACEBOOK_APP_ID: '',
  HYPER_VERGE_API_KEY: '',
  HYPER_VERGE_APP_KEY: '',
  HYPER_VERGE_NID_URL: '',
  HYPER_VERGE_MRC_URL: '',
  HYPER_VERGE_FACE_URL: '',
  PAYOO_MERCHANT_ID: '',
  PAYOO_MERCHANT_SHARE_KEY: '',
  PAYOO_MAP: '',
  PAYOO_BILLS: '',
  /** Of the engagement service; its token is for the native projects alone. */
  CLEVERTAP_ACCOUNT_ID: '',
  /** Where a browser sends what a phone tells these services. */
  ENGAGEMENT_URL: '',
  ANALYTICS_URL: '',
  APPSFLYER_DEV_KEY: '',
  APPSFLYER_APP_ID: '',
  FCHAT_URL: '',
  FCHAT_PAGE_TOKEN: '',

  TEL4VN_GATEWAY_URL: '',
  TEL4VN_APIKEY: '',
  SIP_VOIP_SECRET: '',
  TEL4_VOIP_WEB_SOKET: '',
  /** Host and port; left empty, those of the address above. */
  SIP_DOMAIN: '',

  ISSUE_CHECK_POLLING_TIME: '30000',
  PRELOAD_TIME: '7000',

  CONTACT_HOTLINE: '19000024',
  HOTLINE_MSIG: '842800000024',
  HOTLINE_BMI: '',
  HOTLINE_PVI: '',
  DEFAULT_CALL_CENTER_CS: '19000024',
}

export type SettingName = keyof typeof settingDefaults
export type Settings = Record<SettingName, string>
