/*
 * Checks the figures and price lines told of a policy without drawing them. A test builds a
 * situation from a product id, answers and perhaps a quoted plan, publishes the settings or rider
 * offers that steer the result, and compares the texts. Language and general settings are set
 * before each test; rider offers are published by the tests that need them.
 */
import { GeneralInformationSelectors, OfflineSettingService, type ProductConfiguration } from '@/backend'
import type { GeneralSettingProperty } from '@/core/generalSetting'
import { I18n } from '@/i18n'
import type { PlanDetail } from '@/plan'

import { breakdownOf } from './breakdown'
import { figuresOf } from './figures'
import type { Situation } from './situation'
import { vehiclePrice } from './vehicle'

const text = (en: string) => ({ en, vi: en })
/**
 * The label 'Sum' that the test of an investment expects comes from this dict.
 */
const configuration: ProductConfiguration = {
  productId: 'A',
  dict: { premium: text('Premium'), sum: text('Sum') },
}

/**
 * An id missing from the answers reads as undefined, like a question not yet answered. What is in
 * more is spread last and so replaces the defaults, the configuration among them.
 */
function situation(
  productId: string,
  answers: Record<string, unknown>,
  plan?: PlanDetail,
  more: Partial<Situation> = {},
): Situation {
  const journey = {
    processId: '1',
    applicationStage: 'REVIEW',
    currentStage: '',
    carrierProductId: productId,
  }
  return { journey, plan, configuration, get: (id) => answers[id], hasCodes: false, ...more }
}
/**
 * Publishes which products each setting holds for, as the JSON text that a remote setting carries
 * in _value.
 */
const publish = (lists: Partial<Record<GeneralSettingProperty, string[]>>) =>
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(lists) } })
const told = (one: Situation) => figuresOf(one).map(({ label, value }) => `${label}: ${value}`)

beforeEach(() => {
  I18n.setLanguage('en')
  publish({})
})

test('a group that travels reads for how many and how long it is', () => {
  publish({ productShowInforCardTrip: ['T'] })
  // From the 1st to the 8th at the same hour is seven days apart, yet 8 days are expected, as the
  // first and the last day both count.
  const trip = { travelDepartureDate: '2040-05-01T07:00:00', travelArrivalDate: '2040-05-08T07:00:00' }
  const answers = { ...trip, travelType: '2', numberOfInsuredMember: '4', sumInsured: 100, premium: 50 }
  const ofTrip = situation('T', answers, undefined, {
    configuration: { ...configuration, descInsuredPeriod: text('(of your trip)') },
  })
  expect(told(ofTrip)).toEqual([
    'Sum insured/Person: 100 đ',
    'Insurer: --',
    'Insured Period: 8 days',
    'Premium\nfor 4 Person: 50 đ',
  ])
})

test('the period of an investment is told once, by its quote', () => {
  publish({ productShowCardInvestInformation: ['A'], listProductResponseInsuredPeriodUnitYear: ['A'] })
  // The answer says 3 and the quote 20. The filter keeps all lines on the period, so a second one
  // from the answer would fail the test.
  const figures = told(situation('A', { insuredPeriod: '3' }, { InsuredPeriod: '20' }))
  expect(figures.filter((figure) => figure.startsWith('Insured Period'))).toEqual([
    'Insured Period: 20 years',
  ])
})

// A product on the list counts in years, with a singular for 1, and others in months. In the third
// row the journey's product is still 'A': it is the productId of the configuration that turns 1
// into 12 months.
test.each([
  [{ listProductResponseInsuredPeriodUnitYear: ['A'] }, configuration, '1', '1 year'],
  [{ listProductResponseInsuredPeriodUnitYear: ['A'] }, configuration, '2', '2 years'],
  [{}, { productId: 'XE_PD' }, '1', '12 months'],
  [{}, configuration, '12', '12 months'],
])('%j: a period of %s %s is %s', (lists, own, insuredPeriod, words) => {
  publish(lists)
  expect(told(situation('A', { insuredPeriod }, undefined, { configuration: own }))).toContain(
    `Insured Period: ${words}`,
  )
})

