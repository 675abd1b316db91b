/*
 * Drives the registered fields through a rendered stage, as users would: typing, pressing and
 * leaving boxes, and then reading what the form holds. The helpers put entries into the
 * application, render a field for each and wait until things settle. Requests are answered by
 * path, so that a test can look at what was sent and choose what comes back. Names of boxes come
 * from the labels, which mostly repeat the field's id. Expectations cover the stored value, the
 * alert on screen and whether the stage could go on.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react'

import { GeneralInformationService, OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { answerRequests, type SentRequest } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { currentRouteName, navigationRef, ScreenEnum } from '@/core/navigation'
import { openQuestions } from '@/core/questions'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'
import { Field, FormContext, isComplete, type Entry } from '@/forms'
import { I18n } from '@/i18n'

import { application, keepJourney } from '../journey/state'
import type { JourneyInfo } from '../journey/types'

import '.'

/**
 * Both languages get the same text, so a label reads alike whichever is in use.
 */
const label = (text: string) => ({ params: { lang: { vi: { text }, en: { text } } } })
const field = (id: string, more: object = {}): Entry => ({ id, ...label(id), ...more })
/** Opens a stage with these fields. */
async function open(fields: Entry[], info: Partial<JourneyInfo> = {}) {
  // Set before rendering, because many expectations below compare English texts.
  I18n.setLanguage('en')
  // The defaults can be overridden by info, as the tests for cars and payments do with product and
  // stage.
  keepJourney({ processId: '7', carrierProductId: 'HCA', currentStage: 'A', fields, ...info } as JourneyInfo)
  renderScreen(ScreenEnum.IdentityVerification, () => (
    <FormContext value={application}>
      {fields.map(({ id }) => (
        <Field key={id} id={id} />
      ))}
    </FormContext>
  ))
  // Some fields finish their work after the first render, so nothing is read before this.
  await settle()
}

/** Leaves the stage as it is. */
const refusal = { status: 400, body: { error: { code: 400 } } }

const { get, state } = application
const box = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name })
const type = (name: string, value: string) => fireEvent.change(box(name), { target: { value } })
/**
 * Waits after the click, so that answers to requests are in before the next expectation. Tests of
 * two quick presses use fireEvent directly instead.
 */
async function press(name: string | RegExp, role = 'button') {
  fireEvent.click(screen.getByRole(role, { name }))
  await settle()
}
/**
 * Undefined means that no alert is shown at all, which differs from an empty one.
 */
const alert = () => screen.queryByRole('alert')?.textContent

test('a name keeps its letters, and is put in order when it is left', async () => {
  await open([field('policyHolderFullName', { required: true })])
  type('policyHolderFullName', 'nguyễn@')
  // The @ is dropped while typing, but capitals are left until the box is left. One word alone is
  // already a fault.
  expect(get('policyHolderFullName')).toBe('nguyễn')
  expect(alert()).toBe(I18n.fullNameNeedSpace)
  type('policyHolderFullName', ' nguyễn thị-5 mai ')
  fireEvent.focus(box('policyHolderFullName'))
  fireEvent.blur(box('policyHolderFullName'))
  // Leaving the box trims the ends and sets the capitals; the hyphen and the digit are gone as
  // well.
  expect(get('policyHolderFullName')).toBe('Nguyễn Thị Mai')
  expect(alert()).toBeUndefined()
  type('policyHolderFullName', '')
  expect(alert()).toBe(I18n.requiredField)
})

test('a press on what the identity card says asks whether it has changed', async () => {
  await open([field('policyHolderNationalId', { value: '001190012345', readonly: true })])
  await press(I18n.edit)
  const { isShow, title } = OfflineSettingSelector.showPopupChangeNIDMessageSelector(RootStore.getState())
  expect([isShow, title]).toEqual([true, I18n.itSeemsLikeYouWantToChangeYourNIDCitizenCardInformation])
  // Takes the first screen away, or its edit button would still be found below.
  cleanup()
  // It only waits for the relation.
  await open([field('policyHolderRelation_1'), field('insuredNationalId_1')])
  // Locked because relation 1 has no value yet. There is nothing from a card to change, so no edit
  // button is offered.
  expect(box('insuredNationalId_1').readOnly).toBe(true)
  expect(screen.queryByRole('button', { name: I18n.edit })).toBeNull()
})

