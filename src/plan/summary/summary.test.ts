/*
 * Checks the rows that the three converters make for an offer, a bought policy and a unit-linked
 * plan. Each test publishes the setting lists it needs, passes a small plan through `input` and
 * compares the rows by kind, title or amount. Language and published settings are shared state,
 * which is why both are set anew before each test.
 */
import { OfflineSettingService } from '@/backend'
import { I18n } from '@/i18n'

import {
  convertListShortPlanDetailInfo,
  convertListShortPlanDetailInfoJourney,
  convertListShortPlanDetailInfoUVL,
  type SummaryInput,
} from '.'

/**
 * The two texts differ, so a title in the wrong language fails the comparison.
 */
const inBoth = (en: string) => ({ en, vi: `${en} (vi)` })
/**
 * Only the premium has a separate title for a bought policy, which lets a test tell "Premium paid"
 * from "Premium".
 */
const configuration = {
  productId: 'P',
  dict: { premium: inBoth('Premium'), sum: inBoth('Sum insured') },
  dictPolicy: { premium: inBoth('Premium paid') },
  premiumBaseOnAge: { mainPolicy: inBoth('Main'), rider: inBoth('Rider') },
}
/**
 * Plans name their insurer by `Code`, so `CarrierId` "MIC" finds this record although its `Id` is
 * "1".
 */
const carriers = [{ Id: '1', Code: 'MIC', Description: 'MIC Insurance', VN_Description: 'Bảo hiểm MIC' }]

/**
 * The setting travels as JSON text inside `_value`, so the lists have to be serialised first.
 */
const publish = (setting: Record<string, string[]>) =>
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })

/**
 * `more` is spread last and can therefore replace the defaults as well as add a policy, a trip or
 * the benefits flag.
 */
const input = (plan: SummaryInput['plan'], more: Partial<SummaryInput> = {}): SummaryInput => ({
  carriers,
  configuration,
  plan,
  ...more,
})

beforeEach(() => {
  I18n.setLanguage('en')
  publish({})
})

test('a plan is summed up by what it tells', () => {
  expect(convertListShortPlanDetailInfo(input(undefined))).toEqual([])
  expect(convertListShortPlanDetailInfo(input({}))).toEqual([])
  expect(convertListShortPlanDetailInfo(input({ CarrierId: 'MIC' }))).toEqual([
    { kind: 'insurer', title: 'Insurer', descString: 'MIC Insurance' },
  ])
})

test('the rows stand in their order, benefits only when asked for', () => {
  const plan = {
    CarrierId: 'MIC',
    Premium: 500000,
    SumInsured: 0,
    SumInsuredDescription: 'By contract',
    InsuredPeriod: '12 months',
    Deductible: 1000000,
    PlanBenefits: [
      { ParentBenefit: 'NA', ShortName: 'Accident', SumInsured: 5 },
      { ParentBenefit: 'B1', ShortName: 'Ambulance', SumInsured: 1 },
    ],
  }
  const rows = convertListShortPlanDetailInfo(input(plan, { hasBenefits: true }))
  // Only the benefit whose parent is "NA" gets a row of its own; "Ambulance" belongs to B1 and
  // gets none. Without the flag, six rows become five.
  expect(rows.map(({ kind }) => kind)).toEqual([
    'premium',
    'sumInsured',
    'insurer',
    'insuredPeriod',
    'benefit',
    'deductible',
  ])
  // A sum of 0 remains an amount and stands beside its description instead of being dropped.
  expect(rows[1]).toMatchObject({ desc: 0, descString: 'By contract' })
  expect(convertListShortPlanDetailInfo(input(plan))).toHaveLength(5)
})

/**
 * Each premium field has a number of its own, so the amount in a row reveals which field was read.
 */
const figures = {
  CarrierProductId: 'P',
  Premium: 1,
  AnnualPremium: '2',
  TotalPremium: 3,
  DiscountedPremium: 4,
  AssetPremium: 5,
  Premiums: { TotalPremium: 6 },
}

// Pairs a setting list with the figure it leads to. The last list has no say in the premium, so
// that case shows the fallback to `Premium`, which is 1.
test.each([
  ['productsNeedPremiumBaseOnAge', 6],
  ['productShowCardInvestInformation', 2],
  ['productShowInforCardTrip', 3],
  ['productNeedToValidateMembers', 4],
  ['productShowPDCarPropertyInformation', 5],
  ['productsR2', 1],
])('the premium of a product in %s', (list, premium) => {
  publish({ [list]: ['P'] })
  expect(convertListShortPlanDetailInfo(input(figures))[0]).toMatchObject({ kind: 'premium', desc: premium })
})

