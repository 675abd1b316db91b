/** What the phone still holds once its user has signed out; whatever else is stored goes with the user. */
const kept: readonly string[] = [
  // The fields of the state that are the device's: settings, the catalogue, what is explained only once.
  'device/',
  // Which phone this is, for the backend and for messages.
  'deviceId',
  'pushToken',
  // Messages are stored nowhere else. Each inbox is under its user's id, and there again when that user is.
  'ctTavaroGlobalChannel',
  'async/backgroundPushNotification',
  // The numbers of proposals whose holders were welcomed: nobody is twice.
  'ListWelcomeSelfEmployedProtection',
  // Of the phone itself.
  'APP_FIRST_LAUNCHED',
  'headsetAsked',
  'async/NETWORK_IS_CONNECTED',
  'async/@isDidLogin',
]

/** The numbers of purchases that a rating was asked for. */
const ASKED_FOR_RATING = /^async\/.*-quick-survey$/
/** When somebody may ask for the next code: signing out is no way round it. */
const isRunningWait = (key: string, text: string | undefined) =>
  key.startsWith('async/') && Number(text) > Date.now()

export const staysWithoutUser = (key: string, text: string | undefined) =>
  kept.some((start) => key.startsWith(start)) || ASKED_FOR_RATING.test(key) || isRunningWait(key, text)
