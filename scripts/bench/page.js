const { setTimeout: wait } = require('node:timers/promises')

/** Opens an app as on a phone that has never seen it, with a processor four times slower. */
async function visit(browser, address, look, prepare) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    extraHTTPHeaders: { 'accept-encoding': 'gzip' },
  })
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  // Of the processor: on a busy machine, a clock would count what others do.
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' })
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  await prepare?.(page)
  await page.goto(address)
  const seen = await look(page, devtools)
  await context.close()
  return seen
}

/** What the page has worked until now, in milliseconds: its script, and all until the picture. */
async function readWork(devtools) {
  const { metrics } = await devtools.send('Performance.getMetrics')
  const time = (name) => metrics.find((metric) => metric.name === name).value * 1000
  const script = time('ScriptDuration')
  return { script, picture: script + time('RecalcStyleDuration') + time('LayoutDuration') }
}

/** Waits until the page has nothing more to do, and tells what it has worked by then. */
async function readWhenCalm(devtools) {
  let { picture } = await readWork(devtools)
  let calm = 0
  while (calm < 3) {
    await wait(150)
    const now = await readWork(devtools)
    calm = now.picture - picture < 8 ? calm + 1 : 0
    picture = now.picture
  }
  return picture
}

async function readMemory(devtools) {
  await devtools.send('HeapProfiler.collectGarbage')
  return (await devtools.send('Runtime.getHeapUsage')).usedSize
}

const middle = (values) => values.toSorted((one, other) => one - other)[values.length >> 1]

/** The middle of a figure's values over several runs. */
const median = (runs, figure) => middle(runs.map((run) => run[figure]))

module.exports = { median, middle, readMemory, readWhenCalm, readWork, visit }
