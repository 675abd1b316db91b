import type { AnswersName } from '@/answers'
import { askUser } from '@/core/questions'

import type { Place } from './form'
import { preQuoteForms } from './table'

/** Asks again in a sheet, and tells whether there are new answers, and with them new prices. */
export async function changeAnswers(name: AnswersName, place: Place) {
  const isChanged =
    (await askUser('AnswersBeforeQuote', { name, place: { ...place, isAgain: true } })) ?? false
  if (!isChanged) preQuoteForms[name].onCancel?.()
  return isChanged
}
