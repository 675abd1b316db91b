import { convertPolicyCards } from './cards'

test('everybody insured gets a card, except the holder', () => {
  const [holder, child, parent] = [{ memberRole: 'PO' }, { memberRole: 'INSURED' }, { memberRole: 'INSURED' }]
  const policy = { policyNumber: 'P1', policyHolder: holder, insuredMembers: [holder, child, parent] }
  expect(convertPolicyCards([policy, { policyHolder: holder }])).toEqual([
    { ...policy, insuredMembers: [child] },
    { ...policy, insuredMembers: [parent] },
  ])
  expect(convertPolicyCards(undefined)).toEqual([])
})
