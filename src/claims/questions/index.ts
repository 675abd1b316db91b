import { addFields } from '@/forms'
import { addSections, toFillIn } from '@/sections'

import { answers } from './answers'
import { days } from './days'
import { papers } from './papers'
import { payout } from './payout'
import { witnessFields } from './witnesses'

addFields({ ...answers, ...days, ...witnessFields, ...payout, ...papers })

const papersToPrint = toFillIn()

addSections({
  questionSection: toFillIn({ isNumbered: true }),
  witnessesSection: () => import('./WitnessCards'),
  payoutSection: () => import('./PayoutWays'),
  insuranceClaimFormSection: papersToPrint,
  accidentReportFormSection: papersToPrint,
})
