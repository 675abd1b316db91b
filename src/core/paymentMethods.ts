/**
 * The ways to pay, by the backend's names. Each has a tile (`enrolment/fields/payments.tsx`), a logo
 * (`components/pictures/paymentMethods.ts`) and a row that says what happens (`payment/methods.ts`).
 */
export const PaymentMethodEnum = {
  DiRiziveCard: 'fecrc',
  Payoo: 'payoo',
  Cash: 'cash',
  CashToAgent: 'cashAgent',
  MomoGw: 'momoGw',
  SmartPayGateWay: 'smpGw',
  VPTransfer: 'vpTransfer',
} as const

export type PaymentMethod = (typeof PaymentMethodEnum)[keyof typeof PaymentMethodEnum]
