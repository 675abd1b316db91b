// Prints what the first screen and a key press cost, next to the same figures for an empty app on the same packages.
const { cpSync, mkdirSync, rmSync, symlinkSync, writeFileSync } = require('node:fs')
const { createServer } = require('node:net')
const { join } = require('node:path')
const { setTimeout: wait } = require('node:timers/promises')

const { findBrowser } = require('./browser')
const { measureOpening, measureTyping, TYPING_APP } = require('./typing')
const { build, exportWebApp, fail, install, root, start, webApp } = require('./project')

/**
 * Visits that count, for each app; one more goes ahead of them and is dropped. An odd number gives
 * the median a true middle.
 */
const RUNS = 9
const TYPING_RUNS = 5
/** Until everything that is loaded behind the first screen has come and been stored, in milliseconds. */
const SETTLED = 3000

const EMPTY_APP = `
import '@expo/metro-runtime'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { registerRootComponent } from 'expo'
import { Pressable, Text } from 'react-native'
import { Provider } from 'react-redux'

const store = configureStore({ reducer: () => ({}) })
const Stack = createNativeStackNavigator()
const First = () => <Pressable role="button"><Text>Ready</Text></Pressable>

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator><Stack.Screen name="First" component={First} /></Stack.Navigator>
    </NavigationContainer>
  </Provider>
))
`

/** As the tools build it by default, without what our own build does for the first scripts. */
function buildBeside(name, code, { hasSources = false } = {}) {
  const folder = join(root, '.bench', name)
  const output = join(folder, 'dist')
  // Starts from an empty folder, so nothing from an earlier or broken run gets into the build.
  rmSync(folder, { recursive: true, force: true })
  mkdirSync(folder, { recursive: true })
  if (hasSources) cpSync(join(root, 'src'), join(folder, 'src'), { recursive: true })
  cpSync(join(root, 'tsconfig.json'), join(folder, 'tsconfig.json'))
  // Linked rather than installed, so that both apps are built from the very same packages and
  // differ only in their code.
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'))
  writeFileSync(join(folder, 'index.tsx'), code)
  writeFileSync(join(folder, 'app.json'), JSON.stringify({ expo: { name, slug: name } }))
  // Keeps our package list but starts from the `index.tsx` written above.
  const manifest = { ...require('../package.json'), main: 'index.tsx' }
  writeFileSync(join(folder, 'package.json'), JSON.stringify(manifest))
  exportWebApp(output, { cwd: folder })
  return output
}

/**
 * Port 0 lets the system choose a free one. It is handed on only after this server has closed, so
 * that the sandbox can take it.
 */
const findPort = () =>
  new Promise((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address()
      server.close(() => resolve(port))
    })
  })

async function serve(folder) {
  const port = await findPort()
  const server = start('node', ['sandbox/server.ts'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { PORT: String(port), HOST: '127.0.0.1', WEB_APP: folder },
  })
  // The server must not keep this process alive once the figures are printed, nor outlive it,
  // hence the kill at exit.
  server.unref()
  process.on('exit', () => server.kill())
  const address = `http://127.0.0.1:${port}`
  // A refused connection becomes `undefined` and is tried again every 100 ms; any answer, whatever
  // its status, means the server is up. A server that has already exited would never answer, so
  // that ends the wait.
  while (!(await fetch(address).catch(() => undefined))) {
    if (server.exitCode !== null) fail('The sandbox could not be started.')
    await wait(100)
  }
  return address
}

/** Runs in the page before the app: notes when the first button can be pressed, and what is written to storage. */
function watchPage() {
  // Set up before the app's scripts run, so `readFirstScreen` can wait for it at any later time
  // without missing the moment.
  window.firstButton = new Promise((resolve) => {
    const look = () => {
      const isShown = document.querySelector('button, [role=button]')?.checkVisibility()
      // A timer runs once the picture is drawn and the browser has time for a press.
      if (isShown) setTimeout(() => resolve(performance.now()))
      else requestAnimationFrame(look)
    }
    look()
  })
  window.written = 0
  const { setItem } = Storage.prototype
  // Wraps the browser's own method and still calls it, so the app works as usual. It has to be a
  // `function`, as `this` is the storage written to. The size is in UTF-8 bytes: "đ" counts as 2.
  Storage.prototype.setItem = function (key, text) {
    window.written += new Blob([key, text]).size
    setItem.call(this, key, text)
  }
}

/** Runs in the page: the time until the first screen, and the script that came by then. */
async function readFirstScreen() {
  const time = await window.firstButton
  // Adds up the scripts as they were sent, still compressed, which is why `visit` asks for gzip.
  // Those that arrive after the first button are left out.
  const script = performance
    .getEntriesByType('resource')
    .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= time)
    .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0)
  return { time, script }
}

/** Opens the app as on a phone that has never seen it, with a processor four times slower. */
async function visit(browser, address, look) {
  // A new context has no cache and no storage, so each visit is a first one.
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    extraHTTPHeaders: { 'accept-encoding': 'gzip' },
  })
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  // Has to come before the page is opened, or the start would run at full speed.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  await page.addInitScript(watchPage)
  await page.goto(address)
  const seen = await look(page, devtools)
  await context.close()
  return seen
}

