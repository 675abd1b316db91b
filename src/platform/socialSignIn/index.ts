import { openPartnerPage } from '../partnerPage'
import type { SocialAccount, SocialSignIn } from './types'

export type * from './types'

let pages = ''
/** Ends the wait for the account that was asked for last. */
let giveUp = () => {}

const isAccount = (data: unknown): data is SocialAccount =>
  typeof data === 'object' && data !== null && 'credential' in data && typeof data.credential === 'string'

export const socialSignIn: SocialSignIn = {
  configure({ address }) {
    pages = address
  },
  async signIn(provider) {
    if (!pages) return 'notAvailable'
    // The next provider's page opens in the window of the last one.
    giveUp()
    const address = new URL(`${pages}/${provider}`, location.href)
    const page = openPartnerPage(address, 'signIn', (data) => (isAccount(data) ? data : undefined))
    if (!page) return 'notAvailable'
    giveUp = page.giveUp
    const account = await page.answer
    if (!account) return 'cancelled'
    page.close()
    return account
  },
}
