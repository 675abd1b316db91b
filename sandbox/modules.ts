import { readdirSync } from 'node:fs'
import { createRequire } from 'node:module'
import { basename, join } from 'node:path'

/** This folder; the tests run these files as CommonJS, where only `__dirname` is known. */
export const folder = import.meta.dirname ?? __dirname

/** Loads a module at once, also one of the app's, which stand outside this package. */
export const load = createRequire(join(folder, 'server.ts'))

/** What the files of a folder export by default, by file name. */
export function loadAll<Exported>(name: string): [file: string, exported: Exported][] {
  return readdirSync(join(folder, name))
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .toSorted()
    .map((file) => [basename(file, '.ts'), load(join(folder, name, file)).default])
}
