/*
 * Gathers what the app reports to the engagement service, and re-exports the neighbouring modules
 * as one entrance. Importing it also has an effect: it subscribes to the end of the session, so
 * the sign-out is told only if this module has been loaded.
 */
import { onSessionEnd } from '@/core/session'
import { checkCurrentLanguageIsEnglish } from '@/i18n'
import { engagement } from '@/platform/engagement'

import { EventPropsTrackEnum, type EventNameTrackEnum } from './names'

export { CTAppInboxHandlerService } from './appInbox'
export { startAttribution, updateCleverTapCustomerIDToAppsflyer } from './attribution'
export { callSupporter } from './hotline'
export { CrashlyticsEnum, EventNameTrackEnum, EventPropsTrackEnum } from './names'

type EventName = (typeof EventNameTrackEnum)[keyof typeof EventNameTrackEnum]

export const setCTCustomEvent = (name: EventName, properties: Record<string, unknown>) =>
  engagement.recordEvent(name, properties)

/**
 * The flag stands after the spread, so it wins over one in the profile and undoes the `false` left
 * by a sign-out.
 */
export const setCTUserLogin = (profile: Record<string, unknown>) =>
  engagement.logIn({ ...profile, [EventPropsTrackEnum.MSGPush]: true })

/**
 * The language is read at the time of the call; after a change of language the service knows the
 * old one until this runs again.
 */
export const setCTProfile = (profile: Record<string, unknown>) =>
  engagement.updateProfile({
    ...profile,
    [EventPropsTrackEnum.SetUpLang]: checkCurrentLanguageIsEnglish() ? 'EN' : 'VI',
  })

/** A user who has signed out gets no more messages on this phone. */
export const setCTUserLogout = () => engagement.logIn({ [EventPropsTrackEnum.MSGPush]: false })

// Other ends of a session leave the messages switched on.
onSessionEnd((end) => {
  if (end === 'clear') setCTUserLogout()
})
