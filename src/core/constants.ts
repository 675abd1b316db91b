import { setHotline } from '@/i18n'
import { device } from '@/platform/device'

import { settings } from './settings'

export const IS_IOS = device.isIOS

export const FB_NAME = 'Facebook'
export const GG_NAME = 'Google'
export const APPLE_NAME = 'Apple'

export const appLangs = [
  { langCode: 'en', name: 'EN' },
  { langCode: 'vi', name: 'VIE' },
] as const

/** `leadType` of a registration: a user of the earlier app, or one enrolled by the employer. */
export const WELCOME_FROM_DRAVIK = 'DRAVIK'
export const WELCOME_FROM_COMPANY = 'OFFLINE'

// Times in milliseconds.
/** How long toasts and the launch pictures stay; three seconds, whatever the name says. */
export const DELAY_2_SECOND = 3000
/** Lets the keyboard leave before a picker opens. */
export const DELAY_SHOW_MODAL = 500
export const AUTO_SCROLL_TIME = 3000
export const IDLE_15_MINUTES_IN_MILISECOND = 900_000
export const IDLE_30_DAYS_IN_MILISECOND = 2_592_000_000
export const TIME_OF_ONE_DAY_MILLISECOND = 86_400_000

export const MAXIMUM_WISHLIST = 20
export const MAXIMUM_SHORTED_LIST = 10
export const MIN_AGE_USING_APP = 18
export const MIN_PRICE_CUSTOM = 1_000_000
export const MAX_PRICE_CUSTOM = 1_000_000_000
export const ONE_MILION = 1_000_000
/** The earliest year a calendar offers. */
export const MINIMUM_YEAR = 1900
export const LENGTH_OF_PHONE_IMEI_NUMBER = 15
export const MAXIMUM_NOTIFICATION = '99+'

export const DOT_CIRCLE_TEXT = '●'

/** Drawn bold in the subtitle of the shortlist. */
export const two = '2'

export const DEFAULT_INTEREST_RATE_ILLUSTRATION = '6%/'

/** Kept in the phone's storage beside the state. */
export const KeyStorageEnum = {
  APP_FIRST_LAUNCHED: 'APP_FIRST_LAUNCHED',
  NETWORK_IS_CONNECTED: 'NETWORK_IS_CONNECTED',
} as const

export const PUSH_NOTIFICATION_CHANNEL_DEFAULT = 'ctTavaroGlobalChannel'
export const BACKGROUND_PUSH_NOTIFICATION = 'backgroundPushNotification'

export const contactHotline = settings.CONTACT_HOTLINE
// The texts that name it can't see the settings.
setHotline(contactHotline)
export const hotlineMSIG = settings.HOTLINE_MSIG
export const DEFAULT_CALL_CENTER_CS = Number(settings.DEFAULT_CALL_CENTER_CS)
