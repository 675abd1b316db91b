import {
  BackEndErrorEnum,
  checkGeneralSetting,
  handleBackendError,
  isDenial,
  notSent,
  OfflineSettingService,
  preloadImageService,
  reasonOf,
  RegisterFlowEnum,
  RenewalFlowEnum,
  requireSignIn,
  type Answer,
} from '@/backend'
import { lastBegun, noteBegun } from '@/core/begun'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { globalNavigate, resetNavigation, ScreenEnum, type RouteEntry } from '@/core/navigation'
import { toJourneyPlan, type PlanReference } from '@/core/plans'
import { ProductIdEnum } from '@/core/products'
import { askUser } from '@/core/questions'
import { getSession } from '@/core/session'
import { JourneyStartFromEnum, type JourneyRequest, type RenewalRequest } from '@/core/steps'
import { getCategoryIdAndSubByProductId, PlanService } from '@/plan'
import { askForStage, endedAs, leadJourney, stepEnded } from '@/stages'

import { restoreBirthday } from '../changes/undo'
import { forgetCodes } from '../promotion/state'
import { forgetQuote } from '../quote'
import { nextStep, type NextStep } from './nextStep'
import { issuePolicyCheck } from './requests'
import { stageScreen } from './stageScreen'
import {
  application,
  compareWithAgreed,
  currentJourney,
  keepAgreed,
  keepJourney,
  keepStart,
  lastStart,
} from './state'
import type { JourneyInfo } from './types'

const purchase = {
  start: RegisterFlowEnum.journeyStart,
  submit: RegisterFlowEnum.submitFormField,
  move: RegisterFlowEnum.moveStage,
  cancel: RegisterFlowEnum.Discard,
}
const renewal = {
  start: RenewalFlowEnum.StartRenew,
  submit: RenewalFlowEnum.RenewSubmitForm,
  move: RenewalFlowEnum.RenewMoveStage,
  cancel: RenewalFlowEnum.Discard,
}

/** The way to pay is asked for anew each time; the e-wallet returns to the same one. */
const openStage = ({ name, params }: RouteEntry) =>
  resetNavigation(name, name === ScreenEnum.PaymentMethod ? { ...params, idScreen: `${Date.now()}` } : params)

/** Shows the stage at which the application stands, from a screen that came before it. */
export function openHeldStage() {
  const screen = stageScreen({ ...currentJourney(), popUpScreen: undefined })
  if (screen) openStage(screen)
}

function follow({ opens, adds, asksToResume, tells = {} }: NextStep) {
  if (opens) openStage(opens)
  if (adds) globalNavigate(adds.name, adds.params)
  if (asksToResume) void offerToResume(asksToResume.isNotShowStartOver)
  if (tells.isAlreadyBought) void offerToBuyMore()
  if (tells.hasNewPremium) void tellNewPremium()
  if (tells.isFree) void askUser('PopupDiscountFree')
}

/** What an application is for, as the backend named it. */
export const planOf = (held: JourneyInfo) => ({
  planId: held.carrierPlanId,
  productId: held.carrierProductId,
  insurerKey: held.carrierId,
  subCategoryId: held.carrierProductSubCategory,
  categoryId: held.carrierProductCategory,
})

const renewedBy = (held: JourneyInfo) => ({ ...planOf(held), policyNumber: held.refPolicyNumber ?? '' })

/** How an application ended that isn't open any more; an error where nobody can tell. */
async function endOf(processId: string): Promise<Answer<'COMPLETED' | 'CANCELLED'>> {
  const answer = await issuePolicyCheck(processId)
  if (answer.data?.isSuccess) return { data: 'COMPLETED' }
  return isDenial(answer) ? { data: 'CANCELLED' } : { error: answer.error ?? {} }
}

/** How far an application has come. Starting it again goes on with it; where it has ended, that would begin another. */
async function locate(held: JourneyInfo, refusal: Answer = {}): Promise<Answer<JourneyInfo>> {
  if (reasonOf(refusal) === BackEndErrorEnum.INVALID_PROCESS_ID) {
    const { data: end } = await endOf(held.processId)
    return end ? { data: endedAs(end, held) } : {}
  }
  return askForStage(
    pathsOf(held).start,
    held.isRenewJourney ? renewalRequest(renewedBy(held)) : purchaseRequest(planOf(held)),
  )
}

const pathsOf = ({ isRenewJourney }: Partial<JourneyInfo>) => (isRenewJourney ? renewal : purchase)

const journey = leadJourney<JourneyInfo>({
  paths: pathsOf,
  form: application,
  held: currentJourney,
  locate,
  react: handleBackendError,
  reason: 'options',
  async judgeCancel(refusal, processId) {
    if (reasonOf(refusal) !== BackEndErrorEnum.INVALID_PROCESS_ID) return refusal
    const { data: end, error } = await endOf(processId)
    if (end === 'COMPLETED') return refusal
    return end ? { data: { success: true } } : { error }
  },
  take(received, from) {
    const answer = from === 'submit' ? compareWithAgreed(received) : received
    const { ProductCarNeedValidate } = GeneralSettingPropertyEnum
    const next = nextStep(answer, from, checkGeneralSetting(ProductCarNeedValidate, answer.carrierProductId))
    // The fields of a stage without a screen show on the present one, which would be empty without any.
    if (!answer.fields?.length && !Object.values(next).some(Boolean)) {
      OfflineSettingService.showSomethingWrong(true)
      return false
    }
    keepJourney(answer)
    forgetCodes()
    if (received.newPremium) forgetQuote()
    follow(next)
    return true
  },
})

