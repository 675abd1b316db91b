/*
 * Goes through what can be done with policies and begun applications: reading, mailing,
 * downloading, turning cards in the wallet, discarding. Each journey signs in with another number,
 * whose data in the sandbox the expected counts and names depend on. Files are checked by their
 * suggested names, and the wallet is moved by real touch events.
 */
import { expect, type Locator, type Route } from '@playwright/test'

import { newPhone, test } from './phone'

test('a policy is read, mailed, downloaded and kept', async ({ page }) => {
  const { texts, press, sees, ...phone } = await newPhone(page)
  await phone.signIn('0987654321')
  // Whoever has policies to renew is told of the lottery first.
  await press(texts.close)
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).click()
  await tab(texts.policyMenu)
  await sees('39 days')
  await tab(texts.expired)
  await sees(texts.buyNew)
  await tab(texts.active)

  await page.getByRole('button', { name: /Compulsory Motorbike Liability/ }).click()
  await sees('29B1-45678')
  await press(texts.seePolicyDetail)
  await expect(page.getByRole('img', { name: /BMI-\d+/ })).toBeVisible()
  await press(texts.close)
  await press(texts.emailPolicyDetail)
  await sees(texts.sendingEmail)
  // The download may start as soon as the button is pressed, so the wait is set up first.
  const download = page.waitForEvent('download')
  await press(texts.downloadPolicyDetail)
  expect((await download).suggestedFilename()).toMatch(/^policy-\d+\.pdf$/)

  await press(texts.cancelPolicy)
  await press(texts.cancelAnywayPolicy)
  await press(texts.backToPolicyDetailCancellation)
  // The cancellation was opened but not carried through, so the policy's page must be there as
  // before.
  await sees('29B1-45678')
})

/** Pushes it upwards with a finger. */
async function pushUp(place: Locator) {
  // Positions are parts of the element's height: at y 100 and height 200, the finger goes down at
  // 100 + 200 × 0.8 = 260 and ends at 100 + 200 × 0.3 = 160, in the middle of the width.
  const { x, y, width, height } = await place.evaluate((element) => element.getBoundingClientRect())
  // Playwright's own touchscreen can tap but not drag, so the events go through the DevTools
  // protocol, which needs a Chromium browser.
  const finger = await place.page().context().newCDPSession(place.page())
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', up?: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: up === undefined ? [] : [{ x: x + width / 2, y: y + height * (0.8 - up) }],
    })
  await touch('touchStart', 0)
  // Several small steps, so that the app sees a movement and not a single jump. The end of a touch
  // carries no points.
  for (const up of [0.1, 0.2, 0.3, 0.4, 0.5]) await touch('touchMove', up)
  await touch('touchEnd')
}

test('a card of the wallet is turned, saved and followed to its policy', async ({ page }) => {
  const { texts, press, sees, ...phone } = await newPhone(page, 'vi')
  await phone.signIn('0912345678')
  await press(texts.walletJourney1Title)
  await press(texts.continue)
  await press(texts.continue)
  await press(texts.exploreNowWishlist)
  await sees(`4 ${texts.eCardsAreActive}`)

  const front = page.getByRole('button', { name: texts.policyHolderECard })
  // The first card belongs to somebody else. Without this check, the loop below could succeed with
  // no card having moved.
  await expect(front).not.toContainText('Phan Hoàng Nam')
  // The next card can be pushed once it has come to rest.
  await expect(async () => {
    await pushUp(front)
    await expect(front).toContainText('Phan Hoàng Nam', { timeout: 1000 })
  }).toPass()

  await press(texts.listView)
  await page.getByRole('button', { name: /Phan Hoàng Nam/ }).click()
  const card = page.getByRole('dialog').getByRole('button', { name: texts.policyHolderECard })
  await card.first().click()
  await sees(texts.insuranceAgent)
  const download = page.waitForEvent('download')
  await press(texts.saveImage)
  expect((await download).suggestedFilename()).toMatch(/\.png$/)
  await press(texts.policyDetail.trim())
  await sees(texts.viewECard)
  await press(texts.viewECard)
  await sees(texts.insuranceECardDetail)
})

test('an application that is discarded is gone from the list, and from the home screen', async ({ page }) => {
  const { texts, press, sees, ...phone } = await newPhone(page)
  await phone.signIn('0399001122')
  await press(texts.maybeLater)
  const begun = page.getByRole('progressbar')
  // Two applications are begun, and the home screen and the list must agree on that number before
  // and after.
  await expect(begun).toHaveCount(2)
  await page.getByRole('tab', { name: texts.policyMenu }).click()
  await page.getByRole('tab', { name: texts.pending }).click()
  const applications = page.getByRole('button', { name: texts.discardProposal })
  await expect(applications).toHaveCount(2)
  const discard = async () => {
    await applications.first().click()
    await page.getByRole('dialog').getByRole('button', { name: texts.discardProposal }).click()
  }
  // Whoever hears nothing presses once more, and means the same one.
  const loseAnswer = async (route: Route) => {
    // The request does reach the backend, which acts on it, and then the app gets a network
    // failure instead of the answer. Aborting alone would test a request that never arrived.
    await route.fetch()
    await route.abort()
  }
  // Works for one request, so the second try gets its answer.
  await page.route('**/journey/cancel', loseAnswer, { times: 1 })
  await discard()
  await sees(texts.sorrySomethingWrong)
  // The app has heard of no success, so it keeps showing both, although the backend has already
  // dealt with the first.
  await expect(applications).toHaveCount(2)
  await discard()
  // Discarding the same application twice must remove one, not two, and must not end in an error.
  await expect(applications).toHaveCount(1)
  await page.getByRole('tab', { name: texts.homeMenu }).click()
  await expect(begun).toHaveCount(1)
  await page.getByRole('tab', { name: texts.policyMenu }).click()
  await page.getByRole('tab', { name: texts.pending }).click()
  // The application that is left can still be gone on with.
  await press(texts.continue)
  await sees(texts.next)
})
