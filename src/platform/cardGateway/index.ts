import { outcomeOf } from './outcomes'
import type { CardGateway, CardPayment } from './types'

export type * from './types'

const CLOSED_CHECK = 500

/** The order names the page on which it is paid. */
function pageOf(order: string) {
  const address = new DOMParser().parseFromString(order, 'text/xml').querySelector('page')?.textContent
  const page = address ? URL.parse(address) : undefined
  return page && /^https?:$/.test(page.protocol) ? page : undefined
}

/** Only the page that was opened, on its own address, is believed. */
function waitFor(page: Window, origin: string) {
  return new Promise<CardPayment>((resolve) => {
    const finish = (payment: CardPayment) => {
      window.removeEventListener('message', onMessage)
      clearInterval(timer)
      resolve(payment)
    }
    const onMessage = ({ source, origin: sender, data }: MessageEvent<unknown>) => {
      const payment = source === page && sender === origin ? outcomeOf(data) : undefined
      if (payment) finish(payment)
    }
    window.addEventListener('message', onMessage)
    let wasClosed = false
    const timer = setInterval(() => {
      // What the page posted last may arrive after it has closed.
      if (wasClosed) finish('unknown')
      wasClosed = page.closed
    }, CLOSED_CHECK)
  })
}

export const cardGateway: CardGateway = {
  async pay({ order }) {
    const address = pageOf(order)
    const page = address && window.open(address, 'cardGateway', 'popup,width=420,height=640')
    return page ? waitFor(page, address.origin) : 'notAvailable'
  },
}
