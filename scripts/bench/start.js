// What the first screen costs, next to that of an empty app on the same packages.
const { setTimeout: wait } = require('node:timers/promises')

const { median, readMemory, visit } = require('./page')
const { compare, kB, ms, print } = require('./print')

const RUNS = 9
/** Until everything that is loaded behind the first screen has come and been stored, in milliseconds. */
const SETTLED = 3000

/** Runs in the page before the app: notes when the first button can be pressed, and what is written to storage. */
function watchPage() {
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
  Storage.prototype.setItem = function (key, text) {
    window.written += new Blob([key, text]).size
    setItem.call(this, key, text)
  }
}

/** Runs in the page: the time until the first screen, and the script that came by then. */
async function readFirstScreen() {
  const time = await window.firstButton
  const script = performance
    .getEntriesByType('resource')
    .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= time)
    .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0)
  return { time, script }
}

async function measureStart(page, devtools) {
  const firstScreen = await page.evaluate(readFirstScreen)
  await wait(SETTLED)
  return { ...firstScreen, memory: await readMemory(devtools) }
}

/** The flag is the language, which the first screen offers. */
async function measureWriting(page) {
  await page.evaluate(readFirstScreen)
  await wait(SETTLED)
  await page.getByRole('button', { name: 'Ngôn ngữ' }).click()
  await page.evaluate(() => (window.written = 0))
  await page.getByRole('menuitem').click()
  await wait(SETTLED)
  return page.evaluate(() => window.written)
}

async function measureFirstScreen(browser, app, empty) {
  const runs = { app: [], empty: [] }
  const watch = (page) => page.addInitScript(watchPage)
  for (let run = 0; run <= RUNS; run++) {
    for (const [name, address] of Object.entries({ app, empty })) {
      const figures = await visit(browser, address, measureStart, watch)
      // The first visit only warms up the server and the browser.
      if (run > 0) runs[name].push(figures)
    }
  }
  const written = await visit(browser, app, measureWriting, watch)

  const beside = (name, figure, format) =>
    compare(name, median(runs.app, figure), median(runs.empty, figure), format)
  print('', 'the app', 'empty app')
  beside('script until the first screen (gzipped)', 'script', kB)
  beside('time until the first screen can be used', 'time', ms)
  beside('memory', 'memory', kB)
  print('written to storage when one flag changes', `${written} B`)
}

module.exports = { measureFirstScreen }
