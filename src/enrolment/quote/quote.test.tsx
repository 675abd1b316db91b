/*
 * Checks which parameters a quote request carries and when the hook sends one. The first tests
 * build a request straight from a journey and its fields, with product settings published to
 * choose what is told. The later ones render two components that use the same hook and answer the
 * plan requests with a price worked out from the URL, so the price on show tells which request it
 * belongs to. Fake timers make the pause before a request measurable.
 */
import { act } from '@testing-library/react'

import { answerRequests, type SentRequest } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import type { GeneralSettingProperty } from '@/core/generalSetting'
import { I18n } from '@/i18n'

import { RegisterFlowService } from '../journey/service'
import { application, keepJourney } from '../journey/state'
import { fieldsOf, journeyOf, publish } from '../testing'
import type { JourneyField, JourneyInfo } from '../journey/types'
import { pricedPlan, useApplicationQuote } from '.'
import { quoteRequestOf } from './request'

beforeEach(() => I18n.setLanguage('en'))

/** As it travels: without what isn't told. */
function asked(journey: JourneyInfo, fields: JourneyField[]) {
  // quoteRequestOf reads the answers through application, so the journey has to be kept there
  // first.
  keepJourney({ ...journey, fields })
  return JSON.parse(JSON.stringify(quoteRequestOf(journey, application))) as object
}

describe('the quote of an application', () => {
  const named = { CarrierProductId: 'A', CarrierPlanId: 'P1', CarrierId: 'BMI' }
  const ask = (values: Record<string, unknown>, journey = journeyOf('A')) => asked(journey, fieldsOf(values))

  test('asks with the person who is insured, not with the policy holder', () => {
    publish({})
    const person = { insuredDateOfBirth: '1992-04-18T07:00:00', insuredGender: 'F' }
    // The headline starts the group of the insured. The gender M stands before it and is left out;
    // the F after it is told.
    const headline = { id: 'insuredInformation', type: 'headline' }
    const fields = [...fieldsOf({ policyHolderGender: 'M' }), headline, ...fieldsOf(person)]
    expect(asked(journeyOf('A'), fields)).toEqual({ ...named, DOB: '1992-04-18', Gender: 'F' })
    // The same fields without that headline belong to no insured person, so neither birthday nor
    // gender is sent.
    expect(ask(person)).toEqual(named)
  })

  // These three are told together or not at all: the SEP row that has them sends all three, the
  // SEP row without them adds nothing.
  const shop = { numberOfEmployees: 3, productElementCode: 'E2', policyRaiderId: '20' }
  test.each<[GeneralSettingProperty, JourneyInfo, Record<string, unknown>, object]>([
    [
      'productShowCardInvestInformation',
      journeyOf('A'),
      { insuredPeriod: '3', annualPremium: '' },
      { Duration: 3, PaymentTerm: 1 },
    ],
    ['productNeedToValidateMembers', journeyOf('A'), { numberOfInsuredMember: '4' }, { NoOfMembers: '4' }],
    ['productValidateNextStepFHE', journeyOf('A'), { numberOfInsuredMember: '4' }, { NoOfMembers: '4' }],
    [
      'productNeedToValidateMembers',
      journeyOf('SEP', shop),
      { numberOfInsuredMember: '4' },
      { CarrierProductId: 'SEP', NumberOfEmployees: 3, RiderPlanId: 'E2', RiderId: '20' },
    ],
    ['productNeedToValidateMembers', journeyOf('SEP'), {}, { CarrierProductId: 'SEP' }],
    [
      'productCarNeedValidate',
      journeyOf('A'),
      {},
      { PurposeOfUsage: 1, SeatingCapacity: 1, BuyingMiniVanPickupVan: 'Y' },
    ],
    [
      'productShowPDCarPropertyInformation',
      journeyOf('A'),
      {
        purposeOfUsingVehicle: '1',
        pickupOrMinivan: 'OTHERS',
        mrcNumberOfSeats: '5',
        engineType: 'ELECTRIC',
      },
      { CarTypeCode: '3.2', PurposeOfUsage: 1, SeatingCapacity: '5' },
    ],
    [
      'productShowInforCardTrip',
      journeyOf('A', { carrierProductSubCategory: '20' }),
      {
        travelType: '3',
        travelReturnOrOneway: '9',
        travelDepartureDate: '2040-05-01T07:00:00',
        numberOfAdultMember: 2,
      },
      {
        ProductSubCategory: '20',
        TravelType: '3',
        ReturnType: '',
        NumberOfTravellers: '',
        NoOfAdults: '2',
        NoOfChildren: '',
        StartDate: '2040-05-01',
        EndDate: '',
      },
    ],
  ])('%s: tells what the product is priced by', (setting, journey, values, told) => {
    publish({ [setting]: ['A', 'SEP'] })
    expect(ask(values, journey)).toEqual({ ...named, ...told })
  })
})

