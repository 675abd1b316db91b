import type { PlanReference } from './plans'

/** Where a start comes from. One that doesn't say so goes on with what was begun. */
export const JourneyStartFromEnum = {
  JourneyStartFromPlanDetail: 'JourneyStartFromPlanDetail',
  /** Of a product without a page of its own. */
  JourneyStartFromList: 'JourneyStartFromList',
  JourneyStartFromResumePopup: 'JourneyStartFromResumePopup',
} as const

/** A plan that is to be bought, with what its product wants to know beforehand. */
export interface JourneyRequest extends PlanReference {
  [answer: string]: unknown
}

/** How it began: with an application, or why there is none. The user has been told. */
export interface JourneyStart {
  data?: { processId?: number | string }
  error?: { error?: { message?: string } }
}

export interface RenewalRequest extends PlanReference {
  /** Of the policy that is renewed. */
  policyNumber: string
}

export interface PolicyToClaim {
  policyId?: number | string
  carrierProductId?: string
  /** Told by the list of policies that can be claimed on. */
  todaySubmittedClaims?: number
}
/** Somebody insured. */
export interface ClaimMember {
  id?: number
  name?: string
  /** What they are to the policy holder, as the master table has it. */
  relation?: string
  nid?: string | null
  nidIssuedDate?: string | null
  dob?: string | null
  /** "M" or "F". */
  gender?: string | null
}

/** Whom a claim is for, and why. */
export interface ClaimChoice {
  memberId: number | string
  /** What happened: a value of `ClaimQuestionTypeEnum`. */
  type: string
}

/** What renewing a policy needs to know of it. */
export interface RenewablePolicy {
  policyNumber?: string | null
  carrierPlanId?: string
  carrierProductId?: string
  insurerId?: string
  subCategory?: string
}

const ofFeatures = {
  /** Begins to buy a plan; `from` is a value of `JourneyStartFromEnum`. */
  journeyStart: async (_request: JourneyRequest, _from?: string): Promise<JourneyStart> => ({}),
  /** Begins after all what was refused until the identity was proved. Answers whether there was anything. */
  goOnAfterIdentity: async (): Promise<boolean> => false,
  /** Answers "yes" in a field of the open application. */
  agreeInJourney: async (_fieldId: string): Promise<unknown> => undefined,
  /** Pays for the open application by the method that was chosen, once more. */
  startPayment: (_method: string): unknown => undefined,
  /** Shows how an application stands whose bill was paid outside the app; false where it can be gone on with. */
  showIfPaid: async (_processId: number | string | undefined): Promise<boolean> => false,
  /** Brings the customer of the open application together with a consultant. */
  startConsult: async (): Promise<void> => {},
  /** Checks what an e-wallet said when it led back to the app. */
  returnFromWallet: (_billId: string, _data: string): unknown => undefined,
  /** The lottery for those who renewed. */
  getRenewalCampaign: async (): Promise<{ data?: unknown }> => ({}),
  /** Asks whether a policy can be renewed, and leads on from the answer. */
  checkRenewal: async (_policy: RenewablePolicy): Promise<unknown> => undefined,
  /** Begins to renew a policy. */
  startRenew: (_request: RenewalRequest): unknown => undefined,
  /** Gives up an application that was begun; the user has been told of a refusal. */
  discardProposal: async (
    _processId: string | undefined,
    _isRenewal: boolean,
  ): Promise<{ data?: { success?: boolean }; error?: { error?: { code?: number } } }> => ({}),
  /** Begins to claim on a policy for one of the given members, or goes on with what was begun or already chosen. */
  startClaim: (_policy: PolicyToClaim, _members: readonly ClaimMember[], _choice?: ClaimChoice): unknown =>
    undefined,
  /** The product list that opens next was not seen before. */
  updateFirstRenderProduct: (_isFirst: boolean): unknown => undefined,
  /** Loads the policies again. */
  getAllPolicy: (): unknown => undefined,
  /** The plans that come with a second one for free. */
  getAllItemB1G1: async (): Promise<{ data?: { buyOneGetOne?: unknown[] } }> => ({}),
}

/**
 * Steps that start in one feature and are taken by another. They are filled where the app is put together, so that
 * the feature they start in neither knows nor loads the one behind them.
 */
export const steps = {
  ...ofFeatures,
  /** Asks for the published values now; answers whether they were reached. Taken by `src/app`, as is the next one. */
  refreshRemoteConfiguration: async (): Promise<boolean> => false,
  /** The user is busy with the app without touching it. */
  noteUse: (): void => {},
}

/** Says how each step is taken that leads to a feature. */
export const takeSteps = (taken: typeof ofFeatures) => void Object.assign(steps, taken)
