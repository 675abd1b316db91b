/*
 * Tests the pre-quote forms through the real store, with the gateway's answers replaced. Most
 * tests open a form with `ask`, fill it in by the names a user sees, send it, and then look at the
 * request, the messages or the kept answers. The last ones call the form table directly. Store and
 * answers are shared by all tests, so the steps before each test have to undo what the former one
 * left behind.
 */
import { act, fireEvent, screen } from '@testing-library/react'

import { answerIn, beginTelling, forgetVisit, noAnswers, toldIn, type AnswersName } from '@/answers'
import { OfflineSettingService } from '@/backend'
import { answerRequests } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { AuthenticationActions } from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { PlanSelectors } from '@/plan'

import type { Place } from './form'
import { Questions } from './Questions'
import { formsOf, preQuoteForms } from './table'

/**
 * One product with one plan is enough for `quote` to see prices; what is in it is not looked at.
 */
const groups = [{ CarrierProductName: 'Any', PackageOptions: [{ CarrierPlanId: '1', Premium: 5 }] }]
const seats = [{ type: 'OTHERS', seatLimit: 7 }]
/**
 * The settings that the forms read: seat limits and purpose numbers for cars, the products that
 * ask about family members, and the one country a trip can name.
 */
const published = {
  generalSetting: {
    seatLimitRules: [{ productID: 'XE', rules: [{ purpose: 'K', purposeNumber: 1, typesOfCar: seats }] }],
    productNeedToValidateMembers: ['10007', 'SEP'],
  },
  destinationsJson: [{ id: '12', nameEn: 'Australia', nameVi: 'Úc' }],
}

beforeAll(() => void RootStore.dispatch(AuthenticationActions.setUserApp('gateway token')))
// `forgetVisit` drops the answers of the former test; without it, the defaults expected below
// could be replaced by what was told earlier.
beforeEach(() => {
  I18n.setLanguage('en')
  hideToast()
  forgetVisit()
  jest
    .spyOn(PlanSelectors, 'rawPlansSelector')
    .mockReturnValue([{ planId: '1', productId: 'P', subCategoryId: '25', categoryId: '7' }])
  // Each setting is wrapped as JSON text under `_value`, the shape in which this test hands over
  // the remote configuration.
  OfflineSettingService.setRemoteConfig(
    Object.fromEntries(
      Object.entries(published).map(([key, value]) => [key, { _value: JSON.stringify(value) }]),
    ),
  )
})

/**
 * Renders the questions of one form for sub-category '25', unless the place says otherwise, and
 * returns the spy that tells whether the form was finished.
 */
function ask(name: AnswersName, place: Partial<Place> = {}) {
  const onDone = jest.fn()
  renderInApp(
    <Questions form={preQuoteForms[name]} place={{ subCategoryId: '25', ...place }} onDone={onDone} />,
  )
  return onDone
}
const choose = (name: string) => fireEvent.click(screen.getByRole('radio', { name }))
const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name })
const type = (name: string, value: string) => fireEvent.change(field(name), { target: { value } })
/**
 * Focus comes before blur, as when a user visits the field; messages and tidying that wait for
 * leaving are set off by this.
 */
function leave(name: string) {
  fireEvent.focus(field(name))
  fireEvent.blur(field(name))
}
/**
 * Looks the button up anew at each call, so `disabled` is that of the latest rendering.
 */
const submit = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Submit' })
/**
 * The asynchronous `act` lets the answer of the request settle before the test goes on.
 */
const send = () => act(async () => void fireEvent.click(submit()))

test('a car is priced by what is answered, and the answers are kept once there are prices', async () => {
  const requests = answerRequests({ loadProductList: { body: groups } })
  const onDone = ask('carLiability')
  choose('Others')
  type('Number of seats on the MRC', '8')
  expect(screen.getByText('Maximum 7 seats.')).toBeTruthy()
  expect(submit().disabled).toBe(true)
  type('Number of seats on the MRC', '7')
  await send()
  // Category '7' comes from the mocked plan of sub-category '25', and purpose 1 is the
  // `purposeNumber` published for 'K'.
  expect(requests[0]?.body).toEqual({
    productId: '',
    ProductCategory: '7',
    ProductSubCategory: '25',
    PurposeOfUsage: 1,
    SeatingCapacity: 7,
    BuyingMiniVanPickupVan: 'N',
  })
  expect(onDone).toHaveBeenCalled()
  expect(toldIn('25').carLiability).toEqual({
    purposeOfUsingVehicle: 'K',
    pickupOrMinivan: 'OTHERS',
    seats: 7,
  })
})

test.each([401, 404, 503])(
  'a gateway that answers %i leaves the form open and the former answers',
  async (status) => {
    answerRequests({ loadGroupProductList: { status } })
    // 20 is told beforehand so that the last line can show that the failed 30 did not replace it.
    beginTelling('25')({ employees: { numberEmployee: 20 } })
    const onDone = ask('employees')
    type('Number of Employee', '30')
    await send()
    expect(onDone).not.toHaveBeenCalled()
    expect(getToast()).toBeDefined()
    expect(screen.queryByText('Invalid number')).toBeNull()
    expect(answerIn('25', 'employees').numberEmployee).toBe(20)
  },
)

