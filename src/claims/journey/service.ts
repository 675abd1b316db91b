import {
  ask,
  BackEndErrorEnum,
  ClaimEndPointEnum,
  isDenial,
  OfflineSettingService,
  reasonOf,
  type Answer,
} from '@/backend'
import { noteBegun } from '@/core/begun'
import { MenuTabEnum, resetNavigation, ScreenEnum, type RouteEntry } from '@/core/navigation'
import type { ClaimMember } from '@/core/steps'
import { askForStage, endedAs, leadJourney, type Process } from '@/stages'

// The rules of the fields have to be there when the first form opens.
import '../questions'
import { showReason } from '../refusals'
import { checkPolicy, getClaim } from '../requests'
import {
  claimForm,
  claimJourney,
  currentClaim,
  keepClaimJourney,
  keepCurrentClaim,
  type ClaimRequest,
} from './state'

/** The screens of the steps, by the backend's names. */
const screens = new Map<string, RouteEntry>([
  ['REGISTRATION', { name: ScreenEnum.AccidentInformationsScreen }],
  ['QUESTIONNAIRES', { name: ScreenEnum.ClaimQuestionStep1Screen }],
  ['UPLOADING_DOCUMENTS', { name: ScreenEnum.UploadDocumentClaimScreen }],
  ['PAYMENT', { name: ScreenEnum.PaymentClaimScreen }],
  ['REVIEW', { name: ScreenEnum.ReviewInformationClaimScreen }],
  ['E_SIGN', { name: ScreenEnum.ConfirmInformationClaimScreen }],
  ['COMPLETED', { name: ScreenEnum.SuccessClaimScreen }],
  ['CANCELLED', { name: ScreenEnum.Main, params: { screen: MenuTabEnum.Claim } }],
])

const paths = {
  start: ClaimEndPointEnum.ClaimStart,
  submit: ClaimEndPointEnum.ClaimSubmitForm,
  move: ClaimEndPointEnum.ClaimMoveStage,
  cancel: ClaimEndPointEnum.ClaimCancel,
}

/** A start goes on with an open claim; after any other it would begin an empty one. */
async function isOpen({ processId }: Process): Promise<Answer<boolean>> {
  const { data, error } = await checkPolicy(currentClaim().policyId)
  return data ? { data: String(data.processId) === String(processId) } : { error }
}

/** How far the claim that is held has come. */
async function locate(held: Process): Promise<Answer<Process>> {
  // Only submitted claims can be read.
  const submitted = await getClaim(held.processId)
  if (submitted.data) return { data: endedAs('COMPLETED', held) }
  if (!isDenial(submitted)) return { error: submitted.error }
  const open = await isOpen(held)
  if (open.error) return { error: open.error }
  const { memberId, policyId, type } = currentClaim()
  return open.data
    ? askForStage<Process>(paths.start, { memberId, policyId, type })
    : { data: endedAs('CANCELLED', held) }
}

const claim = leadJourney<Process>({
  paths: () => paths,
  form: claimForm,
  held: claimJourney,
  locate,
  // Another phone has ended it, or an earlier try, whose answer got lost.
  judgeCancel: (refusal) =>
    reasonOf(refusal) === BackEndErrorEnum.INVALID_PROCESS_ID ? { data: { success: true } } : refusal,
  react: (errors, address) => showReason(errors?.[0]?.reason ?? '', address, { ...errors?.[0] }),
  take(journey) {
    const screen = screens.get(journey.applicationStage)
    // The step that is shown stays as it is: its answers belong to no other.
    if (!screen) {
      OfflineSettingService.showSomethingWrong(true)
      return false
    }
    keepClaimJourney(journey)
    resetNavigation(screen.name, screen.params)
    return true
  },
})

/** Begins a claim, or goes on with it where it was begun before. */
export async function beginClaim(request: ClaimRequest, members: readonly ClaimMember[]) {
  const { memberId, policyId, type } = request
  noteBegun({ kind: 'claim', policy: { policyId }, members, choice: { memberId, type } })
  const { data } = await claim.start({ memberId, policyId, type })
  if (!data || !screens.has(data.applicationStage)) return
  const { processId, carrierProductId: productId } = data
  keepCurrentClaim({ memberId, policyId, type, processId, productId, members })
}

/** Opens the claim that is held as the backend has it. Where it is over, answers false and opens nothing. */
export async function reopenClaim() {
  const { members = [], ...request } = currentClaim()
  const open = await ask(() => isOpen(claimJourney()))
  if (open.data) await beginClaim(request, members)
  return open.data !== false
}

/** Gives up a claim that was begun. */
export async function cancelClaim(processId = currentClaim().processId) {
  const { data } = await claim.cancel({ processId })
  if (data?.success) keepCurrentClaim()
  return !!data?.success
}

export const submitClaim = claim.submit
/** Goes to an earlier step, by the backend's name. */
export const moveClaim = claim.move
export const returnInClaim = claim.back
