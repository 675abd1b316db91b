import type { Journey } from '../data/journeys.ts'
import type { Answers } from '../data/policies.ts'
import { applicationStageOf, stagesFor } from './stage.ts'

/** Those with a number are another person's. */
const fields = (...names: string[]) => new RegExp(`^(${names.join('|')})(_\\d+)?$`)

const people = [
  'policyHolderRelation',
  '(policyHolder|insured)DateOfBirth',
  'insuredMemberDob',
  '(policyHolder|insured)NationalId',
  'numberOfInsuredMember',
]
/** What says who or what it is. */
const subjects = {
  anotherInsured: fields(...people),
  anotherVehicle: fields('mrc(Brand|Model|Plate|Chassis|Engine).*', 'yearOfManufacturer'),
  // Somebody else who is insured names others.
  anotherBeneficiary: fields(...people, 'beneficiary(Relation|DateOfBirth|NationalId|BirthCertificate)'),
}

/** What its insurer looks at, besides the car itself. */
const APPRAISED = /^(estimateValueOfVehicle|photo\d)$/

/** What is asked later and follows from answers that were corrected is asked anew. */
export function askAnew(journey: Journey, earlier: Answers) {
  const { answers, step } = journey
  const corrected = Object.keys(answers).filter(
    (id) => JSON.stringify(answers[id] ?? null) !== JSON.stringify(earlier[id] ?? null),
  )
  // What is told for the first time is nobody else.
  const isOther = (subject: keyof typeof subjects) =>
    corrected.some((id) => subjects[subject].test(id) && earlier[id])
  // A stage that isn't needed any more may come back.
  const later = stagesFor({ ...journey, answers: earlier }).slice(step + 1)
  for (const { id, isAnewAfter } of later.flatMap((stage) => stage.fields)) {
    if (isAnewAfter === 'anything' ? corrected.length > 0 : isAnewAfter && isOther(isAnewAfter))
      answers[id] = null
  }
  // What the insurer thinks that the car is worth is no correction.
  const isWorthOther = applicationStageOf(journey) !== 'VERIFY' && corrected.some((id) => APPRAISED.test(id))
  if (isOther('anotherVehicle') || isWorthOther) journey.appraisal = undefined
}
