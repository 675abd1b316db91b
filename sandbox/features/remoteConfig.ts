/*
 * Serves one record of text settings, put together from the files under data/remote when the
 * module loads, and lets a running sandbox change it. Both routes work on state.of(published): the
 * GET fills in addresses and tags the result by its content, the PATCH writes new texts into the
 * record.
 */
import { createHash } from 'node:crypto'

import { ok, plain, type Routes, withAddresses } from '../feature.ts'
import { loadAll } from '../modules.ts'

type Values = Record<string, unknown>

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Several files may add to one value: lists are joined, and records key by key. */
function join(earlier: unknown, later: unknown): unknown {
  // {a: [1], b: 'x'} and {a: [2], b: 'y'} give {a: [1, 2], b: 'y'}: where the two are neither both
  // lists nor both records, the later value replaces the earlier one.
  if (Array.isArray(earlier) && Array.isArray(later)) return [...earlier, ...later]
  if (!isRecord(earlier) || !isRecord(later)) return later
  const added = Object.entries(later).map(([key, value]) => [key, join(earlier[key], value)])
  return { ...earlier, ...Object.fromEntries(added) }
}

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value))

const toTexts = (values: Values) =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, toText(value)]))

const published = toTexts(
  loadAll<Values>('data/remote').reduce((all, [, values]) => join(all, values) as Values, {} as Values),
)

const routes: Routes = {
  'GET /remote-config': (request, state) => {
    const values = withAddresses(state.of(published), request)
    // Taken after withAddresses, so the tag also changes when the addresses do.
    const etag = `"${createHash('sha256').update(JSON.stringify(values)).digest('base64url')}"`
    if (request.headers['if-none-match'] === etag) return { status: 304, headers: { etag } }
    return plain(values, { etag })
  },

  'PATCH /sandbox/remote-config': ({ body }, state) => {
    const values = state.of(published)
    // "7" becomes "8". The body is assigned last, so a version that it names itself wins over the
    // counted one.
    const lastRemoteConfigVersion = String(Number(values.lastRemoteConfigVersion) + 1)
    return ok(Object.assign(values, { lastRemoteConfigVersion }, toTexts(body)))
  },
}

export default routes
