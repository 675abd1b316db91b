/*
 * Answers a signed-in user's employee care request after reading its three texts, and stores
 * nothing.
 */
import { ok, type Routes, texts } from '../feature.ts'
import { requireUser } from '../sessions.ts'

const routes: Routes = {
  'POST /contact/employee-care/submit': (request) => {
    requireUser(request)
    texts(request, 'companyName', 'contactPerson', 'contactPhone')
    return ok()
  },
}

export default routes
