/*
 * Checks how the premium of a plan is picked, added up, split into lines and written. Each product
 * is told apart by its id or by a published list that holds it, so the settings have to be
 * published before a figure is worked out. The plans are plain objects that share one set of
 * figures, and only the wording around a price needs a rendered hook.
 */
import { renderHook } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { InApp } from '@/components/testing/renderInApp'
import { I18n } from '@/i18n'
import type { PlanDetail } from '@/plan'

import { employeesFor, isLowestPrice, priceLines, shownPremium } from './price'
import { usePriceTexts } from './usePriceTexts'

const publish = (setting: Record<string, string[]>) =>
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })

// Runs before each test because some of them publish lists of their own.
beforeEach(() => {
  I18n.setLanguage('en')
  publish({
    productsNeedValidateAgeOrGender: ['age'],
    productShowPDCarPropertyInformation: ['XE_PD'],
    productNeedToValidateMembers: ['10007', 'SEP'],
  })
})

/**
 * The amounts differ from field to field, so a result shows which field it was read from. Some are
 * texts with separators and some are numbers, and both have to be understood: '5,000,000.40'
 * counts as 5,000,000.
 */
const figures = {
  Premium: '900,000',
  AssetPremium: '5,000,000.40',
  PremiumPerPerson: 700,
  DiscountedPremium: 810_000,
  Premiums: {
    TotalPremium: '1,000,000',
    'Main Benefits': '950,000',
    CI: 40_000,
    'Outpatient Benefit': '200,000',
    'Dental Benefit': 0,
  },
}
const plan = (CarrierProductId: string, more?: object): PlanDetail => ({
  CarrierProductId,
  ...figures,
  ...more,
})
const chosen = (...ids: string[]) => ids.map((riderOpted) => ({ riderOpted }))

// Without riders one field is the whole premium; with them a base is added to their fees. Riders
// 1, 2 and 99 make 1,000,000 + 200,000 + 0 + 0, the car starts from its AssetPremium with
// 5,000,000 + 200,000, and term life adds its CI amount of 40,000 to the total.
test.each<[string, string, string[], number]>([
  ['a plan alone', 'any', [], 900_000],
  ['a plan priced by age', 'age', [], 1_000_000],
  ['a car', 'XE_PD', [], 5_000_000],
  ['one of many employees', '30009', [], 700],
  ['a family, after the discount', '10007', [], 810_000],
  ['a shop', 'SEP', [], 900_000],
  ['riders that come as texts, are free or unknown', 'any', ['1', '2', '99'], 1_200_000],
  ['a car with riders', 'XE_PD', ['1'], 5_200_000],
  ['term life, which has one rider', '20001', ['1'], 1_040_000],
  ['a shop with a package, which the gateway has counted', 'SEP', ['20'], 1_000_000],
])('the premium of %s', (_, productId, riders, premium) => {
  expect(shownPremium(plan(productId), chosen(...riders))).toBe(premium)
})

test('a plan without a premium costs an unknown amount, not nothing', () => {
  const unpriced = (CarrierProductId: string) => shownPremium({ CarrierProductId }, [])
  // The four ids take different ways through shownPremium, and none of them may turn a missing
  // amount into 0. A premium of 0 that was really given stays 0.
  expect(['any', 'age', 'XE_PD', '30009'].map(unpriced)).toEqual(Array(4).fill(undefined))
  expect(shownPremium({ CarrierProductId: 'any', Premium: 0 }, [])).toBe(0)
})

test('riders without a price list add nothing', () => {
  expect(shownPremium(plan('any', { Premiums: null }), chosen('1'))).toBe(900_000)
})

test('only what is sold by the head is multiplied', () => {
  publish({ productsShowEmployeeNo: ['30009'] })
  const told = { employees: { numberEmployee: 25 } }
  expect(employeesFor('30009', told)).toBe(25)
  // The 25 employees were told here as well, but this product isn't in the published list and so
  // counts as one.
  expect(employeesFor('PVI-FH', told)).toBe(1)
  const { result } = renderHook(() => usePriceTexts({ productId: '30009', told }), { wrapper: InApp })
  // 25 times 700,000, since the hook multiplies only when it writes the amount.
  expect(result.current.write(700_000)).toBe('17,500,000 đ')
})

test('a price by age is the lowest until somebody’s is told, which an application asks for itself', () => {
  publish({ productsCheckAgeShowFrom: ['age'] })
  const quotes = { productId: '', figures: {} }
  // In order: nothing told yet, quotes held by an application, and no answers handed over at all.
  // Only the first leaves open whether somebody has to pay more.
  expect([{}, { quotes }, undefined].map((told) => isLowestPrice('age', told))).toEqual([true, false, false])
})

const master = [
  { Id: '1', Description: 'Outpatient' },
  { Id: '13', Description: 'Critical illness' },
]

test('a premium is told in its parts once something was added', () => {
  // No lines come back if nothing was added, if the product covers a shop, or if none of the
  // chosen riders is in the master data.
  expect(priceLines(plan('any'), [], master)).toEqual([])
  expect(priceLines(plan('SEP'), chosen('1'), master)).toEqual([])
  expect(priceLines(plan('any'), chosen('99'), master)).toEqual([])
  expect(priceLines(plan('any'), chosen('1', '99'), master)).toEqual([
    { label: 'Premium', amount: 950_000 },
    { heading: 'Additional Benefit (2 Items)' },
    { label: 'Outpatient', amount: 200_000 },
  ])
  // The figures have neither of the two main amounts of term life, so both lines stand at 0
  // instead of being dropped. The labels of those lines aren't compared.
  expect(priceLines(plan('20001'), chosen('13'), master)).toMatchObject([
    { amount: 0 },
    { amount: 0 },
    { heading: 'Riders (1 item)' },
    { label: 'Critical illness', amount: 40_000 },
  ])
})
