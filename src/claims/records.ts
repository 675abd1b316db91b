import type { ClaimMember, PolicyToClaim } from '@/core/steps'

import type { ClaimDocuments } from './documents'

type Amount = number | string | null

interface ProductName {
  productNameVi?: string
  productNameEn?: string
}

/** A photo or paper in the store of documents. */
export interface ClaimFile {
  fileName: string
  /** The document that it belongs to. */
  fileCode?: string
  fileCategory?: string
  fileDisplayNameEn?: string | null
  fileDisplayNameVi?: string | null
  fileExtension?: string | null
  /** The insurer wants it again. */
  isUpdateNeeded?: boolean
}

/** A policy that can be claimed on. */
export interface ClaimablePolicy extends PolicyToClaim {
  insurerId?: string
  product?: ProductName | null
  policyNumber?: string
  sumInsured?: Amount
  premium?: Amount
  /** Everybody whom it names, whatever they are to it. */
  listPolicyMember?: readonly (ClaimMember & { memberRole?: string | null })[] | null
}

/** A claim in the list of those that were submitted. */
export interface ClaimSummary {
  processId?: string
  /** The insurer's own; it comes later. */
  claimId?: string | null
  submitTime?: string | null
  insurerKey?: string
  productId?: string
  product?: (ProductName & { insurerKey?: string }) | null
  insuredPerson?: ClaimMember | null
  /** A value of `ClaimReasonEnum`. */
  claimType?: string
  claimAmount?: Amount
  insurerStatus?: string
}

interface AnsweredQuestion {
  questionDisplayEn?: string | null
  questionDisplayVi?: string | null
  answerDisplayEn?: string | null
  answerDisplayVi?: string | null
}

/** A submitted claim as its own page tells it. */
export interface ClaimDetail extends ClaimSummary {
  policyNumber?: string
  approvedClaimAmount?: Amount
  /** The insurer's letters. */
  insurerDocuments?: Partial<Record<'approved' | 'rejected', readonly ClaimFile[]>> | null
  claimant?: ClaimMember | null
  claimAnswers?: Readonly<Record<string, readonly AnsweredQuestion[] | undefined>> | null
  claimDocuments?: ClaimDocuments<ClaimFile> | null
  /** What the insurer wants besides documents. */
  claimRemark?: string | null
  claimTreatmentType?: string
  /** "banking" or "cash". */
  paymentMethod?: string
  paymentBankName?: string
  paymentBankAccount?: string
  paymentContactName?: string
  paymentContactPhone?: string
}
