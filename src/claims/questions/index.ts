import { addFields } from '@/forms'
import { addSections, toFillIn } from '@/sections'

import { answers } from './answers'
import { days } from './days'
import { documentFields } from './documents'
import { papers } from './formsToPrint'
import { payout } from './payout'
import { witnessFields } from './witnesses'

addFields({ ...answers, ...days, ...witnessFields, ...payout, ...papers, ...documentFields })

const papersToPrint = () => import('./PrintSection')
const namedDocuments = () => import('./DocumentCards')

addSections({
  questionSection: toFillIn({ isNumbered: true }),
  witnessesSection: () => import('./WitnessCards'),
  payoutSection: () => import('./PayoutWays'),
  uploadClaimOtherDocuments: namedDocuments,
  uploadClaimsOtherDocuments: namedDocuments,
  updateClaimOtherDocuments: namedDocuments,
  insuranceClaimFormSection: papersToPrint,
  accidentReportFormSection: papersToPrint,
})
