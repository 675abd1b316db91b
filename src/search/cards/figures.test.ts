/*
 * Checks the figures of the card variants against settings, answers and plans. Each case publishes
 * its settings for product A, builds a plan from defaults and its own changes, and compares only
 * the fields that it names. A last group of tests checks that a product for shops keeps the plain
 * labels even when a family has been told.
 */
import { noAnswers, type Told } from '@/answers'
import { OfflineSettingService } from '@/backend'
import type { GeneralSettingProperty } from '@/core/generalSetting'
import { I18n } from '@/i18n'
import type { ListedPlan } from '../quotes/quotes'

import type { Figure } from './figures'
import { variantOf, type VariantName } from './variants'

/**
 * Starts from the empty trip answers, so that a case need give only the two that decide the label.
 */
const trip = (travelType: string, numberOfPeople: string) => ({
  trip: { ...noAnswers.trip, travelType, numberOfPeople },
})

interface Case {
  variant?: VariantName
  plan?: Partial<ListedPlan>
  told?: Told
  /** Lists the product. */
  settings?: GeneralSettingProperty[]
  /**
   * A field given as undefined is checked as well: the figure must then have no value there.
   */
  sumInsured?: Partial<Figure>
  premium?: Partial<Figure>
}

const forMembers: GeneralSettingProperty[] = ['productNeedToValidateMembers']
const forTrips: GeneralSettingProperty[] = ['productShowInforCardTrip']
const untilAge: GeneralSettingProperty[] = ['productsCheckAgeShowFrom']

// The discount case also guards the rounding: 0.07 * 100 is 7.000000000000001 in floating point,
// yet the card must say -7%.
test.each<[string, Case]>([
  ['amounts', { sumInsured: { amount: '50,000,000 đ' }, premium: { amount: '1,000,000 đ' } }],
  [
    'a discount',
    {
      plan: { oldPremium: 1_200_000, discountPercent: 0.07 },
      premium: { isHighlighted: true, replaced: '1,200,000 đ', discount: '-7%' },
    },
  ],
  ['an old premium that is none', { plan: { oldPremium: 1_000_000 }, premium: { replaced: undefined } }],
  [
    'a premium that stands out, without the old one',
    {
      settings: ['showHightLightPremium'],
      plan: { oldPremium: 1_200_000 },
      premium: { isHighlighted: true, replaced: undefined },
    },
  ],
  [
    'the premium for a vehicle',
    {
      settings: ['productShowPDCarPropertyInformation'],
      plan: { assetPremium: '777000.5' },
      premium: { amount: '777,000 đ' },
    },
  ],
  [
    'that of the catalogue until there is a vehicle',
    { settings: ['productShowPDCarPropertyInformation'], premium: { amount: '1,000,000 đ' } },
  ],
  [
    'a family',
    {
      settings: forMembers,
      told: { family: { members: '4' } },
      sumInsured: { label: 'Sum insured/Person' },
      premium: { label: 'Premium for Family' },
    },
  ],
  [
    'a trip of a group',
    {
      settings: forTrips,
      told: trip('2', '4'),
      premium: { label: 'Premium\nfor 4 Person' },
    },
  ],
  ['a trip of one', { settings: forTrips, told: trip('1', '1'), premium: { label: 'Premium' } }],
  [
    'the lowest premium until the age is known',
    { variant: 'sorted', settings: untilAge, premium: { before: 'From ' } },
  ],
  [
    'the premium for an age',
    { variant: 'sorted', settings: untilAge, plan: { isQuoted: true }, premium: { before: undefined } },
  ],
  [
    'words where a search finds no amount',
    {
      variant: 'found',
      plan: { premium: 0, premiumDescriptionEn: 'By value' },
      premium: { amount: 'By value' },
    },
  ],
  [
    'the lowest premium of a wish, which knows no age',
    { variant: 'wished', settings: untilAge, premium: { before: 'From ' } },
  ],
  [
    'words for a wished cover of a motorbike',
    {
      variant: 'wished',
      plan: { productCode: 'PHD', premiumDescriptionEn: 'By value' },
      premium: { amount: 'By value' },
    },
  ],
])('a card shows %s', (_, { variant = 'group', plan, told = {}, settings = [], sumInsured, premium }) => {
  // The expected labels are English, so the language must be set before the figures are built.
  I18n.setLanguage('en')
  // Turns the names of settings into lists of product ids: productShowInforCardTrip becomes a list
  // holding A, the default productId below. A case without settings publishes an empty object.
  const published = Object.fromEntries(settings.map((setting) => [setting, ['A']]))
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(published) } })
  // The plan of the case comes last, so its values win over the defaults.
  const listed = { planId: '1', productId: 'A', premium: 1_000_000, sumInsured: 50_000_000, ...plan }
  const [one, other] = variantOf(variant).figures(listed, told)
  // Lays the expected fields over the actual figure; the result equals that figure only if each of
  // them was right already, and fields not named cannot fail.
  expect({ ...one, ...sumInsured }).toEqual(one)
  expect({ ...other, ...premium }).toEqual(other)
})

test.each<VariantName>(['group', 'child', 'sorted'])(
  'shop owners are insured alone, also on the card "%s"',
  (variant) => {
    I18n.setLanguage('en')
    OfflineSettingService.setRemoteConfig({
      generalSetting: { _value: JSON.stringify({ productNeedToValidateMembers: ['SEP'] }) },
    })
    // The family and the setting would together give the family labels; only the exception for
    // shops prevents it. The plan has no amounts, as the labels alone are compared.
    const figures = variantOf(variant).figures(
      { planId: '1', productId: 'SEP' },
      { family: { members: '4' } },
    )
    expect(figures.map(({ label }) => label)).toEqual(['Sum Insured', 'Premium'])
  },
)
