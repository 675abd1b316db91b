/**
 * Runs the unit tests and then the journeys in a browser, and prints one count for both. The
 * runners write JSON reports into a temporary folder, which is read and removed before the end.
 */
const { mkdtempSync, readFileSync, rmSync } = require('node:fs')
const { tmpdir } = require('node:os')
const { join } = require('node:path')
const { spawnSync } = require('node:child_process')

const { findBrowser } = require('./browser')
const { binaries, build, environment, fail, install, root } = require('./project')

install()
const browser = findBrowser()
if (!browser) fail('No Chromium found: install it, or name the program in CHROMIUM, then try again.')
build()

const reports = mkdtempSync(join(tmpdir(), 'tavaro24-'))
/**
 * A runner that broke off may leave no report, or half of one; undefined then counts as zero
 * below.
 */
const report = (name) => {
  try {
    return JSON.parse(readFileSync(join(reports, name), 'utf8'))
  } catch {
    return undefined
  }
}
const runTests = (command, args, env = {}) =>
  spawnSync(join(binaries, command), args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...environment(), ...env },
  }).status === 0

const unitsPass = runTests('jest', ['--json', `--outputFile=${join(reports, 'units.json')}`])
const journeysPass = runTests('playwright', ['test', '--reporter=list,json'], {
  CHROMIUM: browser,
  PLAYWRIGHT_JSON_OUTPUT_NAME: join(reports, 'journeys.json'),
})

const units = report('units.json')
const journeys = report('journeys.json')?.stats
rmSync(reports, { recursive: true })

/**
 * A journey that passed after a retry is flaky, and counts as passed.
 */
const passed = (units?.numPassedTests ?? 0) + (journeys?.expected ?? 0) + (journeys?.flaky ?? 0)
const failed = (units?.numFailedTests ?? 0) + (journeys?.unexpected ?? 0)
console.log(`\n${passed} passed, ${failed} failed`)
// Goes by how the runners ended, not by the counts: one that crashed may have reported no failure.
process.exit(unitsPass && journeysPass ? 0 : 1)
