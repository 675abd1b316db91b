/*
 * Turns the reason of a refusal into what the user sees: a warning, a toast, a popup or another
 * screen. `handleBackendError` boils a list of errors down to one reason and its data, and
 * `showUIBackendError` looks that reason up in a table and runs the reaction found. The small
 * factories at the top build table entries from a text key or a screen. Both functions answer
 * false where the table has no entry, which leaves the refusal to the caller.
 */
import { getErrorData, getReasonErrorMessage } from './firstReason'
import { callHotline } from '@/core/links'
import {
  globalNavigate,
  resetNavigation,
  ScreenEnum,
  type RouteName,
  type RouteParams,
} from '@/core/navigation'
import { steps } from '@/core/steps'
import { showWarning } from '@/core/toast'
import { I18n, type TextKey } from '@/i18n'
import { showSystemAlert } from '@/platform/alert'

import type { BackendReason } from '../http'
import { OfflineSettingService } from '../settings'
import { BackEndErrorEnum as Reason, type BackEndError } from './reasons'

interface Refusal {
  reason: string
  /** The address that was refused. */
  urlRequest?: string
  /**
   * By way of `handleBackendError` this is the first error entry, with `processId` and `startFrom`
   * laid over it.
   */
  extraData?: Record<string, unknown>
}
type Reaction = (refusal: Refusal) => void

/**
 * The reaction is built once, with the table, but `I18n[key]` is read at each refusal, so the text
 * follows the language in use then.
 */
const warn =
  (key: TextKey): Reaction =>
  ({ reason }) =>
    OfflineSettingService.showWarningError({ isShow: true, title: I18n[key], reason })

const offerHotline =
  (key: TextKey): Reaction =>
  () =>
    OfflineSettingService.showWarningHotlineError({ isShow: true, title: I18n[key] })

/**
 * `params` is worked out from the refusal at hand; without it the screen opens with undefined
 * parameters.
 */
const open =
  (screen: RouteName, params?: (refusal: Refusal) => RouteParams): Reaction =>
  (refusal) =>
    globalNavigate(screen, params?.(refusal))

const tellThatUploadFailed: Reaction = () =>
  showWarning(I18n.uploadFailed, {
    text2: I18n.contact,
    props: { onUndoCallback: callHotline },
  })

/**
 * `kycType` gets the whole reason, such as `KYC_NOT_COMPLETE(400030)`, because two reasons lead
 * here and the warning may have to tell them apart.
 */
const askForIdentity: Reaction = ({ reason }) =>
  OfflineSettingService.setWarningKyc({ isShowWarningKyc: true, kycType: reason })

const tellAboutRiders: Reaction = ({ extraData }) =>
  OfflineSettingService.setRiderValidateFailure({ isShowBottomSheetWarning: true, extraData })

/**
 * Needs nothing from a refusal, so it can also be called where there is none.
 */
export const tellThatDocumentIsToCome = () =>
  showSystemAlert(I18n.yourDocumentsAreBeingPreparedPleaseHelpToTryAgainInFewMinutes, I18n.ok)

const tellThatItIsRegistered: Reaction = () => OfflineSettingService.onShowPopupAlreadyRegistered(true)

/** Nobody of this age is insured: the application that was refused has ended, and no other one beside it. */
const endForAge: Reaction = ({ urlRequest = '', extraData }) => {
  // Comes before the discarding, which is not waited for, so the user sees the screen at once.
  globalNavigate(ScreenEnum.OutOfRangeAgeScreen)
  // The process that the refusal names, or else the one passed as `sent`. With neither, nothing is
  // discarded.
  const processId = extraData?.processId as string | undefined
  // An address with `/renew/submit-form` gives true, one with `/journey/submit-field` false; a
  // missing address counts as empty and gives false too.
  if (processId) void steps.discardProposal(processId, urlRequest.includes('/renew/'))
}

const openNotEligible: Reaction = () => resetNavigation(ScreenEnum.NotEligibleScreen)
/**
 * Six reasons share this screen, so it is handed the reason as `errorType`.
 */
const openRelativesEligible = open(ScreenEnum.PurchaseProductRelativesEligibleScreen, ({ reason }) => ({
  errorType: reason,
}))

