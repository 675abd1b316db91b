import { RootStore } from '@/core/state'

import { answerRequests } from '../testing'
import { holdMasterData, loadMasterData, selectHeld, selectList, type MasterDataName } from '.'

const held = (name: MasterDataName) => selectHeld(name)(RootStore.getState())
const forget = (name: MasterDataName) => holdMasterData({ [name]: undefined })

const brand = { brand: 'BYD', brand_code: 'BYD', models: [{ model: 'SEAL', model_code: 'SEAL' }] }

test('what is fetched replaces what was held', async () => {
  answerRequests({ 'car/nested_car.json?thumb=true': { body: [brand] } })
  await loadMasterData('cars')
  expect(held('cars')).toEqual([brand])
})

test.each([
  ['no connection', undefined],
  ['a missing document', { status: 404 }],
  ["a network's own page", { body: '<html>Sign in</html>' }],
  ['an empty list', { body: [] }],
  ['a list of something else', { body: [{ name: 'BYD' }] }],
])('after %s the app goes on with what it has, or else with its own copy', async (_, reply) => {
  holdMasterData({ cars: [brand] })
  answerRequests(reply ? { '': reply } : {})
  await loadMasterData('cars')
  expect(held('cars')).toEqual([brand])

  forget('cars')
  await loadMasterData('cars')
  expect(selectList('cars')(RootStore.getState())[0]?.brand).toBe('3-2 AUTO')
})

test.each([
  ['addressMaster', 63],
  ['phoneBrands', 32],
  ['pdCars', 37],
  ['relations', 23],
  ['relationsBeneficiary', 10],
  ['waitingPeriodGroupRelation', 8],
  ['annualAmount', 16],
  ['carriersMaster', 9],
  ['riders', 7],
] as const)('the app has a copy of %s', async (name, count) => {
  answerRequests({})
  await loadMasterData(name)
  expect(held(name)).toHaveLength(count)
})

test('periods and instalments stand in the order of their ids, as texts', async () => {
  const ids = (name: 'emiMaster' | 'insuredPeriodBillingProtection') =>
    selectList(name)(RootStore.getState()).map(({ Id }) => Id)
  answerRequests({ Duration: { body: ['2', '10', '1'].map((Id) => ({ Id, Description: '' })) } })
  await loadMasterData('insuredPeriodBillingProtection')
  await loadMasterData('emiMaster')
  expect(ids('insuredPeriodBillingProtection')).toEqual(['1', '10', '2'])
  expect(ids('emiMaster')).toEqual(['1', '2', '3', '4', '5', '6', '7', '8'])
})
