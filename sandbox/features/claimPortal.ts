import { refuse, type Routes } from '../feature.ts'
import { html, page } from '../page.ts'

const pages: Record<string, [title: string, text: string]> = {
  login: ['Claims partner', 'Customers sign in here to claim for a broken screen.'],
  claims: ['A claim for a broken screen', 'The claims partner takes the claim on this page.'],
  answers: ['Questions about broken screens', 'What is covered, and what does a repair cost?'],
  cards: ['How to use an insurance card', 'Show the card and your identity card at the hospital.'],
}

/** Pages of partners, as policies and cards lead to them. */
const routes: Routes = {
  'GET /claim-portal/:name': ({ params }) => {
    const found = pages[params.name ?? '']
    if (!found) throw refuse(404, 'PAGE_NOT_FOUND(404001)')
    const [title, text] = found
    return page(title, html`<p>${text}</p>`)
  },
}

export default routes
