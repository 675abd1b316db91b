// How long the most used screens take, from the press until they can be used.
const { median, readWhenCalm, readWork, visit } = require('./page')
const { ms, print } = require('./print')
const { signIn } = require('./use')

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

/** Runs in the page: presses a control, and tells the time until another can be pressed. */
async function pressAndWait([pressed, awaited]) {
  const canBePressed = (control) => {
    const { left, top, width, height } = control.getBoundingClientRect()
    return control.contains(document.elementFromPoint(left + width / 2, top + height / 2))
  }
  const find = (name) =>
    [...document.querySelectorAll('button, [role=button], [role=tab]')].find(
      (control) => (control.ariaLabel ?? control.textContent).startsWith(name) && canBePressed(control),
    )
  const start = performance.now()
  find(pressed).click()
  while (!find(awaited)) await new Promise(requestAnimationFrame)
  // A timer runs once the picture is drawn and the browser has time for a press.
  await new Promise((resolve) => setTimeout(resolve))
  return performance.now() - start
}

async function goTheWay(page, devtools) {
  await signIn(page, '0912345678')
  const times = {}
  for (const step of WAY) {
    const screen = step[2]
    await readWhenCalm(devtools)
    const before = await readWork(devtools)
    const time = await page.evaluate(pressAndWait, step)
    const { picture } = await readWork(devtools)
    if (screen) Object.assign(times, { [screen]: time, [`${screen}, work`]: picture - before.picture })
  }
  return times
}

async function measureOpening(browser, app) {
  const runs = []
  for (let run = 0; run < RUNS; run++) {
    runs.push(await visit(browser, app, goTheWay))
    // The application that was begun would be gone on with.
    await fetch(`${app}/sandbox/reset`, { method: 'POST' })
  }
  print('from the press until it can be used', 'time', 'work')
  for (const [, , screen] of WAY) {
    if (screen) print(screen, ms(median(runs, screen)), ms(median(runs, `${screen}, work`)))
  }
}

module.exports = { measureOpening }
