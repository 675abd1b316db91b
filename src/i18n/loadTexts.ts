import { completeTables } from './tables'

let arriving: Promise<void> | undefined

async function load() {
  try {
    const [{ en }, { vi }] = await Promise.all([import('./en'), import('./vi')])
    completeTables({ en, vi })
  } catch (error) {
    arriving = undefined
    throw error
  }
}

/** Fetches the texts that the first screens do without. Everybody who waits for them shares one request. */
export const loadTexts = () => (arriving ??= load())
