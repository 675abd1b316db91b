import { TurboModuleRegistry } from 'react-native'

/**
 * Loads a package that some builds lack, by the name of its native half. Without that it would fail as it is loaded,
 * and on a phone this ends the app, even if the caller catches it.
 */
export const loadKit = async <Kit>(nativeName: string, load: () => Promise<Kit>): Promise<Kit | undefined> =>
  TurboModuleRegistry.get(nativeName) ? load() : undefined
