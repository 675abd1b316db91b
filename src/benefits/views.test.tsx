/*
 * Renders the benefit card, the rider list, the package list and the popup that asks for the
 * number of employees, and works them as a user would, pressing buttons found by their spoken
 * names. The components don't keep what is opened or chosen: small Owner components hold that
 * state, hand it down and change it in the callbacks, for riders and packages through toggleRider.
 * The choice is printed in a span beside the list, so a test reads it as text. A table of cases
 * tests canHaveRider without drawing anything.
 */
import { useState } from 'react'
import { fireEvent, screen } from '@testing-library/react'

import { renderInApp } from '@/components/testing/renderInApp'
import { ProductIdEnum } from '@/core/products'
import { I18n } from '@/i18n'
import type { PlanBenefit } from '@/plan'

import { BenefitCard } from './BenefitCard'
import { canHaveRider, firstChoice, toggleRider, type RiderChoice } from './choice'
import { PackageList } from './PackageList'
import EmployeeCount from './popups/EmployeeCount'
import { RiderList } from './RiderList'
import { benefitOf, partOf } from './testing'

// The queries below match English wording, so the language has to be set before anything is drawn.
beforeEach(() => I18n.setLanguage('en'))

/**
 * getByRole throws when no button or more than one has the name, so each press also checks that
 * exactly one is there.
 */
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }))
/**
 * queryAllByText gives an empty list instead of throwing, so this can also prove that a text is
 * absent. A string has to match the whole text of an element: '15' isn't found in '15,1,2'.
 */
const sees = (text: string | RegExp) => screen.queryAllByText(text).length > 0

describe('the card of benefits', () => {
  // Keeps whether the card is open, as its real owner must; without it the button would change
  // nothing.
  const Owner = ({ codes }: { codes: string[] }) => {
    const [isWhole, setWhole] = useState(false)
    return (
      <BenefitCard
        benefits={codes.map((code) => benefitOf(code))}
        variant="general"
        isWhole={isWhole}
        onToggle={() => setWhole(!isWhole)}
      />
    )
  }

  // The general variant keeps two benefits in its short form, so of three the last is hidden and a
  // button appears. With one benefit nothing is hidden and there is no button.
  test('opens where it hides something, and follows the plan', () => {
    const { rerender } = renderInApp(<Owner codes={['Room', 'Surgery', 'Ambulance']} />)
    expect(sees('Ambulance')).toBe(false)
    press('See All Benefits')
    expect(sees('Ambulance')).toBe(true)
    press('Hide Benefits')
    expect(sees('Ambulance')).toBe(false)
    // A rerender keeps the state of the Owner and changes its codes alone, which shows that the
    // card draws the new plan and not the one it began with.
    rerender(<Owner codes={['Dentist']} />)
    expect([sees('Dentist'), sees('Room')]).toEqual([true, false])
    expect(screen.queryByRole('button')).toBeNull()
    rerender(<Owner codes={[]} />)
    expect(sees('Dentist')).toBe(false)
  })

  // The last of 60 rows is awaited rather than read at once, because rows may come in later
  // renders: a list paced by useRoom goes from 12 to 24, 48 and 96.
  test('draws every benefit of a long list', async () => {
    const codes = Array.from({ length: 60 }, (_, place) => `Benefit ${place}`)
    renderInApp(<Owner codes={codes} />)
    press('See All Benefits')
    expect(await screen.findByText('Benefit 59')).toBeTruthy()
  })
})

/**
 * The id is part of the description, so each rider's benefit can be told apart and given parts by
 * name. What is in more is spread last and wins over the id and the premium.
 */
const riderOf = (RiderId: string, RiderPremium: number | undefined, more?: PlanBenefit) =>
  benefitOf(`Benefit of ${RiderId}`, { RiderId, RiderPremium, ...more })

