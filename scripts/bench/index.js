// Prints what the app costs, each figure next to a floor from the same run.
const { findBrowser } = require('../browser')
const { build, fail, install, webApp } = require('../project')
const { buildBeside, EMPTY_APP, removeBesides, serve } = require('./apps')
const { FORM_APP, measureForm } = require('./form')
const { measureOpening } = require('./open')
const { measureFirstScreen } = require('./start')
const { measureUse } = require('./use')

async function main() {
  install()
  // Looked for before the builds, so that a missing browser shows before the long work.
  const executablePath = findBrowser()
  if (!executablePath) fail('No Chromium found: install it, or name the program in CHROMIUM, then try again.')
  build()
  const app = await serve(webApp)
  const empty = await serve(buildBeside('empty', EMPTY_APP))
  // Unlike the empty app, this one draws the project's own components and forms.
  const form = await serve(buildBeside('form', FORM_APP, { hasSources: true }))
  const browser = await require('@playwright/test').chromium.launch({ executablePath })

  // Each measurement is awaited, so none disturbs another and the printed tables keep their order.
  await measureFirstScreen(browser, app, empty)
  await measureOpening(browser, app)
  await measureUse(browser, app, empty)
  await measureForm(browser, form)

  await browser.close()
  // Only once the browser is closed, as the sandboxes serve from these folders.
  removeBesides()
}

main().catch((error) => fail(String(error)))
