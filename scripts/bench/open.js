// How long the most used screens take, from the press until they can be used.
const { median, readWhenCalm, readWork, visit } = require('./page')
const { ms, print } = require('./print')
const { press, signIn } = require('./use')

const RUNS = 5

/** What is pressed one after the other, what can be pressed then, and the screen that it stands on. */
const WAY = [
  ['Accident', 'Close'],
  ['Personal Accident', 'Accident 24/7', 'a list of plans'],
  ['Accident 24/7', 'Get this policy', 'a plan'],
  ['Get this policy', 'Continue', 'the first step of an application'],
  ['Cancel', 'Cancel anyway'],
  ['Cancel anyway', 'Explore', 'home after cancelling'],
]

/** Runs in the page: tells the time from the next press until a control of that name can be pressed. */
function watchFor(name) {
  const isThere = (control) =>
    (control.ariaLabel ?? control.textContent).startsWith(name) && control.checkVisibility()
  window.opening = new Promise((resolve) => {
    const start = ({ timeStamp }) => {
      const look = () => {
        const isUsable = [...document.querySelectorAll('button, [role=button], [role=tab]')].some(isThere)
        if (isUsable) setTimeout(() => resolve(performance.now() - timeStamp))
        else requestAnimationFrame(look)
      }
      requestAnimationFrame(look)
    }
    addEventListener('click', start, { once: true, capture: true })
  })
}

async function goTheWay(page, devtools) {
  await signIn(page, '0912345678')
  const times = {}
  for (const [pressed, awaited, screen] of WAY) {
    await readWhenCalm(devtools)
    const before = await readWork(devtools)
    await page.evaluate(watchFor, awaited)
    await press(page, pressed)
    const time = await page.evaluate(() => window.opening)
    const { picture } = await readWork(devtools)
    if (screen) Object.assign(times, { [screen]: time, [`${screen}, work`]: picture - before.picture })
  }
  return times
}

async function measureOpening(browser, app) {
  const runs = []
  for (let run = 0; run < RUNS; run++) {
    await fetch(`${app}/sandbox/reset`, { method: 'POST' })
    runs.push(await visit(browser, app, goTheWay))
  }
  print('from the press until it can be used', 'time', 'of the page')
  for (const [, , screen] of WAY) {
    if (screen) print(screen, ms(median(runs, screen)), ms(median(runs, `${screen}, work`)))
  }
}

module.exports = { measureOpening }
