import { asyncStorage, type AsyncStorage } from '@/platform/storage'

type EndTimes = Pick<AsyncStorage, 'getItem' | 'setItem'>

/**
 * Keeps when each wait ends, and answers the milliseconds left of it. No wait is longer than `longest`: what lies
 * further ahead comes from a clock that was set back since, and is cut.
 */
function createWaits(endTimes: EndTimes) {
  async function get(key: string, longest: number) {
    const endTime = Number(await endTimes.getItem(key)) || 0
    const left = Math.max(0, endTime - Date.now())
    if (left <= longest) return left
    await endTimes.setItem(key, String(Date.now() + longest))
    return longest
  }

  return {
    get,
    /** Starts a wait, or joins the one that still runs. */
    async save(key: string, longest: number) {
      const left = await get(key, longest)
      if (left > 0) return left
      await endTimes.setItem(key, String(Date.now() + longest))
      return longest
    },
  }
}

/** Waits that go on while the app is closed. */
export const CountdownLocalService = createWaits(asyncStorage)

const passing = new Map<string, string>()

/** Waits that end with the screen they belong to. */
export const passingWaits = createWaits({
  getItem: async (key) => passing.get(key),
  setItem: async (key, text) => void passing.set(key, text),
})
