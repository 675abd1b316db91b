import { settings } from '@/core/settings'
import { crash } from '@/platform/crash'

export interface RequestEntry {
  id: number
  time: string
  method: string
  url: string
  /** 0 when no answer came. */
  status: number
  /** In milliseconds. */
  duration: number
  /** What was sent and what came back, without secrets. */
  sent: string
  answered: string
}

const MOST_ENTRIES = 200
const SECRETS = /pin|otp|token|secret|password|^userApp$|^code$/i

const entries: RequestEntry[] = []
let count = 0

// A number under such a name is no secret: the "code" of a refusal, for one.
const hideSecret = (name: string, value: unknown) =>
  typeof value === 'string' && value && SECRETS.test(name) ? '•••' : value
const withoutSecrets = (body: unknown) => JSON.stringify(body, hideSecret, 2) ?? ''

/** Testers of a test build can look up what went over the wire; other builds keep nothing. */
export function logRequest(
  request: { method: string; url: string; body?: unknown },
  answer: { status: number; body: unknown; since: number },
) {
  if (settings.IS_PRODUCTION) return
  count += 1
  entries.unshift({
    id: count,
    time: new Date(answer.since).toLocaleTimeString(),
    method: request.method,
    url: request.url,
    status: answer.status,
    duration: Date.now() - answer.since,
    // Some answers are large, and few are ever looked at.
    get sent() {
      return withoutSecrets(request.body)
    },
    get answered() {
      return withoutSecrets(answer.body)
    },
  })
  entries.length = Math.min(entries.length, MOST_ENTRIES)
}

const gaps = new Set<string>()

/** What the backend sends and the app has no row for, so that nobody sees it. Each is told once. */
export function noteGap(text: string) {
  if (gaps.has(text)) return
  gaps.add(text)
  crash.record(new Error(text))
}

export const getGaps = (): ReadonlySet<string> => gaps

export const getRequestLog = (): readonly RequestEntry[] => entries
