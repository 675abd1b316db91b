export {
  endSession,
  getSession,
  onSessionEnd,
  selectSession,
  useSession,
  type Session,
  type SessionEnd,
} from './session'
export {
  AuthenFromType,
  AuthenticationActions,
  AuthenticationSelectors,
  FlowEnum,
  type AuthenFrom,
  type AuthenticationState,
  type Flow,
} from './state'
