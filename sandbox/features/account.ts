import { checkDevice, phoneOf } from '../accounts.ts'
import { sendCode, redeemCode } from '../codes.ts'
import { leads } from '../data/leads.ts'
import { type User, users } from '../data/users.ts'
import { journeysOf, toOpenApplication } from '../enrolment/journeys.ts'
import { keepFile } from '../files.ts'
import { ok, refuse, Refusal, type Request, type Routes, texts } from '../feature.ts'
import { endSessions, requireUser } from '../sessions.ts'

/** What users see of their own account. */
const PROFILE = [
  'name',
  'gender',
  'dateOfBirth',
  'mobileNumber',
  'email',
  'emailVerified',
  'profileImage',
  'kycCompleted',
  'customerModel',
] as const

const profileOf = (user: User) => Object.fromEntries(PROFILE.map((name) => [name, user[name]]))

/** Days arrive as times at which they begin. */
const dayOf = (time: string) => time.slice(0, 10)

function pictureOf({ files }: Request) {
  const picture = files.find(({ field }) => field === 'image')
  if (!picture) throw refuse(400, 'INVALID_FILE(400013)')
  return picture
}

const routes: Routes = {
  'GET /user/profile': (request, state) => {
    const user = requireUser(request)
    return ok({ userProfile: profileOf(user), policies: journeysOf(user, state).map(toOpenApplication) })
  },

  'POST /user/profile/upload-avatar': (request, state) => {
    const user = requireUser(request)
    user.profileImage = `uploads/${keepFile(pictureOf(request), state)}`
    return ok()
  },

  'POST /user/profile/upload-nid': (request, state) => {
    requireUser(request)
    return ok({ success: true, fileName: `/dms/download/file/${keepFile(pictureOf(request), state)}` })
  },

  'POST /user/profile/update': (request, state) => {
    const user = requireUser(request)
    const { name, gender, dateOfBirth } = texts(request, 'name', 'gender', 'dateOfBirth')
    const customerModel = { ...user.customerModel, ...(request.body.customerModel as User['customerModel']) }
    customerModel.dateOfIssue = dayOf(customerModel.dateOfIssue)
    const { nationalId, nationalIdFrontLink, nationalIdBackLink } = customerModel
    const holder = state.of(users).find((each) => each.customerModel.nationalId === nationalId)
    if (nationalId && holder && holder !== user) throw refuse(409, 'NATIONAL_ID_EXISTED(400022)')

    Object.assign(user, { name, gender, dateOfBirth: dayOf(dateOfBirth), customerModel })
    user.kycCompleted ||= !!nationalIdFrontLink && !!nationalIdBackLink
    return ok()
  },

  'POST /user/update-language': (request) => {
    const user = requireUser(request)
    const { language } = texts(request, 'language')
    if (language !== 'en' && language !== 'vi') throw refuse(400, 'NOT_SUPPORT_FOR_LANGUAGE(400015)')
    user.language = language
    return ok()
  },

  'GET /user/device': (request) => ok(requireUser(request).device),

  'POST /user/device': (request, state) => {
    const user = requireUser(request)
    if (user.device?.id !== request.body.deviceId) throw refuse(404, 'DEVICE_NOT_EXIST(404003)')
    user.device = undefined
    endSessions(user, state)
    return ok()
  },

  'DELETE /user/delete-account': (request, state) => {
    const user = requireUser(request)
    checkDevice(user, request)
    sendCode(user.mobileNumber, state)
    return ok({ isDeleteAvailable: true })
  },

  'POST /auth/set-biometric': (request) => {
    const user = requireUser(request)
    if (typeof request.body.isBiometricLogin !== 'boolean') {
      throw new Refusal(400, 'Say whether "isBiometricLogin".', [])
    }
    user.hasBiometricLogin = request.body.isBiometricLogin
    return ok()
  },

  'POST /auth/submit-feedback': (request) => {
    requireUser(request)
    return ok()
  },

  'POST /auth/update-phone/generate-otp': (request, state) => {
    const user = requireUser(request)
    const mobileNumber = phoneOf(request)
    if (user.mobileNumber === mobileNumber) throw refuse(400, 'PHONE_UNCHANGED(400021)')
    const isTaken = [...state.of(users), ...state.of(leads)].some(
      (each) => each.mobileNumber === mobileNumber,
    )
    if (isTaken) throw refuse(409, 'PHONE_EXISTED(409007)')
    sendCode(mobileNumber, state)
    return ok()
  },

  'POST /auth/update-phone/validate-otp': (request, state) => {
    const user = requireUser(request)
    const mobileNumber = phoneOf(request)
    redeemCode(mobileNumber, texts(request, 'otpCode').otpCode, state)
    user.mobileNumber = mobileNumber
    return ok()
  },
}

export default routes
