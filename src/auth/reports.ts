import type { UserProfile } from '@/backend'
import { AuthenFromType, AuthenticationSelectors } from '@/core/session'
import { RootStore } from '@/core/state'
import { device } from '@/platform/device'
import { EventNameTrackEnum, EventPropsTrackEnum as Prop, setCTCustomEvent, setCTUserLogin } from '@/tracking'

type Method = typeof AuthenFromType.Phone | typeof AuthenFromType.Social
type Outcome = 'Success' | 'Failure'

/** Tells the engagement service who uses this phone. */
export function reportUser(
  { name, gender, mobileNumber, email }: Partial<UserProfile>,
  further: object = {},
) {
  const userId = AuthenticationSelectors.userIdSelector(RootStore.getState())
  setCTUserLogin({
    name,
    gender,
    [Prop.Phone]: mobileNumber,
    [Prop.DeviceId]: device.uniqueId,
    [Prop.UserId]: userId,
    [Prop.Identity]: userId,
    ...(email && { email }),
    ...further,
  })
}

export const reportSignIn = (method: Method, outcome: Outcome) =>
  setCTCustomEvent(EventNameTrackEnum.SignIn, {
    [Prop.MethodUsed]: method,
    [Prop.Status]: outcome,
    [Prop.DeviceId]: device.uniqueId,
  })
