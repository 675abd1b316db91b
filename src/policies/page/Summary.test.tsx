import { screen } from '@testing-library/react'

import { GeneralInformationSelectors } from '@/backend'
import { renderInApp } from '@/components/testing/renderInApp'
import { I18n } from '@/i18n'

import { Summary } from './Summary'

test('the premium of a term life policy tells all its parts, riders too', () => {
  I18n.setLanguage('en')
  jest
    .spyOn(GeneralInformationSelectors, 'ridersSelector')
    .mockReturnValue([{ Id: '13', Description: 'Critical illness', VN_Description: '' }])
  const policy = { carrierProductId: '20001', premium: 900, riderOptedList: ['13'] }
  const plan = {
    CarrierProductId: '20001',
    Premium: 600,
    Premiums: { 'Main Policy': 500, PPDRider: 100 },
    PlanBenefits: [{ RiderId: '13', RiderPremium: 300 }],
  }
  renderInApp(<Summary page={{ policy, plan, configuration: undefined, planState: 'priced', retry() {} }} />)
  for (const amount of ['900 đ', '500 đ', '100 đ', '300 đ']) expect(screen.getByText(amount)).toBeTruthy()
  expect(screen.getByText('Critical illness')).toBeTruthy()
})
