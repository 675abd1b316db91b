/*
 * Joins the features to the navigation. Their tables of screens, popups and questions are merged
 * and handed to `lazily`, each with a page or popup that stands in after a failure and offers a
 * retry. `takeSteps` receives functions that import a feature only when they are called, so that
 * callers of `steps` need no import of the feature itself. Two of these steps are also run on
 * sign-in.
 */
import { questions as accountQuestions } from '@/account/popups'
import { screens as account } from '@/account/routes'
import { popups as authPopups, questions as authQuestions } from '@/auth/popups'
import { screens as auth } from '@/auth/routes'
import { loadOrTell } from '@/backend/loadOrTell'
import { popups as benefitPopups, questions as benefitQuestions } from '@/benefits/popups'
import { screens as catalogue } from '@/catalogue/routes'
import { popups as kitPopups, questions as kitQuestions } from '@/components/popups'
import { questions as claimQuestions } from '@/claims/popups'
import { screens as claims } from '@/claims/routes'
import { screens as kit } from '@/components/routes'
import { lastBegun } from '@/core/begun'
import type { PopupProps } from '@/core/navigation'
import type { QuestionName, QuestionProps } from '@/core/questions'
import { onSignIn } from '@/core/session'
import { steps, takeSteps } from '@/core/steps'
import { screens as developer } from '@/developer/routes'
import { popups as employeeCarePopups } from '@/employeeCare/popups'
import { screens as employeeCare } from '@/employeeCare/routes'
import { popups as enrolmentPopups, questions as enrolmentQuestions } from '@/enrolment/popups'
import { screens as enrolment } from '@/enrolment/routes'
import { popups as homePopups } from '@/home/popups'
import { screens as home } from '@/home/routes'
import { popups as launchPopups } from '@/launch/popups'
import { screens as launch } from '@/launch/routes'
import { questions as planPageQuestions } from '@/planPage/popups'
import { popups as paymentPopups, questions as paymentQuestions } from '@/payment/popups'
import { screens as payment } from '@/payment/routes'
import { screens as planPage } from '@/planPage/routes'
import { popups as policyPopups, questions as policyQuestions } from '@/policies/popups'
import { screens as policies } from '@/policies/routes'
import { popups as prequotePopups, questions as prequoteQuestions } from '@/prequote/popups'
import { questions as referralQuestions } from '@/referral/popups'
import { screens as referral } from '@/referral/routes'
import { questions as refundQuestions } from '@/refunds/popups'
import { screens as refunds } from '@/refunds/routes'
import { questions as renewalQuestions } from '@/renewals/popups'
import { screens as renewals } from '@/renewals/routes'
import { popups as searchPopups } from '@/search/popups'
import { screens as search } from '@/search/routes'
import { screens as support } from '@/support/routes'

import { FailedPage } from './FailedPage'
import { FailedPopup } from './FailedPopup'
import { lazily, type Source } from '@/core/lazily'
import { popups as ownPopups, questions as ownQuestions } from './popups'
import type { PopupName } from './popups/table'
import type { RoutedScreen } from './routes'
import { screens as own } from './screens'

/** The screens that the features list in their `routes.ts`. */
export const screens = lazily<RoutedScreen, object>(
  {
    ...own,
    ...kit,
    ...launch,
    ...auth,
    ...home,
    ...catalogue,
    ...search,
    ...enrolment,
    ...employeeCare,
    ...payment,
    ...policies,
    ...referral,
    ...renewals,
    ...refunds,
    ...planPage,
    ...account,
    ...claims,
    ...support,
    ...developer,
  },
  (retry) => <FailedPage onRetry={retry} />,
)

/** What the popups look like that the features list in their `popups.ts`. */
export const popupLooks = lazily<PopupName, PopupProps>(
  {
    ...ownPopups,
    ...kitPopups,
    ...launchPopups,
    ...authPopups,
    ...homePopups,
    ...searchPopups,
    ...policyPopups,
    ...prequotePopups,
    ...benefitPopups,
    ...paymentPopups,
    ...enrolmentPopups,
    ...employeeCarePopups,
  },
  (retry, props) => <FailedPopup {...props} onRetry={retry} />,
)

/**
 * The mapped type ties each question to a source that fits its own props, so a missing question or
 * a look with the wrong input fails to compile here, before `questionLooks` takes the table under
 * the wider `AnyQuestionProps`. Where two tables share a name, the later spread wins.
 */
const questions: { [Name in QuestionName]: Source<QuestionProps<Name>> } = {
  ...ownQuestions,
  ...kitQuestions,
  ...authQuestions,
  ...accountQuestions,
  ...prequoteQuestions,
  ...planPageQuestions,
  ...benefitQuestions,
  ...enrolmentQuestions,
  ...paymentQuestions,
  ...claimQuestions,
  ...policyQuestions,
  ...referralQuestions,
  ...renewalQuestions,
  ...refundQuestions,
}