test.each([{ body: [] }, { status: 422 }])(
  'answers for which there is no plan (%j) are called wrong and not kept',
  async (answer) => {
    // `quote` blames a field only when `load` returns without groups, as an error thrown there
    // ends in `showRefusal`. So a 422 has to come out of `load` like an empty list.
    answerRequests({ loadGroupProductList: answer })
    const onDone = ask('employees')
    type('Number of Employee', '50000')
    // The field groups thousands with a dot while showing them.
    expect(field('Number of Employee').value).toBe('50.000')
    await send()
    expect(screen.getByText('Invalid number')).toBeTruthy()
    expect(onDone).not.toHaveBeenCalled()
    // 1 is the default, as nothing was told in this test before.
    expect(answerIn('25', 'employees').numberEmployee).toBe(1)
  },
)

test('a refused birthday holds nobody back who answers something else', async () => {
  answerRequests({ '': { body: [] } })
  ask('insuredPerson')
  choose('Female')
  await send()
  expect(screen.getByText('Invalid birthday.')).toBeTruthy()
  // Sending stays blocked after the refusal until an answer changes; choosing another gender lifts
  // it, although the birthday is the same.
  expect(submit().disabled).toBe(true)
  choose('Male')
  expect(screen.queryByText('Invalid birthday.')).toBeNull()
  expect(submit().disabled).toBe(false)
})

describe('a trip', () => {
  test('of a group is for two to ten', () => {
    ask('trip')
    choose('Group')
    const people = 'How many people that you want to cover?'
    // 50 is above the limit of ten: the message comes while typing, and leaving the field empties
    // it through `tidy`.
    type(people, '50')
    expect(screen.getByRole('alert').textContent).toContain('2 - 10 people')
    leave(people)
    expect(field(people).value).toBe('')
  })

  test('opened before any answer stands on its defaults, and a chosen type empties what depends on it', () => {
    beginTelling('25')({
      trip: { ...noAnswers.trip, travelType: '2', numberOfPeople: '4', destinationCountrys: ['12'] },
    })
    ask('trip', { isAgain: true })
    expect(screen.getByRole('radio', { name: 'Return' }).getAttribute('aria-checked')).toBe('true')
    expect(screen.getByRole('combobox', { name: 'Destination country' }).textContent).toBe('Australia')
    // Runs `fills` of the travel type: the 4 people and the country told above are both reset.
    choose('Group')
    expect(field('How many people that you want to cover?').value).toBe('')
    expect(screen.getByRole('combobox', { name: 'Destination country' }).textContent).not.toBe('Australia')
  })
})

test('a number of members is called wrong once its field was left, and counts as soon as it is right', () => {
  ask('family')
  const members = 'Number of members'
  type(members, '1')
  // The single member already blocks sending, but the message waits until the field is left.
  expect([submit().disabled, !!screen.queryByRole('alert')]).toEqual([true, false])
  leave(members)
  expect([submit().disabled, !!screen.queryByRole('alert')]).toEqual([true, true])
  // No second leaving is needed: a right number clears the message at once, and the leading zero
  // does no harm.
  type(members, '02')
  expect([submit().disabled, !!screen.queryByRole('alert')]).toEqual([false, false])
})

test('members that were sent come back, unless they were put away', () => {
  beginTelling('25')({ family: { members: '4' } })
  ask('family', { isAgain: true })
  expect(field('Number of members').value).toBe('4')
  expect(submit().disabled).toBe(false)
  // After this, `begin` starts empty even though '4' is passed to it, so putting away outweighs
  // kept answers.
  preQuoteForms.family.onCancel?.()
  expect(preQuoteForms.family.begin({ members: '4' }, { subCategoryId: '5' })).toEqual({ members: '' })
  preQuoteForms.family.read({ members: '4' })
})

test('physical damage is priced by the matrix of purpose, type and seats', () => {
  const { read } = preQuoteForms.carDamage
  const car = { pickupOrMinivan: 'OTHERS', seats: '7', make: 'KIA', model: 'K3', engineType: 'ELECTRIC' }
  expect(read({ ...car, purposeOfUsingVehicle: 'K' })).toMatchObject({ seats: 7, carTypeCode: '3.2' })
  // Only the seats differ from the car above: 12 instead of 7 moves it from code '3.2' to '29',
  // and its engine type is dropped.
  const large = read({ ...car, purposeOfUsingVehicle: 'K', seats: '12' })
  expect(large).toMatchObject({ carTypeCode: '29', engineType: undefined })
})

test('the cards of a plan are those of its product; a shop has no family', () => {
  // Both products are published as asking for members, so the empty list for 'SEP' comes from the
  // shop rule in `formsOf`.
  expect(formsOf('10007').map(({ name }) => name)).toEqual(['family'])
  expect(formsOf('SEP')).toEqual([])
})
