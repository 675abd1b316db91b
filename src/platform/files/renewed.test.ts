/*
 * Checks that a second request follows only a 401, and only when renewing yields other headers;
 * otherwise the first answer stands.
 */
import { fetchRenewed } from './renewed'

test.each([
  [401, { token: 'new' }, 200],
  [401, undefined, 401],
  [503, { token: 'new' }, 503],
])('a refusal %i with %j in reserve comes to %i', async (status, others, outcome) => {
  // Compared by identity: 200 comes only for the very headers that renew gave.
  const fetch = async (headers?: object) => (headers === others && others ? 200 : status)
  const options = { name: 'terms.pdf', headers: { token: 'old' }, renew: async () => others }
  expect(await fetchRenewed(fetch, (answer) => answer, options)).toBe(outcome)
})
