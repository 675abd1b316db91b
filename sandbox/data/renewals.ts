/*
 * Holds the renewal lottery and the winners of the draw before it. The day of the draw is worked
 * out once, when the module loads, so it lies about two months ahead of each start of the sandbox.
 */
import { toLocalTime } from './policies.ts'

/**
 * In milliseconds, 60 days of 86,400,000 each. Of the resulting time just the day is kept; the
 * hour is set to 10:00.
 */
const IN_TWO_MONTHS = 60 * 86_400_000

/** Whoever renews a policy takes part. */
export const lottery = {
  codePrefix: 'TT',
  drawnAt: `${toLocalTime(Date.now() + IN_TWO_MONTHS).slice(0, 10)}T10:00:00`,
}

/** Those who won in the draw before. */
export const winners = {
  title: 'Khách hàng trúng thưởng',
  note: 'Kết quả của kỳ quay số trước',
  prizes: [
    { thing: 'scooter', look: 'warm', name: 'Giải nhất', winners: ['TT1098213, Nguyễn T. H.'] },
    {
      thing: 'phone',
      look: 'sun',
      name: 'Giải nhì',
      winners: [
        'TT1096402, Trần V. K.',
        'TT1097115, Lê M. A.',
        'TT1097760, Phạm Q. D.',
        'TT1098044, Võ T. N.',
        'TT1099381, Đặng H. P.',
      ],
    },
    {
      thing: 'voucher',
      look: 'rose',
      name: 'Giải ba',
      winners: [
        'TT1095018  TT1095223  TT1095790',
        'TT1096011  TT1096384  TT1096907',
        'TT1097046  TT1097332  TT1097581',
        'TT1098150  TT1098466  TT1098729',
        'TT1099004  TT1099217  TT1099650',
      ],
    },
  ],
}
