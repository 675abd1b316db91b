export type RemoteValues = Record<string, { _value: string }>

interface Source {
  /** Answers all published values as one record of texts. */
  address: string
  /** In milliseconds. */
  timeout: number
}

let source: Source | undefined
let defaults: Record<string, string> = {}
let active: Record<string, string> = {}
/** By what the service knows the values that are held. */
let mark = ''

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const UNCHANGED = 304

/** The values are many, and asked for all the time: they come only when they have changed. */
async function fetchValues({ address, timeout }: Source) {
  const headers: Record<string, string> = mark ? { 'If-None-Match': mark } : {}
  const answer = await fetch(address, { headers, signal: AbortSignal.timeout(timeout) })
  if (mark && answer.status === UNCHANGED) return active
  const values: unknown = await answer.json()
  const texts = Object.entries(isRecord(values) ? values : {}).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string',
  )
  // Nothing at all is no publication, and the defaults would take the place of everything.
  if (!answer.ok || !texts.length) throw new Error(`No remote values: ${answer.status}`)
  mark = answer.headers.get('ETag') ?? ''
  return Object.fromEntries(texts)
}

export const remoteConfig = {
  configure(newSource: Source) {
    source = newSource
    mark = ''
  },

  setDefaults(values: Record<string, string | boolean>) {
    defaults = Object.fromEntries(Object.entries(values).map(([key, value]) => [key, String(value)]))
  },

  /** Answers whether the published values were reached; otherwise the earlier ones stay. */
  async fetchAndActivate(): Promise<boolean> {
    if (!source) return false
    try {
      active = await fetchValues(source)
      return true
    } catch {
      return false
    }
  },

  /** The defaults with the published values over them. */
  getAll: (): RemoteValues =>
    Object.fromEntries(
      Object.entries({ ...defaults, ...active }).map(([key, text]) => [key, { _value: text }]),
    ),
}
