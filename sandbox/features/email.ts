/*
 * Confirms an email address in two steps: a code is sent to it, and redeeming the code writes the
 * address to the user as verified.
 */
import { sendCode, redeemCode } from '../codes.ts'
import { ok, refuse, type Request, type Routes, texts } from '../feature.ts'
import { requireUser } from '../sessions.ts'

const EMAIL = /^[\w.-]+@([\w-]+\.)+[\w-]{2,4}$/

function emailOf(request: Request) {
  // Lower case in both steps, so the code belongs to the same address however it was typed.
  const email = texts(request, 'email').email.toLowerCase()
  if (!EMAIL.test(email)) throw refuse(400, 'INVALID_EMAIL(400025)')
  return email
}

const routes: Routes = {
  'POST /email/verify-email': (request, state) => {
    requireUser(request)
    sendCode(emailOf(request), state)
    return ok()
  },

  'POST /email/verify-code': (request, state) => {
    const user = requireUser(request)
    const email = emailOf(request)
    redeemCode(email, texts(request, 'code').code, state)
    Object.assign(user, { email, emailVerified: true })
    return ok()
  },
}

export default routes
