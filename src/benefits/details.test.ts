/*
 * Checks what a benefit says in each variant: the details below its name and the amounts beside
 * it. Flat plan records are grown into a tree, passed through the real variants and turned into
 * short lines, so that an expectation reads much like the screen. `tell` does this for details and
 * `amountsOf` for amounts. Both look at the first benefit of the tree alone, so the records of a
 * test have to form one benefit with its parts.
 */
import { OfflineSettingService } from '@/backend'
import { ProductIdEnum } from '@/core/products'
import { I18n } from '@/i18n'
import type { PlanBenefit } from '@/plan'

import { detailsOf, type Detail } from './details'
import { benefitOf, partOf } from './testing'
import { growTree, type BenefitNode } from './tree'
import { variants, type BenefitVariant, type VariantName } from './variants'

// Needed before each test because one of them switches to Vietnamese, which changes both the texts
// and the separators in amounts.
beforeEach(() => I18n.setLanguage('en'))

/**
 * The cast hides that an empty list has no first node; tests must pass at least one record.
 */
const nodeOf = (records: PlanBenefit[]) => growTree(records)[0] as BenefitNode
const variantOf = (name: VariantName): BenefitVariant => variants[name]

/** The details as somebody reads them; what hangs from a part stands further in. */
const read = (details: readonly Detail[], indent = ''): string[] =>
  details.flatMap((detail) => {
    switch (detail.kind) {
      case 'part': {
        // Missing amounts and days are dropped, so "A | 5 days" can also mean a part without an
        // amount.
        const { name, amount, days } = detail.row
        return [
          indent + [name, amount, days].filter(Boolean).join(' | '),
          ...read(detail.details, `${indent}  `),
        ]
      }
      case 'note':
        // The bullet shows that a note is marked; a line without one comes from `isUnmarked`.
        return `${indent}${detail.isUnmarked ? '' : '• '}${[detail.text, detail.amount].filter(Boolean).join(' ')}`
      case 'heading':
        return `${detail.title}:`
      case 'rate':
        return `${detail.year} = ${detail.rate}`
      case 'learnMore':
        return `(${detail.text})`
    }
  })
const tell = (name: VariantName, ...records: PlanBenefit[]) =>
  read(detailsOf(nodeOf(records), variantOf(name)))

/**
 * The Id matters only where units are looked up by note; elsewhere the default will do.
 */
const note = (Description: string, Value?: string, Id = '1') => ({ Notes: [{ Id, Description, Value }] })

