import { leads } from './data/leads.ts'
import { newUser, type User, users } from './data/users.ts'
import { refuse, type Request, texts } from './feature.ts'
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

/** An account belongs to one device: no other can ask for a code or sign in. */
export function checkDevice(user: User, { body }: Request) {
  if (user.device && user.device.id !== body.deviceId) throw refuse(409, 'ENTITY_EXISTED(409000)')
}

export function signIn(user: User, request: Request) {
  const { body, state } = request
  checkDevice(user, request)
  user.device ??= {
    id: String(body.deviceId ?? ''),
    name: String(body.deviceName ?? ''),
    addedDate: new Date(state.now()).toISOString(),
  }
  return openSession(user, state)
}

/** Opens the account of a newcomer whose number is proved; the mPIN will finish it. */
export function register(mobileNumber: string, request: Request) {
  const { body, state } = request
  const lead = leadByPhone(mobileNumber, state)
  let user = userByPhone(mobileNumber, state)
  if (!user) {
    const ids = state.of(users).map(({ id }) => Number(id))
    user = newUser(String(Math.max(1000, ...ids) + 1), mobileNumber)
    user.kycCompleted = lead?.userData.isKycCompleted ?? false
    state.of(users).push(user)
  }
  if (body.journeyType === 'socialRegister') {
    const account = readToken(String(body.providerKey), 'social_', state)
    if (!account) throw refuse(400, 'MISSING_PROVIDER_KEY_SOCIAL_LOGIN(400014)')
    user.socialAccounts.push(account)
  }
  return {
    success: true,
    ...signIn(user, request),
    isMpinSet: isRegistered(user),
    userData: lead?.userData,
  }
}
