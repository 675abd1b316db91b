/*
 * Checks how a user gets about in the app: first launch, links from outside, the way back, a
 * second tab, a lost connection, small windows and the keyboard. Most journeys start with
 * newPhone, which resets the backend and passes the introduction; the first does this by hand,
 * since the introduction is what it looks at.
 */
import { expect } from '@playwright/test'

import { vi } from '../src/i18n/vi'
import { newPhone, pressAgain, test } from './phone'

test('the first launch shows what the app is for, and only the first', async ({ page }) => {
  await page.request.post('/sandbox/reset')
  await page.goto('/')
  // The texts come straight from vi, because the app starts in Vietnamese and nothing here
  // switches it.
  const next = page.getByRole('button', { name: vi.next })
  await next.click()
  await expect(page.getByRole('heading', { name: vi.titleOnboardingSecond })).toBeInViewport({ ratio: 1 })
  await next.click()
  await expect(page.getByRole('heading', { name: vi.titleOnboardingThird })).toBeInViewport({ ratio: 1 })
  const signIn = page.getByRole('textbox', { name: vi.phoneNumber })
  // The button may drop a press that follows the last one too soon, so it is pressed until the
  // sign-in field shows.
  await pressAgain(page.getByRole('button', { name: vi.getStarted }), () =>
    expect(signIn).toBeVisible({ timeout: 1000 }),
  )

  await page.reload()
  await expect(signIn).toBeVisible()
})

test('a link to the notifications waits for the sign-in', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  // The address is asked for before anybody is signed in. The app goes to the start page, and has
  // to remember the link until the sign-in is done.
  await page.goto('/app/main/noti')
  await expect(page).toHaveURL('/')
  await phone.signIn('0912345678')
  const notifications = page.getByRole('tab', { name: texts.notificationMenu })
  await expect(notifications).toHaveAttribute('aria-selected', 'true')
})

test('a guest opens the link to a plan, and goes back from it to the home screen', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await page.goto('/app/guest/sub-categories/12/products/PVI-FH/plans/PVI-FH_2')
  await phone.sees('Gold Plan')
  // Waits for no more than the change of address, as going back within the app need not load a
  // document; the check after it waits for the home screen.
  await page.goBack({ waitUntil: 'commit' })
  await phone.sees(texts.popularProducts)
})

test('two tabs of a browser have the same user', async ({ page, context }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  const other = await context.newPage()
  const forget = other.getByRole('button', { name: 'Login with another account' })
  // What one tab has learned reaches the other after a moment.
  await expect(async () => {
    // Loading the page again makes the second tab read what the browser has stored, until it knows
    // the user who signed in on the first.
    await other.goto('/')
    await expect(forget).toBeVisible({ timeout: 1000 })
  }).toPass()
  await forget.click()
  await expect(page.getByRole('textbox', { name: texts.phoneNumber })).toHaveValue('')
})

test('whoever presses what the line can’t bring is told, and may press again', async ({ page }) => {
  const errors: Error[] = []
  // Listens before the app is loaded, so that errors from the very start count too.
  page.on('pageerror', (error) => errors.push(error))
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0377889900')
  // Set after the sign-in, since the screens before need their scripts. From here on, scripts the
  // payment screen still has to load fail, until the route is taken away again.
  await page.route('**/*.js', (route) => route.abort())
  await page.getByText('80%').click()
  await phone.sees(texts.sorrySomethingWrong)
  await page.unroute('**/*.js')
  await page.getByText('80%').click()
  await phone.sees(texts.paymentSummary)
  // The failed load must have been dealt with by the app, not merely followed by a message: an
  // uncaught error would be in this list.
  expect(errors).toEqual([])
})

test('the app fits a window that has become narrower', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  // The window shrinks after the app has been laid out, so the layout has to follow. A ratio of 1
  // asks for the whole element to be in sight, not just a part.
  await page.setViewportSize({ width: 260, height: 560 })
  await expect(page.getByRole('textbox', { name: texts.phoneNumber })).toBeInViewport({ ratio: 1 })
  await phone.press(texts.continueAsGuest)
  await expect(page.getByRole('button', { name: 'Travel', exact: true })).toBeInViewport({ ratio: 1 })
})

test('whoever hears the app is told of each screen, and comes back to what they pressed', async ({
  page,
}) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.signIn('0912345678')
  // Enter is pressed on the element itself, as by keyboard. The title and the focused heading tell
  // of the new screen, and going back must return the focus to the policy's button.
  await page.getByRole('tab', { name: texts.policyMenu }).press('Enter')
  await expect(page).toHaveTitle(/^Policies/)
  const policy = page.getByRole('button', { name: /Personal Health Care/ })
  await policy.press('Enter')
  await expect(page).toHaveTitle(/^Personal Health Care/)
  await expect(page.getByRole('heading', { name: 'Personal Health Care', level: 1 })).toBeFocused()
  await page.getByRole('button', { name: texts.back }).press('Enter')
  await expect(policy).toBeFocused()
})

test('a card beyond the edge of the screen comes into sight for the keyboard', async ({ page }) => {
  const phone = await newPhone(page)
  await phone.signIn('0933445566')
  const cards = page.getByRole('button', { name: 'Insured person:' })
  await cards.first().focus()
  await page.keyboard.press('Tab')
  await expect(cards.nth(1)).toBeFocused()
  // A tenth of the card may be cut off, but focus alone is not enough: the list must have
  // scrolled.
  await expect(cards.nth(1)).toBeInViewport({ ratio: 0.9 })
})
