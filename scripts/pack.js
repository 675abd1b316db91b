const { createHash } = require('node:crypto')
const { readdirSync, readFileSync, rmSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')

const ADDRESS = '/_expo/static/js/web/'
/** The scripts that something needs which is loaded later. */
const LIST = /\["\/_expo\/static\/js\/web\/[^\]]+\]/g
/** A browser that knows this mark compiles a script while it arrives, and not when the app starts. */
const MARK = '//# allFunctionsCalledOnLoad\n'
/** Scripts of this size, in letters, are compiled side by side. */
const PART = 300_000
const hash = (content) => createHash('md5').update(JSON.stringify(content)).digest('hex').slice(0, 10)

/** By script, what needs it, each told by its own list. */
function findUsers(texts) {
  const users = new Map()
  const lists = new Set([...texts.values()].flatMap((text) => text.match(LIST) ?? []))
  for (const list of lists) {
    for (const script of JSON.parse(list)) users.set(script, (users.get(script) ?? new Set()).add(list))
  }
  return users
}

/** How much of what needs one of them needs both. */
function overlap(one, other) {
  const both = [...one].filter((it) => other.has(it)).length
  return both / (one.size + other.size - both)
}

/** Puts together what mostly serves the same screens. What serves a single one stays apart. */
function group(users) {
  const groups = []
  for (const [script, needing] of [...users].sort(([, one], [, other]) => other.size - one.size)) {
    let best = { overlap: 0.5 }
    for (const near of needing.size > 1 ? groups : []) {
      const found = overlap(near.needing, needing)
      if (found >= best.overlap) best = { ...near, overlap: found }
    }
    if (best.scripts) best.scripts.push(script)
    else groups.push({ needing, scripts: [script] })
  }
  return groups.map(({ scripts }) => scripts)
}

/**
 * The tools make a script of everything that exactly the same screens share, which is hundreds, and name them all, at
 * length, wherever a screen is loaded. Here they become few, with short names.
 */
function joinScripts(folder) {
  const directory = join(folder, ADDRESS)
  const names = readdirSync(directory).filter((name) => name.endsWith('.js'))
  const texts = new Map(names.map((name) => [ADDRESS + name, readFileSync(join(directory, name), 'utf8')]))
  const joined = new Map()
  const groups = group(findUsers(texts))
  for (const scripts of groups) {
    // An old name holds the hash of its script; a script that loads others changes with their names, too.
    const loadsOthers = scripts.some((script) => texts.get(script).match(LIST))
    const name = `${ADDRESS}${hash(loadsOthers ? [scripts, groups] : scripts)}.js`
    for (const script of scripts) joined.set(script, name)
  }
  const rename = (list) => JSON.stringify([...new Set(JSON.parse(list).map((script) => joined.get(script)))])
  const written = new Map()
  for (const [script, text] of texts) {
    const name = joined.get(script) ?? script
    written.set(name, `${written.get(name) ?? ''}${text.replace(LIST, rename)}\n`)
    rmSync(join(folder, script))
  }
  for (const [name, text] of written) writeFileSync(join(folder, name), text)
}

function divide(script) {
  const parts = ['']
  for (const module of script.split(/^(?=__d\()/m)) {
    if (parts.at(-1).length > PART) parts.push('')
    parts[parts.length - 1] += module
  }
  return parts
}

/** Makes the scripts that the page begins with quick to start. */
function divideFirstScripts(folder) {
  const index = join(folder, 'index.html')
  const page = readFileSync(index, 'utf8').replace(/<script src="(.+?)" defer><\/script>/g, (_, path) => {
    const file = join(folder, path)
    const parts = divide(readFileSync(file, 'utf8'))
    rmSync(file)
    return parts
      .map((part, number) => {
        const name = path.replace(/-\w+\.js$/, `-${number}-${hash(part)}.js`)
        writeFileSync(join(folder, name), MARK + part)
        return `<script src="${name}" defer></script>`
      })
      .join('')
  })
  writeFileSync(index, page)
}

/** Makes the built web app quick to start, and its screens quick to open. */
function pack(folder) {
  joinScripts(folder)
  divideFirstScripts(folder)
}

module.exports = { pack }
