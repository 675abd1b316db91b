/*
 * Checks how policies turn into cards, how cards are filtered by relation and by direct billing,
 * and how the search matches product names. The card tests share one policy whose holder is also
 * among its members.
 */
import { OfflineSettingService } from '@/backend'
import { I18n } from '@/i18n'

import { ANYBODY, cardsOf, filterCards } from './cards'
import { searchPolicies } from './wallet/search'

const member = (relation: string, memberRole = 'INSURED') => ({ relation, memberRole })
/**
 * No member has an id, so the keys of the cards end in the place in insuredMembers: 1, 2 and 3, as
 * the holder at 0 is skipped.
 */
const policy = {
  carrierPolicyNumber: 'P1',
  product: { productId: 'DIRECT' },
  policyHolder: member('1', 'PO'),
  insuredMembers: [member('1', 'PO'), member('6'), member('5', 'insured'), member('4')],
}
const relationsIn = (cards: ReturnType<typeof cardsOf>) =>
  cards.map(({ members }) => members.map(({ relation }) => relation).join())

test('everybody insured has a card of their own, except the holder', () => {
  const cards = cardsOf([policy, { policyHolder: member('1', 'PO') }])
  expect(relationsIn(cards)).toEqual(['6', '5', '4'])
  expect(new Set(cards.map(({ key }) => key)).size).toBe(3)
  expect(cards.every((card) => card.policy === policy)).toBe(true)
})

// '10' finds 6 and 5 because a parent may be recorded as father or mother; '3' finds 4 though no
// member has 3 itself.
test.each([
  [ANYBODY, ['6', '5', '4']],
  ['6', ['6']],
  ['10', ['6', '5']],
  ['3', ['4']],
  ['2', []],
])('those who are "%s" to the holder', (relation, found) => {
  expect(relationsIn(filterCards(cardsOf([policy]), { relation, isDirectBilling: false }))).toEqual(found)
})

test('only cards that a hospital takes are left', () => {
  const eCardConfiguration = {
    _value: JSON.stringify([
      { productId: 'DIRECT', cardType: 'directBilling' },
      { productId: 'PLAIN', cardType: 'insuranceCard' },
    ]),
  }
  OfflineSettingService.setRemoteConfig({ eCardConfiguration })
  // Both have a member with relation 6, so only the card type can rule them out: PLAIN has another
  // type, UNKNOWN has no entry.
  const others = ['PLAIN', 'UNKNOWN'].map((productId) => ({ ...policy, product: { productId } }))
  const cards = filterCards(cardsOf([...others, policy]), { relation: '6', isDirectBilling: true })
  expect(cards.map((card) => card.policy)).toEqual([policy])
})

describe('the search', () => {
  const sold = {
    planId: '1',
    productId: 'A',
    productNameEn: 'Family Health',
    productNameVi: 'Sức khỏe gia đình',
  }
  const policies = [
    { carrierProductId: 'A' },
    { carrierProductId: 'GONE', product: { productNameEn: 'Old Health', productNameVi: 'Sức khỏe' } },
    { carrierProductId: 'B', product: { productNameEn: 'Motorbike' } },
  ]
  const find = (text: string) =>
    searchPolicies(text, policies, [sold]).map(({ carrierProductId }) => carrierProductId)

  // One matching word is enough: 'family  motorbike' finds A by its first word and B by its
  // second. Blank text finds nothing.
  test.each([
    ['en', 'HEALTH', ['A', 'GONE']],
    ['en', 'family  motorbike', ['A', 'B']],
    ['en', 'suc khoe', []],
    ['en', '  ', []],
    ['vi', 'khoe', ['A', 'GONE']],
  ] as const)('in "%s" for "%s"', (language, text, found) => {
    I18n.setLanguage(language)
    expect(find(text)).toEqual(found)
  })
})
