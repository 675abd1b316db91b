/*
 * Turns a message's fields, a count or a moment into the words shown, with a fallback where
 * something is absent.
 */
import { MAXIMUM_NOTIFICATION } from '@/core/constants'
import { checkCurrentLanguageIsEnglish, fill, I18n } from '@/i18n'

import type { Message } from './inbox'

/**
 * An empty nt falls through to title as well, since || skips empty strings.
 */
export const titleOf = ({ nt, title }: Message) => nt || title || ''
export const summaryOf = ({ nm, subDescription }: Message) => nm || subDescription || ''

const MOST = 99

/** The name of a tab with what it holds, as in "Policy (3)". */
export function withCount(title: string, count = 0) {
  // The pattern starts with a space, so "All {%s%}" becomes "All" with nothing trailing.
  if (!count) return fill(title, { ' {%s%}': '' })
  return fill(title, { '{%s%}': `(${count > MOST ? MAXIMUM_NOTIFICATION : count})` })
}

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

/** When a message came, by the clock of this phone. */
export function convertDateToString(moment: string | undefined, now = new Date()) {
  // An absent moment becomes an invalid date, which the next line answers with a dash.
  const date = new Date(moment ?? '')
  if (Number.isNaN(date.getTime())) return '-'
  const clock = `${date.getHours()}:${String(date.getMinutes()).padStart(2, '0')}`
  // Compares calendar days, not hours: 23:30 yesterday is not today at noon.
  if (date.toDateString() === now.toDateString()) return `${clock}  - ${I18n.today}`
  const [day, month, year] = [date.getDate(), date.getMonth(), date.getFullYear()]
  return checkCurrentLanguageIsEnglish()
    ? `${clock}  - ${day} ${months[month]} ${year}`
    : `${clock} - ${day}/${month + 1}/${year}`
}
