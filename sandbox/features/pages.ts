/*
 * Shows a bilingual text by its name, the same way on both routes, with all the Vietnamese first
 * and the English under it; an unknown name is refused with 404.
 */
import { pages } from '../data/pages.ts'
import { type Handler, refuse, type Routes } from '../feature.ts'
import { html, page } from '../page.ts'

const show: Handler = ({ params }) => {
  const found = pages[params.name ?? '']
  if (!found) throw refuse(404, 'PAGE_NOT_FOUND(404001)')
  const [en, vi] = found.title
  return page(
    vi,
    html`${found.lines.map(([, line]) => html`<p>${line}</p>`)}
      <h2 lang="en">${en}</h2>
      ${found.lines.map(([line]) => html`<p lang="en">${line}</p>`)}`,
    'narrow',
    'vi',
  )
}

const routes: Routes = {
  'GET /reading/:name': show,
  'GET /claim-portal/:name': show,
}

export default routes
