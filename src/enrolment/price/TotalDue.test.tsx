/*
 * Checks the amount due as it is drawn, from the answers in a journey and the replies of a faked
 * promotion service. Where codes are at stake a test sets the replies and keeps the journey before
 * it renders, and an empty async act then lets the request settle. The last two tests turn to
 * neighbours of the total: the payment section, which must leave the application alone, and the
 * parts of a vehicle's price.
 */
import { act, screen } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { answerRequests, type Reply } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { FormContext } from '@/forms'
import { I18n } from '@/i18n'

import { application, keepJourney } from '../journey/state'
import PaymentSummary from '../sections/PaymentSummary'
import { fieldsOf, journeyOf } from '../testing'
import { TotalDue } from './TotalDue'
import { VehicleParts } from './VehicleParts'

/**
 * The judged codes lie under data.promotions in the body of the reply.
 */
const judged = (...promotions: object[]): Reply => ({ body: { data: { promotions } } })
/**
 * A tenth of the premium used below: 438,300 - 43,830 = 394,470.
 */
const tenth = { code: 'TEN', discountAmount: 43_830 }

// Each row has a name, the answers, the reply and the total. A promotionCodelist of null says that
// there are no codes, so the premium stands as it is. A missing one leaves that open, so no total
// is told even though the premium is known. The same holds for codes that got a 503 and for a code
// that came back with an error.
test.each<[string, Record<string, unknown>, Reply, string]>([
  ['what codes leave', { premium: 438_300, promotionCodelist: 'TEN' }, judged(tenth), '394,470 đ'],
  ['the premium without codes', { premium: 438_300, promotionCodelist: null }, {}, '438,300 đ'],
  ['nothing it can’t know', { promotionCodelist: null }, {}, '--'],
  ['nothing where there may be codes', { premium: 438_300 }, {}, '--'],
  ['nothing while codes aren’t judged', { premium: 438_300, promotionCodelist: 'A' }, { status: 503 }, '--'],
  ['nothing beside a refused code', { premium: 9, promotionCodelist: 'A' }, judged({ error: {} }), '--'],
])('the total before the bill is %s', async (_, values, codes, total) => {
  I18n.setLanguage('en')
  answerRequests({ promotion: codes })
  keepJourney({ ...journeyOf('P', { applicationStage: 'PAYMENT' }), fields: fieldsOf(values) })
  renderInApp(<TotalDue />)
  await act(async () => {})
  // The whole text around the label is compared, so an amount too many would fail the test as well
  // as a wrong one.
  expect(screen.getByText(I18n.totalPremium.trim()).parentElement?.textContent).toBe(`Total premium${total}`)
})

// The process, premium and codes are the same in both stages. The component is unmounted in
// between, so the second 394,470 must come from an answer that outlives it, and a single request
// is counted.
test('what codes take off is asked once, also where another stage tells it', async () => {
  const requests = answerRequests({ promotion: judged(tenth) })
  const fields = fieldsOf({ premium: 438_300, promotionCodelist: 'TEN' })
  for (const applicationStage of ['PAYMENT', 'PAYMENT_WAITING']) {
    keepJourney({ ...journeyOf('P', { processId: 'once', applicationStage }), fields })
    const { unmount } = renderInApp(<TotalDue />)
    await act(async () => {})
    expect(screen.getByText('394,470 đ')).toBeTruthy()
    unmount()
  }
  expect(requests.filter(({ url }) => url.includes('promotion'))).toHaveLength(1)
})

test('the total that could not be told at first can be asked for again', async () => {
  answerRequests({ promotion: { status: 503 } })
  const fields = fieldsOf({ premium: 438_300, promotionCodelist: 'TEN' })
  keepJourney({ ...journeyOf('P', { processId: 'late', applicationStage: 'PAYMENT' }), fields })
  renderInApp(<TotalDue />)
  const again = await screen.findByRole('button', { name: I18n.tryAgain })
  // The reply is changed before the click, so the new try meets a judgement where the first met a
  // 503. With the total known, the link to try again must be gone.
  answerRequests({ promotion: judged(tenth) })
  await act(async () => again.click())
  expect(screen.getByText('394,470 đ')).toBeTruthy()
  expect(screen.queryByText(I18n.tryAgain)).toBeNull()
})

test('what codes take off is asked again for another price, and told why one counts no more', async () => {
  const message = { en: 'This code has expired.', vi: 'Mã khuyến mãi đã hết hạn.' }
  // Renders the total for one premium and one reply and gives back the text of the page. Each call
  // unmounts what it drew, so the next starts with a new component.
  const show = async (premium: number, answer: Reply) => {
    answerRequests({ promotion: answer })
    const fields = fieldsOf({ premium, promotionCodelist: 'TEN' })
    keepJourney({ ...journeyOf('P', { processId: 'priced', applicationStage: 'PAYMENT' }), fields })
    const { container, unmount } = renderInApp(<TotalDue />)
    await act(async () => {})
    const { textContent } = container
    unmount()
    return textContent
  }
  // All three calls share a processId and a code, and only the price tells them apart. The second
  // must read 100,000 - 10,000 = 90,000, which an answer remembered without its price would get
  // wrong. In the third the code has an error beside its discount, and the message is shown.
  expect(await show(438_300, judged(tenth))).toContain('394,470 đ')
  expect(await show(100_000, judged({ ...tenth, discountAmount: 10_000 }))).toContain('90,000 đ')
  expect(await show(200_000, judged({ ...tenth, error: { key: 'PROMO', message } }))).toContain(message.en)
})

test('the total that came with the application stays as it is', async () => {
  // The total is already an answer here, so drawing the section must write nothing: changes()
  // stays empty.
  const fields = fieldsOf({ paymentSummarySection: 438_300, promotionCodelist: null })
  keepJourney({ ...journeyOf('P', { applicationStage: 'PAYMENT' }), fields })
  renderInApp(
    <FormContext value={application}>
      <PaymentSummary group={{ headline: { id: 'paymentSummarySection' }, fields: [] }} />
    </FormContext>,
  )
  await act(async () => {})
  expect(application.changes()).toEqual({})
})

test('a part says for how many people it is, if that is known', () => {
  I18n.setLanguage('en')
  const descPremium = { en: 'For {n} members', vi: 'Cho {n} thành viên' }
  // The text for people is published with the product, and its {n} is replaced by the number of
  // insured members.
  const planConfigs = { _value: JSON.stringify([{ productId: 'P', descPremium }]) }
  OfflineSettingService.setRemoteConfig({ planConfigs })
  // Draws the parts for one number of members. With null the note must be missing, not filled with
  // nothing.
  const tell = (numberOfInsuredMember: string | null) => {
    keepJourney({
      ...journeyOf('P', { applicationStage: 'PAYMENT' }),
      fields: fieldsOf({ numberOfInsuredMember }),
    })
    const { container, unmount } = renderInApp(<VehicleParts />)
    const { textContent } = container
    unmount()
    return textContent
  }
  expect(tell('4')).toContain('For 4 members')
  expect(tell(null)).not.toContain('members')
})