describe('details', () => {
  test('notes are told sentence by sentence, those of a frame among them', () => {
    // The frame B00483 gives its note but no line of its own, yet it uses up number 1, so Surgery
    // is 2. Of a note split at semicolons, only the first piece gets a bullet.
    const records = [
      benefitOf('A', note('Covered in full; 30 days; - one claim per year')),
      partOf('A', 'B00483', note('everywhere')),
      partOf('A', 'Surgery', { SumInsured: 2000, NumberOfDays: '5 days' }),
      partOf('Surgery', 'Eye', { SumInsuredDescription: 'in full' }),
    ]
    expect(tell('general', ...records)).toEqual([
      '• Covered in full',
      '30 days',
      '- one claim per year',
      '• everywhere',
      '2. Surgery | 2,000 đ | 5 days',
      '  2.1 Eye | in full',
    ])
  })

  test('a trip numbers its limits, and their parts after them', () => {
    // Type B marks a remark among the limits: it gets no number, and Abroad still starts at 1.
    // Home has no sum, so its deductible of 500 is shown instead. The remark's part comes last in
    // the records but is read below the remark.
    const remark = { BenefitType: 'B' }
    const records = [
      benefitOf('A', note('- bring the bill')),
      partOf('A', 'remark', remark),
      partOf('A', 'Abroad'),
      partOf('A', 'Home', { Deductible: 500 }),
      partOf('Home', 'Doctor'),
      partOf('remark', 'Note'),
    ]
    expect(tell('travel', ...records)).toEqual([
      '• - bring the bill',
      'remark',
      '  1.1 Note',
      '1. Abroad',
      '2. Home | 500 đ',
      '  2.1 Doctor',
    ])
  })

  test('an investment breaks lines, and tells some notes as conditions', () => {
    // C0001711 is among the conditional benefits, so its additional notes become a heading with
    // one bullet a line. For A the same text stays whole behind "learn more", line break included.
    // B00483 is no frame here and shows up as an ordinary part.
    const more = { AdditionalNotes: [{ Description: 'under 60\nhealthy' }] }
    const own = note('first; second\nthird')
    expect(
      tell('investment', benefitOf('C0001711', { ...more, ...own }), partOf('C0001711', 'B00483')),
    ).toEqual(['• first', '• second', '• third', 'Condition:', '• under 60', '• healthy', 'B00483'])
    expect(tell('investment', benefitOf('A', more))).toEqual(['(under 60\nhealthy)'])
  })

  test('the notes of parts are read together under their numbers', () => {
    // Only parts with additional notes enter the joint text, and they keep their place in the
    // count: Caesarean is 2 although Check-ups has nothing to add. The travel variant leaves this
    // text out.
    const more = (Description: string) => ({ AdditionalNotes: [{ Description }] })
    const records = [
      benefitOf('Birth', { CarrierProductId: ProductIdEnum.MATERNITY }),
      partOf('Birth', 'Check-ups'),
      partOf('Birth', 'Caesarean', more('on advice')),
    ]
    expect(tell('general', ...records)[0]).toBe('(Maternity Sub-benefit:\n<b>2. Caesarean</b>\non advice)')
    expect(tell('groups', ...records)[0]).toContain('on advice')
    expect(tell('travel', ...records)).toEqual(['1. Check-ups', '2. Caesarean'])
  })

  // The last value is the number of details expected. "NA" in either letter case counts as no
  // note, even when an amount comes with it.
  test.each<[string, PlanBenefit, number]>([
    ['only a note that says nothing', note('na', '500'), 0],
    ['a second note', { Notes: [{ Description: 'NA' }, { Description: 'Once a year' }] }, 1],
    ['rates by year alone', { InterestInfo: [{ Year: '1', Rate: '5 %' }] }, 1],
    ['empty lists', { Notes: [], AdditionalNotes: [], InterestInfo: [] }, 0],
  ])('there are as many as a benefit has: %s', (_, more, count) => {
    expect(tell('general', benefitOf('A', more))).toHaveLength(count)
  })

  test('an investment’s riders are told without notes of their own', () => {
    // The setting holds its lists as JSON text rather than as an object, hence `stringify`.
    // Listing the product silences the notes in the general variant but not in the investment one.
    const lists = JSON.stringify({ productShowCardInvestInformation: ['UL'] })
    OfflineSettingService.setRemoteConfig({ generalSetting: { _value: lists } })
    const benefit = benefitOf('A', { CarrierProductId: 'UL', ...note('Once') })
    expect(tell('general', benefit)).toEqual([])
    expect(tell('investment', benefit)).toEqual(['• Once'])
  })
})

