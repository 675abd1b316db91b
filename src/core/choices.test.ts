/*
 * Checks the way from a chosen amount or period to the id of its option and back, and the lookup
 * of an option's label by id.
 */
import {
  getIdAnnualAmount,
  getIdInsuredPeriod,
  getNameJsonById,
  getValueAnnualAmount,
  getValueInsuredPeriod,
} from './choices'

test('amounts and periods find their option and back', () => {
  const amounts = [
    { Id: '5', Description: '5000000' },
    { Id: '6', Description: '10000000' },
  ]
  const periods = [
    { Id: '1', Description: '3 Months' },
    { Id: '2', Description: '6 Months' },
  ]
  expect([getIdAnnualAmount(10, amounts), getValueAnnualAmount('5', amounts)]).toEqual(['6', 5])
  // Neither 7 million nor the id 9 is in the list, so the fallbacks answer: the id "0" and 10
  // million.
  expect([getIdAnnualAmount(7, amounts), getValueAnnualAmount('9', amounts)]).toEqual(['0', 10])
  expect([getIdInsuredPeriod(6, periods), getValueInsuredPeriod('2', periods)]).toEqual(['2', 6])
  expect([getIdInsuredPeriod(9, periods), getValueInsuredPeriod('9', undefined)]).toEqual(['1', 3])
})

test('an option of the second level is found by its own part', () => {
  const label = (text: string) => JSON.stringify({ lang: { vi: { text } } })
  const options = [
    { id: '3', name: label('cha') },
    { id: '22|4', name: label('con') },
    { id: '5', name: 'no label' },
  ]
  // Only the part after the bar counts: "22|4" is found by "4", while "22" names its parent and
  // finds nothing.
  expect(getNameJsonById(options, '4')).toEqual({ lang: { vi: { text: 'con' } } })
  expect(getNameJsonById(options, '22')).toBeNull()
  expect(getNameJsonById(options, '5')).toBeNull()
})
