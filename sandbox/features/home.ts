/*
 * Gives the app its gateway token without a sign-in, and a fixed store version.
 */
import { ok, type Routes } from '../feature.ts'
import { gatewayToken } from '../sessions.ts'

const routes: Routes = {
  'GET /workflow/common-all': (_, state) => ok({ userApp: gatewayToken(state) }),
  'GET /store-version': ({ origin }) => ({
    status: 200,
    body: { version: '1.0.138', storeUrl: `${origin}/sandbox` },
  }),
}

export default routes
