import { checkGeneralSetting } from '@/backend'
import type { BenefitAmount } from '@/components/cards'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import type { TextKey } from '@/i18n'
import type { PlanBenefit } from '@/plan'

import { amounts, isMonthly, partAmounts } from './amounts'
import { BenefitTypeEnum, CONDITIONAL_BENEFITS } from './codes'
import { noteAmounts, type NoteAmount } from './noteAmounts'
import type { BenefitNode } from './tree'

/** Where a benefit tells its group, and what heads it. */
export interface GroupFields {
  id: GroupField
  desc: GroupField
  details?: GroupField
}
type GroupField = Extract<keyof PlanBenefit, `${string}roup${string}`>

/** How much the short form keeps. */
interface ShortForm {
  groups?: number
  /** Benefits of each list. */
  each?: number
  /** Benefits in all. */
  whole?: number
  /** Records of the plan, before they are put together. */
  records?: number
}

interface NoteRules {
  /** How a sentence begins that needs no bullet. */
  unmarked?: RegExp
  /** Every line is a sentence of its own. */
  hasLines?: true
  amount: NoteAmount
}

interface PartRules {
  /** What it is called, where that isn't its description. */
  name?: (part: PlanBenefit, isInner: boolean) => string | undefined
  amount: (part: PlanBenefit) => string
  hasDays?: true
  /** Which parts are counted and numbered; the others have their name alone. */
  isNumbered?: (part: PlanBenefit) => boolean
  isPlain?: (part: PlanBenefit) => boolean
  /** What only holds others together has no row of its own. */
  skipsFrames?: true
}

export interface DetailRules {
  /** They stand there from the start. */
  isAlwaysOpen?: true
  /** Whether the notes of the benefit itself are among them. */
  hasOwnNotes?: (benefit: PlanBenefit) => boolean
  notes: NoteRules
  parts: PartRules
  /** Benefits whose additional notes are told as conditions. */
  conditional?: readonly string[]
  hasConditions?: true
  hasRates?: true
}

/** How the benefits of a kind of plan are told. */
export interface BenefitVariant {
  groups?: GroupFields
  /** Groups may be made of others. */
  hasSubgroups?: true
  /** Groups open with a picture. */
  hasBanners?: true
  /** The first benefit only holds the others together. */
  isFramed?: true
  /** Types that stay away do so at the top alone, wherever the plan is shown. */
  keepsParts?: true
  short: ShortForm
  bar?: { more: TextKey; less: TextKey }
  /** The second line of a help line says when somebody answers; how it is written. */
  helpLine?: 'asItIs' | 'inTwoLines'
  /** The word that counts the parts. */
  count?: (benefit: PlanBenefit) => TextKey
  isCounted?: (part: PlanBenefit) => boolean
  amounts: (benefit: BenefitNode) => BenefitAmount[]
  /** Where additional notes are read: behind links for the parts or for all, or beside each name. */
  learnMore?: 'ofParts' | 'ofAll' | 'atNames'
  details?: DetailRules
}

const { ProductShowCardInvestInformation, IsShowSublimits } = GeneralSettingPropertyEnum

const isSublimit = ({ BenefitType }: PlanBenefit) => BenefitType === BenefitTypeEnum.SubBenefit
const sublimits = () => 'countDetailBenefits' as const

/** A name with markup is a list of names. */
function firstGenerationName({ CoverBenefitDescription, ShortName }: PlanBenefit, isInner: boolean) {
  if (isInner) return ShortName
  const name = CoverBenefitDescription ?? ''
  return name.includes('<b>') ? name.replace(/\s*;\s*/g, '\n') : name
}

const general = {
  short: { whole: 2 },
  helpLine: 'asItIs',
  count: sublimits,
  amounts: amounts.general,
  learnMore: 'ofAll',
  details: {
    hasOwnNotes: ({ CarrierProductId }) =>
      !checkGeneralSetting(ProductShowCardInvestInformation, CarrierProductId),
    notes: { unmarked: /^[\d-]/, amount: noteAmounts.ofSentence },
    parts: { amount: partAmounts.general, hasDays: true, isNumbered: () => true, skipsFrames: true },
    hasConditions: true,
    hasRates: true,
  },
} satisfies BenefitVariant

export const variants = {
  general,

  travel: {
    ...general,
    groups: { id: 'CoverBenefitGroup', desc: 'CoverBenefitGroupDescription' },
    short: { groups: 2, each: 1 },
    helpLine: 'inTwoLines',
    isCounted: isSublimit,
    amounts: amounts.inWords,
    learnMore: 'atNames',
    details: {
      ...general.details,
      notes: { unmarked: /^\d/, amount: noteAmounts.ofSentence },
      parts: {
        amount: partAmounts.orDeductible,
        hasDays: true,
        isNumbered: isSublimit,
        isPlain: (part) => !isSublimit(part),
      },
    },
  },

  car: {
    short: { whole: 2 },
    count: sublimits,
    amounts: amounts.car,
    learnMore: 'atNames',
  },

  groups: {
    groups: { id: 'Group', desc: 'GroupDesc', details: 'GroupDescDetails' },
    hasBanners: true,
    keepsParts: true,
    short: { whole: 2 },
    helpLine: 'asItIs',
    amounts: amounts.once,
    learnMore: 'ofParts',
    details: {
      hasOwnNotes: general.details.hasOwnNotes,
      notes: { unmarked: /^[\d-]/, amount: noteAmounts.withUnit },
      parts: {
        amount: partAmounts.orMonthly,
        hasDays: true,
        isPlain: (part) => !isMonthly(part),
        skipsFrames: true,
      },
      hasConditions: true,
    },
  },

  package: {
    ...general,
    isFramed: true,
    details: { ...general.details, notes: { unmarked: /^[\d-]/, amount: noteAmounts.inPackage } },
  },

  investment: {
    groups: { id: 'Group', desc: 'GroupDesc' },
    hasSubgroups: true,
    keepsParts: true,
    short: { groups: 1, each: 2 },
    count: ({ CarrierProductId }) =>
      checkGeneralSetting(IsShowSublimits, CarrierProductId) ? 'countDetailBenefits' : 'countSubBenefits',
    amounts: amounts.inFigures,
    learnMore: 'ofAll',
    details: {
      notes: { hasLines: true, amount: noteAmounts.ofSentence },
      parts: { amount: partAmounts.general },
      conditional: CONDITIONAL_BENEFITS,
      hasConditions: true,
      hasRates: true,
    },
  },

  firstGeneration: {
    short: { records: 2 },
    bar: { more: 'seeBenefitDetails', less: 'hideContent' },
    amounts: amounts.inWords,
    details: {
      isAlwaysOpen: true,
      notes: { amount: noteAmounts.ofParts },
      parts: { name: firstGenerationName, amount: partAmounts.inFigures },
    },
  },
} satisfies Record<string, BenefitVariant>

export type VariantName = keyof typeof variants
