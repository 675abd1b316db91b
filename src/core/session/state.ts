import { defineState, type PayloadAction, type RootState } from '../state'
import { getTimeTokenExpire, getUserIdByToken } from '../token'

/** How a registration in progress started. */
export const AuthenFromType = {
  Social: 'social',
  Email: 'email',
  Phone: 'phone',
  Unknown: 'unknown',
} as const
export type AuthenFrom = (typeof AuthenFromType)[keyof typeof AuthenFromType]

/** Which flow a sign-in screen runs, and how the user last entered. */
export const FlowEnum = {
  RecoverPassword: 'RecoverPassword',
  Register: 'Register',
  Login: 'Login',
  LoginMPin: 'LoginMPin',
  OpenAllCategory: 'OpenAllCategory',
  ChangePhoneNumber: 'ChangePhoneNumber',
  LogOut: 'LogOut',
  Logged: 'Logged',
} as const
export type Flow = (typeof FlowEnum)[keyof typeof FlowEnum]

/** What a one-time code is asked for. */
export const JourneyTypeEnum = {
  ResetMpin: 'resetMpin',
  SocialRegister: 'socialRegister',
  KYC: 'KYC',
  PURCHASING: 'PURCHASING',
  DeleteAccount: 'deleteAccount',
} as const

export interface AuthenticationState {
  accessToken: string | null
  /** Seconds since the epoch by this device's clock. */
  timeTokenExpire: number | null
  userId: string | null
  refreshToken: string | null
  email: string | null
  phoneNumber: string | null
  /** The product gateway's token; guests have one too. */
  userApp: string | null
  /** As `timeTokenExpire`. */
  timeUserAppExpire: number | null
  memberToken: string | null
  providerKey: string | null
  /** 1 to 4: attempts left after a wrong mPIN; 5: locked; 0: nothing pending. */
  countWrongPassword: number
  registerFromType: AuthenFrom
  isAuthenticated: boolean
  isShowEndSession: boolean
  typeLogin: Flow
}

const initial: AuthenticationState = {
  accessToken: null,
  timeTokenExpire: null,
  userId: null,
  refreshToken: null,
  email: null,
  phoneNumber: null,
  userApp: null,
  timeUserAppExpire: null,
  memberToken: null,
  providerKey: null,
  countWrongPassword: 0,
  registerFromType: AuthenFromType.Unknown,
  isAuthenticated: false,
  isShowEndSession: false,
  typeLogin: FlowEnum.LogOut,
}

function holdToken(state: AuthenticationState, accessToken: string) {
  state.accessToken = accessToken
  state.timeTokenExpire = getTimeTokenExpire(accessToken)
  state.userId = getUserIdByToken(accessToken)
}

function holdUserApp(state: AuthenticationState, userApp: string) {
  state.userApp = userApp
  state.timeUserAppExpire = getTimeTokenExpire(userApp)
}

export const authentication = defineState({
  name: 'authentication',
  initial,
  user: 'all',
  passing: ['isAuthenticated'],
  reducers: {
    logIn(state, { payload }: PayloadAction<{ accessToken: string; refreshToken: string; email: string }>) {
      holdToken(state, payload.accessToken)
      state.refreshToken = payload.refreshToken
      state.email = payload.email
      state.isAuthenticated = true
      state.typeLogin = FlowEnum.Login
    },
    logInPhone(
      state,
      { payload }: PayloadAction<{ accessToken: string; refreshToken: string; isAuthenticated?: boolean }>,
    ) {
      holdToken(state, payload.accessToken)
      state.refreshToken = payload.refreshToken
      if (payload.isAuthenticated === undefined) return
      state.isAuthenticated = payload.isAuthenticated
      state.typeLogin = FlowEnum.LoginMPin
    },
    setCountWrongPassword(state, { payload }: PayloadAction<number>) {
      state.countWrongPassword = payload
    },
    setRegisterFromType(state, { payload }: PayloadAction<AuthenFrom>) {
      state.registerFromType = payload
    },
    clearRegisterFromType(state) {
      state.registerFromType = AuthenFromType.Unknown
    },
    updateToken(state, { payload }: PayloadAction<string>) {
      holdToken(state, payload)
    },
    updateEBTToken(state, { payload }: PayloadAction<{ memberToken: string; userApp: string }>) {
      state.memberToken = payload.memberToken
      holdUserApp(state, payload.userApp)
    },
    setUserApp(state, { payload }: PayloadAction<string>) {
      holdUserApp(state, payload)
    },
    updateIsAuthenticated(state, { payload }: PayloadAction<{ isAuthenticated: boolean; type?: Flow }>) {
      state.isAuthenticated = payload.isAuthenticated
      if (payload.type) state.typeLogin = payload.type
    },
    updateTypeLogin(state, { payload }: PayloadAction<Flow>) {
      state.typeLogin = payload
    },
    updateShowEndSession(state, { payload }: PayloadAction<boolean>) {
      state.isShowEndSession = payload
    },
  },
})

export const AuthenticationActions = authentication.actions

const { field } = authentication

export const AuthenticationSelectors = {
  tokenSelector: field('accessToken'),
  phoneSelector: field('phoneNumber'),
  isLoggedInSelector: (state: RootState) => authentication.select(state).accessToken !== null,
  refreshTokenSelector: field('refreshToken'),
  countWrongPasswordSelector: field('countWrongPassword'),
  userAppSelector: field('userApp'),
  isUserAppPastSelector(state: RootState) {
    const { timeUserAppExpire } = authentication.select(state)
    return !!timeUserAppExpire && timeUserAppExpire * 1000 <= Date.now()
  },
  registerFromTypeSelector: field('registerFromType'),
  userIdSelector: field('userId'),
  isAuthenticatedSelector: field('isAuthenticated'),
  typeLoginSelector: field('typeLogin'),
  isShowEndSessionSelector: field('isShowEndSession'),
}
