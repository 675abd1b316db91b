import type { Journey } from '../data/journeys.ts'
import type { Answers } from '../data/policies.ts'
import { applicationStageOf, stagesFor } from './stage.ts'

/** What says who or what is insured; those with a number are another person's. */
const INSURED = new RegExp(
  `^(${[
    'policyHolderRelation',
    '(policyHolder|insured)DateOfBirth',
    'insuredMemberDob',
    '(policyHolder|insured)NationalId',
    'numberOfInsuredMember',
    'mrc(Brand|Model|Plate|Chassis|Engine).*',
    'yearOfManufacturer',
  ].join('|')})(_\\d+)?$`,
)

/** What its insurer looks at, besides the car itself. */
const APPRAISED = /^(estimateValueOfVehicle|photo\d)$/

/** What is asked later and follows from answers that were corrected is asked anew. */
export function askAnew(journey: Journey, earlier: Answers) {
  const { answers, step } = journey
  const corrected = Object.keys(answers).filter(
    (id) => JSON.stringify(answers[id] ?? null) !== JSON.stringify(earlier[id] ?? null),
  )
  // What is told for the first time is nobody else.
  const isOther = corrected.some((id) => INSURED.test(id) && earlier[id])
  for (const { id, isAnewAfter } of stagesFor(journey)
    .slice(step + 1)
    .flatMap(({ fields }) => fields)) {
    if (isAnewAfter === 'anotherInsured' ? isOther : isAnewAfter && corrected.length > 0) answers[id] = null
  }
  // What the insurer thinks that the car is worth is no correction.
  const isWorthOther = applicationStageOf(journey) !== 'VERIFY' && corrected.some((id) => APPRAISED.test(id))
  if (isOther || isWorthOther) journey.appraisal = undefined
}