describe('riders', () => {
  // 'Own' belongs to no rider and must not show up in the list. The others cover a real premium, a
  // premium of 0 and a missing one.
  const benefits = [
    benefitOf('Own'),
    riderOf('1', 800_000),
    partOf('Benefit of 1', 'Doctor'),
    riderOf('2', 0),
    riderOf('4', undefined),
    riderOf('15', 0),
  ]
  // Rider 99 has no benefit above. So 'Premium' is expected three times, for 1, 2 and 15: a
  // premium of 0 still has its line, a missing one doesn't.
  const riders = ['1', '2', '4', '15', '99'].map((RiderId) => ({ RiderId }))
  const Owner = ({ productId }: { productId?: string }) => {
    const [chosen, setChosen] = useState(() => firstChoice({ PlanBenefits: benefits }))
    return (
      <>
        <RiderList
          riders={riders}
          benefits={benefits}
          productId={productId}
          chosen={chosen}
          onToggle={(rider) => setChosen((all) => toggleRider(all, rider))}
        />
        <span>{chosen.map(({ riderOpted }) => riderOpted).join()}</span>
      </>
    )
  }

  // The choice begins as '15' alone; rider 2 costs 0 as well but waits to be added, so a premium
  // of 0 isn't enough to be chosen from the start. Added riders go to the end, which gives
  // '15,1,2', and taking off 1 leaves '15,2'.
  test('are added and taken off, but for the free one', () => {
    renderInApp(<Owner />)
    expect(sees('15')).toBe(true)
    expect(sees('New replacement')).toBe(true)
    expect(sees('Own')).toBe(false)
    press('+ Add: Outpatient Benefit')
    press('+ Add: Dental Benefit')
    expect(sees('15,1,2')).toBe(true)
    press('Delete: Outpatient Benefit')
    expect(sees('15,2')).toBe(true)
    // One has no premium, one no benefit.
    expect(screen.getAllByText('Premium')).toHaveLength(3)
    expect(screen.queryByRole('button', { name: /New replacement/ })).toBeNull()
  })

  // The product id changes the word on the button from Delete to Remove; the choice goes back to
  // '15' all the same.
  test('of a car are removed rather than deleted', () => {
    renderInApp(<Owner productId={ProductIdEnum.PD_CAR} />)
    press('+ Add: Dental Benefit')
    press('Remove: Dental Benefit')
    expect(sees('15')).toBe(true)
  })

  // Without onToggle the riders are still named, but have no buttons.
  test('stay as they are where nobody may change them', () => {
    renderInApp(<RiderList riders={riders} benefits={benefits} productId="A" />)
    expect(sees('Outpatient Benefit')).toBe(true)
    expect(screen.queryByRole('button', { name: /Add|Delete/ })).toBeNull()
  })

  // The first of January has been reached on whatever day the test runs, so the age is the number
  // given all year round.
  const birthOf = (age: number) => {
    const day = new Date()
    return `${day.getFullYear() - age}-01-01`
  }
  // Only rider 3 of product CN.6 is restricted here: a woman of 30 may have it, while a man, a
  // woman of 17 or 52 and a woman without a date of birth may not. When nothing at all is known of
  // the insured, it is allowed.
  test.each<[string, string, { gender?: string; dob?: string }, boolean]>([
    ['CN.6', '3', { gender: 'M', dob: birthOf(30) }, false],
    ['CN.6', '3', { gender: 'F', dob: birthOf(30) }, true],
    ['CN.6', '3', { gender: 'F', dob: birthOf(17) }, false],
    ['CN.6', '3', { gender: 'F', dob: birthOf(52) }, false],
    ['CN.6', '3', { gender: 'F' }, false],
    ['CN.6', '3', {}, true],
    ['CN.6', '1', { gender: 'M' }, true],
    ['PVI-WC', '3', { gender: 'M' }, true],
  ])('product %s, rider %s, %j: %s', (productId, riderId, insured, canHave) => {
    expect(canHaveRider(riderId, productId, insured)).toBe(canHave)
  })
})

