/*
 * Renders `Summary` with a policy and a plan and compares the amounts on screen, in their order,
 * to check when the premium is broken down.
 */
import { screen } from '@testing-library/react'

import { GeneralInformationSelectors } from '@/backend'
import { renderInApp } from '@/components/testing/renderInApp'
import { I18n } from '@/i18n'

import { Summary } from './Summary'

const policy = { carrierProductId: '20001', premium: 900, riderOptedList: ['13'] }
const parts = ['500 đ', '100 đ', '300 đ']

// The plan's 600 (500 + 100) and the rider's 300 make 900. With a code the premium stays 900, so
// the parts remain and 810 - 900 gives -90. A premium of 890 doesn't match, so parts and rider's
// name disappear.
test.each([
  ['as it was bought', {}, ['900 đ', ...parts]],
  ['with a code', { whatYouPay: 810 }, ['810 đ', ...parts, '-90 đ']],
  ['that is quoted at another price since', { premium: 890 }, ['890 đ']],
])('the premium of a term life policy %s tells all its parts, or none', (_, more, amounts) => {
  I18n.setLanguage('en')
  jest
    .spyOn(GeneralInformationSelectors, 'ridersSelector')
    .mockReturnValue([{ Id: '13', Description: 'Critical illness', VN_Description: '' }])
  const plan = {
    CarrierProductId: '20001',
    Premium: 600,
    Premiums: { 'Main Policy': 500, PPDRider: 100 },
    PlanBenefits: [{ RiderId: '13', RiderPremium: 300 }],
  }
  const page = { policy: { ...policy, ...more }, plan, planState: 'priced', retry() {} } as const
  renderInApp(<Summary page={page} />)
  expect(screen.getAllByText(/ đ$/).map(({ textContent }) => textContent)).toEqual(amounts)
  expect(screen.queryAllByText('Critical illness')).toHaveLength(amounts.includes('300 đ') ? 1 : 0)
})
