/*
 * Collects the routes of all features once, when the module is loaded, and finds the one for a
 * request. Routes without placeholders are looked up in a map first; the others become regular
 * expressions, tried from the longest to the shortest. A route that two features answer stops the
 * start with an error.
 */
import type { Handler, Routes } from './feature.ts'
import { loadAll } from './modules.ts'

interface Pattern {
  method: string
  path: RegExp
  handler: Handler
}

const exact = new Map<string, Handler>()
const patterns: Pattern[] = []

const toPattern = (path: string) =>
  new RegExp(`^${path.replace(/:(\w+)/g, '(?<$1>[^/]+)').replace(/\*$/, '(?<rest>.+)')}$`)

const files = new Map<string, string>()
for (const [file, routes] of loadAll<Routes>('features')) {
  for (const [route, handler] of Object.entries(routes)) {
    if (files.has(route)) {
      throw new Error(`"${route}" is answered twice: in ${files.get(route)}.ts and in ${file}.ts.`)
    }
    files.set(route, file)
    const [method = '', path = ''] = route.split(' ')
    if (/:|\*/.test(path)) patterns.push({ method, path: toPattern(path), handler })
    else exact.set(route, handler)
  }
}

// "/pictures/logos/*" comes before "/pictures/*".
patterns.sort((one, other) => other.path.source.length - one.path.source.length)

/** Who answers this request, and what its address says. */
export function findRoute(method: string, path: string) {
  const handler = exact.get(`${method} ${path}`)
  if (handler) return { handler, params: {} }

  for (const pattern of patterns) {
    const match = pattern.method === method && pattern.path.exec(path)
    if (!match) continue
    // Decoding after the match keeps an escaped slash within its segment. A malformed escape
    // throws a URIError, which the server answers with 400.
    const params = Object.entries(match.groups ?? {}).map(([name, text]) => [name, decodeURIComponent(text)])
    return { handler: pattern.handler, params: Object.fromEntries(params) as Record<string, string> }
  }
  return undefined
}
