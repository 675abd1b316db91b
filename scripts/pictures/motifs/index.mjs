/*
 * Merges the themed tables into one lookup, from which a motif's pieces are drawn by name, and
 * picks the look for a caller that names none.
 */
import { covers } from './covers.mjs'
import { doing } from './doing.mjs'
import { faces } from './faces.mjs'
import { health } from './health.mjs'
import { money } from './money.mjs'
import { papers } from './papers.mjs'
import { people } from './people.mjs'
import { table } from './table.mjs'
import { telling } from './telling.mjs'
import { travel } from './travel.mjs'

/**
 * Later tables win: a name in both covers and table silently keeps the one from table, so names
 * must differ across them all.
 */
export const motifs = {
  ...covers,
  ...people,
  ...health,
  ...travel,
  ...papers,
  ...money,
  ...telling,
  ...doing,
  ...faces,
  ...table,
}

const USUAL_LOOKS = {
  leaf: ['document', 'umbrella', 'tick', 'call', 'sprig'],
  sky: ['car', 'plane', 'tooth', 'question', 'notfound'],
  sun: ['house', 'clock', 'warning'],
  rose: ['health', 'hospital', 'flower', 'gift', 'stop'],
}

/** The look a motif wears unless told otherwise; most are warm. */
export const usualLook = (name) =>
  Object.keys(USUAL_LOOKS).find((look) => USUAL_LOOKS[look].includes(name)) ?? 'warm'
