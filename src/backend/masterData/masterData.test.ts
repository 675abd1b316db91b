/*
 * Runs the fetching, filling and selecting of master data against prepared answers. It shows when
 * a fetched document replaces the held one, when a bad answer leaves it alone, and how the app's
 * own copy stands in. `held` reads as the app does, a fetched value before a copy, and tests that
 * depend on an earlier value set or clear it first.
 */
import { RootStore, writeState } from '@/core/state'
import { storage } from '@/platform/storage'

import { answerRequests } from '../testing'
import {
  fillMasterData,
  holdMasterData,
  loadMasterData,
  selectHeld,
  selectList,
  type MasterDataName,
} from '.'
import { hasShape } from './shape'
import { sources } from './sources'

const held = (name: MasterDataName) => selectHeld(name)(RootStore.getState())
/**
 * Clears the fetched value only; a copy under `copies` would still be found by `selectHeld`.
 */
const forget = (name: MasterDataName) => holdMasterData({ [name]: undefined })

const brand = { brand: 'BYD', brand_code: 'BYD', models: [{ model: 'SEAL', model_code: 'SEAL' }] }

test('what is fetched replaces what was held', async () => {
  answerRequests({ 'car/nested_car.json?thumb=true': { body: [brand] } })
  await loadMasterData('cars')
  expect(held('cars')).toEqual([brand])
})

// An HTML page reaches `hasShape` as a text and an empty list fails there on its length, so
// neither is written over the held brand.
test.each([
  ['no connection', undefined],
  ['a missing document', { status: 404 }],
  ["a network's own page", { body: '<html>Sign in</html>' }],
  ['an empty list', { body: [] }],
  ['a list of something else', { body: [{ name: 'BYD' }] }],
  ['a brand without models', { body: [brand, { ...brand, models: null }] }],
])('after %s the app goes on with what it has', async (_, reply) => {
  holdMasterData({ cars: [brand] })
  answerRequests(reply ? { '': reply } : {})
  await loadMasterData('cars')
  expect(held('cars')).toEqual([brand])
})

describe("the app's own copy", () => {
  test('stands in until something is fetched, and is not stored', async () => {
    forget('cars')
    await fillMasterData('cars')
    // Writes the state out now, so that the missing entry below shows that copies are left out,
    // not that the write was still to come.
    writeState()
    expect(selectList('cars')(RootStore.getState())[0]?.brand).toBe('3-2 AUTO')
    expect(storage.get('device/masterData/cars')).toBeUndefined()

    answerRequests({ '': { body: [brand] } })
    await loadMasterData('cars')
    // Returns early, since a fetched list is held by now.
    await fillMasterData('cars')
    expect(held('cars')).toEqual([brand])
  })

  test.each([
    ['addressMaster', 63],
    ['phoneBrands', 33],
    ['pdCars', 37],
    ['relations', 23],
    ['relationsBeneficiary', 10],
    ['waitingPeriodGroupRelation', 8],
    ['annualAmount', 16],
    ['carriersMaster', 9],
    ['riders', 7],
  ] as const)('of %s is whole', async (name, count) => {
    // Nothing in this file fetches these names, so what is held is the bundled copy, and a row
    // added to it changes the count above.
    await fillMasterData(name)
    expect(held(name)).toHaveLength(count)
    expect(hasShape(held(name), sources[name].sample)).toBe(true)
  })
})

test('periods and instalments stand in the order of their ids, as texts', async () => {
  const ids = (name: 'emiMaster' | 'insuredPeriodBillingProtection') =>
    selectList(name)(RootStore.getState()).map(({ Id }) => Id)
  // Ids are compared as texts: "10" comes before "2" because "1" comes before "2".
  answerRequests({ Duration: { body: ['2', '10', '1'].map((Id) => ({ Id, Description: '' })) } })
  await loadMasterData('insuredPeriodBillingProtection')
  await fillMasterData('emiMaster')
  expect(ids('insuredPeriodBillingProtection')).toEqual(['1', '10', '2'])
  expect(ids('emiMaster')).toEqual(['1', '2', '3', '4', '5', '6', '7', '8'])
})
