import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { createInterface } from 'node:readline'

import { expect, test as base, type Locator, type Page } from '@playwright/test'

import { en } from '../src/i18n/en'
import { vi } from '../src/i18n/vi'

const languages = { en, vi }
export type Language = keyof typeof languages

/** What a camera or the phone's own photos give: `page.on('filechooser', (chooser) => chooser.setFiles(photo))`. */
export const photo = {
  name: 'photo.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAoAAAAKCAYAAACNMs+9AAAAFUlEQVR42mP8z8BQz0AEYBxVSF+FABJADveWkH6oAAAAAElFTkSuQmCC',
    'base64',
  ),
}

/** Journeys run side by side, each worker's with a backend of its own. */
export const test = base.extend<object, { backend: string }>({
  backend: [
    // eslint-disable-next-line no-empty-pattern -- it must be a pattern
    async ({}, provide) => {
      const server = spawn('node', ['sandbox/server.ts'], { env: { ...process.env, PORT: '0' } })
      const [line] = (await once(createInterface(server.stdout), 'line')) as [string]
      await provide(line.replace('Tavaro24: ', ''))
      server.kill()
    },
    { scope: 'worker' },
  ],
  baseURL: ({ backend }, provide) => provide(backend),
})

/** For a button that was pressed a moment ago: it drops what follows at once, and takes a press again soon. */
export const pressAgain = (button: Locator, hasHelped: () => Promise<void>) =>
  expect(async () => {
    // The press before may have helped, and taken the button away.
    await button.click({ timeout: 1000 }).catch(() => {})
    await hasHelped()
  }).toPass()

/** A phone with the app on it, freshly installed; the backend is as after its start, unless it is kept as it is. */
export async function newPhone(page: Page, language: Language = 'en', { isBackendKept = false } = {}) {
  if (!isBackendKept) await page.request.post('/sandbox/reset')
  await page.goto('/')
  await page.getByText(vi.skip).click()
  if (language === 'en') {
    await page.getByRole('button', { name: vi.langs }).click()
    await page.getByRole('menuitem').click()
  }
  const texts = languages[language]

  // The arrows of some texts are drawn.
  const press = (text: string) =>
    page.getByRole('button', { name: text.replace(/^← *| *→$/g, ''), exact: true }).click()
  const sees = (text: string | RegExp) => expect(page.getByText(text).first()).toBeVisible()
  const fill = (label: string, text: string) => page.getByRole('textbox', { name: label }).fill(text)

  /** Types where the keyboard is, as soon as the screen with that title has it. */
  async function enter(digits: string, title: string) {
    await expect(page.getByRole('textbox', { name: title })).toBeFocused()
    await page.keyboard.type(digits)
  }

  return {
    page,
    texts,
    press,
    sees,
    fill,
    enter,
    async startWith(number: string) {
      await fill(texts.phoneNumber, number)
      await page.getByRole('checkbox').click()
      await press(texts.continue)
    },
    async register(number: string, name: string, mpin = '246810') {
      await this.startWith(number)
      await enter(await this.codeFor(number.replace('0', '+84')), texts.otpCodeTitle)
      await fill(texts.fullName.trim(), name)
      await press(texts.continue)
      await enter(mpin, texts.createPassword)
      await enter(mpin, texts.confirmPassword)
      await sees(texts.signUpSuccessfully)
    },
    async signIn(number: string, mpin = '123456') {
      await this.startWith(number)
      await enter(mpin, texts.signIn)
      await sees(texts.signInSuccessfully)
    },
    /** Signs in and goes on with an application that was begun elsewhere; `name` is its product's. */
    async resume(plan: object, name: string) {
      const profile = page.waitForRequest('**/user/profile')
      await this.signIn('0912345678')
      const { authorization = '' } = (await profile).headers()
      await page.request.post('/journey/start', { data: plan, headers: { authorization } })
      await page.goto('/')
      await enter('123456', texts.signIn)
      await page.getByText(name, { exact: true }).first().click()
    },
    /**
     * Begins to buy from the end of a plan's page. The bar with the price, which has such a button, too, leaves there, and
     * the page's own moves; so it does when more of the page arrives.
     */
    async buy() {
      const buttons = page.getByRole('button', { name: texts.getThisPolicy })
      let place: Awaited<ReturnType<Locator['boundingBox']>> = null
      await expect(async () => {
        await buttons.first().scrollIntoViewIfNeeded()
        const before = place
        place = await buttons.first().boundingBox()
        expect(place).toEqual(before)
        // As long as there are two, it presses neither.
        await buttons.click({ timeout: 5000 })
      }).toPass({ intervals: [200] })
    },
    /** Of fields with the same name, `place` tells which. */
    async choose(field: string, choice: string | RegExp, place = 0) {
      await page.getByRole('combobox', { name: field }).nth(place).click()
      await page.getByRole('dialog').last().getByRole('radio', { name: choice }).click()
    },
    /** The twelfth of a month of that year. */
    async chooseYear(field: string, year: string, place = 0) {
      await page.getByRole('combobox', { name: field }).nth(place).click()
      const calendar = page.getByRole('dialog').last()
      await calendar.getByRole('button', { name: /^\d{4}$/ }).click()
      while (!(await calendar.getByText(year).isVisible())) await calendar.getByRole('button').first().click()
      await calendar.getByText(year).click()
      await calendar.getByText('12', { exact: true }).click()
      await press(texts.OK)
    },
    /** Whoever hears the screen or uses keys alone finds everything on it. Contrast is as it was drawn. */
    async suitsEverybody() {
      await page.addScriptTag({ path: 'node_modules/axe-core/axe.min.js' })
      const faults = () =>
        page.evaluate(`axe
          .run({ rules: { 'color-contrast': { enabled: false }, 'label-content-name-mismatch': { enabled: true } } })
          .then(({ violations }) => violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => id + ': ' + html)))`)
      // Two screens are seen while one replaces the other.
      await expect.poll(faults).toEqual([])
    },
    /** Sets another mPIN for a forgotten one, and signs in with it. */
    async recoverMPin(number: string, mpin = '246810') {
      await fill(texts.phoneNumber, number)
      await press(texts.continue)
      await enter(await this.codeFor(number.replace('0', '+84')), texts.otpCodeTitle)
      await enter(mpin, texts.createPassword)
      await enter(mpin, texts.confirmPassword)
      await press(texts.backToSignIn)
      await this.signIn(number, mpin)
    },
    /** The code that went last to a number or an address, as soon as there is one. */
    async codeFor(receiver: string): Promise<string> {
      let code = ''
      await expect(async () => {
        const codes = await (await page.request.get('/sandbox/codes')).json()
        code = codes[receiver]
        expect(code).toBeTruthy()
      }).toPass({ timeout: 10_000 })
      return code
    },
    /** Lets the app lie in front for a while. */
    async rest(minutes: number) {
      await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + minutes * 60_000)
    },
    /** Leaves the app for a while, as for another app. */
    async beAway(minutes: number) {
      const show = (state: 'visible' | 'hidden') =>
        page.evaluate((visibility) => {
          Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true })
          document.dispatchEvent(new Event('visibilitychange'))
        }, state)
      await show('hidden')
      await this.rest(minutes)
      await show('visible')
    },
    /** Closes the app, and opens it again after a while. */
    async restartAfter(minutes: number) {
      const now = await page.evaluate(() => Date.now())
      await page.goto('about:blank')
      await page.clock.setSystemTime(now + minutes * 60_000)
      await page.goto('/')
    },
  }
}
