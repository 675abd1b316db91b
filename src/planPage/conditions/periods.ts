import { sortByNumberInName } from '@/core/lists'
import { sortAndGroupWaitingPrtiod, type WaitingPeriod } from '@/plan'

/** What a waiting period is for, and what explains it. */
export function readPeriod({ Desc, Note }: WaitingPeriod) {
  const [text = '', ...more] = (Desc ?? '').split('\n')
  const inBrackets = more.join('\n').trim()
  return { text: text.trim(), explanation: Note || inBrackets.replace(/^\((.*)\)$/s, '$1') }
}

/** Those of one group stand together; in short, each for itself, from the shortest on. */
export const groupPeriods = (periods: readonly WaitingPeriod[] | null | undefined, isShort = false) =>
  isShort
    ? sortByNumberInName((periods ?? []).map((period) => ({ ...period, Name: period.Name ?? '' }))).map(
        (one) => [one],
      )
    : sortAndGroupWaitingPrtiod(periods ?? [])
