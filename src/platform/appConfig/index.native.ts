import { requireOptionalNativeModule } from 'expo'
import type { ExpoConfig } from 'expo/config'

const build = requireOptionalNativeModule<{ manifest?: string | ExpoConfig }>('ExponentConstants')?.manifest

/** Of the native build. What comes with an update of the script may have been made without the build's keys. */
export const appConfig: ExpoConfig | undefined = typeof build === 'string' ? JSON.parse(build) : build
