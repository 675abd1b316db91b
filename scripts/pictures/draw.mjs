// Draws every picture of the app:
//   npx node scripts/pictures/draw.mjs
// The tables say which handle shows what. Each handle becomes a file under src/assets/image and a constant
// of a module there. A module holds one topic, so that a screen loads only the pictures it needs.
import { execFileSync } from 'node:child_process'
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join, relative } from 'node:path'
import { fileURLToPath } from 'node:url'

import { record } from './film.mjs'
import { fileOf, sharedPictures } from './names.mjs'
import { isMadeReady, repeated } from './preload.mjs'
import { termsDocuments, termsPage, termsWords } from './terms.mjs'

const here = dirname(fileURLToPath(import.meta.url))
const target = join(here, '../../src/assets/image')
/**
 * Everything in the folder is imported, so only modules with folders or singles to offer belong
 * there.
 */
const tables = await Promise.all(readdirSync(join(here, 'table')).map((name) => import(`./table/${name}`)))

/**
 * By path below the target, the content of every file to come. Nothing is written before the loop
 * at the end, so an error on the way leaves the folder as it was. The same map then tells which
 * pictures may stay.
 */
const files = new Map()
const taken = new Map()
function addFile(path, content) {
  // Android keeps only these characters of a path.
  const name = path
    .toLowerCase()
    .replaceAll('/', '_')
    .replace(/[^a-z0-9_]/g, '')
  // For example, a/b.svg and a_b.svg both become a_bsvg. Adding one path twice ends here, too.
  if (taken.has(name)) throw new Error(`On Android ${path} and ${taken.get(name)} are the same`)
  taken.set(name, path)
  files.set(path, content)
}

/** Adds a picture and gives its file. A film is recorded only once: delete its file after changing it. */
async function addPicture(name, picture) {
  // A string is a finished drawing; anything else is what record takes to make a film.
  const isFilm = typeof picture !== 'string'
  const file = `${name}.${isFilm ? 'webp' : 'svg'}`
  const recorded = join(target, file)
  // A film that is already there is read and added all the same: a picture missing from files
  // would be deleted at the end.
  if (!isFilm) addFile(file, picture)
  else addFile(file, existsSync(recorded) ? readFileSync(recorded) : await record(picture))
  return file
}

/** For each module its handles and their files. */
const modules = new Map()
/**
 * A handle that comes twice in one module keeps its first position but gets the later file.
 */
function addHandle(module, handle, file) {
  if (!modules.has(module)) modules.set(module, new Map())
  modules.get(module).set(handle, file)
}

for (const { folders = {}, singles = {} } of tables) {
  for (const [folder, pictures] of Object.entries(folders))
    for (const [handle, picture] of Object.entries(pictures)) {
      // The folder's name serves as the module's name as well, so these pictures lie right beside
      // their index.ts.
      addHandle(folder, handle, await addPicture(`${folder}/${fileOf(handle)}`, picture))
    }
  for (const [module, pictures] of Object.entries(singles))
    for (const [handle, picture] of Object.entries(pictures)) {
      const name = fileOf(handle)
      // Here the module only lists the handle; the picture lies elsewhere. A plain name such as
      // back gives back/back.svg, while a name with a slash is taken as the path.
      addHandle(module, handle, await addPicture(name.includes('/') ? name : `${name}/${name}`, picture))
    }
}
for (const [handle, shown] of Object.entries(sharedPictures)) {
  // Needs the modules filled by the loop above. A shared handle joins the first module that has
  // the picture it shows and adds no file; if no module has it, taking the result apart throws.
  const [module, handles] = [...modules].find(([, handles]) => handles.has(shown))
  addHandle(module, handle, handles.get(shown))
}

const head = '// Written by scripts/pictures/draw.mjs.\n'
/**
 * For the module signs, signs/back.svg becomes ./back.svg and back/back.svg becomes
 * ../back/back.svg. Without the leading dot an import would look for a package.
 */
const imported = (module, file) => {
  const path = relative(module, file)
  return path.startsWith('.') ? path : `./${path}`
}
const listed = [...modules].toSorted(([a], [b]) => a.localeCompare(b))
for (const [module, handles] of listed) {
  const lines = [...handles].map(
    ([handle, file]) => `export { default as ${handle} } from '${imported(module, file)}'\n`,
  )
  addFile(`${module}/index.ts`, head + lines.join(''))
}

/**
 * Modules without a chosen handle drop out, as they would leave an empty import. The names in
 * repeated are added to the list but not to the imports, so each has to be among the chosen ones.
 */
const ready = listed
  .map(([module, handles]) => ({ module, names: [...handles.keys()].filter(isMadeReady) }))
  .filter(({ names }) => names.length)
addFile(
  'preload.ts',
  `${head}${ready.map(({ module, names }) => `import {\n${names.map((name) => `  ${name},\n`).join('')}} from './${module}'\n`).join('')}
/** What a phone makes ready once it has nothing else to do. */
export const STATIC_IMAGES_RESOURCE = [
${[...ready.flatMap(({ names }) => names), ...repeated].map((name) => `  ${name},\n`).join('')}]
`,
)

const pages = termsDocuments.map((document) => ({
  list: document.list,
  names: Array.from({ length: document.pages }, (_, i) => {
    // Files count from the document's first number, or from 0, but pages and names count from 1.
    // With a first of 2 the first page lies in the file numbered 2 and is still page 1.
    const path = `products/${document.file(i + (document.first ?? 0))}.svg`
    addFile(`tnc/${path}`, termsPage(document, i + 1))
    const name = `${document.list.replace('TNC_', 'page_')}_${i + 1}`
    return { name, path, words: termsWords(document, i + 1) }
  }),
}))
addFile(
  'tnc/index.ts',
  `${head}${pages.flatMap(({ names }) => names.map(({ name, path }) => `import ${name} from './${path}'\n`)).join('')}
${pages.map(({ list, names }) => `export const ${list} = [\n${names.map(({ name, words }) => `  { source: ${name}, label: ${JSON.stringify(words)} },\n`).join('')}]\n`).join('')}
export const TNC_LOCAL_ASSETS_PRELOAD = [\n${pages.map(({ list }) => `  ...${list},\n`).join('')}].map(({ source }) => source)\n`,
)

addFile(
  'README.md',
  `# Pictures

Drawn by \`npx node scripts/pictures/draw.mjs\`; change the tables there, not these files. A handle is imported from its topic: \`import { backImg } from '@/assets/image/signs'\`.

${listed.map(([module, handles]) => `- \`${module}\`: ${[...handles.keys()].join(', ')}`).join('\n')}
`,
)

for (const [path, content] of files) {
  mkdirSync(dirname(join(target, path)), { recursive: true })
  writeFileSync(join(target, path), content)
}
// Only drawings and films that nothing names any more are removed; files with other endings stay.
for (const path of readdirSync(target, { recursive: true }))
  if (/\.(svg|webp)$/.test(path) && !files.has(path)) rmSync(join(target, path))

// The modules are code like any other.
execFileSync('npx', ['oxfmt', target], { stdio: 'ignore' })

/**
 * Shared handles count as well, so there can be more handles than pictures. The files include the
 * modules and the README.
 */
const count = listed.reduce((sum, [, handles]) => sum + handles.size, 0)
console.log(`${count} handles, ${files.size} files`)
