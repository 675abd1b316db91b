import { readFileSync } from 'node:fs'
import { createRequire, isBuiltin } from 'node:module'

import { load } from './modules.ts'

/** A package with all that it takes, as one script that a page can run; it leaves its exports in `name`. */
export function bundle(packageName: string, name: string) {
  const modules = new Map<string, string>()

  function add(file: string) {
    if (modules.has(file)) return
    modules.set(file, '')
    const { resolve } = createRequire(file)
    const code = readFileSync(file, 'utf8').replace(
      /\brequire\(['"]([^'"]+)['"]\)/g,
      (call, wanted: string) => {
        // The slash asks for the package, where Node has something of that name itself.
        const found = resolve(wanted === 'events' ? 'events/' : wanted)
        // A page never comes by what only Node has.
        if (isBuiltin(found)) return call
        add(found)
        return `require(${JSON.stringify(found)})`
      },
    )
    modules.set(file, file.endsWith('.json') ? `module.exports = ${code}` : code)
  }

  const start = load.resolve(packageName)
  add(start)
  const functions = [...modules].map(
    ([file, code]) => `${JSON.stringify(file)}: function (module, exports, require) {${code}\n}`,
  )
  return `var ${name} = (function (modules) {
    var known = {}
    function require(file) {
      if (!known[file]) modules[file]((known[file] = { exports: {} }), known[file].exports, require)
      return known[file].exports
    }
    return require(${JSON.stringify(start)})
  })({${functions.join(',\n')}})`
}
