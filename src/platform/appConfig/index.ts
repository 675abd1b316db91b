import Constants from 'expo-constants'

/** What `app.config.ts` says of the app. */
export const appConfig = Constants.expoConfig
