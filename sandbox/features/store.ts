import type { Routes } from '../feature.ts'
import { html, page } from '../page.ts'

const routes: Routes = {
  /** Where an invitation leads: the app is installed, and learns by what it was found. */
  'GET /store': ({ query }) =>
    page(
      'Tavaro24',
      html`<p>This page stands in for the phone's store.</p>
        <section data-code="${query.referralCode ?? ''}">
          <button>Install<small>Invitation: ${query.referralCode || 'none'}</small></button>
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
    ),
}

export default routes
