/*
 * Takes a family of two adults and a child from a begun trip application to the list of insured
 * people, against the sandbox backend. The steps build on one another: two members besides the
 * buyer are told of first, then one is added and one taken off, then the trip is lengthened, and
 * the last checks read the outcome of it all.
 */
import { expect } from '@playwright/test'

import { newPhone, test } from './phone'

/**
 * Date carries months past December over into the next year: in December, 11 + 2 gives February,
 * and the text below ends in '-02'. The fixed 10th keeps a short month from spilling into the one
 * after it.
 */
const monthAfterNext = new Date(new Date().getFullYear(), new Date().getMonth() + 2, 10)
const month = [monthAfterNext.getFullYear(), String(monthAfterNext.getMonth() + 1).padStart(2, '0')].join('-')

const TRIP = {
  planId: 'travel-easy_1',
  productId: 'travel-easy',
  travelType: '3',
  returnOrOneWay: '1',
  numberOfAdults: '2',
  numberOfChildren: '1',
  destinationCountries: '105',
  departureDate: `${month}-10T07:00:00`,
  arrivalDate: `${month}-15T07:00:00`,
}

test('a family goes to Japan, and stays two days longer', async ({ page }) => {
  const { texts, ...phone } = await newPhone(page)
  await phone.resume(TRIP, 'Travel Easy')
  await phone.fill('Passport number', 'B1234567')
  await page.getByText(texts.completedProfile).click()

  const sheet = page.getByRole('dialog', { name: texts.insuredPersonInformation })
  async function tell(relation: string, name: string, birth: string, passport: string) {
    await phone.choose('Relationship to you', relation)
    await sheet.getByRole('textbox', { name: 'Full name' }).fill(name)
    await phone.chooseYear('Date of birth', birth)
    await sheet.getByRole('textbox', { name: 'Passport number' }).fill(passport)
  }
  await page.getByRole('button', { name: 'Member #01' }).first().click()
  await tell('My spouse', 'lý thu trang', '1986', 'C7654321')
  await sheet.getByRole('button', { name: 'Child(ren) 1' }).click()
  await tell('My child', 'trần minh', '2016', 'C7654322')
  await sheet.getByRole('button', { name: texts.backVi }).click()

  await phone.press(texts.addedMembersTravel)
  await page.getByRole('button', { name: texts.addAnChild }).click()
  // The added child has nothing filled in yet, so three of four are complete. Taking off Member
  // #02 brings the count back to 3/3.
  await phone.sees('3 / 4')
  await phone.press(texts.removeMembers)
  await page.getByRole('checkbox', { name: 'Member #02' }).click()
  await phone.press(texts.removeMember)
  await page.getByRole('dialog').getByRole('button', { name: texts.removeMember }).click()
  await phone.press(texts.finishedTravel)
  await phone.sees('3/3')

  await phone.press(texts.editTrip)
  await page.getByRole('combobox', { name: texts.arrivalEndDate }).click()
  // The calendar lies above the trip's own sheet, hence the last dialog. From the 10th to the
  // 17th, both days counted, makes the 8 days expected below.
  await page.getByRole('dialog').last().getByText('17', { exact: true }).click()
  await page.getByRole('dialog').last().getByRole('button', { name: texts.submitUpdate }).click()
  await phone.sees('8 days')
  await page
    .getByRole('dialog', { name: texts.internationalTravel })
    .getByRole('button', { name: texts.updateVi })
    .click()
  await phone.press(texts.continue)

  await phone.sees(texts.baseOnYourTravelInformation)
  await phone.press(texts.okIAgree)
  await phone.sees(texts.childrenGroup)
  await expect(page.getByText('C7654322')).toBeVisible()
})