test('a loan tells its months by a code', () => {
  publish({ productShowBillingProtectionInformation: ['A'] })
  // The answer 8 is the Id of an entry that reads 10 Months, so telling it as a number would give
  // 8 months.
  jest
    .spyOn(GeneralInformationSelectors, 'insuredPeriodBillingProtectionSelector')
    .mockReturnValue([{ Id: '8', Description: '10 Months', VN_Description: '' }])
  expect(told(situation('A', { insuredPeriod: '8' }))).toContain('Insured Period: 10 months')
})

test('a company reads for how many people it pays', () => {
  publish({ productsShowEmployeeNo: ['A'] })
  const { journey, ...more } = situation('A', {})
  // The number of employees is part of the journey and not of the answers, so it is added there.
  expect(told({ ...more, journey: { ...journey, numberOfEmployees: 1200 } })).toContain(
    'Number of Employees: 1,200',
  )
})

test('the amounts of an investment come from its quote alone', () => {
  // The answers 1 and 2 must not show up anywhere. The premium is told as the full 10,000,000,
  // with nothing taken off for DiscountPercent.
  const plan = { AnnualPremium: 10_000_000, SumAssured: 500_000_000, DiscountPercent: 0.1 }
  expect(told(situation('A', { sumInsured: 1, premium: 2 }, plan))).toEqual([
    'Insurer: --',
    'Premium: 10,000,000 đ',
    'Sum: 500,000,000 đ',
  ])
})

test('the premium of a car is told with its riders, by seats and years', () => {
  const offers = [{ riderId: '6', premium: 10_000 }]
  OfflineSettingService.setRemoteConfig({ riderBenefitMappingJson: { _value: JSON.stringify(offers) } })
  const plan = { Premium: 500_000, PlanBenefits: [{ BenefitCode: 'A' }] }
  const lines = (riders: string, quoted?: PlanDetail) =>
    breakdownOf(situation('XE', { riders, duration: '2', mrcNumberOfSeats: '5' }, quoted))
  // For two years the car costs 500,000 x 2 = 1,000,000, and the rider 10,000 x 5 seats x 2 years
  // = 100,000.
  expect(lines('6', plan)).toMatchObject([
    { value: '1,000,000 đ' },
    { heading: 'Riders (1 item)' },
    { value: '100,000 đ', note: 'for 5 seats' },
  ])
  // The answer '0' names no rider, so the main line is left alone. Without a quote there is no
  // line at all.
  expect(lines('0', plan)).toHaveLength(1)
  expect(lines('6')).toEqual([])
})

test.each([
  ['10014', '20,000 đ'],
  // Priced by the quote, as on the page that asks how to pay.
  ['10016', '24,000 đ'],
])('each part of the motorbike cover %s counts its years', (productId, value) => {
  const offers = [{ riderId: '19', premium: 10_000 }]
  OfflineSettingService.setRemoteConfig({ riderBenefitMappingJson: { _value: JSON.stringify(offers) } })
  // The main part is 66,000 x 2 = 132,000 for both products. The rider of 10014 goes by its offer,
  // 10,000 x 2 = 20,000, and that of 10016 by the quote, 12,000 x 2 = 24,000.
  const Premiums = { 'Main Policy': 66_000, 'Safe seat Insurance': 12_000 }
  const plan = { Premium: 66_000, Premiums, PlanBenefits: [{ BenefitCode: 'A' }] }
  const lines = breakdownOf(situation(productId, { riders: '19', duration: '2' }, plan))
  expect(lines).toMatchObject([{ value: '132,000 đ' }, { heading: 'Riders (1 item)' }, { value }])
})

test('riders alone are no total of a vehicle whose premium isn’t known', () => {
  const offers = [{ riderId: '19', premium: 10_000 }]
  OfflineSettingService.setRemoteConfig({ riderBenefitMappingJson: { _value: JSON.stringify(offers) } })
  const cover = { productId: '10014' }
  // The rider has a price of 10,000, but a total of that alone would pass for the price of the
  // whole cover.
  expect(vehiclePrice(undefined, ['19'], cover).total).toBeUndefined()
  // A premium may come as text with separators: '66,000' is read as 66,000, and the rider's 10,000
  // brings it to 76,000.
  expect(vehiclePrice('66,000', ['19'], cover).total).toBe(76_000)
})
