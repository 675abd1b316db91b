import {
  answerOf,
  BackEndErrorEnum,
  ClaimEndPointEnum,
  http,
  isRefusal,
  OfflineSettingService,
  pathTo,
  reasonOf,
  showSystemError,
  type Answer,
} from '@/backend'
import { noteBegun } from '@/core/begun'
import { MenuTabEnum, resetNavigation, ScreenEnum, type RouteEntry } from '@/core/navigation'
import type { ClaimMember } from '@/core/steps'
import { askForStage, endedAs, leadJourney, type Process } from '@/stages'

// The rules of the fields have to be there when the first form opens.
import '../questions'
import { showReason } from '../refusals'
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

/** How far the claim that is held has come. */
async function locate(held: Process, refusal?: Answer): Promise<Answer<Process>> {
  const { memberId, policyId, type } = currentClaim()
  const goOn = () => askForStage<Process>(paths.start, { memberId, policyId, type })
  if (held.applicationStage !== 'E_SIGN' && !refusal) return goOn()
  // If it was submitted, that would begin another one. Only submitted claims can be read.
  const address = pathTo(ClaimEndPointEnum.ClaimDetailsProcessId, held.processId)
  const { data, error } = answerOf(await http.user.get<Answer>(address))
  if (data) return { data: endedAs('COMPLETED', held) }
  if (!isRefusal({ error })) return { error }
  if (!refusal) return { data: held }
  const isGone = reasonOf(refusal) === BackEndErrorEnum.INVALID_PROCESS_ID
  return isGone ? { data: endedAs('CANCELLED', held) } : goOn()
}

const claim = leadJourney<Process>({
  paths: () => paths,
  form: claimForm,
  held: claimJourney,
  locate,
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

/** Gives up a claim that was begun. */
export async function cancelClaim(processId = currentClaim().processId) {
  const { data } = await claim.cancel({ processId })
  if (data?.success) keepCurrentClaim()
  else if (data) showSystemError()
  return !!data?.success
}

export const submitClaim = claim.submit
/** Goes to an earlier step, by the backend's name. */
export const moveClaim = claim.move
export const returnInClaim = claim.back