describe('amounts of notes', () => {
  // Notes tell their amount here for the loan product only. The general variant does so just for a
  // note of one sentence, while groups puts it on the first of several. The unit "/day" needs both
  // the code C0001632 and the note Id 2, the pair listed in `NOTE_UNITS`.
  const ofLoan = { CarrierProductId: ProductIdEnum.BILLING_PROTECTION }
  test.each<[VariantName, string, PlanBenefit[], string]>([
    [
      'general',
      'a single sentence',
      [benefitOf('A', { ...ofLoan, ...note('Paid', '3000') })],
      '• Paid 3,000 đ',
    ],
    [
      'general',
      'several sentences',
      [benefitOf('A', { ...ofLoan, ...note('Paid; once', '3000') })],
      '• Paid',
    ],
    ['general', 'other products', [benefitOf('A', note('Paid', '3000'))], '• Paid'],
    [
      'groups',
      'days',
      [benefitOf('C0001632', { ...ofLoan, ...note('Paid', '3000', '2') })],
      '• Paid 3,000 đ /day',
    ],
    [
      'groups',
      'no unit',
      [benefitOf('A', { ...ofLoan, ...note('Paid; once', '3000', '2') })],
      '• Paid 3,000 đ',
    ],
  ])('%s: %s', (variant, _, records, line) => {
    // Only the first line is compared, as later sentences don't matter here.
    expect(tell(variant, ...records)[0]).toBe(line)
  })

  test('of a package, one part has them whatever its notes say', () => {
    // Both parts have the same notes, so the code B00507 alone makes the difference. Its amount
    // goes to the first sentence only.
    const paid = note('Each; twice at most', '3000')
    const records = [benefitOf('A'), partOf('A', 'B00507', paid), partOf('A', 'B', paid)]
    expect(tell('package', ...records)).toEqual([
      '1. B00507',
      '  • Each 3,000 đ',
      '  • twice at most',
      '2. B',
      '  • Each',
      '  • twice at most',
    ])
  })

  test('a monthly benefit says so', () => {
    // The "/month" is added to a sum in figures; a description in words would be shown as it is.
    expect(tell('groups', benefitOf('A'), partOf('A', 'B00498', { SumInsured: 500_000 }))).toEqual([
      'B00498 | 500,000 đ /month',
    ])
  })
})

describe('amounts beside the name', () => {
  // The words contain the very digits of the sum, which lets `sumInsured` cut them out and leave
  // "Up to" to stand above.
  const upTo = { SumInsured: 5000, SumInsuredDescription: 'Up to 5000' }
  const amountsOf = (name: VariantName, ...records: PlanBenefit[]) =>
    variantOf(name)
      .amounts(nodeOf(records))
      .map(({ above, value, below }) => [above, value, below].filter(Boolean).join(' | '))

  test('"up to" stands above the amount, in the language that it is written in', () => {
    // This variant gives one amount for each note, so the benefit needs a note for its sum to show
    // at all. After the switch, "Up to" no longer matches the language's own words and the text
    // stays whole, while "Lên đến" is split.
    const benefit = benefitOf('A', { ...upTo, Notes: [{ Value: '' }] })
    expect(amountsOf('general', benefit)).toEqual(['Up to | 5,000 đ'])
    I18n.setLanguage('vi')
    expect(amountsOf('general', benefit)).toEqual(['Up to 5000'])
    const vietnamese = { ...benefit, SumInsuredDescription: 'Lên đến 5000' }
    expect(amountsOf('general', vietnamese)).toEqual(['Lên đến | 5.000 đ'])
  })

  test('there is one for each note, and the last deductible below', () => {
    // The first note has its own 700 and 30 days; the second has nothing and takes the sum of the
    // benefit.
    const benefit = benefitOf('A', { ...upTo, Notes: [{ Value: '700', NumberOfDays: 30 }, {}] })
    const parts = [10, 20].map((Deductible) =>
      partOf('A', `${Deductible}`, { Deductible, ShortName: 'You pay' }),
    )
    // Of the deductibles 10 and 20 the last one wins. Travel keeps the insurer's words unsplit,
    // investment drops the days, and groups gives the sum once however many notes there are.
    const all = ['700 đ | 30', 'Up to | 5,000 đ', 'You pay | 20 đ']
    expect(amountsOf('general', benefit, ...parts)).toEqual(all)
    expect(amountsOf('car', benefit, ...parts)).toEqual(all)
    expect(amountsOf('travel', benefit, ...parts)).toEqual(['700 đ | 30', 'Up to 5000'])
    expect(amountsOf('investment', benefit, ...parts)).toEqual(['700 đ', '5,000 đ'])
    expect(amountsOf('groups', benefit, ...parts)).toEqual(['5,000 đ'])
  })

  test('without a note, only cars and groups tell one', () => {
    // `as const` keeps the names as literals, which `amountsOf` requires.
    const told = (['general', 'travel', 'car', 'groups', 'investment', 'firstGeneration'] as const).filter(
      (name) => amountsOf(name, benefitOf('A', upTo)).length,
    )
    // The others go through the notes one by one and so find nothing to tell.
    expect(told).toEqual(['car', 'groups'])
  })
})
