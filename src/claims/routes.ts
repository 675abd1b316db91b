/*
 * Maps the names of the claim screens to functions that load them, and declares which params those
 * screens take. A screen's code is imported only when its function is called. The types are merged
 * into the app's own ScreenParams, so that navigation and useParams are checked against them.
 */
import type { ClaimMember } from '@/core/steps'

import type { ClaimDetail } from './records'

/**
 * Six names share this loader and so one module, which has to tell by the route which stage to
 * show.
 */
const step = () => import('./screens/Step')

export const screens = {
  ClaimScreen: () => import('./screens/Claims'),
  GeneralNewClaimRequestScreen: () => import('./screens/NewClaim'),
  SelectClaimMemberScreen: () => import('./screens/Member'),
  DontHaveProductWarnignScreen: () => import('./screens/NoPolicy'),
  ProvideInformationConsent: () => import('./screens/ForSomebodyElse'),
  ClaimQuestionStep1InitiateScreen: () => import('./screens/ClaimType'),
  SuccessClaimScreen: () => import('./screens/Success'),
  ClaimDetailComponent: () => import('./screens/Detail'),
  ClaimDocsPreviewScreen: () => import('./screens/Letter'),
  UploadAdditionalDocumentScreen: () => import('./screens/FurtherDocuments'),
  AccidentInformationsScreen: step,
  ClaimQuestionStep1Screen: step,
  UploadDocumentClaimScreen: step,
  PaymentClaimScreen: step,
  ReviewInformationClaimScreen: step,
  ConfirmInformationClaimScreen: step,
}

interface ListParams {
  /** What is seen of the list: "all", "reviewing", "done" or "rejected". */
  stage?: string
}

/**
 * The ids may be numbers or strings, and the product can be left out.
 */
interface Policy {
  policyId: number | string
  productId?: string
}

declare module '@/core/navigation/params' {
  // An interface is extended by merging, so a name declared here must agree with any other
  // declaration of it.
  interface ScreenParams {
    ClaimScreen: ListParams
    claimMenu: ListParams
    ClaimDetailComponent: { claimData: ClaimDetail }
    /** `uri` is the letter's name in the store of documents. */
    ClaimDocsPreviewScreen: { claimDocs: { status: 'denial' | 'approved'; uri: string } }
    /**
     * The claim is called `claim` here but `claimData` for the detail screen.
     */
    UploadAdditionalDocumentScreen: { claim: ClaimDetail }
    SelectClaimMemberScreen: Policy & {
      listInsuredPersonal: readonly ClaimMember[]
      /** Chosen beforehand. */
      memberIdSelected?: number | string
    }
    ClaimQuestionStep1InitiateScreen: Policy & {
      memberInsuredId: number | string
      /** All who are insured. */
      members?: readonly ClaimMember[]
    }
  }
}
