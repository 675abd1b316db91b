import { toLocalTime } from './policies.ts'

const IN_TWO_MONTHS = 60 * 86_400_000

/** Whoever renews a policy takes part. */
export const lottery = {
  codePrefix: 'TT',
  drawnAt: `${toLocalTime(Date.now() + IN_TWO_MONTHS).slice(0, 10)}T10:00:00`,
}
