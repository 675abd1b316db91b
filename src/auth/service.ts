import {
  answerOf,
  EndPointEnum,
  http,
  notSent,
  OfflineSettingService,
  refreshToken,
  setSurely,
  UserEndPointEnum,
  withOverlay,
  type Answer,
  type HttpResult,
} from '@/backend'
import {
  AuthenticationActions,
  AuthenticationSelectors,
  endSession,
  holdTokens,
  type AuthenFrom,
  type Flow,
  type JourneyTypeEnum,
  type Tokens,
} from '@/core/session'
import { RootStore } from '@/core/state'

import type {
  CodeChecked,
  CodeRequested,
  MPinChecked,
  Registered,
  SocialSignedIn,
  Success,
  UserDevice,
} from './answers'
import { readFields, type RequestField } from './requestFields'

/** Makes an operation that sends the caller's record together with the named fields. */
const post =
  <Request extends object, Data>(path: string, fields: readonly RequestField[], sender = http.guest) =>
  async (request: Request) =>
    answerOf(await sender.post<Answer<Data>>(path, { ...request, ...(await readFields(fields)) }))

/** Makes an operation that sets the mPIN of a user who has proved their number, and whose tokens are not kept yet. */
const setMPinAs =
  <Request extends object>(path: string) =>
  async (request: Request, accessToken: string) => {
    const headers = { Authorization: `Bearer ${accessToken}` }
    return setSurely(async () => answerOf(await http.guest.post<Answer<Success>>(path, request, { headers })))
  }

/** Covers the app while something is done about the user's own record. */
const withRecord = async <Data>(call: () => Promise<HttpResult<Answer<Data>>>, like: Partial<Data> = {}) =>
  answerOf(await withOverlay(call), { like })

interface Phone {
  /** As the backend writes it: "+84…". */
  mobileNumber: string
}
interface EnteredCode extends Phone {
  otpCode: string
}
type Journey = typeof JourneyTypeEnum
interface Registration extends EnteredCode {
  journeyType?: Journey['SocialRegister']
  providerKey?: string
  providerType?: string
}

const device = ['deviceId', 'deviceName', 'deviceType', 'appVersion'] as const
const origin = ['appsflyerId', 'appsflyerData'] as const
const registration = [...device, ...origin, 'language', 'referralCode', 'withEBTToken'] as const

const requestCode = post<Phone & { journeyType?: Journey['ResetMpin' | 'SocialRegister'] }, CodeRequested>(
  EndPointEnum.GenerateOTP,
  ['language', 'deviceId', 'isConsentChecked'],
)
const checkCode = post<EnteredCode & { journeyType: Journey['ResetMpin' | 'DeleteAccount'] }, CodeChecked>(
  EndPointEnum.ValidateOTP,
  [...device, ...origin, 'language'],
)
const logInWithSocialNetwork = post<{ accessToken: string; providerType: string }, SocialSignedIn>(
  EndPointEnum.LoginSocialNetwork,
  ['deviceId', 'deviceToken', 'isConsentChecked', 'withEBTToken'],
)
const validateMPinPhone = post<Phone & { mpin: string }, MPinChecked>(EndPointEnum.ValidateMPinPhone, [
  ...device,
  ...origin,
  'referralCode',
  'deviceToken',
  'withEBTToken',
])

/** Keeps the tokens of an answer that lets the user in, before its caller sees it. Without them it is a failure. */
function keepTokens<Data extends Partial<Tokens>>(
  answer: Answer<Data>,
  letsIn: (data: Data) => unknown,
): Answer<Data> {
  const { data } = answer
  if (!data || !letsIn(data)) return answer
  const { accessToken, refreshToken: renewal } = data
  if (!accessToken || !renewal) return { error: { error: {} } }
  holdTokens({ accessToken, refreshToken: renewal })
  return answer
}

const write =
  <Value>(action: (value: Value) => { type: string }) =>
  (value: Value) =>
    void RootStore.dispatch(action(value))

/**
 * Everything that the app asks the backend about accounts, and the steps into and out of a session. An operation
 * resolves to the backend's answer or its refusal; only a request refused offline rejects, after its own toast.
 */
