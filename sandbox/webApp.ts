import { existsSync, readFileSync, statSync } from 'node:fs'
import { extname, join, normalize } from 'node:path'

import { EXTENSION_PASSWORD } from './exchange.ts'
import { type Answer, plain, type Request } from './feature.ts'
import { folder, load } from './modules.ts'
import { html, page } from './page.ts'

type SettingDefaults = typeof import('../src/core/settingDefaults.ts')

const built = process.env.WEB_APP || join(folder, '..', 'dist', 'web')
const { settingDefaults } = load('../src/core/settingDefaults.ts') as SettingDefaults

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
}

// A file whose name holds the hash of its content never changes.
const HASHED = /[.-][0-9a-f]{32}\.\w+$|^\/_expo\/static\//

const files = new Map<string, { changed: number; bytes: Buffer }>()

const notBuilt = page(
  'The web app is not built yet',
  html`<p>Run <code>npm run build</code>, then open this page again.</p>
    <a href="/sandbox">The sandbox is ready.</a>`,
)

function read(file: string) {
  const changed = statSync(file).mtimeMs
  const known = files.get(file)
  if (known?.changed === changed) return known.bytes
  const bytes = readFileSync(file)
  files.set(file, { changed, bytes })
  return bytes
}

/** What the stand-ins here know the app by. */
const ownSettings: Record<string, string> = {
  TEL4VN_APIKEY: '00000000-0000-4000-8000-000000000000',
  SIP_VOIP_SECRET: EXTENSION_PASSWORD,
  FCHAT_PAGE_TOKEN: '0123456789abcdef01234567',
}

/** The settings as the built app looks for them in its page. All are named, or those of the build would hold. */
function settingsScript() {
  const settings = Object.entries(settingDefaults).map(([name, usual]) => [
    name,
    process.env[name] ?? ownSettings[name] ?? usual,
  ])
  const text = JSON.stringify(Object.fromEntries(settings)).replaceAll('<', '\\u003c')
  return `<script>window.__TAVARO24__=${text}</script>`
}

function indexPage(): Answer {
  const source = read(join(built, 'index.html')).toString()
  const content = source.replace('<head>', () => `<head>${settingsScript()}`)
  return plain(content, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-cache' })
}

/** The built app's file for this request; any other page that a browser opens is the app itself. */
export function findPage({ method, path, headers }: Request): Answer | undefined {
  if (method !== 'GET') return undefined
  if (!existsSync(join(built, 'index.html'))) return path === '/' ? notBuilt : undefined

  const name = normalize(decodeURIComponent(path))
  const file = join(built, name)
  const isFile = extname(name) !== '' && name !== '/index.html' && existsSync(file)
  if (isFile) {
    return plain(read(file), {
      'content-type': types[extname(name)] ?? 'application/octet-stream',
      'cache-control': HASHED.test(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
    })
  }
  return path === '/' || headers.accept?.includes('text/html') ? indexPage() : undefined
}
