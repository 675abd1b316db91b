import { type Lead, leads } from './data/leads.ts'
import { addMonths, toLocalTime } from './data/policies.ts'
import { newUser, type User, users } from './data/users.ts'
import { refuse, type Request, texts } from './feature.ts'
import { addPolicy, offerOf } from './policies.ts'
import { invitedBy, referrerByCode } from './referrals.ts'
import { openSession, readToken } from './sessions.ts'
import type { State } from './state.ts'

const PHONE_NUMBER = /^\+84\d{9}$/

export function phoneOf(request: Request) {
  const { mobileNumber } = texts(request, 'mobileNumber')
  if (!PHONE_NUMBER.test(mobileNumber)) throw refuse(400, 'PHONE_NUMBER_NOT_MATCH(400002)')
  return mobileNumber
}

export const userByPhone = (mobileNumber: string, state: State) =>
  state.of(users).find((user) => user.mobileNumber === mobileNumber)

export const leadByPhone = (mobileNumber: string, state: State) =>
  state.of(leads).find((lead) => lead.mobileNumber === mobileNumber)

/** A registration is finished once it has an mPIN. */
export const isRegistered = (user: User | undefined): user is User => !!user?.mpin

/** Whoever is bound to a device can ask for a code and sign in on no other. */
export function checkDevice({ isBoundToDevice, device }: User, { body }: Request) {
  if (isBoundToDevice && device && device.id !== body.deviceId) throw refuse(409, 'ENTITY_EXISTED(409000)')
}

/** A phone gets the messages of one user: whoever signed in last. */
export function reachAt(token: string, user: User, state: State) {
  for (const each of state.of(users)) if (each.deviceToken === token) each.deviceToken = undefined
  user.deviceToken = token
}

export function signIn(user: User, request: Request) {
  const { body, state } = request
  checkDevice(user, request)
  const id = String(body.deviceId ?? '')
  if (user.device?.id !== id) {
    user.device = { id, name: String(body.deviceName ?? ''), addedDate: new Date(state.now()).toISOString() }
  }
  if (body.deviceToken) reachAt(String(body.deviceToken), user, state)
  return openSession(user, state)
}

/** The social account that a registration started with, by the key it was given at the sign-in. */
function socialAccountOf({ body, state }: Request) {
  if (body.journeyType !== 'socialRegister') return undefined
  const account = readToken(String(body.providerKey), 'social_', state)
  if (!account) throw refuse(400, 'MISSING_PROVIDER_KEY_SOCIAL_LOGIN(400014)')
  return account
}

/** Nobody gets the id of a deleted account, and with it what that one owned. */
const ids = { last: 2000 }

function addUser(mobileNumber: string, { body, state }: Request) {
  const user = newUser(String(++state.of(ids).last), mobileNumber)
  const referrer = referrerByCode(body.referralCode, state)
  if (referrer) {
    invitedBy(referrer, state).invitations.push({
      mobileNumber,
      registeredAt: new Date(state.now()).toISOString(),
    })
  }
  state.of(users).push(user)
  return user
}

/** Whoever is insured already finds the policy in their new account. */
function givePolicy({ id }: User, insurance: NonNullable<Lead['insurance']>, state: State) {
  const { sumInsured = 0, premium = 0 } = offerOf(insurance).plan
  const from = toLocalTime(state.now())
  const to = addMonths(from, 12)
  addPolicy({ userId: id, proposalNumber: `E${id}`, from, to, sumInsured, premium, ...insurance }, state)
}

/** Opens the account of a newcomer whose number is proved; the mPIN will finish it. */
export function register(mobileNumber: string, request: Request) {
  const { state } = request
  const socialAccount = socialAccountOf(request)
  const { userData, insurance } = leadByPhone(mobileNumber, state) ?? {}
  const known = userByPhone(mobileNumber, state)
  const user = known ?? addUser(mobileNumber, request)
  if (!known && insurance) givePolicy(user, insurance, state)

  user.kycCompleted ||= userData?.isKycCompleted ?? false
  if (!user.mpin) user.language = request.body.language === 'en' ? 'en' : 'vi'
  if (socialAccount) user.socialAccounts = [socialAccount]
  return { success: true, ...signIn(user, request), isMpinSet: isRegistered(user), userData }
}
