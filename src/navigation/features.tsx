import { questions as accountQuestions } from '@/account/popups'
import { screens as account } from '@/account/routes'
import { popups as authPopups, questions as authQuestions } from '@/auth/popups'
import { screens as auth } from '@/auth/routes'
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
  input: never
  onAnswer: (answer: unknown) => void
}

/** What the popups look like that `askUser` shows. */
export const questionLooks = lazily<QuestionName, AnyQuestionProps>(
  questions,
  (retry, { visible, onClose }) => <FailedPopup visible={visible} onClose={onClose} onRetry={retry} />,
)

/** The step of an application that is shown first comes while the backend is asked. */
const loadFirstStep = () => void screens.PolicyHolder.load().catch(() => {})

takeSteps({
  async journeyStart(request, from) {
    loadFirstStep()
    return (await import('@/enrolment')).RegisterFlowService.journeyStart(request, from)
  },
  async goOnAfterIdentity() {
    const last = lastBegun()
    if (last?.kind !== 'claim') return (await import('@/enrolment')).goOnAfterIdentity()
    await steps.startClaim(last.policy, last.members, last.choice)
    return true
  },
  agreeInJourney: async (fieldId) => (await import('@/enrolment')).application.answer(fieldId, true),
  discardProposal: async (...application) => (await import('@/enrolment')).giveUp(...application),
  startPayment: async (method) => (await import('@/payment')).startMethod(method),
  async showIfPaid(processId) {
    // Mostly nobody has paid, and the application goes on.
    loadFirstStep()
    return (await import('@/payment')).showIfPaid(processId)
  },
  returnFromWallet: async (billId, data) => (await import('@/payment')).returnFromWallet(billId, data),
  startConsult: async () => (await import('@/support')).startConsult(),
  checkRenewal: async (policy) => (await import('@/renewals')).checkRenewal(policy),
  startRenew: async (request) => (await import('@/renewals')).startRenewal(request),
  getRenewalCampaign: async () => (await import('@/renewals')).getRenewalCampaign(),
  getAllPolicy: async () => (await import('@/policies')).PolicyService.getAllPolicy(),
  getAllItemB1G1: async () => (await import('@/plan')).PlanService.getAllItemB1G1(),
  updateFirstRenderProduct: async (isFirst) =>
    (await import('@/search')).SearchSettingService.updateFirstRenderProduct(isFirst),
  startClaim: async (...wish) => (await import('@/claims')).startClaim(...wish),
})

onSignIn(() => void steps.getAllPolicy())
// The home screen has something to tell about it.
onSignIn(() => void steps.getRenewalCampaign())
