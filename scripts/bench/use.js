// What the app costs those who use it for long: its screens, a long list, and what stays in memory.
const { setTimeout: wait } = require('node:timers/promises')

const { median, readMemory, readWhenCalm, visit } = require('./page')
const { compare, kB, ms, print } = require('./print')

const RUNS = 3
const PLANS = 1000
const SCREENFULS = 10
const JOURNEYS = 10

/** By account, what is pressed one after the other; each press opens a screen. "<" leads back, "T" starts the app anew. */
const TOURS = {
  '0912345678': `
    Policies, Healthy Together, <, Claims, Claim ID, <, + New Claim, <, Notifications,
    Menu, Update Your Information, <, Change Phone Number, <, Sign-in Method, <, Help Center, <, Wishlist, <,
    Referral Program, <, Refund, <, Notification Setting, <, Terms and Conditions, <, Device Management, <,
    Explore, Search, <, Tavaro24 Wallet, <, Accident, Personal Accident, Accident 24/7`,
  // Applications that stand at different stages.
  '0933445566': `
    Personal Health Care, T, Critical Care, T, Happy Family Health Sum, T, Comprehensive Health, T, Peace of Mind, T,
    Term Life, T, Life & Illness, T, Grow & Protect, T, Travel Easy, T, Health Care Sum, T, Compulsory Car, T,
    Car Damage, T, Cancer Shield`,
}

async function press(page, name) {
  // A button that stands before them may hold the name of a tab, as that of the search does.
  const tab = page.getByRole('tab', { name })
  const control = (await tab.count()) ? tab : page.getByRole('button', { name })
  await control.first().click()
}

async function enterMPin(page) {
  await page.getByRole('textbox').waitFor()
  await page.keyboard.type('123456')
  await page.getByRole('tab').first().waitFor()
}

async function signIn(page, number) {
  await page.getByText('Bỏ qua').click()
  await page.getByRole('button', { name: 'Ngôn ngữ' }).click()
  await page.getByRole('menuitem').click()
  await page.getByRole('textbox').fill(number)
  await page.getByRole('checkbox').click()
  await page.getByRole('button', { name: 'Continue', exact: true }).click()
  await page.getByRole('textbox', { name: 'Sign In' }).waitFor()
  await enterMPin(page)
}

/** Signs in and chooses a category, whose lists stay at hand on the first screen. */
async function openCategory(page) {
  await signIn(page, '0912345678')
  await press(page, 'Accident')
}

async function openPlans(page) {
  await press(page, 'Personal Accident')
  await page.getByText('Sum Insured').first().waitFor()
}

async function measureScreen(page, devtools, name) {
  const before = await readWhenCalm(devtools)
  await press(page, name)
  await wait(200)
  return { name, picture: (await readWhenCalm(devtools)) - before }
}

/** The screen that the page worked longest for. */
const findSlowest = (number) => async (page, devtools) => {
  await signIn(page, number)
  const screens = []
  for (const name of TOURS[number].trim().split(/,\s+/)) {
    if (name === '<') await page.goBack()
    else if (name === 'T') await page.reload().then(() => enterMPin(page))
    else screens.push(await measureScreen(page, devtools, name))
  }
  return screens.reduce((one, other) => (one.picture > other.picture ? one : other))
}

/** One list of the catalogue gets very long. */
async function answerManyPlans(page) {
  await page.route('**/products/plan-level-flatten*', async (route) => {
    const response = await route.fetch()
    const { data } = await response.json()
    const plan = data.find(({ subCategoryNameEn }) => subCategoryNameEn === 'Personal Accident')
    const plans = Array.from({ length: PLANS }, (_, index) => {
      const id = `many_${index}`
      return { ...plan, id, planId: id, productId: id, planGroup: id }
    })
    await route.fulfill({ response, json: { data: plans } })
  })
}

/** What a screenful of a long list costs when it is scrolled past. */
async function measureScrolling(page, devtools) {
  const before = await readWhenCalm(devtools)
  await devtools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 700,
    yDistance: -844 * SCREENFULS,
    speed: 1000,
    gestureSourceType: 'mouse',
  })
  return { picture: ((await readWhenCalm(devtools)) - before) / SCREENFULS }
}

async function scrollPlans(page, devtools) {
  await openCategory(page)
  await openPlans(page)
  return measureScrolling(page, devtools)
}

/** What is held after one journey to a plan and back, and after ten more. */
async function measureJourneys(page, devtools) {
  await openCategory(page)
  const held = []
  for (let journey = 0; journey <= JOURNEYS; journey++) {
    await openPlans(page)
    await press(page, 'Accident 24/7')
    await page.getByRole('button', { name: 'Get This Policy' }).first().waitFor()
    await page.goBack()
    await readWhenCalm(devtools)
    await page.goBack()
    await readWhenCalm(devtools)
    held.push(await readMemory(devtools))
  }
  return { first: held[0], last: held.at(-1) }
}

/** The empty app's one way to go. */
async function openSecond(page, devtools) {
  await page.getByRole('button').waitFor()
  return measureScreen(page, devtools, 'Ready')
}

async function scrollLines(page, devtools) {
  await openSecond(page, devtools)
  return measureScrolling(page, devtools)
}

async function measureUse(browser, app, empty) {
  const repeat = async (address, look, prepare) => {
    const runs = []
    for (let run = 0; run < RUNS; run++) runs.push(await visit(browser, address, look, prepare))
    return median(runs, 'picture')
  }
  const slowest = []
  for (const number of Object.keys(TOURS)) slowest.push(await visit(browser, app, findSlowest(number)))
  const { name, picture } = slowest.toSorted((one, other) => other.picture - one.picture)[0]
  const { first, last } = await visit(browser, app, measureJourneys)

  print('', 'the app', 'empty app')
  compare(`opening the slowest screen (${name})`, picture, await repeat(empty, openSecond), ms)
  const scrolled = await repeat(app, scrollPlans, answerManyPlans)
  compare(`a screenful of ${PLANS} plans, scrolled past`, scrolled, await repeat(empty, scrollLines), ms)
  print('', `after ${JOURNEYS} more`, 'after one')
  compare('memory after journeys to a plan and back', last, first, kB)
}

module.exports = { measureUse, signIn }
