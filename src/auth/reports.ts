import { GeneralInformationSelectors, type UserProfile } from '@/backend'
import { AuthenFromType, currentUserId } from '@/core/session'
import { RootStore } from '@/core/state'
import { device } from '@/platform/device'
import { EventNameTrackEnum, EventPropsTrackEnum as Prop, setCTCustomEvent, setCTUserLogin } from '@/tracking'

type Method = typeof AuthenFromType.Phone | typeof AuthenFromType.Social
type Outcome = 'Success' | 'Failure'

const profileOf = GeneralInformationSelectors.userProfileSelector
/** Tells the engagement service who uses this phone. */
export function reportUser(
  { name, gender, mobileNumber, email }: Partial<UserProfile>,
  further: object = {},
) {
  setCTUserLogin({
    name,
    gender,
    [Prop.Phone]: mobileNumber,
    [Prop.DeviceId]: device.uniqueId,
    [Prop.UserId]: currentUserId(),
    [Prop.Identity]: currentUserId(),
    ...(email && { email }),
    ...further,
  })
}

/** The same of somebody who had an account before. */
export const reportReturn = (profile: Partial<UserProfile>) =>
  reportUser(profile, { [Prop.AFCustomerId]: currentUserId() })

export const reportSignIn = (method: Method, outcome: Outcome) =>
  setCTCustomEvent(EventNameTrackEnum.SignIn, {
    [Prop.MethodUsed]: method,
    [Prop.Status]: outcome,
    [Prop.DeviceId]: device.uniqueId,
  })

/** Tells of a sign-in by phone once the profile, which the home screen asks for, says who it was. */
export function reportPhoneSignIn() {
  const user = currentUserId()
  const before = profileOf(RootStore.getState())
  const stop = RootStore.subscribe(() => {
    const profile = profileOf(RootStore.getState())
    if (currentUserId() !== user) return stop()
    if (!profile || profile === before) return
    stop()
    reportReturn(profile)
    reportSignIn(AuthenFromType.Phone, 'Success')
  })
}

/** The data of the installation tells which campaign brought the newcomer. */
export const reportSignUp = (option: Method, outcome: Outcome, installation?: object) =>
  setCTCustomEvent(EventNameTrackEnum.SignUpCT, {
    [Prop.RegisterOption]: option,
    [Prop.Status]: outcome,
    ...(outcome === 'Success' && { [Prop.DeviceId]: device.uniqueId }),
    ...installation,
  })
