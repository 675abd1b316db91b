/** Someone who registered with a user's referral code. */
export interface Invitation {
  /** Of somebody who has no account any more. */
  name?: string
  mobileNumber: string
  registeredAt: string
  /** When they bought their first policy. */
  purchasedAt?: string
  remindedAt?: string
}

interface Referrer {
  sharedCount: number
  invitations: Invitation[]
  /** Friends get nothing with this code. */
  isUnrewarded?: boolean
}

/** What a friend gets with anybody's code. */
export const campaign = {
  promoCode: 'BANMOI',
  productIds: ['30005', 'PVI-HC', 'PVI-FH', 'UTV', '10005', 'NG_MC', 'CSP'],
  reward: { en: '10% off your first policy', vi: 'Giảm 10% cho hợp đồng đầu tiên' },
}

const DAY = 86_400_000

/** Somebody with many friends. */
const crowd = Array.from({ length: 200 }, (_, place): Invitation => {
  const registeredAt = Date.parse('2024-06-01T02:00:00.000Z') + place * DAY
  return {
    name: `Bạn ${place + 1}`,
    mobileNumber: `+8491${String(5_000_000 + place * 7)}`,
    registeredAt: new Date(registeredAt).toISOString(),
    purchasedAt: place % 3 ? undefined : new Date(registeredAt + 5 * DAY).toISOString(),
  }
})

/** By the id of the user. */
export const referrers: Record<string, Referrer> = {
  1001: {
    sharedCount: 12,
    invitations: [
      {
        mobileNumber: '+84377889900',
        registeredAt: '2025-01-14T09:12:00.000Z',
        purchasedAt: '2025-02-03T14:40:00.000Z',
      },
      { mobileNumber: '+84355667788', registeredAt: '2025-03-22T03:05:00.000Z' },
      { mobileNumber: '+84388990011', registeredAt: '2025-05-08T11:31:00.000Z' },
    ],
  },
  1002: { sharedCount: 240, invitations: crowd },
  1003: { sharedCount: 0, invitations: [], isUnrewarded: true },
}
