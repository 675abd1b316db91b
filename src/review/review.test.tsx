/*
 * Checks how entered values are read again, both one by one through `tellValue` and as whole rows
 * drawn from a form. The form tests build entries with `labelled`, draw them with `open` and
 * compare the text on the page. Two further effects are checked besides the text: the gaps noted
 * for values without a row, and the addresses that pictures are fetched from.
 */
import { screen } from '@testing-library/react'

import { getGaps } from '@/backend'
import { renderInApp } from '@/components/testing/renderInApp'
import { addFields, FormContext, useOwnForm, type Entry } from '@/forms'
import { I18n } from '@/i18n'

import { ReviewRows, tellValue } from '.'

/**
 * `more` is spread last and replaces `params` as a whole, so an entry given { isHidden: true } has
 * no label of its own left.
 */
const labelled = (id: string, value: unknown, more: Partial<Entry> = {}): Entry => ({
  id,
  value,
  params: { lang: { en: { text: `${id}:` }, vi: { text: id } } },
  ...more,
})

function open(entries: Entry[], ids = entries.map(({ id }) => id)) {
  const Page = () => (
    <FormContext value={useOwnForm(() => entries)}>
      <ReviewRows ids={ids} />
    </FormContext>
  )
  return renderInApp(<Page />).container
}

// The expected words below are English, and the language is held outside the tests.
beforeEach(() => I18n.setLanguage('en'))

// There is no form here, so a format has just the value to go by. "somethingElse" has no row and
// falls back to plain text.
test.each([
  ['insuredGender', 'F', 'Female'],
  ['insuredGender', '', '--'],
  ['policyHolderDateOfBirth', '1990-03-12T07:00:00', '12/03/1990'],
  ['policyHolderDateOfBirth', 'soon', '--'],
  ['policyHolderMobileNumber', '84901234567', '0901234567'],
  ['policyHolderCurrentAddress', '12 Lý Tự Trọng,, Quận 1', '12 Lý Tự Trọng, Quận 1'],
  ['purposeOfUsingVehicle', 1, 'Non-commercial'],
  ['purposeOfUsingVehicle', '2', 'Commercial'],
  ['purposeOfUsingVehicle', '', '--'],
  ['pickupOrMinivan', 'VAN', 'Van'],
  ['annualPremium', 'no such amount', '--'],
  ['destinationCountry', '12,999', 'Australia'],
  ['maritalStatus', '2', 'Single'],
  ['somethingElse', 'as it is', 'as it is'],
])('%s %j reads %s', (id, value, words) => {
  expect(tellValue(id, value)).toBe(words)
})

// The numbered name has no row under its whole id and is left out. The direction of the trip is
// told in the note of "travelType" instead of a row of its own. The ratio is hidden but told all
// the same, with the label of its row.
test('a review tells what it knows, and leaves out what is hidden, optional or unknown', () => {
  const container = open([
    labelled('insuredFullName', 'Trần Quốc Bảo'),
    labelled('insuredPassportNumber', ''),
    labelled('insuredEmail', 'bao@tavaro.vn', { params: { isHidden: true } }),
    labelled('insuredFullName_1', 'of another section'),
    labelled('engineType', 'E', { options: [{ id: 'E', name: '{"lang":{"en":{"text":"Electric"}}}' }] }),
    labelled('travelReturnOrOneway', '1'),
    labelled('travelType', '3'),
    // Where it can't be changed it comes hidden.
    labelled('beneficiaryCompensationRatio', 60, { params: { isHidden: true } }),
  ])
  expect(container.textContent).toBe(
    'insuredFullName:Trần Quốc BảoType of engineElectrictravelType:\n(Return)FamilyCompensation Rate60%',
  )
})

// Just the first entry should be noted: the second is empty, the third is hidden, and the fourth
// has a row that leaves it to another field.
test('testers learn of a value that nobody can read, unless that is meant to be so', () => {
  const hidden = { params: { isHidden: true, lang: { vi: { text: 'hidden' } } } }
  open([
    labelled('favouriteColour', 'green'),
    labelled('favouriteFood', ''),
    labelled('favouriteSong', 'any', hidden),
    labelled('travelArrivalDate', '2040-05-01'),
  ])
  // A gap with any other message would turn into undefined here and fail the comparison.
  expect([...getGaps()].map((gap) => /value of (\S+) has no row/.exec(gap)?.[1])).toEqual(['favouriteColour'])
})

test('a field that is entered in a way of its own reads like the others', () => {
  addFields({ insuredDateOfBirth: { kind: 'day' } })
  expect(open([labelled('insuredDateOfBirth', '2017-09-02T07:00:00')]).textContent).toContain('02/09/2017')
})

describe('stored pictures', () => {
  // The promise never settles, so no picture arrives and the tests look at nothing but what was
  // asked for.
  const asked = jest.fn((_address: string) => new Promise<Response>(() => {}))
  beforeEach(() => {
    // Both tests share the mock, so the calls of the first would otherwise count in the second.
    asked.mockClear()
    globalThis.fetch = asked as unknown as typeof fetch
  })
  // Compares the last part of each address, whatever path comes before it.
  const askedFor = () => asked.mock.calls.map(([address]) => address.split('/').pop())

  // The row of "photo1" gathers all the photos. The empty "photo2" keeps its place as '' but
  // mustn't lead to a request.
  test('of a car stand together, and nobody is asked for a missing one', () => {
    open([labelled('photo1', 'front.jpg'), labelled('photo2', ''), labelled('photo3', 'left.jpg')])
    expect(screen.getAllByText('Property photos')).toHaveLength(1)
    expect(askedFor()).toEqual(['front.jpg', 'left.jpg'])
  })

  // 'none' holds no list, which gives no pictures, and since that row is optional its label goes
  // as well.
  test('may be a list that travels as a text, and no list is no picture', () => {
    open([labelled('purchaseInvoicePhotoLink', '["/a.jpg","/b.jpg"]'), labelled('propertyPhoto', 'none')])
    expect(askedFor()).toEqual(['a.jpg', 'b.jpg'])
    expect(screen.queryByText('propertyPhoto:')).toBeNull()
  })
})
