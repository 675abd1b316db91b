/*
 * Checks what reaches a customer from outside the app's own screens: messages and calls. The
 * sandbox plays the other side, either by requests that send and tap a message or by a
 * consultant's page in a second tab. Launch options apply to the whole file, as the browser takes
 * its flags only at its start.
 */
import { expect, type Page } from '@playwright/test'

import { newPhone, test } from './phone'

// Nobody asks for the microphone, which hums.
const args = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream']
const executablePath = process.env.CHROMIUM ?? '/usr/bin/chromium'
test.use({ launchOptions: { executablePath, args } })

const MINH_ANH = '0912345678'
const KHANH_LINH = '0933445566'

/**
 * The message is spread last, so one with a `phone` of its own would go to that number instead.
 */
const send = (page: Page, message: object) =>
  page.request.post('/sandbox/messages', { data: { phone: MINH_ANH, ...message } })

test('a tapped message opens, leads on and back, and counts as read', async ({ page }) => {
  const phone = await newPhone(page)
  await phone.signIn(MINH_ANH)
  await send(page, { kind: 'news', nt: 'Some news' })
  // The id is set here because the tap below has to name the same message.
  await send(page, { id: 'paid', nt: 'Your claim is paid', link: 'tavaro24://app/detail-noti/paid' })
  const tab = page.getByRole('tab', { name: phone.texts.notificationMenu })
  await expect(tab).toContainText('2')

  await page.request.post('/sandbox/messages/tap', { data: { id: 'paid' } })
  await phone.sees('Your claim is paid')
  await page.frameLocator('iframe').getByRole('link').click()
  // The linked page comes in a further frame, so the last one is looked at, and going back returns
  // to the message.
  await expect(page.frameLocator('iframe').last().getByText('How a claim is checked')).toBeVisible()
  await phone.press(phone.texts.back)
  await phone.sees('Your claim is paid')
  await phone.press(phone.texts.back)

  // Of two unread messages the tapped one counts as read, which leaves 1. Opening the list alone
  // does not change that.
  await expect(tab).toContainText('1')
  await tab.click()
  await expect(page.getByRole('tab', { name: 'Unread (1)' })).toBeVisible()
  await phone.press(phone.texts.makeAllRead)
  await expect(page.getByRole('tab', { name: 'Unread', exact: true })).toBeVisible()
})

test('a customer talks to a consultant', async ({ page, context }) => {
  await context.grantPermissions(['microphone'])
  const phone = await newPhone(page)
  const consultant = await context.newPage()
  await consultant.goto('/sandbox/consultant')
  // The consultant has to be waiting before the customer calls, or nobody could answer.
  await expect(consultant.getByText('Waiting for a call')).toBeVisible()

  await phone.signIn(KHANH_LINH)
  await page.getByText('Life & Illness', { exact: true }).first().click()
  async function call() {
    await page.getByRole('button', { name: phone.texts.consultNow }).last().click()
    await consultant.getByRole('button', { name: 'Answer' }).click()
    // A clock at one second shows that the call runs, not merely that it was answered.
    await phone.sees('00:01')
  }
  await call()
  await phone.press(phone.texts.mute)
  await phone.sees(phone.texts.micOff)
  await phone.press(phone.texts.decline)
  await expect(consultant.getByText('The call has ended')).toBeVisible()
  await phone.press(phone.texts.back)

  await call()
  // The notice of the first call has to be gone, or the last check would pass on it.
  await expect(consultant.getByText('The call has ended')).toBeHidden()
  // Leaving the page without hanging up has to end the call for the consultant, too.
  await page.goto('about:blank')
  await expect(consultant.getByText('The call has ended')).toBeVisible()
})
