export interface CardOrder {
  merchantId: string
  /** Goes to the gateway's own kit, and nowhere else. */
  merchantKey: string
  /** As the backend made it out. */
  order: string
  checksum: string
  isProduction: boolean
}

/** What the gateway itself says of a payment; the backend has the last word. */
export type CardPayment = 'paid' | 'failed' | 'left' | 'unknown' | 'notAvailable'

export interface CardGateway {
  /** Shows the gateway's own pages until the user has paid or left. */
  pay(order: CardOrder): Promise<CardPayment>
}
