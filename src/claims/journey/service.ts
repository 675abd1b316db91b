import {
  answerOf,
  ask,
  ClaimEndPointEnum,
  http,
  isRefusal,
  OfflineSettingService,
  pathTo,
  showRefusal,
  showSystemError,
  showUIBackendError,
  type Answer,
} from '@/backend'
import { noteBegun } from '@/core/begun'
import { resetNavigation, ScreenEnum, type RouteName } from '@/core/navigation'
import type { ClaimMember } from '@/core/steps'
import { leadJourney, type Process } from '@/enrolment'
import type { Answers } from '@/forms'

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

const isSameStep = (one: Process, other: Process) =>
  one.processId === other.processId && one.currentStage === other.currentStage

const START = 'start'

/** What was entered when a step was sent and nobody answered: it may have arrived all the same. */
let unanswered: Answers | undefined

const claim = leadJourney<Process>({
  paths: () => paths,
  form: claimForm,
  held: claimJourney,
  react: (errors, address) => showUIBackendError(errors?.[0]?.reason ?? '', address, { ...errors?.[0] }),
  take(journey, from) {
    const screen = screens.get(journey.applicationStage)
    // The step that is shown stays as it is: its answers belong to no other.
    if (!screen) return OfflineSettingService.showSomethingWrong(true)
    unanswered = undefined
    // Whoever comes back to a step finds what they had entered there.
    const isBack = from === START && isSameStep(journey, claimJourney())
    keepClaimJourney(journey, isBack ? claimForm.changes() : {})
    resetNavigation(screen)
  },
})

/** Begins a claim, or goes on with it where it was begun before. */
export async function beginClaim(request: ClaimRequest, members: readonly ClaimMember[]) {
  const { memberId, policyId, type } = request
  noteBegun({ kind: 'claim', policy: { policyId }, members, choice: { memberId, type } })
  const { data } = await claim.start({ memberId, policyId, type }, { from: START })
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

/** Shows a claim that was sent with its signature as submitted, if it is. Answers whether it has to be sent again. */
async function isToBeSentAgain() {
  const address = pathTo(ClaimEndPointEnum.ClaimDetailsProcessId, claimJourney().processId)
  // Only what the insurer has can be read there.
  const answer = await ask(async () => answerOf(await http.user.get<Answer>(address)))
  if (answer.data) resetNavigation(ScreenEnum.SuccessClaimScreen)
  else if (answer.error && isRefusal(answer)) return true
  else showRefusal(answer)
  return false
}

/**
 * Shows the claim where the backend has it by now. Answers whether that is the step which was shown, so that it can be
 * sent with all that was entered.
 */
async function catchUp(sent: Answers) {
  const shown = claimJourney()
  if (shown.applicationStage === 'E_SIGN') return isToBeSentAgain()
  const entered = claimForm.changes()
  await beginClaim(currentClaim(), currentClaim().members ?? [])
  if (unanswered) return false
  if (isSameStep(claimJourney(), shown)) return true
  // What was entered after the step had been sent is still missing there.
  if (entered !== sent && (await claim.move(shown.currentStage)).data) claimForm.put(entered)
  return false
}

/** Sends a step. After one that nobody answered, it is asked first how far the claim has come. */
const surely =
  <Input extends unknown[]>(send: (...input: Input) => Promise<Answer>) =>
  async (...input: Input) => {
    if (unanswered && !(await catchUp(unanswered))) return
    const entered = claimForm.changes()
    const answer = await send(...input)
    if (answer.error && !isRefusal(answer)) unanswered = entered
  }

export const submitClaim = surely(claim.submit)
/** Goes to an earlier step, by the backend's name. */
export const moveClaim = surely(claim.move)
export const returnInClaim = surely(claim.back)
