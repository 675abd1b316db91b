/*
 * Lets a friend register by an invitation, then turns the same page into the inviter's phone.
 */
import { newPhone, test } from './phone'

const MINH_ANH = 'TAV000001001'

test('a friend who comes by an invitation is one more in the list', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await page.goto(`/store?referralCode=${MINH_ANH}`)
  await page.getByRole('button', { name: 'Install' }).click()
  await phone.register('0866123123', 'Nguyễn Văn An')

  // The friend's session has to go before the inviter signs in, while the backend is kept for the
  // new registration.
  await page.evaluate(() => localStorage.clear())
  const inviter = await newPhone(page, 'en', { isBackendKept: true })
  await page.goto('/app/mgm')
  await inviter.signIn('0912345678')
  await phone.sees(texts.myInvitations.replace('{n}', '4'))
  await phone.sees('Nguyễn Văn An')
})
