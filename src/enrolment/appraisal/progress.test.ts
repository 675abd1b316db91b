/*
 * Runs a table of appraisals through `progressOf` and compares the steps it returns as short
 * strings. Each row holds the appraisal, the photo statuses, and what the second and third step
 * should read; the first step is expected to be 'done' throughout.
 */
import { progressOf, type Appraisal, type ProgressStep } from './progress'

/**
 * Flattens a step to its state, followed by the kind and the remaining values of its block. A
 * 'now' step with `{ kind: 'photos', left: 2 }` reads 'now photos 2'; step titles are not
 * compared.
 */
const tell = ({ state, block }: ProgressStep) => {
  if (!block) return state
  const { kind, ...more } = block
  return [state, kind, ...Object.values(more)].join(' ')
}

const limit = 'youHaveReachedTheLimitedTimeOfRetakingThePhotos'
const notInsured = 'theinsurerRejectedyourPolicyRequestBecauseYourProperty'
const photosLate = 'thePhotoIsNotCompletedWithin03DaysOfReceivingTheAppraisalResult'
/**
 * Title and text in one string, because `tell` joins them with a space in the order `tooLateToPay`
 * lists them.
 */
const paymentLate =
  'theProgressIsCancelled thePaymentIsNotCompletedBeforeOfTheDateThatPTIApprovesTheInformation'

const cases: [Appraisal, (string | undefined)[], string, string][] = [
  [{}, [], 'now', 'ahead'],
  [{ status: null }, ['REVISED'], 'now', 'ahead'],
  [{ status: 'REVISED' }, ['APPROVED', 'REVISED'], 'now photos 2', 'ahead'],
  [{ status: 'REVISED', count: 1 }, ['REVISED'], 'now photos 1', 'ahead'],
  [{ status: 'REVISED' }, ['APPROVED', undefined], 'now premium', 'ahead'],
  [
    { status: 'REJECTED', reason: 'PTI', count: 2 },
    [],
    `refused ending theProgressIsRejected ${limit}`,
    'off',
  ],
  [
    { status: 'REJECTED', reason: 'PTI', count: 1 },
    [],
    `refused ending theProgressIsRejected ${notInsured}`,
    'off',
  ],
  [{ status: 'REJECTED', reason: 'PHOTO' }, [], `refused ending theProgressIsRejected ${photosLate}`, 'off'],
  [{ status: 'REJECTED', reason: 'PREMIUM' }, [], `refused ending ${paymentLate}`, 'off'],
  [{ status: 'REJECTED', reason: 'PAYMENT' }, [], 'done', `refused ending ${paymentLate}`],
  [{ status: 'APPROVED', reason: 'PAYMENT' }, [], 'done', `refused ending ${paymentLate}`],
  [{ status: 'REJECTED' }, [], 'refused ending', 'off'],
  [{ status: 'APPROVED' }, [], 'done', 'now approval'],
]

test.each(cases)('%j with photos %j', (appraisal, photos, insurer, payment) => {
  expect(progressOf(appraisal, photos).map(tell)).toEqual(['done', insurer, payment])
})
