/*
 * Checks that a price choice turns into the right filter range, and that reading the range back
 * yields a choice with the same effect.
 */
import { I18n } from '@/i18n'

import { noPrice, priceRangeOf, readPrice, withMode, type PriceChoice } from './priceChoice'
import { noFilter, type PriceRange } from './types'

const FAMILY_CARE = '12'
const M = 1_000_000

beforeEach(() => I18n.setLanguage('en'))

const own: PriceChoice = { mode: 'premium', titles: { premium: 'custom' }, bounds: [2 * M, 30 * M] }

// isSelected tells the mode, true for premium. The user's own range swaps 'custom' for its written
// bounds, a title that matches no fixed range and is therefore read back as custom.
test.each<[string, PriceChoice, PriceRange]>([
  ['nothing', noPrice, {}],
  ['a mode without a range', { ...noPrice, mode: 'premium' }, {}],
  ['a range of the other mode', { ...noPrice, mode: 'premium', titles: { sumInsured: 'from0_100M' } }, {}],
  [
    'a fixed range',
    { ...noPrice, mode: 'sumInsured', titles: { sumInsured: 'above_150M', premium: 'above5M' } },
    { isSelected: false, min: 150 * M, max: -1, title: 'above_150M' },
  ],
  [
    'a range of the user’s own',
    own,
    { isSelected: true, min: 2 * M, max: 30 * M, title: '2,000,000 - 30,000,000' },
  ],
  [
    'the same after a change of the mode',
    withMode(own, 'sumInsured'),
    { isSelected: false, min: 2 * M, max: 30 * M, title: '2,000,000 - 30,000,000' },
  ],
])('%s applies, and is found again', (_, choice, range) => {
  const applied = priceRangeOf(choice, FAMILY_CARE)
  expect(applied).toEqual(range)
  // Ranges are compared, not choices, since the title of the other mode, such as 'above5M' above,
  // isn't kept in the filter.
  const found = readPrice({ ...noFilter, subCategoryId: FAMILY_CARE, filterFees: applied })
  expect(priceRangeOf(found, FAMILY_CARE)).toEqual(range)
})