/** Fits every question: each takes an input of its own. */
interface AnyQuestionProps extends PopupProps {
  /**
   * A component receives its props as an argument, so these must fit what it asks for: `never` is
   * assignable to each input type, be it a string or an object.
   */
  input: never
  /**
   * A function that takes `unknown` can stand where one that takes, say, a boolean is wanted.
   */
  onAnswer: (answer: unknown) => void
}

/** What the popups look like that `askUser` shows. */
export const questionLooks = lazily<QuestionName, AnyQuestionProps>(
  questions,
  (retry, { visible, onClose }) => <FailedPopup visible={visible} onClose={onClose} onRetry={retry} />,
)

/** The step of an application that is shown first comes while the backend is asked. */
const loadFirstStep = () => void screens.PolicyHolder.load().catch(() => {})

/**
 * May come back without a module. The steps below therefore use `?.`, and those that owe their
 * caller a definite answer add it with `??`.
 */
const loadEnrolment = () => loadOrTell(() => import('@/enrolment'))
const loadPayment = () => loadOrTell(() => import('@/payment'))
const loadRenewals = () => loadOrTell(() => import('@/renewals'))

/** What no press asks for stays away without a word where it can't be loaded: the screens ask again. */
const quietly =
  <Given extends unknown[], Answer>(step: (...given: Given) => Promise<Answer>) =>
  (...given: Given) =>
    step(...given).catch(() => ({}))

// The steps are of two kinds. Those a user waits for go through `loadOrTell`; those wrapped in
// `quietly` import directly and answer `{}` when the import or the request rejects. `offerGift`,
// for one, then finds no `data` and stops.
takeSteps({
  async journeyStart(request, from) {
    loadFirstStep()
    // `{}` covers both an absent module and a service that answers null or undefined, so a caller
    // can read fields from the result without a check.
    return (await loadEnrolment())?.RegisterFlowService.journeyStart(request, from) ?? {}
  },
  // What was begun last decides where the user goes on: a claim is taken up again, anything else
  // is left to the enrolment.
  async goOnAfterIdentity() {
    const last = lastBegun()
    // With nothing begun, `last?.kind` is undefined and the enrolment is asked as well; `false` if
    // its code did not arrive.
    if (last?.kind !== 'claim') return (await loadEnrolment())?.goOnAfterIdentity() ?? false
    // Awaited, so that `true` follows only after the step has settled, and a rejection reaches the
    // caller instead.
    await steps.startClaim(last.policy, last.members, last.choice)
    return true
  },
  // To agree is to answer the field `fieldId` with `true`.
  agreeInJourney: async (fieldId) => (await loadEnrolment())?.application.answer(fieldId, true),
  discardProposal: async (...application) => (await loadEnrolment())?.giveUp(...application) ?? {},
  startPayment: async (method) => (await loadPayment())?.startMethod(method),
  async showIfPaid(processId) {
    // Mostly nobody has paid, and the application goes on.
    loadFirstStep()
    // Nobody may go on, or give up a bill, without knowing.
    return (await loadPayment())?.showIfPaid(processId) ?? true
  },
  // A payment link leads here: `links/table.ts` passes the bill's id from the path and `data` from
  // the query, an empty string when the link carries none.
  returnFromWallet: async (billId, data) => (await loadPayment())?.returnFromWallet(billId, data),
  startConsult: async () => (await loadOrTell(() => import('@/support')))?.startConsult(),
  checkRenewal: async (policy) => (await loadRenewals())?.checkRenewal(policy),
  startRenew: async (request) => (await loadRenewals())?.startRenewal(request),
  // Also reached from `goOnAfterIdentity`, which passes the policy, the members and the choice of
  // the claim last begun.
  startClaim: async (...wish) => (await loadOrTell(() => import('@/claims')))?.startClaim(...wish),
  getRenewalCampaign: quietly(async () => (await import('@/renewals')).getRenewalCampaign()),
  getAllPolicy: quietly(async () => (await import('@/policies')).PolicyService.getAllPolicy()),
  getAllItemB1G1: quietly(async () => (await import('@/plan')).PlanService.getAllItemB1G1()),
  updateFirstRenderProduct: quietly(async (isFirst) =>
    (await import('@/search')).SearchSettingService.updateFirstRenderProduct(isFirst),
  ),
})

// `void` leaves no unhandled rejection behind, as `quietly` has already turned a failure into
// `{}`.
onSignIn(() => void steps.getAllPolicy())
// The home screen has something to tell about it.
onSignIn(() => void steps.getRenewalCampaign())
