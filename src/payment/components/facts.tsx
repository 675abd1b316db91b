/*
 * Turns the result of a payment into rows of label and value, and draws them. There is one list
 * for a payment that is still open or has failed and one for an issued policy; both take their
 * plan, amount and method from the same helpers. What the result lacks is filled in from the open
 * application where possible. Anything still missing stays undefined until the view prints it.
 */
import { Card, DataRow, Rows } from '@/components'
import { carrierName, checkGeneralSetting } from '@/backend'
import { fmtPriceWithCommasToString, readAmount } from '@/core/amount'
import { convertEffectedDateToReadableDate } from '@/core/dates'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { getFlowFieldTitle } from '@/core/journeyFields'
import { application, currentJourney } from '@/enrolment'
import { I18n } from '@/i18n'
import { getProductName, PlanService } from '@/plan'

import type { PaymentResult } from '../records'

/**
 * The title is also the row's key in the view, so no two facts of one list may share it.
 */
interface PaymentFact {
  leftTitle: string
  /**
   * Undefined or empty is allowed: builders pass on what they have, and the view puts the dashes.
   */
  rightTitle?: string
  isBoldRightTitle?: boolean
  /** Struck through for a better offer. */
  isReplaced?: boolean
  /**
   * Goes to the row beside the value, as for a gift.
   */
  note?: string
}

function amountOf({ paidAmount }: PaymentResult) {
  // An amount that can't be read must stay undefined, or the row would show a formatted nothing in
  // place of "--".
  const amount = readAmount(paidAmount)
  return amount === undefined ? undefined : fmtPriceWithCommasToString(amount)
}

/** The backend's name for it, else what the application calls the way that was chosen. */
const methodOf = ({ paymentMethod }: PaymentResult) =>
  paymentMethod || getFlowFieldTitle(application.entry(String(application.get('paymentMethod'))))

function methodTitle() {
  const { ListProductLifeDifferentUI } = GeneralSettingPropertyEnum
  // Goes by the product of the open application, not by that of the result.
  const isLife = checkGeneralSetting(ListProductLifeDifferentUI, currentJourney().carrierProductId)
  return isLife ? I18n.paymentMethodVi : I18n.paymentMethod
}

/** Another application than the one that was paid for may be open by now. */
function boughtPlan({ planId, productId }: PaymentResult) {
  // The lookup below takes strings, so an application without a plan searches with empty ones.
  const { carrierPlanId = '', carrierProductId = '' } = currentJourney()
  return (
    PlanService.getPlanById(planId, productId) ?? PlanService.getPlanById(carrierPlanId, carrierProductId)
  )
}

/** What is told of a payment that isn't done, or not done yet. */
export const openPaymentFacts = (result: PaymentResult): PaymentFact[] => {
  // Looked up once for both package and insurer, so that the two rows speak of the same plan.
  const plan = boughtPlan(result)
  return [
    { leftTitle: I18n.premium, rightTitle: amountOf(result), isBoldRightTitle: true },
    { leftTitle: methodTitle(), rightTitle: methodOf(result) },
    { leftTitle: I18n.insurancePackage, rightTitle: getProductName(plan), isBoldRightTitle: true },
    { leftTitle: I18n.insurer, rightTitle: carrierName(plan?.insurerKey) },
  ]
}

/**
 * The plan's own name goes before the one in the result. A gift keeps its row for the method, but
 * without a value.
 */
export const issuedPolicyFacts = (result: PaymentResult): PaymentFact[] => [
  ...paidFacts(result),
  { leftTitle: I18n.paymentDate, rightTitle: convertEffectedDateToReadableDate(result.issueDate) },
  { leftTitle: methodTitle(), rightTitle: isGift(result) ? undefined : methodOf(result) },
  {
    leftTitle: I18n.policyNameTravel,
    rightTitle: getProductName(boughtPlan(result)) || result.policyName,
    isBoldRightTitle: true,
  },
  { leftTitle: I18n.insurer, rightTitle: carrierName(result.insurer) },
  ...numberFacts(result.policyNumber),
]

/** It came for free with another one. */
export const isGift = ({ buyType }: PaymentResult) => buyType === 'B1G1'

function paidFacts(result: PaymentResult): PaymentFact[] {
  // Shared by both cases below; a gift only adds its note to it.
  const paid = { leftTitle: I18n.paid, rightTitle: amountOf(result), isBoldRightTitle: true }
  if (!isGift(result)) return [paid]
  // Wrapped as a paid amount so that the premium is read and formatted the same way.
  const premium = amountOf({ paidAmount: result.premiumAmount })
  return [
    { leftTitle: I18n.premium, rightTitle: premium, isReplaced: true },
    { ...paid, note: I18n.buy1Get1 },
  ]
}

/** Several policies may come of one payment. */
function numberFacts(policyNumbers: string | null | undefined): PaymentFact[] {
  // The filter drops empty pieces: "A," gives ["A"] and a missing string gives [], which then
  // reads "--" in a single row.
  const numbers = (policyNumbers ?? '').split(',').filter(Boolean)
  if (numbers.length < 2) return [{ leftTitle: I18n.policyNumberTravel, rightTitle: numbers[0] }]
  // "A, B" gives two rows, numbered 1 and 2. The number in the title keeps their keys apart.
  return numbers.map((number, index) => ({
    leftTitle: `${I18n.policies}${index + 1}`,
    rightTitle: number.trim(),
  }))
}

/** What is known, in rows; what isn't reads "--". */
export const PaymentInfoView = ({ facts }: { facts: readonly PaymentFact[] }) => (
  <Card isList style={{ alignSelf: 'stretch' }}>
    <Rows>
      {facts.map(({ leftTitle, rightTitle, isBoldRightTitle, isReplaced, note }) => (
        <DataRow
          key={leftTitle}
          label={leftTitle}
          value={rightTitle || '--'}
          kind={isBoldRightTitle ? 'identity' : 'plain'}
          isStruck={isReplaced}
          note={note}
        />
      ))}
    </Rows>
  </Card>
)
