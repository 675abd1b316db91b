import { openPartnerPage } from '../partnerPage'
import { outcomeOf } from './outcomes'
import type { CardGateway } from './types'

export type * from './types'

/** The order names the page on which it is paid. */
function pageOf(order: string) {
  const address = new DOMParser().parseFromString(order, 'text/xml').querySelector('page')?.textContent
  const page = address ? URL.parse(address) : undefined
  return page && /^https?:$/.test(page.protocol) ? page : undefined
}

export const cardGateway: CardGateway = {
  async pay({ order }) {
    const address = pageOf(order)
    const page = address && openPartnerPage(address, 'cardGateway', outcomeOf)
    return page ? ((await page.answer) ?? 'unknown') : 'notAvailable'
  },
}
