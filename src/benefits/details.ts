/*
 * Turns a benefit and the rules of its variant into the nested list of details that opens below
 * it. detailsOf is the entry: it joins the benefit's own notes, what there is to learn, the parts,
 * the conditions and the rates, in that order. Names, amounts and numbering are left to the rules
 * of the variant, while the functions here decide on order, nesting and what is dropped for being
 * empty.
 */
import { ProductIdEnum } from '@/core/products'
import { I18n } from '@/i18n'
import type { PlanBenefit } from '@/plan'

import { BenefitCodes } from './codes'
import type { BenefitNode } from './tree'
import type { BenefitVariant, DetailRules } from './variants'

/** Something that stands below a benefit once its details are open. Texts may hold markup. */
export type Detail =
  | { kind: 'note'; text: string; amount?: string; isUnmarked?: boolean }
  | { kind: 'part'; row: PartRow; details: Detail[] }
  | { kind: 'learnMore'; text: string }
  | { kind: 'heading'; title: string }
  | { kind: 'rate'; year: string; rate: string }

interface PartRow {
  name: string
  amount: string
  days?: string
  isPlain?: boolean
  /** What else there is to learn about it. */
  info?: string
}

/**
 * An empty array stands in for a blank line, and flatMap drops it: "a; ;b" split at ";" gives "a"
 * and "b".
 */
const linesOf = (text: string, separator: string) =>
  text.split(separator).flatMap((line) => line.trim() || [])

const additionalNotes = ({ AdditionalNotes }: PlanBenefit) =>
  (AdditionalNotes ?? []).flatMap(({ Description }) => Description || [])

/** What there is to learn beside a name. */
export const infoOf = (benefit: PlanBenefit, { learnMore }: BenefitVariant) =>
  learnMore === 'atNames' ? additionalNotes(benefit).join('\n') : ''

/**
 * With a part, only the part's notes are read, with no falling back to those of the benefit. The
 * benefit is still handed to the amount rule, which may depend on both.
 */
function notesOf({ notes }: DetailRules, benefit: PlanBenefit, part?: PlanBenefit) {
  return ((part ?? benefit).Notes ?? []).flatMap((note): Detail[] => {
    const words = note.Description ?? ''
    if (words.toUpperCase() === 'NA') return []
    const pieces = linesOf(words, ';')
    const lines = notes.hasLines ? pieces.flatMap((piece) => linesOf(piece, '\n')) : pieces
    // Sentences are counted before lines are split, so "a\nb" is one piece and can keep its amount
    // under a rule that wants a single sentence.
    const amount = notes.amount({ note, pieces: pieces.length, benefit, part })
    return lines.map((text, index) => ({
      kind: 'note',
      text,
      amount: index ? '' : amount,
      isUnmarked: notes.unmarked?.test(text),
    }))
  })
}

/**
 * The caller brings the number ready to show, "2." for a part and "2.1" for one inside it.
 */
function rowOf(
  part: PlanBenefit,
  variant: BenefitVariant,
  { parts }: DetailRules,
  number: string,
  isInner = false,
): PartRow {
  const name = parts.name?.(part, isInner) ?? part.CoverBenefitDescription ?? ''
  return {
    name: parts.isNumbered?.(part) ? `${number} ${name}` : name,
    amount: parts.amount(part),
    days: parts.hasDays && part.NumberOfDays ? String(part.NumberOfDays) : undefined,
    isPlain: parts.isPlain?.(part),
    info: infoOf(part, variant),
  }
}

/** The numbers of the parts. Those that show none don't count, but give theirs to what is below them. */
function numbersOf(parts: readonly PlanBenefit[], { parts: { isNumbered } }: DetailRules) {
  let last = 0
  // Numbered, unnumbered and numbered parts get 1, 2 and 2: the unnumbered one takes its position
  // and leaves the count alone.
  return parts.map((part, index) => (isNumbered?.(part) ? ++last : index + 1))
}

function partsOf(benefit: BenefitNode, variant: BenefitVariant, rules: DetailRules) {
  const numbers = numbersOf(benefit.children, rules)
  return benefit.children.flatMap((part, index): Detail[] => {
    const number = numbers[index]
    const isFrame = rules.parts.skipsFrames && part.BenefitCode === BenefitCodes.FRAME
    // Inner parts are looked at for their notes but not for parts of their own, so nesting ends
    // here. Their notes get the outer benefit, not the part between, as context for amounts.
    const details = [
      ...notesOf(rules, benefit, part),
      ...part.children.map((inner, place): Detail => ({
        kind: 'part',
        row: rowOf(inner, variant, rules, `${number}.${place + 1}`, true),
        details: notesOf(rules, benefit, inner),
      })),
    ]
    // A skipped frame loses its row, and its notes and inner parts move up among its siblings.
    if (isFrame) return details
    return [{ kind: 'part', row: rowOf(part, variant, rules, `${number}.`), details }]
  })
}

/** The additional notes of the parts, each under its number and name. */
function notesOfParts({ children, CarrierProductId }: BenefitNode): Detail[] {
  const texts = children.flatMap((part, index) => {
    const notes = additionalNotes(part)
    // The number is the position among all parts, so if only the first and third have notes, they
    // show as 1 and 3.
    const name = `<b>${index + 1}. ${part.CoverBenefitDescription ?? ''}</b>`
    return notes.length ? [name, ...notes] : []
  })
  // Checked before the title is added, or a title could stand with nothing below it.
  if (!texts.length) return []
  const title = CarrierProductId === ProductIdEnum.MATERNITY ? [I18n.maternityBenefit] : []
  return [{ kind: 'learnMore', text: [...title, ...texts].join('\n') }]
}

function conditionsOf(benefit: PlanBenefit): Detail[] {
  const lines = additionalNotes(benefit).flatMap((note) => linesOf(note, '\n'))
  if (!lines.length) return []
  return [
    { kind: 'heading', title: I18n.condition },
    ...lines.map((text): Detail => ({ kind: 'note', text })),
  ]
}

function ownLearnMore(benefit: PlanBenefit, { conditional }: DetailRules): Detail[] {
  // For the codes listed as conditional, the same additional notes become a heading with separate
  // lines instead of one text.
  if (conditional?.includes(benefit.BenefitCode ?? '')) return conditionsOf(benefit)
  const notes = additionalNotes(benefit)
  return notes.length ? [{ kind: 'learnMore', text: notes.join('\n') }] : []
}

/** Everything that a benefit tells beyond its name and its amounts. */
export function detailsOf(benefit: BenefitNode, variant: BenefitVariant): Detail[] {
  const { details: rules, learnMore } = variant
  if (!rules) return []
  const hasTerms = rules.hasConditions && benefit.CarrierProductId === ProductIdEnum.TERM_LIFE
  // Without a hasOwnNotes rule the benefit's own notes are shown. "ofAll" adds the parts'
  // additional notes and then its own, "ofParts" only the former; "atNames" adds nothing here, as
  // rowOf puts those texts into the rows.
  return [
    ...((rules.hasOwnNotes?.(benefit) ?? true) ? notesOf(rules, benefit) : []),
    ...(learnMore === 'ofParts' || learnMore === 'ofAll' ? notesOfParts(benefit) : []),
    ...(learnMore === 'ofAll' ? ownLearnMore(benefit, rules) : []),
    ...partsOf(benefit, variant, rules),
    ...(hasTerms ? conditionsOf(benefit) : []),
    ...((rules.hasRates && benefit.InterestInfo) || []).map(({ Year, Rate }): Detail => ({
      kind: 'rate',
      year: String(Year ?? ''),
      rate: String(Rate ?? ''),
    })),
  ]
}
