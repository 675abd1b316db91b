/*
 * Plays the sign-in page of Google, Facebook or Apple. It offers every known user who has an
 * account there, and one newcomer, as buttons that each carry a full answer as JSON. The script on
 * the page posts the chosen answer to the window that opened it and, if there is a return address,
 * goes there with the answer after the hash; otherwise it closes the window. The credential in the
 * answer is a signed token that names the account.
 */
import { randomUUID } from 'node:crypto'

import { checkAppAddress } from '../appAddress.ts'
import { users } from '../data/users.ts'
import { drawPerson } from '../drawing.ts'
import { plain, Refusal, type Routes } from '../feature.ts'
import { html, page } from '../page.ts'
import { signToken } from '../sessions.ts'
import type { State } from '../state.ts'

const CREDENTIAL_LIFETIME = 600_000

const names: Record<string, string> = { google: 'Google', facebook: 'Facebook', apple: 'Apple' }

interface Account {
  account: string
  name: string
  email: string
}

const knownAccounts = (provider: string, state: State): Account[] =>
  state.of(users).flatMap(({ name, email, socialAccounts }) => {
    // Accounts are written as the provider, a colon and an id. The colon in the prefix keeps one
    // provider's name from matching a longer one, and a user without such an account adds nothing
    // to the list.
    const account = socialAccounts.find((each) => each.startsWith(`${provider}:`))
    return account ? [{ account, name, email }] : []
  })

/**
 * The random id differs each time the page is drawn, so this account does not match a known one.
 */
const newAccount = (provider: string): Account => ({
  account: `${provider}:${randomUUID()}`,
  name: 'Bùi Khánh Linh',
  email: 'khanhlinh@example.com',
})

const routes: Routes = {
  'GET /providers/picture.png': () => plain(drawPerson(), { 'content-type': 'image/png' }),

  'GET /providers/:provider': ({ params, query, origin }, state) => {
    const provider = params.provider ?? ''
    const name = names[provider]
    if (!name) throw new Refusal(404, `No sign-in with "${provider}".`, [])
    // The credential is sent to this address, so it is checked before any token is signed.
    if (query.return) checkAppAddress(query.return, origin)

    const choice = ({ account, name: person, email }: Account, note: string) => {
      const credential = signToken(`provider_${account}`, CREDENTIAL_LIFETIME, state)
      const picture = `${origin}/providers/picture.png`
      const answer = JSON.stringify({ provider, credential, name: person, email, picture })
      return html`<button value="${answer}">${person}<small>${email}, ${note}</small></button>`
    }
    // The flag is a string because URLSearchParams would turn it into one anyway; so the opener
    // and the return address get the same value.
    const cancel = JSON.stringify({ provider, cancelled: 'true' })

    return page(
      `Đăng nhập bằng ${name} / Sign in with ${name}`,
      html`<p>Trang này thay cho trang của ${name}.</p>
        <p lang="en">This page stands in for ${name}’s own.</p>
        <section data-return="${query.return}">
          ${knownAccounts(provider, state).map((account) => choice(account, 'đã có tài khoản / has an account'))}
          ${choice(newAccount(provider), 'người mới / is new here')}
          <button value="${cancel}">Hủy / Cancel</button>
        </section>
        <script>
          addEventListener('click', (event) => {
            const button = event.target.closest('button')
            if (!button) return
            const answer = JSON.parse(button.value)
            const address = document.querySelector('section').dataset.return
            if (window.opener) window.opener.postMessage(answer, location.origin)
            if (address) location.replace(address + '#' + new URLSearchParams(answer))
            else window.close()
          })
        </script>`,
      'narrow',
      'vi',
    )
  },
}

export default routes
