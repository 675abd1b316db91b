export {
  currentUserId,
  endSession,
  getSession,
  holdTokens,
  onSessionEnd,
  onSignIn,
  selectSession,
  useSession,
  type Session,
  type SessionEnd,
  type Tokens,
} from './session'
export {
  AuthenFromType,
  AuthenticationActions,
  AuthenticationSelectors,
  FlowEnum,
  JourneyTypeEnum,
  type AuthenFrom,
  type AuthenticationState,
  type Flow,
} from './state'
