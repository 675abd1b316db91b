/*
 * Signs users in by a code sent to their phone or by an account with another provider, and
 * registers new ones. A code is sent first and then redeemed by validate-otp, unless the phone
 * belongs to a lead with a policy: then validate-nid must follow with the same phone, a code and
 * the national id. Users and leads are found through the state, and changes are made directly on
 * those objects.
 */
import {
  checkDevice,
  isRegistered,
  leadByPhone,
  phoneOf,
  register,
  signIn,
  userByPhone,
} from '../accounts.ts'
import { checkCode, sendCode, redeemCode } from '../codes.ts'
import { users } from '../data/users.ts'
import { ok, refuse, type Routes, texts } from '../feature.ts'
import { readToken, renewSession, signToken } from '../sessions.ts'

const NATIONAL_ID_TRIES = 5
const PROVIDER_KEY_LIFETIME = 3_600_000

const routes: Routes = {
  'POST /auth/generate-otp': (request, state) => {
    const mobileNumber = phoneOf(request)
    const { journeyType, isConsentChecked, language } = request.body
    const user = userByPhone(mobileNumber, state)
    if (journeyType === 'resetMpin' && !user) throw refuse(404, 'USER_NOT_EXIST(404001)')
    if (journeyType === 'socialRegister' && isRegistered(user)) throw refuse(409, 'USER_EXISTED(409001)')

    if (user) {
      checkDevice(user, request)
      if (isConsentChecked === true) user.hasConsent = true
      if (language === 'en' || language === 'vi') user.language = language
      // A registered user who names no journey gets no code: the answer says that an mPIN is set
      // and how many wrong ones were entered.
      if (!journeyType && isRegistered(user)) {
        return ok({ success: true, isMpinSet: true, mpinCounter: user.wrongMPins })
      }
    }
    sendCode(mobileNumber, state)
    return ok({ success: true, isMpinSet: false })
  },

  'POST /auth/validate-otp': (request, state) => {
    const mobileNumber = phoneOf(request)
    const { otpCode } = texts(request, 'otpCode')
    const { journeyType } = request.body
    const user = userByPhone(mobileNumber, state)

    if (journeyType === 'resetMpin' || journeyType === 'deleteAccount') {
      if (!user) throw refuse(404, 'USER_NOT_EXIST(404001)')
      redeemCode(mobileNumber, otpCode, state)
      if (journeyType === 'resetMpin') return ok({ success: true, ...signIn(user, request) })
      // indexOf goes by identity, so the user must be the very object in this list: for a copy it
      // would give -1, and splice would remove the last user instead.
      state.of(users).splice(state.of(users).indexOf(user), 1)
      return ok()
    }

    const policy = leadByPhone(mobileNumber, state)?.policy
    if (policy && !user) {
      // Checked but not redeemed, because validate-nid asks for a code again and redeems it once
      // the national id fits.
      checkCode(mobileNumber, otpCode, state)
      // The national id is what the caller has to prove next, so it is left out of the policy
      // shown.
      const { nationalId: _, ...shown } = policy
      throw refuse(409, 'PHONE_EXISTED(409007)', shown)
    }
    redeemCode(mobileNumber, otpCode, state)
    return ok(register(mobileNumber, request))
  },

  'POST /auth/validate-nid': (request, state) => {
    const mobileNumber = phoneOf(request)
    const { otpCode, nationalId, policyId } = texts(request, 'otpCode', 'nationalId', 'policyId')
    checkCode(mobileNumber, otpCode, state)

    const lead = leadByPhone(mobileNumber, state)
    // Without a lead or a policy the left side is undefined and the request ends here, so the
    // lines below can rely on both.
    if (lead?.policy?.policyId !== policyId) throw refuse(404, 'POLICY_NOT_EXISTED(404018)')
    // Looked at before the id is compared: counted from 0, the fifth wrong id is answered with 0
    // attempts left, and from then on even the right one is refused.
    if (lead.wrongNationalIds === NATIONAL_ID_TRIES)
      throw refuse(429, 'VALIDATE_NID_TOO_MANY_REQUEST(429005)')
    if (lead.policy.nationalId !== nationalId) {
      lead.wrongNationalIds += 1
      const remainingNumberOfAttemps = NATIONAL_ID_TRIES - lead.wrongNationalIds
      throw refuse(400, 'NATIONAL_ID_NOT_EXISTED(400023)', { remainingNumberOfAttemps })
    }
    redeemCode(mobileNumber, otpCode, state)
    return ok(register(mobileNumber, request))
  },

  'POST /auth/social-login': (request, state) => {
    const { accessToken, providerType } = texts(request, 'accessToken', 'providerType')
    const account = readToken(accessToken, 'provider_', state)
    // The colon makes the provider match as a whole: "ab" does not pass for "abc:1".
    if (!account?.startsWith(`${providerType}:`)) throw refuse(401, 'AUTHENTICATION_ERROR(401001)')

    const user = state.of(users).find((each) => each.socialAccounts.includes(account))
    if (!isRegistered(user)) {
      // An unknown account is no error: the caller gets a signed key that holds the account for a
      // limited time.
      return ok({ success: false, providerKey: signToken(`social_${account}`, PROVIDER_KEY_LIFETIME, state) })
    }
    if (request.body.isConsentChecked === true) user.hasConsent = true
    return ok({ success: true, ...signIn(user, request) })
  },

  'POST /auth/refresh-token': (request, state) => {
    const { authId, refreshToken } = texts(request, 'authId', 'refreshToken')
    return ok(renewSession(authId, refreshToken, state))
  },
}

export default routes
