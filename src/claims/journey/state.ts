import { ClaimQuestionTypeEnum } from '@/backend'
import { defineState, useRootSelector } from '@/core/state'
import type { ClaimChoice, ClaimMember } from '@/core/steps'
import type { Process } from '@/stages'
import { createForm, noForm } from '@/forms'

import { arrangeDocuments, NAME } from '../questions/namedDocuments'

const noJourney: Process = { processId: '', applicationStage: '', currentStage: '' }

/** What is claimed for whom. */
export interface ClaimRequest extends ClaimChoice {
  /** As the policy came. */
  policyId: number | string
}

interface CurrentClaim extends ClaimRequest {
  processId: string
  productId?: string
  /** Those who are insured by its policy. */
  members?: readonly ClaimMember[]
}

const noClaim: CurrentClaim = {
  memberId: -1,
  policyId: -1,
  type: ClaimQuestionTypeEnum.AccidentClaim,
  processId: '',
}

const claims = defineState({
  name: 'claimName',
  initial: { ...noForm, info: noJourney, currentClaim: noClaim },
  user: 'all',
})

/** What is entered on the step that is shown. */
export const claimForm = createForm({
  ...claims,
  corrections: {
    subjects: [
      {
        names: ['question_TreatmentType', 'question_AccidentType'],
        // Other documents prove another treatment; all else stays true.
        isTied: (id) => id.startsWith('uploadClaimDocument') || id.startsWith(NAME),
      },
    ],
  },
})

/** The step to which the open claim has come. */
export const claimJourney = () => claims.read().info
const selectJourney = claims.field('info')
export const useClaimJourney = () => useRootSelector(selectJourney)

export function keepClaimJourney({ fields, ...info }: Process) {
  claims.write({ info })
  // The insurer gets to see what stood there before.
  const entries = (fields ?? []).map((field) => ({ ...field, valueDefault: field.value }))
  claimForm.open(entries, `${info.processId}/${info.currentStage}`)
  arrangeDocuments(claimForm)
}

/** The claim that is being made; without a `processId` there is none. */
export const currentClaim = () => claims.read().currentClaim
export const keepCurrentClaim = (claim: CurrentClaim = noClaim) => claims.write({ currentClaim: claim })

export function forgetClaim() {
  keepCurrentClaim()
  claimForm.open([])
}
