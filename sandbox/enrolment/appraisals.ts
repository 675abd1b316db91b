import type { Journey } from '../data/journeys.ts'
import { refuse } from '../feature.ts'
import { beginOf, offerOf } from '../policies.ts'
import type { State } from '../state.ts'
import { priceOf } from './price.ts'

/** What the insurer has found of a car. Without a status the photos are still looked at. */
export interface Appraisal {
  status?: 'REVISED' | 'APPROVED' | 'REJECTED'
  reason?: string
  /** How often photos were taken again. */
  count: number
  /** Why photos are wanted again, by their fields. */
  photos: Record<string, string>
  newSumInsured?: number
}

const LESS_WORTH = 0.9
const TOO_DARK = 'The photo is too dark.'

const verdicts: Record<string, (journey: Journey) => Partial<Appraisal>> = {
  approve: () => ({ status: 'APPROVED' }),
  photos: () => ({ status: 'REVISED', photos: { photo2: TOO_DARK, photo4: TOO_DARK } }),
  premium: ({ answers }) => ({
    status: 'REVISED',
    newSumInsured: Math.round(Number(answers.estimateValueOfVehicle) * LESS_WORTH),
  }),
  ...Object.fromEntries(
    ['PTI', 'PHOTO', 'PREMIUM', 'PAYMENT'].map((reason) => [
      `refuse: ${reason}`,
      () => ({ status: 'REJECTED' as const, reason }),
    ]),
  ),
}
export const verdictNames = Object.keys(verdicts)

export function appraise(journey: Journey, name: string) {
  const verdict = verdicts[name]
  if (!verdict) throw refuse(400, 'INVALID_DATA(400001)')
  journey.appraisal = { count: journey.appraisal?.count ?? 0, photos: {}, ...verdict(journey) }
}

/** In the order of the photos. */
const corners = [
  'front-corner-driver-seat',
  'front-corner-passenger-seat',
  'rear-corner-passenger-seat',
  'rear-corner-driver-seat',
  'registration-stamp-or-chassis-number',
]

/** A photo is there; after the last one that was wanted again, and after any other, the insurer looks anew. */
export function takeCarPhoto(journey: Journey, fileType: unknown, key: string) {
  const place = corners.indexOf(String(fileType))
  if (place < 0) return
  const id = `photo${place + 1}`
  journey.answers[id] = key
  const { appraisal } = journey
  if (!appraisal) return
  const isWanted = id in appraisal.photos
  delete appraisal.photos[id]
  if (Object.keys(appraisal.photos).length === 0)
    journey.appraisal = { count: appraisal.count + Number(isWanted), photos: {} }
}

/** What fields tell of the appraisal. */
export function appraisalParams({ appraisal, answers }: Journey, id: string) {
  if (id === 'verifyPropertyProgress') {
    return {
      appraisalStatus: appraisal?.status ?? null,
      reason: appraisal?.reason,
      count: appraisal?.count ?? 0,
      expiredPaymentDate: answers.expirePaymentDate,
    }
  }
  if (!appraisal || !/^photo\d$/.test(id)) return {}
  const reason = appraisal.photos[id]
  return { status: reason ? 'REVISED' : 'APPROVED', reason, docType: corners[Number(id.slice(5)) - 1] }
}

/** A car that is worth less costs less. The new premium is the whole one; the old one is compared without riders. */
export function newSum(journey: Journey, state: State) {
  const { appraisal, answers, price } = journey
  if (!appraisal?.newSumInsured) return {}
  const changed = { ...answers, estimateValueOfVehicle: appraisal.newSumInsured }
  return {
    newSumInsured: appraisal.newSumInsured,
    oldSumInsured: answers.estimateValueOfVehicle,
    newPremium: priceOf(offerOf(journey), changed, beginOf(journey, state))?.premium,
    oldPremium: price?.plan,
  }
}

/** The customer agrees to what the insurer thinks the car is worth. */
export function acceptNewSum({ appraisal, answers }: Journey) {
  if (appraisal?.newSumInsured) answers.estimateValueOfVehicle = appraisal.newSumInsured
}