describe('packages for those who work in a shop', () => {
  // The benefits are a frame with one part inside, as the package variant expects, whose first
  // benefit only holds the others together.
  const optionOf = (PlanName: string, DiscountedPremium: number | undefined) => ({
    PlanName,
    CarrierRiderPlanId: `P ${PlanName}`,
    Premium: 250_000,
    DiscountedPremium,
    SumInsured: 20_000_000,
    PlanBenefits: [benefitOf('frame'), partOf('frame', `Hospital of ${PlanName}`)],
  })
  // Option 2 comes first on purpose of the check below, which expects Option 1 at the top whatever
  // the order of the data.
  const riders = [
    {
      RiderId: '20',
      RiderTagDescription: 'For employees',
      RiderDescription: 'Cho nhân viên',
      PackageOptions: [optionOf('Option 2', undefined), optionOf('Option 1', 200_000)],
    },
  ]
  // Shared by the tests of this block and not reset here, so the count of one call holds as long
  // as no earlier test makes it ask.
  const ask = jest.fn()
  const Owner = ({ employees }: { employees?: number }) => {
    const [chosen, setChosen] = useState<RiderChoice[]>([])
    return (
      <>
        <PackageList
          riders={riders}
          chosen={chosen}
          employees={employees}
          onToggle={(rider) => setChosen((all) => toggleRider(all, rider))}
          onAskEmployees={ask}
        />
        <span>{JSON.stringify(chosen)}</span>
      </>
    )
  }

  // With no number of employees the prices are for one person: the discounted 200,000 for Option
  // 1, the plain 250,000 for Option 2, which has no discount. Pressing Add then asks for the
  // number and leaves the choice empty.
  test('ask first for how many people they are', () => {
    renderInApp(<Owner />)
    expect(screen.getAllByText(/^Option/).map(({ textContent }) => textContent)).toEqual([
      'Option 1',
      'Option 2',
    ])
    expect(sees('200,000 đ') && sees('250,000 đ')).toBe(true)
    press('+ Add: Option 1')
    expect(ask).toHaveBeenCalledTimes(1)
    expect(sees('[]')).toBe(true)
  })

  // Three employees at 200,000 make 600,000. While one option is chosen the other keeps its
  // button, but disabled, so the first has to be deleted before the second can be added.
  test('one at a time is chosen, for all of them', () => {
    renderInApp(<Owner employees={3} />)
    expect(sees('600,000 đ')).toBe(true)
    press('+ Add: Option 1')
    expect(sees('[{"riderOpted":"20","productElementCode":"P Option 1"}]')).toBe(true)
    expect(screen.getByRole('button', { name: '+ Add: Option 2' }).getAttribute('aria-disabled')).toBe('true')
    press('Delete: Option 1')
    press('+ Add: Option 2')
    expect(sees(/P Option 2/)).toBe(true)
  })

  // Five employees at 200,000 make 1,000,000; the total is shown even where there is nothing to
  // press.
  test('stay as they are where nobody may change them', () => {
    renderInApp(<PackageList riders={riders} employees={5} />)
    expect(sees('1,000,000 đ')).toBe(true)
    expect(screen.queryByRole('button', { name: /Add|Delete|Change/ })).toBeNull()
  })

  test('are for twenty people at most', () => {
    const onAnswer = jest.fn()
    renderInApp(<EmployeeCount visible input={{}} onAnswer={onAnswer} onClose={() => {}} />)
    const field = screen.getByRole('textbox')
    // The field is left after each change, so whatever it checks on blur has run before the test
    // looks.
    const type = (value: string) => {
      fireEvent.change(field, { target: { value } })
      fireEvent.blur(field)
    }
    // 21 is one too many: the message shows and Submit gives no answer. 20 is still accepted, and
    // the answer is the number 20, not the text that was typed.
    type('21')
    expect(sees('Invalid number of employees')).toBe(true)
    press('Submit')
    expect(onAnswer).not.toHaveBeenCalled()
    type('20')
    expect(sees('Invalid number of employees')).toBe(false)
    press('Submit')
    expect(onAnswer).toHaveBeenCalledWith(20)
  })
})
