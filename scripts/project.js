// What every command shares. Runs on the machine's own Node, before anything is installed.
const { spawn, spawnSync } = require('node:child_process')
const { cpSync, existsSync, readdirSync, readFileSync, statSync, writeFileSync } = require('node:fs')
const { basename, delimiter, join } = require('node:path')

const { pack } = require('./pack')

const root = join(__dirname, '..')
const binaries = join(root, 'node_modules', '.bin')
const webApp = join(root, 'dist', 'web')

const environment = () => ({
  ...process.env,
  PATH: binaries + delimiter + process.env.PATH,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
})

function fail(message) {
  console.error(message)
  process.exit(1)
}

/** Runs a command of the project to its end; a failure ends this one too. */
function run(command, args, options = {}) {
  const { status, error } = spawnSync(command, args, {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
    ...options,
    env: { ...environment(), ...options.env },
  })
  if (error || status !== 0) fail(options.failure ?? `"${command} ${args.join(' ')}" failed.`)
}

/** Starts a command that goes on running, until this one is told to end. */
function start(command, args, options = {}) {
  const started = spawn(command, args, {
    cwd: root,
    stdio: 'inherit',
    ...options,
    env: { ...environment(), ...options.env },
  })
  process.on('SIGTERM', () => started.kill())
  return started
}

function install() {
  const wanted = join(root, 'package-lock.json')
  const mark = join(root, 'node_modules', '.installed')
  if (existsSync(mark) && readFileSync(mark, 'utf8') === readFileSync(wanted, 'utf8')) return
  console.log('Installing packages…')
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    failure: 'The packages could not be installed: check the network connection, then try again.',
  })
  writeFileSync(mark, readFileSync(wanted))
}

function newestChange(path) {
  const stats = statSync(path)
  if (!stats.isDirectory()) return stats.mtimeMs
  return readdirSync(path).reduce(
    (newest, name) => Math.max(newest, newestChange(join(path, name))),
    stats.mtimeMs,
  )
}

function exportWebApp(folder, options) {
  run('expo', ['export', '--platform', 'web', '--output-dir', folder], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { CI: '1' },
    failure: 'The web app could not be built.',
    ...options,
  })
}

/** What reads text in pictures comes from the app's own address, when it is first needed. */
const textReader = [
  'tesseract.js/dist/worker.min.js',
  'tesseract.js-core/tesseract-core-lstm.wasm.js',
  '@tesseract.js-data/eng/4.0.0_best_int/eng.traineddata.gz',
]

function addTextReader() {
  for (const file of textReader) {
    cpSync(join(root, 'node_modules', file), join(webApp, 'text-reader', basename(file)))
  }
}

/** Builds the web app where it is out of date. Settings don't count: whoever serves the app names them anew. */
function build({ isForced = false } = {}) {
  const mark = join(webApp, '.built')
  const sources = [
    'src',
    'public',
    'index.ts',
    'app.config.ts',
    'metro.config.js',
    'package-lock.json',
    'scripts/pack.js',
    'scripts/project.js',
  ]
  const newest = Math.max(...sources.map((name) => newestChange(join(root, name))))
  const isUpToDate = existsSync(mark) && Number(readFileSync(mark, 'utf8')) === newest
  if (isUpToDate && !isForced) return
  console.log('Building the web app…')
  exportWebApp(webApp)
  pack(webApp)
  addTextReader()
  writeFileSync(mark, String(newest))
}

module.exports = { binaries, build, environment, exportWebApp, fail, install, root, run, start, webApp }
