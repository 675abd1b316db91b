import { settings } from '@/core/settings'

function queryOf(address: string) {
  const query = address.replace(/#.*/s, '').replace(/^[^?]*/, '')
  return Object.fromEntries(new URLSearchParams(query))
}

/** The path below the app's own addresses, in parts, and the query; `undefined` for what is none of ours. */
export function readAddress(address: string) {
  try {
    // A link of the attribution service carries the real one.
    const target = queryOf(address).af_dp || address
    const { DEEPLINK_SCHEME, DOMAIN_WEB, PATH_APP } = settings
    const start = [`${DEEPLINK_SCHEME}://`, `${DOMAIN_WEB}/`].find((prefix) => target.startsWith(prefix))
    if (!start) return undefined
    const [app, ...parts] = target
      .slice(start.length)
      .replace(/[?#].*/s, '')
      .split('/')
      .filter(Boolean)
    return app === PATH_APP ? { parts: parts.map(decodeURIComponent), query: queryOf(target) } : undefined
  } catch {
    return undefined
  }
}
