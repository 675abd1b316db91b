/*
 * Importing this module registers the fields and sections of the claim's questions as a side
 * effect; it exports nothing. The tests import it for that alone, before they create a form.
 */
import { addFields } from '@/forms'
import { addSections, toFillIn } from '@/sections'

import { answers } from './answers'
import { days } from './days'
import { documentFields } from './documents'
import { papers } from './formsToPrint'
import { payout } from './payout'
import { witnessFields } from './witnesses'
import { PrintSection } from './PrintSection'
import { DocumentCards } from './DocumentCards'
import { WitnessCards } from './WitnessCards'
import { PayoutWays } from './PayoutWays'

// The tables are spread into one object, so a field id used in two of them would keep only the
// later definition.
addFields({ ...answers, ...days, ...witnessFields, ...payout, ...papers, ...documentFields })

const papersToPrint = { default: PrintSection }
const namedDocuments = { default: DocumentCards }

addSections({
  questionSection: toFillIn({ isNumbered: true }),
  witnessesSection: { default: WitnessCards },
  payoutSection: { default: PayoutWays },
  uploadClaimOtherDocuments: namedDocuments,
  uploadClaimsOtherDocuments: namedDocuments,
  updateClaimOtherDocuments: namedDocuments,
  insuranceClaimFormSection: papersToPrint,
  accidentReportFormSection: papersToPrint,
})
