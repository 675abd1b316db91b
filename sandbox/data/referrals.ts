/** Someone who registered with a user's referral code. */
export interface Invitation {
  mobileNumber: string
  registeredAt: string
  /** When they bought their first policy. */
  purchasedAt?: string
  remindedAt?: string
}

interface Referrer {
  sharedCount: number
  invitations: Invitation[]
}

/** What a friend gets with anybody's code. */
export const campaign = {
  promoCode: 'BANMOI',
  productIds: ['30005', 'PVI-HC', 'PVI-FH', 'UTV', '10005', 'NG_MC', 'CSP'],
  reward: { en: '10% off your first policy', vi: 'Giảm 10% cho hợp đồng đầu tiên' },
}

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
}