/** The products whose terms lie in the app as pictures. */
const TNC_LOCAL_ASSETS_FOR_PRODUCTS: readonly string[] = [
  ProductIdEnum.SH,
  ProductIdEnum.HCA,
  ProductIdEnum.PAD,
  ProductIdEnum.PERSONAL_HEALTH,
  ProductIdEnum.VODADEDA,
]

function preloadTerms(productId = '') {
  if (TNC_LOCAL_ASSETS_FOR_PRODUCTS.includes(productId)) void preloadImageService.preloadTNCStaticImages()
  else void preloadImageService.preloadTncImages(productId)
}

const renewalRequest = ({ policyNumber, ...plan }: RenewalRequest) => {
  const { planId, productId, carrierId } = toJourneyPlan(plan)
  return { planId, productId, carrierId, policyNumber }
}

function purchaseRequest({
  planId,
  productId,
  subCategoryId,
  categoryId,
  insurerKey,
  ...answers
}: JourneyRequest) {
  const known = getCategoryIdAndSubByProductId(planId ?? '', productId ?? '')
  const plan = toJourneyPlan({
    planId,
    productId,
    insurerKey,
    subCategoryId: subCategoryId ?? known.subCaterogyId,
    categoryId: categoryId ?? known.caterogyId,
  })
  return { ...answers, ...plan }
}

async function start(plan: PlanReference, request: object, from = '', isRenewJourney = false) {
  PlanService.setUpdateSpecificPlanById(plan.planId ?? '', plan.productId ?? '')
  if (!requireSignIn({ plan, from })) return notSent
  if (plan.productId === ProductIdEnum.EMPLOYEE) {
    OfflineSettingService.onShowGetThisPolicyEmployee(true)
    return notSent
  }
  return journey.start(request, { from, isRenewJourney })
}

/** The application for a policy: one at a time, led by the backend. */
export const RegisterFlowService = {
  /** `from` is a value of `JourneyStartFromEnum`; without it, what was begun earlier is gone on with. */
  async journeyStart(request: JourneyRequest, from?: string) {
    keepStart({ request, from })
    noteBegun({ kind: 'purchase' })
    const hasBegun = await start(request, purchaseRequest(request), from)
    // Before, the start would wait until a connection is free.
    preloadTerms(request.productId)
    return hasBegun
  },
  startForRenew(request: RenewalRequest, from?: string) {
    noteBegun({ kind: 'renewal', request, from })
    return start(request, renewalRequest(request), from, true)
  },
  submitFormField: journey.submit,
  moveStage: journey.move,
  backCurrentProcess: journey.back,
  discardProposal: journey.cancel,
}

/** Gives up an application from anywhere, even for what a step under way was answered. */
export async function giveUp(processId: string | undefined, isRenewJourney: boolean) {
  await stepEnded()
  return RegisterFlowService.discardProposal({ processId, isRenewJourney })
}

// What an answer may ask before it goes on

/** Starts with what the backend named, so that it goes on with that. */
export function goOnWithHeld(from?: string) {
  const held = currentJourney()
  return held.isRenewJourney
    ? RegisterFlowService.startForRenew(renewedBy(held), from)
    : RegisterFlowService.journeyStart(planOf(held), from)
}

/** Begins after all what was refused until the identity was proved. Answers whether there was anything. */
export async function goOnAfterIdentity() {
  const last = lastBegun()
  if (last?.kind === 'renewal') {
    await RegisterFlowService.startForRenew(last.request, last.from)
    return true
  }
  const refused = lastStart()
  // Where a card was to be changed, the application is open already, and is gone on with.
  if (refused) await RegisterFlowService.journeyStart(refused.request)
  return !!refused
}

async function offerToResume(isNotShowStartOver: boolean) {
  const { JourneyStartFromResumePopup } = JourneyStartFromEnum
  const wanted = lastStart()
  const answer = await askUser('PopupJourneyDiscardWarning', { isNotShowStartOver })
  if (answer === 'continue') return goOnWithHeld(JourneyStartFromResumePopup)
  if (answer !== 'startOver' || !(await askUser('PopupStartOver'))) return undefined
  const { data } = await RegisterFlowService.discardProposal()
  return data?.success && wanted
    ? RegisterFlowService.journeyStart(wanted.request, JourneyStartFromResumePopup)
    : undefined
}

async function offerToBuyMore() {
  if (await askUser('PopupJourneyHasPurchaseWarning')) await goOnWithHeld()
  // A user who has left meanwhile cancels nothing.
  else if (getSession() === 'signedIn') await RegisterFlowService.discardProposal()
}

/**
 * A user who refuses the new price goes one stage back; the window stays until that has succeeded. At the first stage,
 * there is nowhere to go back to.
 */
async function tellNewPremium() {
  const told = currentJourney()
  while ((await askUser('ChangedPremiumMoreInfoModal')) === 'cancel') {
    if (!told.previousStage || (await journey.back()).data) {
      keepAgreed(told)
      return restoreBirthday(told)
    }
  }
  return undefined
}
