/*
 * Shows a page in place of the phone's store. Its button writes the invitation's code to
 * localStorage as installData, marked as a first launch, and then opens the app at the root of the
 * same origin, where that entry can be read. Without a code nothing is written, but the app opens
 * all the same.
 */
import type { Routes } from '../feature.ts'
import { html, page } from '../page.ts'

const routes: Routes = {
  /** Where an invitation leads: the app is installed, and learns by what it was found. */
  'GET /store': ({ query }) =>
    page(
      'Tavaro24',
      html`<p>Trang này thay cho kho ứng dụng.</p>
        <p lang="en">This page stands in for the phone's store.</p>
        <section data-code="${query.referralCode ?? ''}">
          <button>
            Cài đặt / Install<small>Mã giới thiệu / Invitation: ${query.referralCode || '-'}</small>
          </button>
        </section>
        <script>
          document.querySelector('button').onclick = () => {
            const { code } = document.querySelector('section').dataset
            if (code)
              localStorage.setItem(
                'installData',
                JSON.stringify({ is_first_launch: true, referralCode: code }),
              )
            location.href = '/'
          }
        </script>`,
      'narrow',
      'vi',
    ),
}

export default routes
