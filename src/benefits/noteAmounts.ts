import { PRODUCT3LEVELS } from '@/core/products'
import { I18n } from '@/i18n'
import type { BenefitNote, PlanBenefit } from '@/plan'

import { dongOf } from './amounts'
import { BenefitCodes, NOTE_UNITS } from './codes'

interface NoteContext {
  note: BenefitNote
  /** How many sentences the note has. */
  pieces: number
  benefit: PlanBenefit
  /** The part of the benefit that the note belongs to. */
  part?: PlanBenefit
}

export type NoteAmount = (context: NoteContext) => string

const hasAmounts = ({ CarrierProductId }: PlanBenefit) => PRODUCT3LEVELS.includes(CarrierProductId ?? '')

/** Only where it is clear what the amount belongs to. */
const ofSentence: NoteAmount = ({ note, pieces, benefit, part = benefit }) =>
  pieces === 1 && hasAmounts(part) ? dongOf(note.Value) : ''

/** The amount that follows the first sentence of a note, in each of the ways in which plans tell it. */
export const noteAmounts = {
  ofSentence,

  withUnit({ note, benefit, part }) {
    const amount = hasAmounts(benefit) ? dongOf(note.Value) : ''
    const unit = !part && NOTE_UNITS[benefit.BenefitCode ?? '']?.[note.Id ?? '']
    return amount && unit ? `${amount} ${I18n[unit]}` : amount
  },

  inPackage(context) {
    const { note, part } = context
    if (!part) return ofSentence(context)
    return part.BenefitCode === BenefitCodes.PACKAGE_AMOUNT ? dongOf(note.Value) : ''
  },

  /** The amounts of the benefit itself stand beside its name. */
  ofParts: ({ note, benefit, part }) => (part && hasAmounts(benefit) ? dongOf(note.Value) : ''),
} satisfies Record<string, NoteAmount>
