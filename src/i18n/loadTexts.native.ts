import { en } from './en'
import { completeTables } from './tables'
import { vi } from './vi'

// An installed app has nothing to fetch.
completeTables({ en, vi })

export const loadTexts = async () => {}
