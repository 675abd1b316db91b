import type { SocialAccount, SocialSignIn } from './types'

export type * from './types'

const CLOSED_CHECK = 500

let pages = ''
/** Ends the wait for the account that was asked for last. */
let giveUp = () => {}

const isAccount = (data: unknown): data is SocialAccount =>
  typeof data === 'object' && data !== null && 'credential' in data && typeof data.credential === 'string'

/** The page posts the account to the window that opened it. Only that page, on its own address, is believed. */
function waitForAccount(page: Window, origin: string): Promise<SocialAccount | 'cancelled'> {
  return new Promise((resolve) => {
    const finish = (result: SocialAccount | 'cancelled') => {
      window.removeEventListener('message', onMessage)
      clearInterval(timer)
      resolve(result)
    }
    const onMessage = ({ source, origin: sender, data }: MessageEvent<unknown>) => {
      if (source !== page || sender !== origin || !isAccount(data)) return
      page.close()
      finish(data)
    }
    giveUp = () => finish('cancelled')
    window.addEventListener('message', onMessage)
    let wasClosed = false
    const timer = setInterval(() => {
      // What the page posted last may arrive after it has closed.
      if (wasClosed) finish('cancelled')
      wasClosed = page.closed
    }, CLOSED_CHECK)
  })
}

export const socialSignIn: SocialSignIn = {
  configure({ address }) {
    pages = address
  },
  async signIn(provider) {
    if (!pages) return 'notAvailable'
    // The next provider's page opens in the window of the last one.
    giveUp()
    const address = new URL(`${pages}/${provider}`, location.href)
    const page = window.open(address, 'signIn', 'popup,width=420,height=640')
    return page ? waitForAccount(page, address.origin) : 'notAvailable'
  },
}
