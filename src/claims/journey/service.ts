import { ClaimEndPointEnum, OfflineSettingService, showSystemError, showUIBackendError } from '@/backend'
import { resetNavigation, ScreenEnum, type RouteName } from '@/core/navigation'
import type { ClaimMember } from '@/core/steps'
import { leadJourney, type Process } from '@/enrolment'

// The rules of the fields have to be there when the first form opens.
import '../questions'
import {
  claimForm,
  claimJourney,
  currentClaim,
  keepClaimJourney,
  keepCurrentClaim,
  type ClaimRequest,
} from './state'

/** The screens of the steps, by the backend's names. */
const screens = new Map<string, RouteName>([
  ['REGISTRATION', ScreenEnum.AccidentInformationsScreen],
  ['QUESTIONNAIRES', ScreenEnum.ClaimQuestionStep1Screen],
  ['UPLOADING_DOCUMENTS', ScreenEnum.UploadDocumentClaimScreen],
  ['PAYMENT', ScreenEnum.PaymentClaimScreen],
  ['REVIEW', ScreenEnum.ReviewInformationClaimScreen],
  ['E_SIGN', ScreenEnum.ConfirmInformationClaimScreen],
  ['COMPLETED', ScreenEnum.SuccessClaimScreen],
])

const paths = {
  start: ClaimEndPointEnum.ClaimStart,
  submit: ClaimEndPointEnum.ClaimSubmitForm,
  move: ClaimEndPointEnum.ClaimMoveStage,
  cancel: ClaimEndPointEnum.ClaimCancel,
}

const claim = leadJourney<Process>({
  paths: () => paths,
  form: claimForm,
  held: claimJourney,
  react: (errors, address) => showUIBackendError(errors?.[0]?.reason ?? '', address, { ...errors?.[0] }),
  take(journey) {
    const screen = screens.get(journey.applicationStage)
    // The step that is shown stays as it is: its answers belong to no other.
    if (!screen) return OfflineSettingService.showSomethingWrong(true)
    keepClaimJourney(journey)
    resetNavigation(screen)
  },
})

/** Begins a claim, or goes on with it where it was begun before. */
export async function beginClaim(request: ClaimRequest, members: readonly ClaimMember[]) {
  const { memberId, policyId, type } = request
  const { data } = await claim.start({ memberId, policyId, type }, {})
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
