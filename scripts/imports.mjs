// Keeps the layers of docs/architecture.md apart.
import { globSync, readFileSync } from 'node:fs'
import { dirname, join, normalize, relative, sep } from 'node:path'
import { fileURLToPath } from 'node:url'

const source = join(dirname(fileURLToPath(import.meta.url)), '..', 'src')
const LAYERS = [
  ['platform', 'i18n', 'theme', 'assets'],
  ['core'],
  ['backend'],
  ['components'],
  'features',
  ['navigation'],
  ['app'],
]
const FEATURES = LAYERS.indexOf('features')

const layerOf = (folder) => {
  const layer = LAYERS.findIndex((names) => names.includes(folder) && names !== 'features')
  return layer === -1 ? FEATURES : layer
}

function fault(file, target) {
  const [from] = file.split('/')
  const [to, ...inside] = target.split('/')
  if (layerOf(to) === FEATURES && inside[0] === 'screens') {
    const isAllowed = [`${to}/routes.ts`, `${to}/screens/`].some((start) => file.startsWith(start))
    if (!isAllowed && !file.includes('.test.')) return 'only the route table imports a screen'
  }
  if (from === to) return undefined
  if (layerOf(to) > layerOf(from)) return `"${from}" lies below "${to}"`
  const isOpen =
    inside.length === 0 || (from === 'navigation' && ['routes', 'popups'].includes(inside.join('/')))
  if (layerOf(to) === FEATURES && !isOpen) return `other folders see only "${to}/index.ts"`
  return undefined
}

const faults = []
for (const path of globSync('**/*.{ts,tsx}', { cwd: source })) {
  const file = path.split(sep).join('/')
  const code = readFileSync(join(source, path), 'utf8')
  for (const [, name] of code.matchAll(/(?:from|import|import\(|require\()\s*'([^']+)'/g)) {
    const target = name.startsWith('@/')
      ? name.slice(2)
      : name.startsWith('.')
        ? relative('.', normalize(join(dirname(file), name)))
        : undefined
    const reason = target && fault(file, target)
    if (reason) faults.push(`src/${file} imports ${name}: ${reason}`)
  }
}

for (const line of faults) console.error(line)
process.exit(faults.length ? 1 : 0)
