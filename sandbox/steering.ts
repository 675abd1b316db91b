import type { Request } from './feature.ts'
import type { State } from './state.ts'

/** What tests ask of the next requests: another answer, a late one, a cut connection. */
export interface Steered {
  method?: string
  path: string
  status?: number
  body?: unknown
  headers?: Record<string, string>
  delay?: number
  cut?: boolean
  times: number
}

export const steered: Steered[] = []

export type Received = Pick<Request, 'method' | 'path' | 'query' | 'headers' | 'body'>

export const received: Received[] = []

/** Notes a request; pictures and documents in it by name, type and size. */
export function note({ method, path, query, headers, body, files }: Request, state: State) {
  const described = files.map(({ field, name, type, content }) => [
    field,
    { name, type, size: content.length },
  ])
  state
    .of(received)
    .push({ method, path, query, headers, body: { ...body, ...Object.fromEntries(described) } })
}

/** The steering that holds for this request, which uses it up by one. */
export function takeSteered({ method, path, query }: Request, state: State) {
  const whole = `${path}?${new URLSearchParams(query)}`
  const found = state
    .of(steered)
    .find(
      (next) =>
        next.times > 0 &&
        (next.method ?? method) === method &&
        (path.endsWith(next.path) || whole.endsWith(next.path)),
    )
  if (found) found.times -= 1
  return found
}
