// What the insurers' codes mean here. Plain data: the sandbox takes it, too.

/** Kinds of benefits, as a plan tells them in `BenefitType`; letter case doesn't count. */
export const BenefitTypeEnum = {
  BTRider: 'BTRider',
  BTRiderChild: 'BTRiderChild',
  BTRiderBenefit: 'BTRiderBenefit',
  SubRiderBenefit: 'SubRiderBenefit',
  /** A limit within a benefit of a trip, which is counted and numbered. */
  SubBenefit: 'SC',
  /** What is told among those limits without being one. */
  BenefitNote: 'B',
  /** A benefit of its own. */
  CoverBenefit: 'C',
} as const

export const BenefitCodes = {
  /** Its name has a second line that says when somebody answers. */
  HELP_LINE: 'EMRGNCY_MEDI_HLPLINE',
  /** Holds notes and parts together without being one itself. */
  FRAME: 'B00483',
  /** Only comes with a rider. */
  RIDER_ONLY: 'B00357',
  /** Paid every month. */
  MONTHLY: 'B00498',
  /** Comes with the two that follow it. */
  TWO_AT_ONCE: 'B00495',
  /** The notes on this part of a package carry an amount. */
  PACKAGE_AMOUNT: 'B00507',
} as const

/** Benefits of an investment whose additional notes are conditions. */
export const CONDITIONAL_BENEFITS: readonly string[] = ['C0001711', 'C0001710']

/** What the amounts of some notes are paid for: keys of texts, by benefit and by note. */
export const NOTE_UNITS: Readonly<Record<string, Readonly<Record<string, 'onDay'>>>> = {
  C0001632: { 2: 'onDay' },
}

/** The rider that may come for free. */
export const FREE_RIDER = '15'
/** The rider for women of a certain age. */
export const MATERNITY_RIDER = '3'
