// Keeps the layers of docs/architecture.md apart, and the texts that are shown from those that are not.
import { globSync, readFileSync } from 'node:fs'
import { dirname, join, normalize, relative, sep } from 'node:path'
import { fileURLToPath } from 'node:url'

const source = join(dirname(fileURLToPath(import.meta.url)), '..', 'src')
/**
 * From the lowest layer to the highest: a folder may import from its own layer and from those
 * before it. The bare string only holds the place of the features, which aren't listed by name.
 */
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

/**
 * A folder that no list names counts as a feature, so a new feature needs no entry here, but a new
 * folder of another kind does.
 */
const layerOf = (folder) => {
  const layer = LAYERS.findIndex((names) => names.includes(folder) && names !== 'features')
  return layer === -1 ? FEATURES : layer
}

/**
 * Tells why a file may not import a target, or undefined if it may. Both are paths below src, as
 * "core/state".
 */
function fault(file, target) {
  const [from] = file.split('/')
  const [to, ...inside] = target.split('/')
  // Stands before the check for the same folder, so it holds within a feature too: its own
  // index.ts may not import "./screens/…", while its routes file and its other screens may.
  if (layerOf(to) === FEATURES && inside[0] === 'screens') {
    const isAllowed = [`${to}/routes.ts`, `${to}/screens/`].some((start) => file.startsWith(start))
    if (!isAllowed && !file.includes('.test.')) return 'only the route table imports a screen'
  }
  if (from === to) return undefined
  if (layerOf(to) > layerOf(from)) return `"${from}" lies below "${to}"`
  // Open is the bare folder, as "@/forms". Navigation may also name a feature's "routes" and
  // "popups".
  const isOpen =
    inside.length === 0 || (from === 'navigation' && ['routes', 'popups'].includes(inside.join('/')))
  if (layerOf(to) === FEATURES && !isOpen) return `other folders see only "${to}/index.ts"`
  return undefined
}

/**
 * Brings both kinds of import to one form: "@/core/state", and "../core/state" in
 * "forms/index.ts", become "core/state". A package gives undefined and is passed over.
 */
function targetOf(file, name) {
  if (name.startsWith('@/')) return name.slice(2)
  return name.startsWith('.') ? relative('.', normalize(join(dirname(file), name))) : undefined
}

const files = new Map(
  globSync('**/*.{ts,tsx}', { cwd: source }).map((path) => [
    path.split(sep).join('/'),
    readFileSync(join(source, path), 'utf8'),
  ]),
)
const faults = []
/** By feature, which others it imports, and a file that does. */
const features = new Map()
for (const [file, code] of files) {
  // Finds static, dynamic and required imports, in single quotes only.
  for (const [, name] of code.matchAll(/(?:from|import|import\(|require\()\s*'([^']+)'/g)) {
    const target = targetOf(file, name)
    const reason = target && fault(file, target)
    if (reason) faults.push(`src/${file} imports ${name}: ${reason}`)
    const [from, to] = [file, target ?? ''].map((path) => path.split('/', 1)[0])
    const isBetween = to && from !== to && layerOf(from) === FEATURES && layerOf(to) === FEATURES
    // Tests must keep to the layers as well, but their imports make no circle.
    if (!isBetween || file.includes('.test.')) continue
    if (!features.has(from)) features.set(from, new Map())
    if (!features.get(from).has(to)) features.get(from).set(to, file)
  }
}

/** The shortest way from a feature back to itself, if there is one. */
function circleOf(feature) {
  // The loop below also visits the ways that are added while it runs. Shorter ones come first, so
  // the first that closes is the shortest; "seen" lets each feature in once, which ends the
  // search.
  const ways = [[feature]]
  const seen = new Set()
  for (const way of ways) {
    for (const next of features.get(way.at(-1))?.keys() ?? []) {
      if (next === feature) return way
      if (!seen.has(next)) ways.push([...way, next])
      seen.add(next)
    }
  }
  return undefined
}

const circles = new Set()
for (const feature of [...features.keys()].sort()) {
  const circle = circleOf(feature)
  // The same circle is found from each of its features; sorted names give "a,b" for both a → b and
  // b → a, so it is told once.
  const key = circle?.toSorted().join()
  if (!circle || circles.has(key)) continue
  circles.add(key)
  const lines = circle.map((from, place) => {
    // The last feature has no next one in the list and leads back to the first.
    const to = circle[place + 1] ?? feature
    return `\n  src/${features.get(from).get(to)} imports "${to}"`
  })
  faults.push(`features import each other in a circle:${lines.join('')}`)
}

const fileOf = (target) =>
  ['.ts', '.tsx', '/index.ts', '/index.tsx'].map((end) => target + end).find((file) => files.has(file))

// Nothing is shown before the app's first script has arrived: what lies in it takes only the parts that it needs.
const WHOLE = ['components/index.ts', 'backend/index.ts', 'assets/image/icon/index.ts']
/**
 * Grows while it is looped over: each file found is visited in turn, and a set takes it only once,
 * so imports in a circle come to an end.
 */
const atStart = new Set(['app/index.ts'])
const texts = [...files]
  .filter(([file]) => /^i18n\/en\/(?!index)/.test(file))
  .flatMap(([file, code]) => code.match(/(?<=^ {2})\w+(?=:)/gm).map((key) => ({ key, file })))
// Of the texts only the shared ones come with it.
const late = new Set(texts.filter(({ file }) => file !== 'i18n/en/shared.ts').map(({ key }) => key))
for (const file of atStart) {
  for (const [, key] of files.get(file).matchAll(/(?:\bI18n\.|\b(?:title|text): ')(\w+)/g)) {
    if (late.has(key))
      faults.push(`src/${file} shows "${key}": the app starts with it, so move the text to "shared"`)
  }
  // Imports of types load nothing, and those by import() come later, so neither is followed.
  const imports = files.get(file).matchAll(/^(?:import|export) (?!type )(?:[^';]*? from )?'([^']+)'/gm)
  for (const [, name] of imports) {
    const found = fileOf(targetOf(file, name))
    if (WHOLE.includes(found)) {
      // A file of WHOLE is reported but not followed, or all that it gathers would be checked as
      // well.
      faults.push(`src/${file} imports ${name}: the app starts with this file, so name the part: '${name}/…'`)
    } else if (found) {
      atStart.add(found)
    }
  }
}

// Whoever looks for a text finds the one that is shown.
const words = new Set(
  [...files]
    .filter(([file]) => !file.startsWith('i18n/') && !file.includes('.test.'))
    .flatMap(([, code]) => code.match(/\w+/g) ?? []),
)
for (const { key, file } of texts) {
  const isUnused = file === 'i18n/en/unused.ts'
  // Some are found by the code that the backend refuses with.
  const isShown = words.has(key) || /^error\d/.test(key)
  // A text is in its right place if it is either shown or in "unused", but not both and not
  // neither. Any equal word in the code counts as showing it.
  if (isShown !== isUnused) continue
  const reason = isUnused
    ? 'is shown: move it to the file of what shows it'
    : 'is shown by nothing: move it to "unused"'
  faults.push(`src/${file}: "${key}" ${reason}, in both languages`)
}

for (const line of faults) console.error(line)
// All faults are printed first, so one run tells them all; a single one makes the script fail.
process.exit(faults.length ? 1 : 0)
