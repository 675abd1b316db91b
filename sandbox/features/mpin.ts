/*
 * Sets, checks and replaces the six-digit mPIN of a user. Both validating routes share tryMPin,
 * which counts wrong entries on the user; setting or replacing the mPIN puts the count back to 0.
 * Only the route by phone number also signs in.
 */
import { checkDevice, isRegistered, phoneOf, signIn, userByPhone } from '../accounts.ts'
import { type User, users } from '../data/users.ts'
import { type Handler, ok, refuse, type Request, type Routes, texts } from '../feature.ts'
import { requireUser } from '../sessions.ts'

const TRIES = 5
const MPIN = /^\d{6}$/

function newMPinOf(request: Request) {
  const { mpin } = texts(request, 'mpin')
  if (!MPIN.test(mpin)) throw refuse(400, 'INVALID_ENUM_VALUE(400012)')
  return mpin
}

/** After too many wrong entries the right one counts as wrong too, until the mPIN is recovered. */
function tryMPin(user: User, mpin: unknown) {
  const mpinMatched = isRegistered(user) && user.wrongMPins < TRIES && user.mpin === mpin
  // A fifth wrong entry raises the count from 4 to 5. From then on even the right mPIN fails the
  // test above, and the count stays at 5.
  user.wrongMPins = mpinMatched ? 0 : Math.min(user.wrongMPins + 1, TRIES)
  return { mpinMatched, mpinCounter: user.wrongMPins }
}

const replaceMPin: Handler = (request) => {
  // A malformed mPIN throws before anything is assigned, so the old one and its count remain.
  Object.assign(requireUser(request), { mpin: newMPinOf(request), wrongMPins: 0 })
  return ok()
}

const routes: Routes = {
  'POST /auth/set-mpin': (request, state) => {
    const user = requireUser(request)
    // All required texts are read before the first change to the user.
    const mpin = newMPinOf(request)
    const { name, gender } = texts(request, 'name', 'gender')
    const { nationalId } = request.body
    const email = String(request.body.email ?? '').toLowerCase()

    if (nationalId) {
      const holder = state.of(users).find((each) => each.customerModel.nationalId === nationalId)
      if (holder && holder !== user) throw refuse(400, 'NATIONAL_ID_EXISTED(400022)')
      user.customerModel.nationalId = String(nationalId)
    }
    if (email && email !== user.email) {
      user.email = email
      // A changed address counts as verified only for users with a social account; an absent or
      // unchanged one leaves the mark alone.
      user.emailVerified = user.socialAccounts.length > 0
    }
    Object.assign(user, { name, gender, mpin, wrongMPins: 0 })
    return ok()
  },

  'POST /auth/validate-mpin': (request) => ok(tryMPin(requireUser(request), request.body.mpin)),

  'POST /auth/validate-mpin-phone': (request, state) => {
    const user = userByPhone(phoneOf(request), state)
    if (!user) throw refuse(404, 'USER_NOT_EXIST(404001)')
    // Comes before the mPIN is tried, so a device refused here uses up no entry.
    checkDevice(user, request)

    const tried = tryMPin(user, request.body.mpin)
    // A wrong mPIN is a normal answer with the new count, not an error, and signIn isn't reached.
    if (!tried.mpinMatched) return ok(tried)
    return ok({ ...tried, ...signIn(user, request), biometricLogin: user.hasBiometricLogin })
  },

  'POST /auth/recover-mpin': replaceMPin,
  'POST /user/update-mpin': replaceMPin,
}

export default routes
