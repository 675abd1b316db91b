/*
 * Answers with fixed lists, and with files that findFile looks up or draws by name. The routes
 * below /journey and /dms require a user and pass on the user's language; those below /resources
 * do neither.
 */
import { plain, refuse, type Routes } from '../feature.ts'
import { findFile } from '../files.ts'
import { load } from '../modules.ts'
import { requireUser } from '../sessions.ts'

type Addresses = typeof import('../../src/backend/data/administrativeUnits.ts')

/**
 * "a/b.pdf" gives "b.pdf". Without a slash lastIndexOf is -1, so the slice starts at 0 and keeps
 * the whole name.
 */
const nameIn = (path = '') => path.slice(path.lastIndexOf('/') + 1)

const routes: Routes = {
  'GET /resources/appconfig/appconfig.json': () => plain({ productIdConfirmDecree13ByProduct: ['CSP_OPES'] }),

  // The list is long: it is read when first asked for.
  'GET /resources/provinces/places.json': () => {
    const { administrativeUnits } = load('../src/backend/data/administrativeUnits.ts') as Addresses
    return plain(administrativeUnits)
  },

  'GET /resources/*': ({ params }, state) => {
    const name = nameIn(params.rest)
    // findFile would answer an unknown JSON name with a PDF.
    if (name.endsWith('.json')) throw refuse(404, 'DOCUMENT_NOT_FOUND(404004)')
    return findFile(name, state)
  },

  'GET /journey/render-illustration-by-code': (request, state) => {
    const { language } = requireUser(request)
    return findFile(request.query.code ?? '', state, language)
  },

  'GET /dms/download/file/*': (request, state) => {
    const { language } = requireUser(request)
    return findFile(nameIn(request.params.rest), state, language)
  },
}

export default routes