async function measureStart(page, devtools) {
  const firstScreen = await page.evaluate(readFirstScreen)
  await wait(SETTLED)
  // Without this, `usedSize` would include garbage that happens not to be collected yet, and vary
  // from run to run.
  await devtools.send('HeapProfiler.collectGarbage')
  const { usedSize } = await devtools.send('Runtime.getHeapUsage')
  return { ...firstScreen, memory: usedSize }
}

/** The flag is the language, which the first screen offers. */
async function measureWriting(page) {
  await page.evaluate(readFirstScreen)
  await wait(SETTLED)
  await page.getByRole('button', { name: 'Ngôn ngữ' }).click()
  // Set back only now, with the menu open, so that what the app stores at its start does not
  // count.
  await page.evaluate(() => (window.written = 0))
  // Playwright refuses to click when several elements match, so the menu must offer exactly one
  // other language.
  await page.getByRole('menuitem').click()
  await wait(SETTLED)
  return page.evaluate(() => window.written)
}

function median(runs, figure) {
  // With 9 runs this takes the fifth figure, with 5 the third. Unlike a mean, it is not moved by
  // one slow run.
  const sorted = runs.map((run) => run[figure]).sort((one, other) => one - other)
  return sorted[Math.floor(sorted.length / 2)]
}

const ms = (time) => `${time.toFixed(1)} ms`
const kB = (bytes) => `${Math.round(bytes / 1000)} kB`
const print = (name, ...cells) =>
  console.log(name.padEnd(42) + cells.map((cell) => cell.padStart(11)).join(''))

async function main() {
  install()
  const executablePath = findBrowser()
  if (!executablePath) fail('No Chromium found: install it, or name the program in CHROMIUM, then try again.')
  build()
  const addresses = [await serve(webApp), await serve(buildBeside('empty', EMPTY_APP))]
  const browser = await require('@playwright/test').chromium.launch({ executablePath })

  // The first list is for our app, the second for the empty one, in the order of `addresses`;
  // `compare` relies on it.
  const runs = [[], []]
  // Runs 0 to 9 make ten visits, of which nine count. The apps take turns, so that a machine
  // growing slower affects both alike.
  for (let run = 0; run <= RUNS; run++) {
    for (const [app, address] of addresses.entries()) {
      const figures = await visit(browser, address, measureStart)
      // The first visit only warms up the server and the browser.
      if (run > 0) runs[app].push(figures)
    }
  }
  // Once is enough: this counts bytes, not time.
  const written = await visit(browser, addresses[0], measureWriting)

  // Gets a copy of `src`, unlike the empty app, as it measures our own fields.
  const typing = await serve(buildBeside('typing', TYPING_APP, { hasSources: true }))
  // What follows the # in the address: how many fields the form has, then how many are drawn, so
  // '286/30' draws 30 of 286. '0' stands for the field alone.
  const forms = { alone: '0', small: '10/10', large: '286/286', paged: '286/30' }
  const openings = { small: '30/30/open', paged: '286/30/open' }
  const keys = {}
  const opened = {}
  for (let run = 0; run < TYPING_RUNS; run++) {
    for (const [name, page] of Object.entries(forms)) {
      const figures = await visit(browser, `${typing}/#${page}`, measureTyping)
      keys[name] = [...(keys[name] ?? []), figures]
    }
    for (const [name, page] of Object.entries(openings)) {
      const figures = await visit(browser, `${typing}/#${page}`, measureOpening)
      opened[name] = [...(opened[name] ?? []), figures]
    }
  }
  await browser.close()
  // Reached only when all went well; after a failure the folder stays until a later run replaces
  // or removes it.
  rmSync(join(root, '.bench'), { recursive: true })

  // Prints both medians and how many times the empty app's figure ours is: 300 kB against 200 kB
  // gives 1.50 ×.
  const compare = (name, figure, format) => {
    const [ours, empty] = runs.map((all) => median(all, figure))
    print(name, format(ours), format(empty), `${(ours / empty).toFixed(2)} ×`)
  }
  print('', 'the app', 'empty app')
  compare('script until the first screen (gzipped)', 'script', kB)
  compare('time until the first screen can be used', 'time', (time) => `${Math.round(time)} ms`)
  compare('memory', 'memory', kB)
  print('written to storage when one flag changes', `${written} B`)

  const alone = median(keys.alone, 'script')
  // The same field outside a form is the measure: 6 ms of script against 4 ms alone gives 1.50 ×.
  const inForm = (name) => {
    const script = median(keys[name], 'script')
    return [ms(script), ms(alone), `${(script / alone).toFixed(2)} ×`]
  }
  print('')
  print('', 'in a form', 'alone')
  print('script of a key press among 10 fields', ...inForm('small'))
  print('… among 286, 30 of them drawn', ...inForm('paged'))
  print('… among 286, all of them drawn', ...inForm('large'))
  // The order of the names follows the headings above, the form first and then the field alone.
  const pictures = ['paged', 'alone'].map((name) => ms(median(keys[name], 'picture')))
  print('until the next picture, 30 drawn', ...pictures)

  // Both forms draw 30 fields, so the ratio shows what the other 256 cost though they are not
  // drawn.
  const [paged, small] = ['paged', 'small'].map((name) => median(opened[name], 'picture'))
  print('')
  print('', 'of 286', 'of 30')
  print('opening a form, 30 fields drawn', ms(paged), ms(small), `${(paged / small).toFixed(2)} ×`)
}

// Whatever goes wrong in a build, a visit or a measurement ends up here.
main().catch((error) => fail(String(error)))