test('a travel premium is named after those who travel', () => {
  publish({ productShowInforCardTrip: ['P'] })
  // `SumInsured` is added to get a second row, whose title changes with the travel type too.
  const titles = (trip: SummaryInput['trip']) =>
    convertListShortPlanDetailInfo(input({ ...figures, SumInsured: 9 }, { trip })).map(({ title }) => title)
  expect(titles({ travelType: '1' })).toEqual(['Premium', 'Sum insured'])
  expect(titles(undefined)).toEqual(['Premium', 'Sum insured'])
  expect(titles({ travelType: '2', numberOfPeople: 4 })).toEqual([
    'Premium\nfor 4 Person',
    'Sum insured/Person',
  ])
  expect(titles({ travelType: '3' })).toEqual(['Premium for Family', 'Sum insured/Person'])
})

test('a term-life premium shows its shares as soon as they are known', () => {
  const plan = { CarrierProductId: '20001', Premium: 9 }
  const Premiums = { TotalPremium: 9, 'Main Policy': 7, PPDRider: 2 }
  // Without `Premiums` the shares are unknown, and the row has no children even for this product.
  expect(convertListShortPlanDetailInfo(input(plan))[0]?.children).toBeUndefined()
  expect(convertListShortPlanDetailInfo(input({ ...plan, Premiums }))[0]?.children).toEqual([
    { title: 'Main', desc: 7 },
    { title: 'Rider', desc: 2 },
  ])
})

// A paid 0 stands, a premium of 7 is taken when nothing else was paid, and a premium of 0 falls
// back to the 6 in `Premiums.TotalPremium`.
test.each([
  [{ whatYouPay: 0, premium: 7 }, 0],
  [{ premium: 7 }, 7],
  [{ premium: 0 }, 6],
])('a policy with %j cost %i', (policy, premium) => {
  expect(convertListShortPlanDetailInfoJourney(input(figures, { policy }))[0]).toMatchObject({
    title: 'Premium paid',
    desc: premium,
  })
})

test('some products keep their premium to themselves', () => {
  publish({ productIgnorePremium: ['P'] })
  // The figures hold nothing but premiums, so hiding that row leaves an empty list.
  expect(convertListShortPlanDetailInfoJourney(input(figures, { policy: { premium: 7 } }))).toEqual([])
})

test('the years of an investment on offer bear their unit', () => {
  publish({ productShowCardInvestInformation: ['P'] })
  // No premium is given, so the period is the only row; matching against an array also checks its
  // length.
  const plan = { CarrierProductId: 'P', InsuredPeriod: '20' }
  expect(convertListShortPlanDetailInfo(input(plan))).toMatchObject([{ descString: '20 years' }])
})

test('the policy of a company tells how many people it insures', () => {
  publish({ productsShowEmployeeNo: ['P'] })
  const policy = { premium: 7, numberOfEmployees: 1200 }
  // The premium comes first, hence index 1 for the employees.
  expect(convertListShortPlanDetailInfoJourney(input(figures, { policy }))[1]).toMatchObject({
    title: 'Number of Employees',
    descString: '1,200',
  })
})

test('a unit-linked plan tells the period of the policy, or its own', () => {
  publish({ productShowCardInvestInformation: ['P'] })
  const plan = { ...figures, InsuredPeriod: 10 }
  // The last day counts as insured: up to 30 June makes six full months after the first year,
  // where leaving that day out would give five months and 29 days.
  const policy = { premium: 7, insuredPeriodFrom: '2025-01-01', insuredPeriodTo: '2026-06-30' }
  // Without a policy the premium is the `AnnualPremium` of 2; with one, the policy's 7 replaces
  // it.
  expect(convertListShortPlanDetailInfoUVL(input(plan))).toMatchObject([
    { kind: 'insuredPeriod', descString: '10 years' },
    { kind: 'premium', desc: 2 },
  ])
  expect(convertListShortPlanDetailInfoUVL(input(plan, { policy }))).toMatchObject([
    { kind: 'insuredPeriod', descString: '1 year 6 months' },
    { kind: 'premium', desc: 7 },
  ])
})
