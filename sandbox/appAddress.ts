import { Refusal } from './feature.ts'

/** The pages of other services go back to the app only: to its own pages, or to its own scheme on a phone. */
export function checkAppAddress(address: string, origin: string) {
  const scheme = `${process.env.DEEPLINK_SCHEME || 'tavaro24'}:`
  const target = URL.parse(address, origin)
  if (target?.origin !== origin && target?.protocol !== scheme) {
    throw new Refusal(400, `"${address}" is no address of the app.`, [])
  }
}