test('an early stage asks with what is known then', () => {
  publish({ productCarNeedValidate: ['XE'], productShowPDCarPropertyInformation: ['XE'] })
  const journey = journeyOf('XE', { applicationStage: 'IDENTITY', carrierProductSubCategory: '25' })
  // The setting productShowPDCarPropertyInformation is on as well, yet no CarTypeCode comes out,
  // because the IDENTITY stage uses only the answers of productCarNeedValidate.
  expect(asked(journey, fieldsOf({ mrcNumberOfSeats: '7', pickupOrMinivan: 'OTHERS' }))).toEqual({
    CarrierProductId: 'XE',
    CarrierPlanId: 'P1',
    CarrierId: 'BMI',
    ProductSubCategory: '25',
    PurposeOfUsage: 1,
    SeatingCapacity: '7',
    BuyingMiniVanPickupVan: 'N',
  })
})

describe('the plan of the application', () => {
  // Raised before each test and part of the default process id, so a quote still held from an
  // earlier test doesn't match the new key.
  let processes = 0
  const seats = (count: string, more: Partial<JourneyInfo> = {}) => {
    publish({ productCarNeedValidate: ['XE'] })
    const journey = journeyOf('XE', { processId: `car-${processes}`, ...more })
    keepJourney({ ...journey, fields: fieldsOf({ mrcNumberOfSeats: count }) })
  }
  const open = () => {
    const seen = { current: [] as (number | string | null | undefined)[], retry: () => {} }
    function Amount({ place }: { place: number }) {
      const quote = useApplicationQuote()
      seen.current[place] = quote.state === 'failed' ? 'failed' : pricedPlan(quote)?.Premium
      seen.retry = quote.retry
      return null
    }
    renderInApp(
      <>
        <Amount place={0} />
        <Amount place={1} />
      </>,
    )
    return seen
  }
  // A second is more than the pause of 400 ms, so a delayed request is sent and answered within
  // it.
  const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))
  const quotesIn = (requests: SentRequest[]) => requests.filter(({ url }) => url.includes('loadProductPlan'))
  // A hundred for each seat: 5 seats cost 500, 12 cost 1200.
  const priceBySeats = (url: string) => ({
    body: [{ Premium: Number(new URL(url).searchParams.get('SeatingCapacity')) * 100 }],
  })

  beforeEach(() => {
    processes++
    jest.useFakeTimers()
  })
  afterEach(() => jest.useRealTimers())

  test('is asked for once by all who show it, and again only for other answers', async () => {
    const requests = answerRequests({ load: ({ url }) => priceBySeats(url) })
    seats('5')
    const seen = open()
    await settle()
    expect(seen.current).toEqual([500, 500])
    expect(quotesIn(requests)).toHaveLength(1)

    act(() => application.put({ mrcNumberOfSeats: '1' }))
    // The plan for 5 seats is still held, but pricedPlan gives nothing while the new price is
    // asked for.
    expect(seen.current).toEqual([undefined, undefined])
    act(() => application.put({ mrcNumberOfSeats: '12' }))
    await settle()
    expect(seen.current).toEqual([1200, 1200])
    // The 1 was replaced by 12 during its pause, so its key was no longer awaited and it sent
    // nothing.
    expect(quotesIn(requests)).toHaveLength(2)
  })

  test('is asked for again once the backend has told of a new price', async () => {
    const changed = { ...journeyOf('XE'), fields: fieldsOf({ mrcNumberOfSeats: '5' }), newPremium: 700 }
    const requests = answerRequests({
      load: ({ url }) => priceBySeats(url),
      'submit-field': { body: { data: changed } },
    })
    seats('5', { processId: changed.processId })
    open()
    await settle()
    // The reply brings the same process and seats, so the key is unchanged; a second request can
    // come only from the held quote being forgotten.
    act(() => void RegisterFlowService.submitFormField())
    await settle()
    expect(quotesIn(requests)).toHaveLength(2)
  })

  test('waits for the end of typing, but not on the next stage', async () => {
    const requests = answerRequests({ load: ({ url }) => priceBySeats(url) })
    const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
    seats('5')
    open()
    await wait(100)
    act(() => application.put({ mrcNumberOfSeats: '6' }))
    await wait(100)
    // The first request went out without a pause, as no quote was held for this stage. The one for
    // 6 seats is still in its pause after 100 ms.
    expect(quotesIn(requests)).toHaveLength(1)
    act(() => seats('7', { currentStage: 'Next' }))
    await wait(100)
    // A new stage skips the pause, so 7 seats are asked for at once, and the 6 never are.
    expect(quotesIn(requests)).toHaveLength(2)
  })

  test('has no price while it can’t be had, whatever another application was told', async () => {
    answerRequests({ load: ({ url }) => priceBySeats(url) })
    seats('5')
    const seen = open()
    await settle()
    answerRequests({})
    act(() => seats('5', { processId: 'another' }))
    await settle()
    expect(seen.current).toEqual(['failed', 'failed'])

    answerRequests({ load: ({ url }) => priceBySeats(url) })
    // Retrying clears the held key and stage, so the hook asks again, and without a pause.
    act(() => seen.retry())
    await settle()
    expect(seen.current).toEqual([500, 500])
  })
})