describe('relations', () => {
  const name = (text: string) => JSON.stringify({ lang: { vi: { text }, en: { text } } })
  const option = (id: string, text: string, validation?: string) => ({ id, name: name(text), validation })
  // Reads the closed rows with their reasons: the text of a row joins name and reason without a
  // space, as in "SpouseThis policy only for woman".
  const closed = () =>
    screen
      .getAllByRole('radio')
      .filter((row) => row.getAttribute('aria-disabled') === 'true')
      .map((row) => row.textContent)

  async function openList(gender: string | undefined, validation: string) {
    answerRequests({ '/user/profile': { body: { data: { userProfile: { gender } } } } })
    // The profile has to be loaded before the list opens, since the closed rows depend on the
    // user's gender.
    await GeneralInformationService.getUserData()
    // "Mother" carries no rule, so it has to stay open in each case.
    const options = [option('1', 'Me', validation), option('2', 'Spouse', validation), option('5', 'Mother')]
    await open([
      field('policyHolderRelation_1', { options }),
      field('policyHolderRelation_2', { value: '2' }),
    ])
    await press('policyHolderRelation_1', 'combobox')
  }

  // The spouse is taken to be of the other gender: under "requiredFemale" a woman can't choose her
  // spouse, and a man can't choose himself. Where the gender is unknown, nothing is closed.
  test.each([
    ['Female', 'requiredFemale', ['SpouseThis policy only for woman']],
    ['Male', 'requiredFemale', ['MeThis policy only for woman']],
    ['Male', 'requiredMale', ['SpouseThis policy only for man']],
    [undefined, 'requiredFemale', []],
    ['Male', 'onlyOne', ['Spouse']],
  ])('for somebody %s, "%s" closes %j', async (gender, validation, expected) => {
    await openList(gender, validation)
    expect(closed()).toEqual(expected)
  })
})

describe('an address', () => {
  const parts = ['Province', 'District', 'Ward', 'Address'].map((part) => `household${part}`)
  // Gives the whole address followed by its four parts, all of them required. With an empty list
  // the parts have no value.
  const household = (values: string[], whole = '') => [
    field('householdCurrentAddress', { value: whole, required: true }),
    ...parts.map((id, index) => ({ id, value: values[index], required: true })),
  ]
  const whole = () => get('householdCurrentAddress')

  async function choose(part: string, unit: string) {
    await press(part, 'combobox')
    await press(unit, 'radio')
  }

  test('is told in words once all its parts are there, also where there are no wards', async () => {
    await open(household([]))
    // One more round of waiting, beyond the one in open, before the boxes are looked at.
    await settle()
    // The detail is locked until the units above it are chosen.
    expect(box('Enter your address detail').readOnly).toBe(true)
    await choose('City / Province', 'Thành phố Hải Phòng')
    await choose('District', 'Huyện Bạch Long Vĩ')
    type('Enter your address detail', 'Cảng cá ')
    // This district has no wards, so the empty part leaves a second comma. The space typed at the
    // end is gone.
    expect(whole()).toBe('Cảng cá,, Huyện Bạch Long Vĩ, Thành phố Hải Phòng')
    expect(isComplete(application)).toBe(true)

    await choose('District', 'Quận Hồng Bàng')
    // A new district makes the ward and the detail meaningless, so the detail and the whole
    // address are emptied and the stage is incomplete again.
    expect([whole(), get('householdAddress'), isComplete(application)]).toEqual(['', '', false])
  })

  // Ward 99999 is in neither district. Where the district has wards, one must be chosen anew;
  // where it has none, the old value doesn't stand in the way.
  test.each([
    ['has others', '01', '001', false],
    ['has none', '31', '318', true],
  ])('with a ward that was merged since is enough if its district %s (%s, %s): %s', async (...told) => {
    // The first item only words the title of the case, so it is skipped.
    const [, city, district, isEnough] = told
    await open(household([city, district, '99999', '5 Bến Cảng'], 'an old address'))
    await settle()
    expect(isComplete(application)).toBe(isEnough)
  })

  test('stays in its own words while a unit is not known', async () => {
    await open(household(['01', '001', '99999', '12 Hoe Nhai'], 'an old address'))
    // The ward can't be named, so the whole can't be put together from its parts, and the text
    // that came with it stays.
    expect(whole()).toBe('an old address')
    type('Enter your address detail', '13 Hoe Nhai')
    // After an edit the old words no longer tell the truth, and new ones can't be built without a
    // known ward.
    expect(whole()).toBe('')
  })
})

