/*
 * Asks for an update and downloads it only if there is one; a failure answers false.
 */
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from 'expo-updates'

export async function synchroniseScript(): Promise<boolean> {
  if (!isEnabled) return false
  try {
    const { isAvailable } = await checkForUpdateAsync()
    return isAvailable && (await fetchUpdateAsync()).isNew
  } catch {
    return false
  }
}
