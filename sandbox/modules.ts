import { readdirSync } from 'node:fs'
import { createRequire, registerHooks } from 'node:module'
import { basename, join } from 'node:path'
import { pathToFileURL } from 'node:url'

/** This folder; the tests run these files as CommonJS, where only `__dirname` is known. */
export const folder = import.meta.dirname ?? __dirname

const isTested = !import.meta.dirname
const app = pathToFileURL(join(folder, '..', 'src/')).href

// Content may come from the app's own plain data. Node must be told what the app's bundler knows: that those
// files are modules, and that "./name" means "./name.ts".
if (!isTested) {
  registerHooks({
    resolve(specifier, context, next) {
      const isShort = context.parentURL?.startsWith(app) && !specifier.endsWith('.ts')
      const found = next(isShort ? `${specifier}.ts` : specifier, context)
      return found.url.startsWith(app) ? { ...found, format: 'module-typescript' } : found
    },
  })
}

/** Loads a module at once. */
export const load = createRequire(join(folder, 'server.ts'))

/** What the files of a folder export by default, by file name. */
export function loadAll<Exported>(name: string): [file: string, exported: Exported][] {
  return readdirSync(join(folder, name))
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .toSorted()
    .map((file) => [basename(file, '.ts'), load(join(folder, name, file)).default])
}