export const AuthenticationService = {
  // Signing in and registering. The tokens of a registration are kept once it is finished.
  logInWith: requestCode,
  logInWithSocialNetwork: async (request: Parameters<typeof logInWithSocialNetwork>[0]) =>
    keepTokens(await logInWithSocialNetwork(request), ({ accessToken }) => accessToken),
  registerWithGenerateOTP: requestCode,
  registerWithValidateOTP: post<Registration, Registered>(EndPointEnum.ValidateOTP, registration),
  registerWithValidateNIDAndOTP: post<Registration & { nationalId: string; policyId?: string }, Registered>(
    EndPointEnum.ValidateOTP_NID,
    registration,
  ),
  registerWithSetMPin: setMPinAs<{
    name: string
    email: string | null
    gender: string
    mpin: string
    nationalId?: string
  }>(EndPointEnum.SetMPin),

  // The mPIN.
  validateMPin: post<{ mpin: string }, MPinChecked>(
    EndPointEnum.ValidateMPin,
    [...device, ...origin, 'deviceToken', 'withEBTToken'],
    http.user,
  ),
  validateMPinPhone: async (request: Parameters<typeof validateMPinPhone>[0]) =>
    keepTokens(await validateMPinPhone(request), ({ mpinMatched }) => mpinMatched),
  recoverMpinWithGenerateOTP: requestCode,
  recoverMpinWithValidateOTP: checkCode,
  recoverMpin: setMPinAs<{ mpin: string }>(EndPointEnum.RecoverMpin),

  // The account of the signed-in user.
  validateNewPhoneAndGenerateOTP: post<Phone, Success>(
    EndPointEnum.ValidateNewPhoneAndGenerate,
    ['language'],
    http.user,
  ),
  validateOTPUpdatePhoneNumber: post<EnteredCode, Success>(
    EndPointEnum.ValidateOTPUpdatePhone,
    ['deviceId', 'deviceType', 'language'],
    http.user,
  ),
  deleteAccount: () =>
    withRecord<{ isDeleteAvailable: boolean }>(
      async () =>
        http.user.delete(UserEndPointEnum.DeleteAccount, {
          data: await readFields(['language', 'deviceId']),
        }),
      { isDeleteAvailable: true },
    ),
  validateOTPDeleteAccount: checkCode,
  getUserDevice: () =>
    withRecord<UserDevice>(() => http.user.get(UserEndPointEnum.UserDevice), { id: '', name: '' }),
  deleteUserDevice: (deviceId: string) =>
    withRecord<Success>(() =>
      http.user.post(UserEndPointEnum.UserDevice, {
        deviceId,
        refreshToken: AuthenticationSelectors.refreshTokenSelector(RootStore.getState()),
      }),
    ),

  /** What the user thinks of the app. */
  quickSurvey: post<Record<string, unknown>, Success>(EndPointEnum.QuickSurvey, [], http.user),

  // Tokens and session. Tokens alone open nothing: `updateIsAuthenticated` lets the user in.
  setAuthInfo: (accessToken: string, renewal: string) => holdTokens({ accessToken, refreshToken: renewal }),
  async refreshToken(): Promise<Answer<Tokens>> {
    const result = await refreshToken()
    return result ? answerOf(result) : notSent
  },
  updateIsAuthenticated(change: { isAuthenticated: boolean; type?: Flow; clearState?: boolean }) {
    if (!change.isAuthenticated) return endSession(change.clearState ? 'clear' : 'expire')
    AuthenticationService.setCountWrongPassword(0)
    AuthenticationService.updateShowEndSession(false)
    RootStore.dispatch(AuthenticationActions.updateIsAuthenticated(change))
  },
  setCustomerDidLogin: () => OfflineSettingService.setUserDidLogin(true),
  setCountWrongPassword: write<number>(AuthenticationActions.setCountWrongPassword),
  setRegisterFromType: write<AuthenFrom>(AuthenticationActions.setRegisterFromType),
  clearRegisterFromType: () => void RootStore.dispatch(AuthenticationActions.clearRegisterFromType()),
  updateShowEndSession: write<boolean>(AuthenticationActions.updateShowEndSession),
  updateTypeLogin: write<Flow>(AuthenticationActions.updateTypeLogin),
}
