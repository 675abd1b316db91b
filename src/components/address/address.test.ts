/*
 * Checks how codes are looked up across two lists of units that each lack something the other
 * holds.
 */
import { choicesFor, lacksUnits, noAddress, type Unit } from './address'

const unit = (id: string, ...parts: Unit[]): Unit => ({ id, name: `unit ${id}`, parts })
/**
 * District 900 stands only here, and 001 has no wards here, so ward 00001 is found only in the
 * built-in list.
 */
const published = [unit('01', unit('001'), unit('900', unit('90000')))]
const builtIn = [unit('01', unit('001', unit('00001'))), unit('02')]

const idsFor = (codes: object, lists = [published, builtIn]) =>
  choicesFor({ ...noAddress, ...codes }, lists).map((units) => units.map(({ id }) => id))

test('a unit is looked up in the published list first, then in the built-in one', () => {
  expect(idsFor({ city: '01', district: '900' })).toEqual([['01'], ['001', '900'], ['90000']])
  // The published list lacks 02, so the built-in one supplies the cities.
  expect(idsFor({ city: '02' })).toEqual([['01', '02'], [], []])
  expect(idsFor({}, [[], builtIn])).toEqual([['01', '02'], [], []])
})

test.each([
  [{}, false],
  [{ city: '01', district: '900', ward: '90000' }, false],
  [{ city: '01', district: '001', ward: '00001' }, true],
  [{ city: '02' }, true],
])('whether the published list lacks some of %j: %s', (codes, isLacking) => {
  expect(lacksUnits({ ...noAddress, ...codes }, [published])).toBe(isLacking)
  // An empty list offers no city, which counts as lacking even without codes.
  expect(lacksUnits({ ...noAddress, ...codes }, [[]])).toBe(true)
})