/**
 * The place goes behind the part: 'beneficiaryPermanent' with '_0' gives ids such as
 * beneficiaryPermanentWard_0.
 */
const unitsOf = (prefix: string, values: string[], place = '') =>
  ['Province', 'District', 'Ward', 'Address'].map((part, index) => ({
    id: `${prefix}${part}${place}`,
    value: values[index],
  }))

test('the current address follows the permanent one for as long as they are the same', async () => {
  await open([
    field('permanentCurrentAddress'),
    ...unitsOf('permanent', ['01', '001', '00001', '12 Hoe Nhai']),
    field('isSamePermanentAddress', { value: 'N' }),
    field('policyHolderCurrentAddress'),
    ...unitsOf('policyHolder', ['02', '', '', '']),
  ])
  await settle()
  const current = () => get('policyHolderCurrentAddress')
  await press('isSamePermanentAddress', 'checkbox')
  // The current address had a province of its own, 02; the tick replaces it with the units of the
  // permanent one.
  expect(current()).toBe('12 Hoe Nhai, Phường Phúc Xá, Quận Ba Đình, Thành phố Hà Nội')
  // Changed behind the screen, to show that the copy follows later edits and isn't made just once
  // at the tick.
  act(() => application.put({ permanentAddress: '13 Hoe Nhai' }))
  expect(current()).toContain('13 Hoe Nhai')
  await press('isSamePermanentAddress', 'checkbox')
  act(() => application.put({ permanentAddress: '14 Hoe Nhai' }))
  // Once unticked, the address keeps the last copy, number 13, and no longer follows to 14.
  expect(current()).toContain('13 Hoe Nhai')
  // The last entry of the list is the detail of the current address. It shows that the copied part
  // is stored as well, not just the words on screen.
  expect(application.list().at(-1)).toMatchObject({ id: 'policyHolderAddress', value: '13 Hoe Nhai' })
})

test('where the ward was merged since, the same address says the same, and a beneficiary’s can be told', async () => {
  await open([
    field('permanentCurrentAddress', { value: 'an old address' }),
    ...unitsOf('permanent', ['01', '001', '99999', '12 Hoe Nhai']),
    field('isSamePermanentAddress', { value: 'N' }),
    field('policyHolderCurrentAddress', { required: true }),
    ...unitsOf('policyHolder', []),
    field('beneficiaryRelation_0', { value: '1' }),
    ...unitsOf('beneficiaryPermanent', [], '_0'),
  ])
  await settle()
  await press('isSamePermanentAddress', 'checkbox')
  // The ward can't be resolved, so the words are taken over as they are instead of being built
  // from the parts.
  expect(get('policyHolderCurrentAddress')).toBe('an old address')
  // It is to be chosen anew, where it is told.
  const wards: string[] = ['permanentWard', 'policyHolderWard']
  // The missing ward is reported once, at the permanent address. The copy shows no error, as it
  // can't be mended there.
  expect(wards.map((id) => state(id).error)).toEqual([I18n.requiredField, undefined])
  // Relation 1 makes the beneficiary's address follow the permanent one, so the known district is
  // filled in and locked.
  expect(state('beneficiaryPermanentDistrict_0')).toMatchObject({ value: '001', isReadOnly: true })
  // The unknown ward isn't carried over: it is empty and open, so that it can be chosen here.
  expect(state('beneficiaryPermanentWard_0')).toMatchObject({ value: '', isReadOnly: false })
})

