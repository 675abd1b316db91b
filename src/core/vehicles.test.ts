/*
 * Covers the rules of the car form: the price code, the guidance under the seats, the limit of
 * seats and the kind of plate. The tables are chosen around the borders, such as 9 and 10 seats.
 * Language is set to English before each test, because notes and errors are compared as text.
 */
import { I18n } from '@/i18n'

import { calculateMatrixPDCar, checkSeats, getCarTypeCode, kindOfPlate, type CarAnswers } from './vehicles'

beforeEach(() => {
  I18n.setLanguage('en')
})

/**
 * Twelve seats alone would give the code of a large car. The expected "03" and "24" thus show that
 * brand and model are looked at before the seats. The match is exact in case: "Toyota" falls
 * through to the seats, and 12 > 9 gives "06.02".
 */
const wigo = { brand: 'TOYOTA', model: 'WIGO 1.2', seats: 12 }

// Seats that are missing or 0 count as a large car, while a small car whose engine type or
// business type is not told has no code. Seats may come as text, too.
test.each<[string, string, Partial<CarAnswers>, string]>([
  ['K', 'PICKUP', {}, '04'],
  ['K', 'VAN', {}, '18'],
  ['K', 'OTHERS', { seats: 7, engineType: 'GASOLINE' }, '03'],
  ['K', 'OTHERS', { seats: '7', engineType: 'ELECTRIC' }, '3.2'],
  ['K', 'OTHERS', { seats: 7 }, ''],
  ['K', 'OTHERS', { seats: 10, engineType: 'GASOLINE' }, '29'],
  ['K', 'OTHERS', {}, '29'],
  ['K', 'OTHERS', wigo, '03'],
  ['C', 'VAN', {}, '18'],
  ['C', 'OTHERS', { seats: 9, registeredBusinessType: 'RIDEHAILING' }, '24'],
  ['C', 'OTHERS', { seats: 9, registeredBusinessType: 'COMMERCIALVEHICLE9SEATS' }, '03'],
  ['C', 'OTHERS', { seats: 0 }, '06.02'],
  ['C', 'OTHERS', wigo, '24'],
  ['C', 'OTHERS', { ...wigo, brand: 'Toyota' }, '06.02'],
  ['C', 'TRUCK', {}, ''],
])('purpose %s, %s with %j is priced as "%s"', (purpose, typeOfCar, answers, code) => {
  // The same purpose in its other spelling, once as a number and once as text, must lead to the
  // same code.
  const number = purpose === 'K' ? 1 : '2'
  expect(getCarTypeCode({ ...answers, purpose, typeOfCar })).toBe(code)
  expect(getCarTypeCode({ ...answers, purpose: number, typeOfCar })).toBe(code)
})

test('a car without a purpose has no code', () => {
  expect(getCarTypeCode({ purpose: undefined, typeOfCar: 'VAN' })).toBe('')
})

/**
 * The blank guidance; each row below names just what differs from it. NaN seats stay blank because
 * NaN > 0 is false.
 */
const nothing = { isShowEngineType: false, isRegisteredBusinessType: false, noteTitle: '', note: '' }

test.each([
  [1, 'OTHERS', 5, { isShowEngineType: true, note: expect.stringContaining('up to 9 seats') }],
  ['K', 'OTHERS', 10, { note: expect.stringContaining('over 9 seats') }],
  ['C', 'OTHERS', 9, { isRegisteredBusinessType: true }],
  ['2', 'OTHERS', 10, { noteTitle: 'Registered business type', note: expect.stringContaining('over 9') }],
  ['K', 'PICKUP', 5, {}],
  ['K', 'OTHERS', NaN, {}],
])('purpose %s, %s, %i seats: the form shows %j', (purpose, typeOfCar, seats, guidance) => {
  expect(calculateMatrixPDCar(purpose, typeOfCar, seats)).toEqual({ ...nothing, ...guidance })
})

// With a limit of 0, 40 seats pass, yet 0 seats are still refused by the minimum.
test.each([
  [8, 7, false, 'Maximum 7 seats.'],
  [7, 7, true, ''],
  [0, 7, false, 'Minimum 1 seat.'],
  [40, 0, true, ''],
  [0, 0, false, 'Minimum 1 seat.'],
])('%i seats where %i are allowed: %s "%s"', (seats, limitOfSeat, isValid, errorMessage) => {
  expect(checkSeats(seats, limitOfSeat)).toEqual({ isValid, errorMessage, limitOfSeat })
})

test('motorbikes have another plate than cars, whatever the cover', () => {
  expect(['7', '11', '24', '25'].map(kindOfPlate)).toEqual(['motorbike', 'car', 'car', 'car'])
})
