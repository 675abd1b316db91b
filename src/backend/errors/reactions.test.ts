/*
 * Feeds refusal reasons to the reactions and compares everything the user could then see, so that
 * a reaction which shows too much fails as well as one that shows too little. `shown` gathers this
 * from the toast, the settings in the store and the mocked alert and navigation. The later tests
 * follow the data that travels with a refusal: the process, the starting place and the refused
 * address.
 */
import { globalNavigate, resetNavigation } from '@/core/navigation'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { showSystemAlert } from '@/platform/alert'
import { links } from '@/platform/links'

import { OfflineSettingSelector as Setting, OfflineSettingService } from '../settings'
import { BackEndErrorEnum, handleBackendError, showUIBackendError } from '.'

jest.mock('@/platform/alert', () => ({ showSystemAlert: jest.fn() }))
// The rest of the module stays real, since the reactions take `ScreenEnum` from it; just the two
// functions that move the user are replaced.
jest.mock('@/core/navigation', () => ({
  ...jest.requireActual('@/core/navigation'),
  globalNavigate: jest.fn(),
  resetNavigation: jest.fn(),
}))

const read = <Value>(selector: (state: ReturnType<typeof RootStore.getState>) => Value) =>
  selector(RootStore.getState())

/** Everything that a reaction can show. */
const shown = () => ({
  toast: getToast()?.text1,
  warning: read(Setting.showErrorMessageSelector).title,
  hotline: read(Setting.showErrorContactHotlineSelector).title,
  identity: read(Setting.warningKycSelector).kycType,
  riders: read(Setting.riderValidateFailureSelector)?.isShowBottomSheetWarning,
  registered: read(Setting.isShowPopupAlreadyRegisteredSelector),
  alert: jest.mocked(showSystemAlert).mock.calls[0]?.[0],
  opened: jest.mocked(globalNavigate).mock.calls[0],
  replacedBy: jest.mocked(resetNavigation).mock.calls[0]?.[0],
})

// Toast and settings outlive a test, so a panel opened by one row would show up in the next.
beforeEach(() => {
  // `shown` reads the first call of each mock, which is this test's own only after clearing.
  jest.clearAllMocks()
  I18n.setLanguage('en')
  hideToast()
  OfflineSettingService.closeWarningError()
  OfflineSettingService.closeWarningHotlineError()
  OfflineSettingService.setWarningKyc({ isShowWarningKyc: false })
  OfflineSettingService.setRiderValidateFailure(undefined)
  OfflineSettingService.onShowPopupAlreadyRegistered(false)
})

const relatives = (errorType: string) => ({
  opened: ['PurchaseProductRelativesEligibleScreen', { errorType }],
})

// A reason has to match whole, number and case included: `PHONE_EXISTED(409007)` opens a screen,
// while `PHONE_EXISTED(400020)` and the lower-case `kyc_not_complete(400030)` show nothing.
test.each([
  ['SEND_EMAIL_ERROR(500033)', { toast: 'Upload failed' }],
  ['EMAIL_E_POLICY_TOO_MANY_REQUEST(429003)', { warning: 'The email has been sent. Please try again later' }],
  ['EmailEPolicyDocTooManyException', { warning: 'Email verify code too many request error' }],
  [
    'INVALID_PROCESS_ID(404006)',
    {
      hotline: 'Your policy will be coming shortly. Please contact our Hotline for further support',
    },
  ],
  ['KYC_NOT_COMPLETE(400030)', { identity: 'KYC_NOT_COMPLETE(400030)' }],
  ['RIDER_VALIDATE_FAILED(405013)', { riders: true }],
  ['TAX_EXIST_SAME_PRODUCT(409029)', { registered: true }],
  [
    'DOCUMENT_NOT_READY(405018)',
    { alert: 'Your documents are being prepared. Please help to try again in few minutes' },
  ],
  ['PHONE_EXISTED(409007)', relatives('PHONE_EXISTED(409007)')],
  ['PHONE_EXISTED(400020)', {}],
  ['INSURED_MEMBER_ID_EXIST_SAME_PRODUCT(409010)', relatives('INSURED_MEMBER_ID_EXIST_SAME_PRODUCT(409010)')],
  ['INSURED_MEMBER_ID_EXISTED(409010)', {}],
  ['AGE_NOT_ALLOW_ERROR(409013)', { opened: ['OutOfRangeAgeScreen'] }],
  ['INVALID_BY_RULE_EXIST_M3CI(405020)', { replacedBy: 'NotEligibleScreen' }],
  ['kyc_not_complete(400030)', {}],
  ['', {}],
])('"%s" shows %j', (reason, reaction) => {
  // What the settings hold at rest; a row overrides just the entries that its reaction changes.
  const nothing = { warning: '', hotline: '', registered: false }
  showUIBackendError(reason)
  // The round trip through JSON drops undefined entries on both sides, so a row need not list what
  // stays away.
  expect(JSON.parse(JSON.stringify(shown()))).toEqual(JSON.parse(JSON.stringify({ ...nothing, ...reaction })))
})

test('the toast of a failed e-mail calls the hotline', () => {
  const dial = jest.spyOn(links, 'dial').mockResolvedValue(true)
  showUIBackendError(BackEndErrorEnum.SEND_EMAIL_ERROR)
  // Runs the action that the toast carries; the spy takes the call, so nothing is dialled.
  getToast()?.props?.onUndoCallback?.()
  expect(dial).toHaveBeenCalledTimes(1)
})

test('the first reason decides, while any may name the journey; the last name counts', () => {
  handleBackendError([
    { reason: BackEndErrorEnum.RIDER_VALIDATE_FAILED },
    { reason: 'KYC_NOT_COMPLETE(400030)', data: { processId: 'one' } },
    { reason: 'KYC_NOT_COMPLETE(400030)', data: { processId: 'two' } },
  ])
  // 'two' wins over 'one' although neither belongs to the first entry, whose reaction runs.
  expect(read(Setting.riderValidateFailureSelector)?.extraData).toMatchObject({ processId: 'two' })
  expect(shown().identity).toBeUndefined()
})

test('rejected riders come with the place where the journey began', () => {
  const refused = { reason: BackEndErrorEnum.RIDER_VALIDATE_FAILED, data: { riderOpted: ['3'] } }
  handleBackendError([refused], undefined, 'JourneyStartFromPlanDetail')
  // `processId` is present too, but undefined, as nothing names a process here; `toEqual` passes
  // over that.
  expect(read(Setting.riderValidateFailureSelector)?.extraData).toEqual({
    ...refused,
    startFrom: 'JourneyStartFromPlanDetail',
  })
})

test('the trip screen learns which request was refused', () => {
  const address = 'https://backend.example/journey/submit-field'
  handleBackendError([{ reason: BackEndErrorEnum.TRAVEL_POLICY_BETWEEN_TIMELINE_EXISTED }], address)
  expect(shown().opened).toEqual(['AlreadyOwnTravelInsuranceProductThisTimeScreen', { urlRequest: address }])
})