test('half a blood pressure is kept, and is no answer', async () => {
  await open([
    field('isDontKnowBloodPressure', { value: 'N' }),
    field('bloodPressure', { value: '120/80', required: true }),
  ])
  // The boxes are found by their hints; "EX: 80" is the second figure.
  type('EX: 80', '')
  await settle()
  expect([get('bloodPressure'), isComplete(application)]).toEqual(['120/', false])
  // The slash is dropped as not a digit, giving 85. Otherwise the kept text would have two slashes
  // and split wrongly.
  type('EX: 80', '8/5')
  await settle()
  expect([get('bloodPressure'), isComplete(application)]).toEqual(['120/85', true])
  await press('isDontKnowBloodPressure', 'checkbox')
  // The field is required, yet the stage is complete: not knowing the figures lifts that, empties
  // the value and locks the boxes.
  expect([get('bloodPressure'), box('EX: 120').readOnly, isComplete(application)]).toEqual(['', true, true])
})

test('an occupation that is not listed is told in words', async () => {
  // The second job is excluded for HCA, the product that open sets unless told otherwise, which
  // leaves two rows to choose from.
  const jobs = [
    { id: 5, job_vi: 'Engineer', job_en: 'Engineer' },
    { id: 9, job_vi: 'Soldier', job_en: 'Soldier', excluded: ['HCA'] },
    { id: 17, job_vi: 'Other', job_en: 'Other' },
  ]
  OfflineSettingService.setRemoteConfig({ occupationsJson: { _value: JSON.stringify(jobs) } })
  await open([field('policyHolderOccupation', { value: '5', required: true }), field('otherOccupation')])
  const button = () => screen.getByRole('combobox', { name: 'policyHolderOccupation' })
  expect(button().textContent).toBe('Engineer')
  await press('policyHolderOccupation', 'combobox')
  expect(screen.getAllByRole('radio')).toHaveLength(2)
  await press('Other', 'radio')
  // "Other" isn't enough by itself; the field beside it becomes required.
  expect(isComplete(application)).toBe(false)
  type(I18n.enterYourOccupation, 'Beekeeper 2')
  // The digit is dropped while typing, and the space before it is still there because the box
  // hasn't been left.
  expect([get('otherOccupation'), isComplete(application)]).toEqual(['Beekeeper ', true])
  // The choice is stored as the number 17 from the list, although the value it replaced was the
  // text '5'.
  expect(application.list()[0]).toMatchObject({ value: 17 })
})

describe('cars', () => {
  // Two purposes with the same body and different limits, 7 and 16, so that 9 seats fail for one
  // and pass for the other.
  const seatLimitRules = [
    {
      productID: 'XE',
      rules: [
        { purpose: 'K', purposeNumber: 1, typesOfCar: [{ type: 'OTHERS', seatLimit: 7 }] },
        { purpose: 'C', purposeNumber: 2, typesOfCar: [{ type: 'OTHERS', seatLimit: 16 }] },
      ],
    },
  ]

  test('as many seats as purpose and body allow', async () => {
    OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify({ seatLimitRules }) } })
    const fields = [field('purposeOfUsingVehicle'), field('pickupOrMinivan'), field('mrcNumberOfSeats')]
    await open(fields, { carrierProductId: 'XE' })
    type('mrcNumberOfSeats', '9')
    // Nine seats are neither judged nor given a note while purpose and body are open.
    expect([alert(), screen.queryByText(/Maximum/)]).toEqual([undefined, null])
    await press('Others', 'radio')
    await press('Non-commercial', 'radio')
    // The seats weren't touched again: choosing the purpose was enough to judge them anew.
    expect(alert()).toBe('Maximum 7 seats.')
    await press('Commercial', 'radio')
    expect(alert()).toBeUndefined()
    expect(screen.getByText('Maximum 16 seats.')).toBeTruthy()
    // The form shows the purpose by name, while the entry holds its number.
    expect(application.list()[0]).toMatchObject({ value: 2 })
  })

  test.each([
    ['XE', 23],
    ['XE_PD', 15],
  ])('of %s are at most %i years old', async (carrierProductId, years) => {
    await open([field('yearOfManufacturer')], { carrierProductId })
    const thisYear = new Date().getFullYear()
    // Checks on the way that no alert shows while the year is being typed, even after an earlier
    // fault, and returns the one that shows after leaving.
    const faultOf = (year: number | '') => {
      fireEvent.focus(box('yearOfManufacturer'))
      type('yearOfManufacturer', String(year))
      expect(alert()).toBeUndefined()
      fireEvent.blur(box('yearOfManufacturer'))
      return alert()
    }
    // The limit itself still passes and one year more doesn't. Next year fails as lying in the
    // future, and an empty year is no fault, as the field isn't required.
    expect(faultOf(thisYear - years)).toBeUndefined()
    expect(faultOf(thisYear - years - 1)).toBe(`Not to exceed ${years} years from the current year`)
    expect(faultOf(thisYear + 1)).toBeTruthy()
    expect(faultOf('')).toBeUndefined()
  })
})

