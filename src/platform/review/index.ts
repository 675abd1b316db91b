import { isAvailableAsync, requestReview } from 'expo-store-review'

/** Asks for a rating in the store. The system decides whether the user really sees the question. */
export async function askForReview(): Promise<void> {
  try {
    if (await isAvailableAsync()) await requestReview()
  } catch {
    // The next purchase will ask again.
  }
}
