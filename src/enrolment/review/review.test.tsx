/*
 * Renders the list of included benefits against faked backend answers and checks what a customer
 * gets to read. Every test sets the answers first, then opens the component through one helper,
 * which publishes the settings, keeps a journey in the shared state and renders. They share one
 * plan with a basic benefit, two optional riders and two packages of the same rider.
 */
import { fireEvent, screen } from '@testing-library/react'

import { answerRequests } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { I18n } from '@/i18n'

import { keepJourney } from '../journey/state'
import { fieldsOf, journeyOf as reviewOf, publish } from '../testing'
import type { JourneyInfo } from '../journey/types'
import WhatsIncluded from './WhatsIncluded'

/**
 * Counts on across the tests of this file, so the ids run included-1, included-2 and so on, and no
 * test meets a quote loaded under another's id.
 */
let processes = 0
/** Each with a quote of its own. */
const journeyOf: typeof reviewOf = (productId, more) =>
  reviewOf(productId, { processId: `included-${++processes}`, ...more })

beforeEach(() => I18n.setLanguage('en'))

describe('what is included', () => {
  const group = { headline: { id: 'whatsIncluded' }, fields: [] }
  const benefitOf = (BenefitCode: string, more = {}) => ({
    BenefitCode,
    ParentBenefit: 'NA',
    BenefitType: 'C',
    CoverBenefitDescription: BenefitCode,
    ...more,
  })
  // Both packages carry the rider id 20 and differ only in their plan id, so a lookup by rider
  // alone could not tell Option 1 from Option 2.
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
    // Has to come before rendering, because the component gets only the group as a prop and finds
    // the application in the kept journey.
    keepJourney({ ...journey, fields: fieldsOf(values) })
    renderInApp(<WhatsIncluded group={group} />)
  }

  test('is asked for again where it could not be had', async () => {
    answerRequests({})
    open(journeyOf('A'))
    const again = await screen.findByRole('button', { name: 'Try Again' })
    // Replaces the empty answers before the click, so that the second request finds a plan.
    answerRequests({ '/loadProductPlanDocument': { body: [plan] } })
    fireEvent.click(again)
    expect(await screen.findByText('Surgery')).toBeTruthy()
  })

  test('tells the riders that were chosen, apart from the rest', async () => {
    answerRequests({ '/loadProductPlanDocument': { body: [plan] } })
    open(journeyOf('A'), { riderDetailsList: [{ riderOpted: '2' }] })
    expect(await screen.findByText('Dental Benefit')).toBeTruthy()
    // Exactly one: the chosen rider must not turn up among the basic benefits as well. Rider 3 was
    // not chosen, so its benefit is absent altogether.
    expect(screen.getAllByText('Dentist')).toHaveLength(1)
    expect(screen.queryByText('Maternity')).toBeNull()
  })

  test('tells the package of a shop, for all who work there', async () => {
    answerRequests({ '/loadProductPlanDocument': { body: [plan] } })
    // E2 together with rider 20 picks the second package, so only Option 2 may be shown.
    open(journeyOf('SEP', { numberOfEmployees: 3, productElementCode: 'E2', policyRaiderId: '20' }))
    expect(await screen.findByText('Option 2')).toBeTruthy()
    expect(screen.queryByText('Option 1')).toBeNull()
    expect(screen.getByText('Benefit (For business owner)')).toBeTruthy()
  })
})
