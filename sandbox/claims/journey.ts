/*
 * Moves a claim through its stages and describes where it stands. journeyOf gives the current step
 * with its fields, submitStep stores what was given and goes on, and returnTo goes back. The claim
 * is changed in place, and its stage picks the form, so a step's answers have to be taken before
 * the stage moves.
 */
import type { Claim, ClaimStage } from '../data/claims/claims.ts'
import { refuse } from '../feature.ts'
import { isSigned } from '../signatures.ts'
import type { State } from '../state.ts'
import { type Circumstances, circumstancesOf } from './circumstances.ts'
import { checkStep, type Field } from '../formFields.ts'
import { accidentForm, documentForm, payoutForm, questionForm, uploadedFor } from './forms.ts'
import { reviewForm, signatureForm } from './review.ts'

type Form = (claim: Claim, about: Circumstances, state: State) => Field[]

/** The steps that ask something, and those that only show it. */
const askingForms: Partial<Record<ClaimStage, Form>> = {
  REGISTRATION: accidentForm,
  QUESTIONNAIRES: questionForm,
  UPLOADING_DOCUMENTS: documentForm,
  PAYMENT: (claim, { mobileNumber }) => payoutForm(claim, mobileNumber),
}
const showingForms: Partial<Record<ClaimStage, Form>> = {
  REVIEW: reviewForm,
  E_SIGN: ({ processId }, about, state) => signatureForm(about, isSigned(processId, state)),
}

const stages: ClaimStage[] = [
  'REGISTRATION',
  'QUESTIONNAIRES',
  'UPLOADING_DOCUMENTS',
  'PAYMENT',
  'REVIEW',
  'E_SIGN',
  'COMPLETED',
]

/** Only accidents have more to tell at first. */
export const stagesOf = ({ type }: Pick<Claim, 'type'>) =>
  type === 'accidentClaim' ? stages : stages.slice(1)

/**
 * total leaves out COMPLETED, which asks nothing: an accident claim has 6 steps and any other 5.
 * At QUESTIONNAIRES the first has stageNo 2 and the second has 1.
 */
export function journeyOf(claim: Claim, state: State) {
  const { processId, stage } = claim
  const about = circumstancesOf(claim, state)
  const own = stagesOf(claim)
  const place = own.indexOf(stage)
  const form = askingForms[stage] ?? showingForms[stage]
  return {
    processId,
    applicationStage: stage,
    currentStage: stage,
    previousStage: own[place - 1] ?? '',
    fields: form?.(claim, about, state) ?? [],
    total: own.length - 1,
    stageNo: place + 1,
    carrierId: about.policy.insurerId,
    productCode: about.policy.carrierProductId,
    productVersion: '1',
    carrierPlanId: about.policy.carrierPlanId,
    carrierProductId: about.policy.carrierProductId,
    isBackAllowed: place > 0 && stage !== 'E_SIGN',
  }
}

/**
 * Zero and false count as empty too.
 */
const isEmpty = (value: unknown) => !value || (Array.isArray(value) && value.length === 0)

const causesOf = ({ answers }: Claim) =>
  [answers.question_TreatmentType, answers.question_AccidentType].join()

/** Another treatment is proven by other documents. */
function forgetDocuments({ answers }: Claim) {
  for (const id of Object.keys(answers))
    if (/^(uploadClaimDocument|otherDocumentName)_/.test(id)) delete answers[id]
}

function takeAnswers(claim: Claim, given: Field[], state: State) {
  // REVIEW and E_SIGN have no asking form, so nothing given there is stored.
  const form = askingForms[claim.stage]
  if (!form) return
  const about = circumstancesOf(claim, state)
  const ids = form(claim, about, state).map(({ id }) => id)
  // Noted before the answers are written, as the comparison below needs the old treatment and
  // accident type.
  const causes = causesOf(claim)
  for (const { id, value } of given) if (ids.includes(id)) claim.answers[id] = value
  if (causes !== causesOf(claim)) forgetDocuments(claim)

  // Built again because the form depends on the answers just stored: the documents called for and
  // the payout flags may have changed. What was stored stays, even if the step is refused below.
  const fields = form(claim, about, state)
  const applies = ({ params: { dependOn } }: Field) =>
    !dependOn || fields.find(({ id }) => id === dependOn)?.value === 'true'
  const missing = fields.filter((field) => field.required && applies(field) && isEmpty(field.value))
  if (missing.length > 0) {
    throw refuse(400, 'MISSING_REQUIRED_FIELDS_OF_JOURNEY(400003)', { fields: missing.map(({ id }) => id) })
  }
}

/** Takes what a step was told, and goes on to the next. */
export function submitStep(claim: Claim, given: Field[], state: State) {
  // Works on the fields built from the old answers, so it has to come before takeAnswers changes
  // them.
  checkStep(journeyOf(claim, state).fields, given)
  takeAnswers(claim, given, state)
  if (claim.stage === 'E_SIGN' && !isSigned(claim.processId, state))
    throw refuse(400, 'INVALID_OTP_ERROR(400004)')
  const own = stagesOf(claim)
  claim.stage = own[own.indexOf(claim.stage) + 1] ?? 'COMPLETED'
  if (claim.stage === 'COMPLETED') {
    // Fixed here from the final answers; describe in record.ts reads these documents, not the
    // uploads among the answers.
    claim.documents = uploadedFor(claim)
    claim.submittedAt = claim.completedAt = state.now()
  }
}

/** Goes back to an earlier step, as long as nothing is signed. */
export function returnTo(stage: string, claim: Claim) {
  const own = stagesOf(claim)
  // Looking in the claim's own stages refuses unknown names, and also REGISTRATION for a claim
  // that isn't about an accident.
  const target = own.find((each) => each === stage)
  if (!target || claim.stage === 'E_SIGN' || own.indexOf(target) >= own.indexOf(claim.stage)) {
    throw refuse(400, 'INVALID_TARGET_STATE_MOVE(400010)')
  }
  claim.stage = target
}