/**
 * Bodies come in the order of sending, so the last one belongs to the latest request.
 */
const bodiesTo = (requests: SentRequest[], path: string) =>
  requests.filter(({ url }) => url.includes(path)).map(({ body }) => body)

describe('ways to pay', () => {
  // Each way to pay is a field of its own, whose value is the id that paymentMethod takes over.
  const methods = ['payoo', 'cash', 'fecrc', 'vpTransfer'].map((id) => field(id, { value: id }))

  test('the first press counts', async () => {
    const requests = answerRequests({ 'submit-field': refusal })
    await open([{ id: 'paymentMethod' }, ...methods], { applicationStage: 'PAYMENT' })
    // This way is offered once remote config enables it, as the last test of this group shows.
    expect(screen.queryByRole('button', { name: 'vpTransfer' })).toBeNull()
    await press('fecrc')
    // Pressing this one neither chooses it nor sends anything.
    expect([get('paymentMethod'), requests.length]).toEqual([undefined, 0])
    // Both presses come without waiting in between, so the second arrives while the first is still
    // being sent. A single request, for cash, may leave.
    fireEvent.click(screen.getByRole('button', { name: 'cash' }))
    fireEvent.click(screen.getByRole('button', { name: 'payoo' }))
    await settle()
    const sent = bodiesTo(requests, 'submit-field').map((body) => (body as { fields: Entry[] }).fields[0])
    expect(sent).toMatchObject([{ id: 'paymentMethod', value: 'cash' }])
  })

  test('the way that was pressed counts, also where the answer leaves the form out', async () => {
    // The answer has no fields, so the chosen value can't come from it and has to survive on the
    // form's side.
    const waiting = { processId: '7', applicationStage: 'PAYMENT_WAITING', fields: null }
    answerRequests({ 'submit-field': { body: { data: waiting } } })
    await open([{ id: 'paymentMethod' }, ...methods], { applicationStage: 'PAYMENT' })
    await press('cash')
    expect(get('paymentMethod')).toBe('cash')
  })

  test('whoever has begun to pay goes on in the same way', async () => {
    const pay = jest.spyOn(steps, 'startPayment')
    const fields = [{ id: 'paymentMethod', value: 'payoo' }, ...methods]
    await open(fields, { applicationStage: 'PAYMENT_WAITING' })
    // Payment was begun with payoo, so another way must not start a second one; the same way may
    // be started again.
    await press('cash')
    expect(pay).not.toHaveBeenCalled()
    await press('payoo')
    expect(pay).toHaveBeenCalledWith('payoo')
    act(() => OfflineSettingService.setRemoteConfig({ isEnableVPBank: { _value: 'true' } }))
    expect(screen.getByRole('button', { name: 'vpTransfer' })).toBeTruthy()
  })
})

describe('consents', () => {
  // Entries come unticked, as 'N', and are required.
  const consent = (id: string, text = id) => ({ id, value: 'N', required: true, ...label(text) })
  const tick = (name: RegExp) => press(name, 'checkbox')

  test('the terms are agreed to before they are read, the illustration after', async () => {
    await open([consent('isAgreeTNC'), consent('isAgreeIllustrationAndApplicationForm')])
    await tick(/Terms and Conditions/)
    // The box is ticked at once, and the terms open on top of it.
    expect(get('isAgreeTNC')).toBe(true)
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: ScreenEnum.TermsAndConditionsJourney,
      params: { carrierProductId: 'HCA', fieldId: 'isAgreeTNC' },
    })
    // Back to the stage first, since the next box is on the screen beneath the terms.
    act(() => navigationRef.goBack())
    await tick(/the Illustration/)
    // Pressing the box only opens the documents here; the tick is left to them.
    expect(get('isAgreeIllustrationAndApplicationForm')).toBe(false)
    expect(currentRouteName()).toBe(ScreenEnum.IllustrationAndApplicationFormScreen)
  })

  test('the words that a label sets off lead to the list, without ticking', async () => {
    // The tags are nested to show that the innermost words become the link, and that the name of
    // the box has no tags left.
    await open([consent('isHospitalList', 'I know the <b><u>excluded hospitals</u></b> of 2026')])
    expect(screen.getByRole('checkbox', { name: 'I know the excluded hospitals of 2026' })).toBeTruthy()
    await press('excluded hospitals', 'link')
    expect(get('isHospitalList')).toBe(false)
    expect(currentRouteName()).toBe(ScreenEnum.ConfirmationHospitalJourney)
  })
})