/** What the user sees of a refusal. Whatever is missing here is left to the screen that asked. */
const reactions: Partial<Record<BackEndError, Reaction>> = {
  [Reason.POLICY_NOT_REGISTERED_BY_USER]: tellThatUploadFailed,
  [Reason.SEND_EMAIL_ERROR]: tellThatUploadFailed,

  [Reason.EMAIL_NOT_VERIFIED]: warn('pleaseVerifyYourEmail'),
  [Reason.E_POLICY_NOT_FOUND]: warn('sorrySomethingWrong'),
  [Reason.POLICY_NOT_EXISTED]: warn('sorrySomethingWrong'),
  [Reason.EMAIL_E_POLICY_TOO_MANY_REQUEST]: warn('theEmailHasBeenSent'),
  [Reason.EMAIL_VERIFY_CODE_TOO_MANY]: warn('emailVerifyCodeTooManyRequestError'),
  [Reason.INPROGRESS_ISSUING_POLICY_ERROR]: warn('yourPolicyIsComingShortlyPleaseHelpToWaitForFewMinutes'),
  [Reason.OWNED_PROPOSAL_NUMBER_REACH_LIMIT]: warn('ownerProposalNumberReachLimit'),

  [Reason.INVALID_PROPOSAL_CANCELLATION]: offerHotline('invalidProposalCanNotCancel'),
  [Reason.RESUME_JOURNEY_NOT_ALLOWED]: offerHotline('yourPolicyWillBeComingShortly'),
  [Reason.INVALID_PROCESS_ID]: offerHotline('yourPolicyWillBeComingShortly'),
  [Reason.POLICY_IS_ACTIVE_ERROR]: offerHotline('youAreHavingAnActivePolicyPleaseContactHotline'),

  [Reason.INVALID_JOURNEY_START_CONDITION]: askForIdentity,
  [Reason.KYC_NOT_COMPLETE]: askForIdentity,

  [Reason.RIDER_VALIDATE_FAILED]: tellAboutRiders,

  [Reason.CAR_REGISTRATION_NO_EXIST_SAME_PRODUCT]: tellThatItIsRegistered,
  [Reason.CAR_ENGINE_NO_EXIST_SAME_PRODUCT]: tellThatItIsRegistered,
  [Reason.TAX_EXIST_SAME_PRODUCT]: tellThatItIsRegistered,

  [Reason.AGE_OF_THE_VEHICLE_IS_NOT_ALLOWED]: open(ScreenEnum.EligibleMotorBikeInfo),
  [Reason.AGE_NOT_ALLOW_ERROR]: endForAge,
  [Reason.NOT_ELIGIBLE_TO_RENEW]: open(ScreenEnum.IneligibleRenewalPolicy),
  [Reason.TRAVEL_POLICY_BETWEEN_TIMELINE_EXISTED]: open(
    ScreenEnum.AlreadyOwnTravelInsuranceProductThisTimeScreen,
    ({ urlRequest }) => ({ urlRequest }),
  ),

  [Reason.NATIONAL_ID_EXISTED]: openRelativesEligible,
  [Reason.PHONE_REGISTER_EXISTED]: openRelativesEligible,
  [Reason.REGISTRATION_NO_EXIST_SAME_PRODUCT]: openRelativesEligible,
  [Reason.NATIONAL_ID_EXIST_SAME_PRODUCT]: openRelativesEligible,
  [Reason.ENGINE_NO_EXIST_SAME_PRODUCT]: openRelativesEligible,
  [Reason.INSURED_MEMBER_ID_EXIST_SAME_PRODUCT]: openRelativesEligible,

  [Reason.PRODUCT_NOT_SUPPORTED_FOR_CURRENT_GENDER]: openNotEligible,
  [Reason.INVALID_BY_RULE_EXIST_M3CI]: openNotEligible,

  [Reason.DOCUMENT_NOT_READY]: tellThatDocumentIsToCome,
}

/** Answers whether there was anything to show. */
export function showUIBackendError(reason: string, urlRequest?: string, extraData?: Record<string, unknown>) {
  // The cast is for the type alone: any text may come, and one that is not a key finds no
  // reaction.
  const react = reactions[reason as BackEndError]
  react?.({ reason, urlRequest, extraData })
  // Tells that a reaction was found, not how it ended, since reactions return nothing that is
  // looked at.
  return !!react
}

/**
 * The usual reaction to a refusal; its first reason decides. Answers whether there is one. `sent` is the process of
 * which something was refused, unless the refusal names one.
 */
export function handleBackendError(
  errors: readonly BackendReason[] | undefined,
  urlRequest?: string,
  startFrom?: string,
  sent?: string,
) {
  // `processId` and `startFrom` come after the spread and so win over fields of the same name in
  // the entry. Without errors the reason is an empty text, which has no entry, and the answer is
  // false.
  return showUIBackendError(getReasonErrorMessage(errors), urlRequest, {
    ...errors?.[0],
    processId: getErrorData(errors) ?? sent,
    startFrom,
  })
}
