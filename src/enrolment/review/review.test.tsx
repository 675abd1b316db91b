import { fireEvent, screen } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { answerRequests } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import type { GeneralSettingProperty } from '@/core/generalSetting'
import { I18n } from '@/i18n'

import { keepJourney } from '../journey/state'
import type { JourneyField, JourneyInfo } from '../journey/types'
import { quoteRequestOf } from './quoteRequest'
import WhatsIncluded from './WhatsIncluded'

const journeyOf = (carrierProductId: string, more: Partial<JourneyInfo> = {}): JourneyInfo => ({
  processId: '1',
  applicationStage: 'REVIEW',
  currentStage: 'Review',
  carrierId: 'BMI',
  carrierPlanId: 'P1',
  carrierProductId,
  ...more,
})
const fieldsOf = (values: Record<string, unknown>): JourneyField[] =>
  Object.entries(values).map(([id, value]) => ({ id, value }))

const publish = (lists: Partial<Record<GeneralSettingProperty, string[]>>) =>
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(lists) } })

beforeEach(() => I18n.setLanguage('en'))

describe('the quote of an application', () => {
  const named = { CarrierProductId: 'A', CarrierPlanId: 'P1', CarrierId: 'BMI' }
  const ask = (values: Record<string, unknown>, journey = journeyOf('A')) =>
    JSON.parse(JSON.stringify(quoteRequestOf(journey, fieldsOf(values)))) as object

  test('asks with the person who is insured, not with the policy holder', () => {
    publish({})
    const person = { insuredDateOfBirth: '1992-04-18T07:00:00', insuredGender: 'F' }
    const headline = { id: 'insuredInformation', type: 'headline' }
    const fields = [...fieldsOf({ insuredGender: 'M' }), headline, ...fieldsOf(person)]
    expect(quoteRequestOf(journeyOf('A'), fields)).toEqual({ ...named, DOB: '1992-04-18', Gender: 'F' })
    expect(ask(person)).toEqual(named)
  })

  const shop = { numberOfEmployees: 3, productElementCode: 'E2', policyRaiderId: '20' }
  test.each<[GeneralSettingProperty, JourneyInfo, Record<string, unknown>, object]>([
    [
      'productShowCardInvestInformation',
      journeyOf('A'),
      { insuredPeriod: '3', annualPremium: '' },
      { Duration: 3, PaymentTerm: 1 },
    ],
    ['productNeedToValidateMembers', journeyOf('A'), { numberOfInsuredMember: '4' }, { NoOfMembers: '4' }],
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
      { CarTypeCode: '3.2', PurposeOfUsage: '1', SeatingCapacity: '5' },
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

describe('what is included', () => {
  const group = { headline: { id: 'whatsIncluded' }, fields: [] }
  const benefitOf = (BenefitCode: string, more = {}) => ({
    BenefitCode,
    ParentBenefit: 'NA',
    BenefitType: 'C',
    CoverBenefitDescription: BenefitCode,
    ...more,
  })
  const plan = {
    PlanBenefits: [
      benefitOf('Surgery'),
      benefitOf('Dentist', { BenefitType: 'BTRider', RiderId: '2', RiderPremium: 450_000 }),
      benefitOf('Maternity', { BenefitType: 'BTRider', RiderId: '3', RiderPremium: 900_000 }),
    ],
    RiderRelations: [
      { RiderId: '20', PackageOptions: [{ CarrierRiderPlanId: 'E1', PlanName: 'Option 1' }] },
      { RiderId: '20', PackageOptions: [{ CarrierRiderPlanId: 'E2', PlanName: 'Option 2' }] },
    ],
  }
  function open(journey: JourneyInfo, values: Record<string, unknown> = {}) {
    publish({ productsR2: ['A', 'SEP'] })
    keepJourney({ ...journey, fields: fieldsOf(values) })
    renderInApp(<WhatsIncluded group={group} />)
  }

  test('is asked for again where it could not be had', async () => {
    answerRequests({})
    open(journeyOf('A'))
    const again = await screen.findByRole('button', { name: 'Try Again' })
    answerRequests({ '/loadProductPlanDocument': { body: [plan] } })
    fireEvent.click(again)
    expect(await screen.findByText('Surgery')).toBeTruthy()
  })

  test('tells the riders that were chosen, apart from the rest', async () => {
    answerRequests({ '/loadProductPlanDocument': { body: [plan] } })
    open(journeyOf('A'), { riderDetailsList: [{ riderOpted: '2' }] })
    expect(await screen.findByText('Dental Benefit')).toBeTruthy()
    expect(screen.getAllByText('Dentist')).toHaveLength(1)
    expect(screen.queryByText('Maternity')).toBeNull()
  })

  test('tells the package of a shop, for all who work there', async () => {
    answerRequests({ '/loadProductPlanDocument': { body: [plan] } })
    open(journeyOf('SEP', { numberOfEmployees: 3, productElementCode: 'E2', policyRaiderId: '20' }))
    expect(await screen.findByText('Option 2')).toBeTruthy()
    expect(screen.queryByText('Option 1')).toBeNull()
    expect(screen.getByText('Benefit (For business owner)')).toBeTruthy()
  })
})
