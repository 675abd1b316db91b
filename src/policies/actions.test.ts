/*
 * Runs `buyAgain` against the real questions and answers, with only the start of the journey
 * replaced, and looks at the request that reaches it.
 */
import { beginTelling } from '@/answers'
import { OfflineSettingService } from '@/backend'
import { answerQuestion, openQuestions } from '@/core/questions'
import { steps } from '@/core/steps'

import { buyAgain } from './actions'

test('a plan is bought again for as many as are told now, not for the person who was told of last', async () => {
  const setting = { productsShowEmployeeNo: ['P'], productsNeedValidateAgeOrGender: ['P'] }
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })
  const starts = jest.spyOn(steps, 'journeyStart').mockResolvedValue({})
  // Earlier answers: neither the 7 nor the date of birth may reach the request.
  beginTelling('13')({ insuredPerson: { gender: 'M', dob: '2016-05-06' }, employees: { numberEmployee: 7 } })
  const isBought = buyAgain({ carrierPlanId: '1', carrierProductId: 'P', subCategory: '13' })
  // `buyAgain` now waits for this question, so awaiting it any earlier would never end.
  expect(openQuestions()).toEqual(['AnswersBeforeQuote'])
  // Told while the question is open, so 50 must replace 7.
  beginTelling('13')({ employees: { numberEmployee: 50 } })
  answerQuestion('AnswersBeforeQuote', true)
  await isBought
  const [request] = starts.mock.calls[0] ?? []
  expect(request).toMatchObject({ planId: '1', GroupSize: 50 })
  expect(request).not.toHaveProperty('dateOfBirth')
})
