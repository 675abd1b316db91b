import { service } from './service'

export interface CrashEntry {
  time: string
  /** A text for a breadcrumb, the error itself for a recorded one. */
  content: unknown
}

const MOST_ENTRIES = 200

let isKept = false
const entries: CrashEntry[] = []

function keep(content: unknown) {
  if (!isKept) return
  entries.push({ time: new Date().toISOString(), content })
  if (entries.length > MOST_ENTRIES) entries.shift()
}

/** What led to a fault. Test builds keep the latest entries in memory, too. */
export const crash = {
  configure(options: { isKept: boolean }) {
    isKept = options.isKept
  },
  /** Leaves a breadcrumb. */
  log(text: string) {
    keep(text)
    service.log(text)
  },
  /** Notes an error that the app got over. */
  record(error: unknown) {
    keep(error)
    service.record(error)
  },
  entries: (): readonly CrashEntry[] => entries,
}
