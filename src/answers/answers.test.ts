/*
 * Checks how long answers and their prices are kept, and that they don't spread to other
 * sub-categories.
 */
import { answerIn, beginTelling, forgetAnswers, forgetVisit, toldIn } from '.'

const quotes = { productId: '', figures: { 1: { premium: 5 } } }

test('what was told counts in its own sub-category, until it is forgotten with its prices', () => {
  beginTelling('1')({ insuredPerson: { gender: 'M', dob: '1990-05-06' }, quotes })
  beginTelling('5')({ family: { members: '4' }, quotes })
  expect(answerIn('1', 'insuredPerson').gender).toBe('M')
  expect(toldIn('9')).toEqual({})
  expect(answerIn('9', 'insuredPerson').gender).toBe('')
  // Sub-category 5 holds a family and goes as a whole, quotes included; 1 holds neither a family
  // nor a loan and stays.
  forgetAnswers('family', 'loan')
  expect(toldIn('5')).toEqual({})
  expect(toldIn('1').quotes).toBe(quotes)
})

test('a new visit still knows the car to be insured, at its price', () => {
  beginTelling('1')({ insuredPerson: { gender: 'M', dob: '1990-05-06' }, quotes })
  beginTelling('24')({ carDamage: { make: 'KIA' }, quotes })
  // Car damage is not among the names that this forgets, so 24 survives.
  forgetVisit()
  expect([toldIn('1'), toldIn('24')]).toEqual([{}, { carDamage: { make: 'KIA' }, quotes }])
})
