/*
 * Takes a car through its appraisal: details by hand, five photos, a failed upload, and a new
 * premium from the insurer. The test plays the insurer as well, on a second page of the same
 * context, and steers the backend by requests to the sandbox. The order matters, since the failure
 * has to be arranged after the last photo is taken and before the photos are sent.
 */
import { expect } from '@playwright/test'

import { newPhone, photo, pressAgain, test } from './phone'

/**
 * The year is counted back from today, so the car stays three years old whenever the test runs.
 */
const car = {
  planId: 'XE_PD_1',
  productId: 'XE_PD',
  make: 'AUDI',
  model: 'E-TRON GT',
  manufactureYear: String(new Date().getFullYear() - 3),
  numberOfSeats: '5',
  estimatedValue: 900_000_000,
  purposeOfUsingVehicle: 1,
  pickupOrMinivan: 'OTHERS',
  engineType: 'GASOLINE',
}

test('a car is appraised by five photos, of which only the lost one is sent again, and its premium changes', async ({
  page,
}) => {
  const { texts, ...phone } = await newPhone(page)
  page.on('filechooser', (chooser) => chooser.setFiles(photo))
  // Counts the uploads the backend has received, refused ones included.
  const photosSent = async () => {
    const requests: { path: string }[] = await (await page.request.get('/sandbox/requests')).json()
    return requests.filter(({ path }) => path === '/journey/upload').length
  }

  // Leaves the app alone until it wants the password again, then finds the way back to the photos.
  // The wait for photographed comes first, so that the last photo is taken before the pause.
  async function comeBackLater() {
    await expect(page.getByText(texts.photographed)).toBeVisible()
    await phone.rest(16)
    await page.mouse.click(200, 300)
    await phone.enter('123456', texts.signIn)
    await page.getByText('Car Damage', { exact: true }).first().click()
    await phone.press('Photograph your car')
  }

  await phone.resume(car, 'Car Damage')
  await phone.press('Enter by hand')
  await phone.fill('Plate number', '51A12345')
  await phone.fill('Chassis number', 'WAUZZZFW1')
  await phone.press(texts.continue)

  await phone.press('Photograph your car')
  const pages = page.getByRole('dialog')
  const goOn = pages.getByRole('button', { name: texts.continue })
  // Its second page slides in first.
  await pressAgain(goOn, () =>
    expect(pages.getByText(texts.thePhotoMustFullyShow)).toBeVisible({ timeout: 1000 }),
  )
  for (const corner of [1, 2, 3, 4, 5]) {
    await phone.press(texts.takePhoto)
    // After the pause the loop goes on with the fourth corner, which works only if the first three
    // photos were kept.
    if (corner === 3) await comeBackLater()
    if (corner < 5) await phone.press(texts.taketheNextCorner)
  }
  await page.request.post('/sandbox/answers', { data: { path: '/journey/upload', status: 400 } })
  await goOn.click()
  await phone.sees(/An error occurred while uploading photo \d\. /)
  await pressAgain(goOn, () => expect(pages).toBeHidden({ timeout: 1000 }))
  // Five uploads in the first round, one of them refused, and one more for the lost photo. Sending
  // all of them again would make ten.
  expect(await photosSent()).toBe(6)

  await phone.press(texts.continue)
  await pages.getByRole('button', { name: texts.continue }).click()
  await phone.sees(texts.insurerIsVeryfing.trim())

  const insurer = await page.context().newPage()
  await insurer.goto('/sandbox')
  // The plate typed as 51A12345 is shown with a hyphen, which tells this car's form from others.
  const form = insurer.locator('form', { hasText: '51A-12345' })
  await form.getByRole('button', { name: 'premium', exact: true }).click()
  await page.goto('/')
  await phone.enter('123456', texts.signIn)
  await page.getByText('Car Damage', { exact: true }).first().click()
  await phone.press(texts.checkNewPremium)
  await phone.press(texts.agreeAndContinue)
  await phone.sees('Is everything right?')
  await phone.sees('810,000,000 đ')
})
