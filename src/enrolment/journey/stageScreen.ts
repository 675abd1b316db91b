import { MenuTabEnum, ScreenEnum, type RouteEntry, type TabName } from '@/core/navigation'

import type { JourneyInfo } from './types'

interface StageRow {
  stage: string
  /** What the backend's own name of the stage contains, in whatever case. */
  contains?: string
  opens: RouteEntry
}

const payment = (isWaiting: boolean) => ({
  name: ScreenEnum.PaymentMethod,
  params: { isWaiting },
})
const tab = (screen: TabName): RouteEntry => ({ name: ScreenEnum.Main, params: { screen } })

/** The screens of the stages; the first row that fits counts. */
const rows: readonly StageRow[] = [
  { stage: 'REGISTRATION', opens: { name: ScreenEnum.PolicyHolder } },
  {
    stage: 'IDENTITY',
    contains: 'BeneficiaryInformation',
    opens: { name: ScreenEnum.BeneficiaryInformationScreen },
  },
  {
    stage: 'IDENTITY',
    contains: 'BeneficiaryCompensation',
    opens: { name: ScreenEnum.BeneficiaryCompensationScreen },
  },
  ...['SEP_INDIVIDUAL', 'SEP_GROUP'].map((product) => ({
    stage: 'IDENTITY',
    contains: `${product}_IdentityBusinessPremisesInformation`,
    opens: { name: ScreenEnum.IdentityBusinessPremisesInformation },
  })),
  {
    stage: 'IDENTITY',
    contains: 'CSP_OPES_PropertyInformation',
    opens: { name: ScreenEnum.PropertyInformationScreen },
  },
  { stage: 'IDENTITY', opens: { name: ScreenEnum.IdentityVerification } },
  { stage: 'VERIFY', opens: { name: ScreenEnum.VerifyScreenComponent } },
  { stage: 'UNDERWRITING', contains: 'CoveredLocation', opens: { name: ScreenEnum.CoveredLocationsScreen } },
  { stage: 'UNDERWRITING', opens: { name: ScreenEnum.Underwriting } },
  { stage: 'REVIEW', contains: 'Esign', opens: { name: ScreenEnum.ESignConfirmationScreen } },
  { stage: 'REVIEW', opens: { name: ScreenEnum.ReviewRegisterFlow } },
  { stage: 'PAYMENT', opens: payment(false) },
  { stage: 'PAYMENT_WAITING', opens: payment(true) },
  { stage: 'COMPLETED', opens: tab(MenuTabEnum.Policy) },
  { stage: 'EXPIRED', opens: tab(MenuTabEnum.Home) },
  { stage: 'CANCELLED', opens: tab(MenuTabEnum.Home) },
  // While it is being paid, an application may be named by the way to pay.
  { stage: 'fecrc', opens: { name: ScreenEnum.PaymentSuccess } },
  { stage: 'payoo', opens: { name: ScreenEnum.PaymentProgressing } },
  { stage: 'cashAgent', opens: { name: ScreenEnum.CashToAgentMethodScreen } },
  { stage: 'cash', opens: { name: ScreenEnum.CashMethodScreen } },
]

/** Before these stages it may be told that the insured person's identity is proven. */
const AFTER_IDENTITY = ['REVIEW', 'UNDERWRITING']

type Stage = Pick<JourneyInfo, 'applicationStage' | 'popUpScreen'> & { currentStage?: string }

/** The screen that shows a stage; none for a stage that has no screen of its own. */
export function stageScreen({ applicationStage, currentStage, popUpScreen }: Stage): RouteEntry | undefined {
  if (Array.isArray(popUpScreen) && AFTER_IDENTITY.includes(applicationStage)) {
    const params = { nextPopupScreen: popUpScreen }
    return { name: ScreenEnum.VerifiedIdentityInsuredPersonSuccess, params }
  }
  const name = (currentStage ?? '').toLowerCase()
  return rows.find(
    ({ stage, contains = '' }) => stage === applicationStage && name.includes(contains.toLowerCase()),
  )?.opens
}