describe('codes', () => {
  const sent = { body: { data: { success: true, remainingCounter: 3 } } }
  const wrong = (remainingCounter: number | null) => ({
    body: { data: { success: false, remainingCounter } },
  })
  // Each request takes the next reply from the list, so the order of the arguments is the order of
  // the answers. Once they run out, an empty reply is given.
  const inTurn =
    (...replies: object[]) =>
    () =>
      replies.shift() ?? {}

  async function enter(code: string, button: string) {
    type(I18n.enterOTP, code)
    await press(button)
  }

  // Two wrong codes and then the right one: the first shows the tries left, the second asks with a
  // last warning, and the third submits the stage without another press.
  test('a number is confirmed as it came, and the stage goes on by itself', async () => {
    const requests = answerRequests({
      'generate-otp': sent,
      'validate-otp': inTurn(wrong(2), wrong(1), sent),
      'submit-field': refusal,
    })
    const id = 'policyHolderMobileNumber_confimation'
    await open([field(id, { value: '+84912345678', required: true })])
    expect(isComplete(application)).toBe(false)
    await press(I18n.sentOTP)
    expect(alert()).toBeUndefined()
    await enter('000000', I18n.submitVi)
    expect(alert()).toBe('Wrong OTP, you have 02 attempts remain.')
    await enter('000001', I18n.submitVi)
    expect(openQuestions()).toEqual(['WarningTheLastInputOTP'])
    await enter('123456', I18n.submitVi)
    // The number came with its country code and has to be sent and kept exactly so, without a
    // second prefix.
    const mobileNumber = '+84912345678'
    expect(bodiesTo(requests, 'generate-otp')).toEqual([{ mobileNumber, proposalNo: '7' }])
    expect(bodiesTo(requests, 'validate-otp').at(-1)).toEqual({
      mobileNumber,
      otpCode: '123456',
      journeyType: 'PURCHASING',
      proposalNo: '7',
    })
    expect(bodiesTo(requests, 'submit-field')).toHaveLength(1)
    expect(get(id)).toBe('+84912345678')
  })

  // With 0 tries left the user is taken off the stage. Null means that no count was given, which
  // must not be read as zero.
  test.each([
    [0, true],
    // Nobody has counted.
    [null, false],
  ])('without a try left the application is over: %s', async (triesLeft, isOver) => {
    answerRequests({ 'generate-otp': sent, 'validate-otp': wrong(triesLeft) })
    await open([field('policyHolderMobileNumber_confimation', { value: '0912345678' })])
    await press(I18n.sentOTP)
    await enter('000000', I18n.submitVi)
    expect(currentRouteName() !== ScreenEnum.IdentityVerification).toBe(isOver)
  })

  test('four digits sign, by the newest agreement', async () => {
    // Signing answers with isSuccess instead of success, and with the agreement that the code
    // belongs to.
    const agreed = (agreementId: string) => ({
      body: { data: { isSuccess: true, agreementId, remainingCounter: 3 } },
    })
    const requests = answerRequests({
      certify: inTurn({ status: 429, body: { error: { code: 429 } } }, agreed('A')),
      'validate-otp': sent,
      'submit-field': refusal,
    })
    const id = 'policyHolderMobileNumber_esign'
    await open([{ id: 'isEsigned' }, field(id, { value: '0912345678' })])
    await press(I18n.sentOTP)
    expect(alert()).toBe(I18n.usageLimitExceededPleaseTryAgainIn2Minutes)
    await press(I18n.sentOTP)
    await enter('1234', I18n.submit)
    expect(bodiesTo(requests, 'certify').at(-1)).toEqual({
      mobileNumber: '+84912345678',
      processId: '7',
      type: 'app',
    })
    expect(bodiesTo(requests, 'validate-otp')).toEqual([{ agreementId: 'A', otp: '1234' }])
    // The signature is kept in a field of its own, as text, before the stage is submitted.
    expect(get('isEsigned')).toBe('true')
    expect(bodiesTo(requests, 'submit-field')).toHaveLength(1)
    // That has failed: nobody is left with a signature and no way on.
    await press(I18n.continue)
    expect(bodiesTo(requests, 'submit-field')).toHaveLength(2)
  })

  test('the fifth wrong code closes the entry, also for whoever leaves and comes back', async () => {
    // No count of tries comes with these answers, so the limit of five has to be kept on this
    // side.
    answerRequests({ 'generate-otp': sent, 'validate-otp': { body: { data: { success: false } } } })
    const fields = [field('policyHolderMobileNumber', { required: true })]
    const isClosed = () => screen.getByRole<HTMLInputElement>('textbox', { name: I18n.enterOTP }).readOnly
    async function askForCode() {
      await open(fields)
      type('policyHolderMobileNumber', '0987654321')
      await settle()
      await press(I18n.sentOTP)
    }
    await askForCode()
    for (let tries = 0; tries < 5; tries++) {
      expect(isClosed()).toBe(false)
      await enter('000000', I18n.submit)
    }
    expect(isClosed()).toBe(true)
    // Unmounts the screen to stand for leaving. The same fields are then opened afresh, so the
    // lock can't come from them.
    cleanup()
    await askForCode()
    expect(isClosed()).toBe(true)
  })

  test('a code whose sending nobody confirmed can be entered as soon as it is known to be on its way', async () => {
    const tooMany = { status: 429, body: { error: { code: 429 } } }
    // A refusal for too many requests means nothing by itself. After a failed sending with an
    // unknown outcome, it shows that the code did go out, so the third press opens the entry.
    answerRequests({ 'generate-otp': inTurn(tooMany, { status: 500 }, tooMany) })
    await open([field('policyHolderMobileNumber', { required: true })])
    type('policyHolderMobileNumber', '0987654322')
    await settle()
    const canEnter = () => screen.queryByRole('textbox', { name: I18n.enterOTP }) !== null
    for (const expected of [false, false, true]) {
      await press(I18n.sentOTP)
      expect(canEnter()).toBe(expected)
    }
  })

  test('an address that is typed and not proven holds an optional field back', async () => {
    // A conflict is given its own message by the email field: the address is in use already.
    answerRequests({ 'verify-email': { status: 409, body: { error: { code: 409 } } } })
    await open([field('policyHolderEmail')])
    expect(isComplete(application)).toBe(true)
    type('policyHolderEmail', 'linh@example.com')
    await settle()
    // The field is optional and was complete while empty; the unproven address is what holds it.
    expect(isComplete(application)).toBe(false)
    await press(I18n.verify)
    expect(alert()).toBe(I18n.yourEmailHasBeenUsedPleaseUseAnotherEmail)
    type('policyHolderEmail', '')
    await settle()
    // Emptying the box ends the hold, without any code.
    expect([isComplete(application), state('policyHolderEmail').isHeld]).toEqual([true, false])
  })

  test('whoever insures themselves keeps the number of the account', async () => {
    // The relation is hidden but still in the form, where the phone field reads it. Its value 1
    // stands for the users themselves.
    const relation = { id: 'policyHolderRelation', params: { isHidden: true } }
    const phone = field('policyHolderMobileNumber', { value: '0912345678' })
    await open([{ ...relation, value: '1' }, phone])
    expect(screen.queryByRole('button', { name: /Use another phone/ })).toBeNull()
    // Changing the relation is enough to offer another number, without opening the stage again.
    act(() => application.put({ policyHolderRelation: '2' }))
    await press(/Use another phone/)
    // The old number is taken out of the form at once, so it can't be sent on while a new one is
    // being proven.
    expect(get('policyHolderMobileNumber')).toBe('')
  })
})
