// The phone beneath the app: its native modules, as far as the app needs them. One that isn't here is missing, as in a
// build that lacks it.
import './timers'
import './expoModules'
import './reactNative'
import './packages'
