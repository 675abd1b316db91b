/*
 * Runs the claim's questions through a real form held in memory, with no component rendered.
 * Importing the questions' index registers the fields; formOf then opens entries, answers go in
 * through form.answer, and the checks read either the state of a field or the entry that form.list
 * gives. The tests cover rules that span several fields: the order of days, answers that open or
 * close others, a whole bank account, and numbered places that close up after a removal. Each test
 * opens a form of its own, so no answers leak between them.
 */
import { addDays, today } from '@/core/day'
import { createForm, isComplete, noForm, type Entry, type FormState } from '@/forms'
import { I18n } from '@/i18n'

import '.'
import { isPayoutReady } from '../steps/Payout'
import { arrangeDocuments, namedDocuments } from './namedDocuments'
import { witnesses } from './witnesses'

beforeEach(() => I18n.setLanguage('en'))

function formOf(entries: readonly Entry[]) {
  // The state lives in this closure and is replaced on each write. The form reads it through the
  // function, so it sees the latest one and not the object it started with.
  let state: FormState = noForm
  const form = createForm({
    read: () => state,
    write(changes) {
      state = { ...state, ...changes }
    },
  })
  form.open(entries)
  return form
}
const errorOf = (form: ReturnType<typeof formOf>, id: string) => form.state(id).error
/**
 * Looks at the entry as the list gives it, with value, required and params, whereas errorOf looks
 * at the field's state.
 */
const sent = (form: ReturnType<typeof formOf>, id: string) => form.list().find((entry) => entry.id === id)

const accident = 'question_AccidentDate'
const admission = 'question_HospitalizedDate'
const discharge = 'question_HospitalDischargeDate'
/**
 * Counted from the current day, so the rows hold whenever the tests run.
 */
const [tomorrow, yesterday] = [addDays(today(), 1), addDays(today(), -1)]

// Each row gives the days to answer and the ids that must then have an error. Days left out of a
// row stay unanswered, and those are not expected to show one.
test.each([
  [{ [accident]: today(), [admission]: today(), [discharge]: today() }, []],
  [{ [accident]: tomorrow }, [accident]],
  [{ [admission]: today(), [discharge]: yesterday }, [discharge]],
  // Found at the admission, whichever of the two was corrected last.
  [{ [accident]: today(), [admission]: yesterday, [discharge]: today() }, [admission]],
  // Nothing can be said of a discharge from a stay that is wrong itself.
  [{ [admission]: tomorrow, [discharge]: yesterday }, [admission]],
])('of the days %j these are wrong: %j', (days, wrong) => {
  const form = formOf([accident, admission, discharge].map((id) => ({ id, required: true })))
  // The answers go in one at a time in the order of the row, so the errors are read only after the
  // last one.
  for (const [id, day] of Object.entries(days)) form.answer(id, day)
  expect([accident, admission, discharge].filter((id) => errorOf(form, id))).toEqual(wrong)
})

test('a day of discharge is asked of those who were in hospital, and of nobody else', () => {
  // The discharge starts unused, with null and not required, so the treatment alone has to switch
  // it on.
  const form = formOf([
    { id: 'question_TreatmentType', required: true },
    { id: discharge, value: null, required: false, params: { isUsed: false } },
  ])
  form.answer('question_TreatmentType', 'inpatientTreatment')
  expect(isComplete(form)).toBe(false)
  expect(sent(form, discharge)).toMatchObject({ required: true, params: { isUsed: true } })

  form.answer(discharge, today())
  form.answer('question_TreatmentType', 'outpatientTreatment')
  expect(isComplete(form)).toBe(true)
  expect(sent(form, discharge)).toMatchObject({ value: null, required: false, params: { isUsed: false } })

  // Going back to a stay in hospital asks for the day again, but the one given before must not
  // return: the value is empty.
  form.answer('question_TreatmentType', 'inpatientAndSurgery')
  expect(form.state(discharge)).toMatchObject({ value: '', isRequired: true, isHidden: false })
})

test('nobody claims nothing, and an amount travels as a number', () => {
  const form = formOf([{ id: 'question_ClaimAmount', value: 0, required: true }])
  expect(isComplete(form)).toBe(false)
  // A typed zero is refused just like the number 0 that the form was opened with.
  form.answer('question_ClaimAmount', '0')
  expect(isComplete(form)).toBe(false)
  form.answer('question_ClaimAmount', '8650000')
  expect(isComplete(form)).toBe(true)
  expect(sent(form, 'question_ClaimAmount')?.value).toBe(8_650_000)
})

test('a bank pays nobody whose account is not told whole', () => {
  const account = {
    payoutBank: 'VCB',
    payoutBankAccountNumber: '0071001234567',
    payoutBankAccountName: 'Nguyễn Minh Anh',
  }
  const form = formOf(
    Object.entries({ claimPayoutMethod: 'banking', ...account }).map(([id, value]) => ({ id, value })),
  )
  expect(isPayoutReady(undefined, form)).toBe(true)
  // One part at a time is emptied and then put back, so each failure can come only from that part.
  // The id stands in the compared pair to name the part when a check fails.
  for (const [id, value] of Object.entries(account)) {
    form.answer(id, '')
    expect([id, isPayoutReady(undefined, form)]).toEqual([id, false])
    form.answer(id, value)
  }
})

describe('witnesses', () => {
  // Builds the three entries of each place, all unused at first. The number of places is fixed by
  // the entries, so a form opened with two can't take a third witness.
  const places = (count: number) =>
    Array.from({ length: count }, (_, place) => [
      { id: `witness_${place}`, type: 'subHeadline', params: { isUsed: false } },
      { id: `witnessName_${place}`, params: { isUsed: false } },
      { id: `witnessPhone_${place}`, value: null, params: { isUsed: false } },
    ]).flat()
  const open = (count = 2) =>
    formOf([
      { id: 'question_AccidentWitnesses', required: true },
      ...places(count),
      { id: 'question_Witnesses', value: [], params: { isHidden: true } },
    ])

  test('two have different numbers, and whoever is removed holds nothing back', () => {
    const form = open()
    // This answer alone opens the first place, because it fills witness_0; only the second witness
    // needs add.
    form.answer('question_AccidentWitnesses', 'Y')
    form.answer('witnessName_0', 'Trần Quốc Bảo')
    form.answer('witnessPhone_0', '0901234567')
    witnesses.add(form)
    form.answer('witnessName_1', 'Lê Thu Hà')
    // The same number as 0901234567, written with 84 in place of the 0, so a plain comparison of
    // the two texts would miss it.
    form.answer('witnessPhone_1', '84901234567')
    expect(errorOf(form, 'witnessPhone_1')).toBe(I18n.phoneNumberNeedDifferent)
    expect(isComplete(form)).toBe(false)

    // Taking away the second witness must also free the first from the comparison, and the
    // collected list must shrink to one.
    witnesses.remove(form, 1)
    expect(errorOf(form, 'witnessPhone_0')).toBeUndefined()
    expect(isComplete(form)).toBe(true)
    expect(sent(form, 'question_Witnesses')?.value).toEqual([
      { witnessName: 'Trần Quốc Bảo', witnessPhone: '0901234567' },
    ])
    expect(sent(form, 'witnessPhone_1')).toMatchObject({ value: null, params: { isUsed: false } })
  })

  test('a wrong number stays wrong until it is corrected, or nobody saw it', () => {
    const form = open()
    form.answer('question_AccidentWitnesses', 'Y')
    form.answer('witnessName_0', 'Trần Quốc Bảo')
    form.answer('witnessPhone_0', '090')
    // The same answer again sets witness_0 to true once more, which must neither empty the place
    // nor forget its error. Adding and removing a second witness must not either.
    form.answer('question_AccidentWitnesses', 'Y')
    witnesses.add(form)
    witnesses.remove(form, 1)
    expect(errorOf(form, 'witnessPhone_0')).toBe(I18n.phoneNumberIsInvalid)

    // Now all places are given up, so no entry may stay in use or keep an error message, the wrong
    // number included.
    form.answer('question_AccidentWitnesses', 'N')
    expect(isComplete(form)).toBe(true)
    expect(form.list().filter(({ params, errorMessage }) => params?.isUsed || errorMessage)).toEqual([])
    expect(sent(form, 'question_Witnesses')?.value).toEqual([])
  })

  test('a form may have a place for one only, which can be left empty', () => {
    const form = open(1)
    form.answer('question_AccidentWitnesses', 'Y')
    expect(isComplete(form)).toBe(false)
    // The answer is still "Y" here, but with no place taken there is nothing left to require.
    witnesses.remove(form, 0)
    expect(isComplete(form)).toBe(true)
  })
})

describe('documents that the claimant names', () => {
  // Comes with a code and a category that fit no place, so the tests can tell that both are
  // replaced.
  const photo = (fileName: string) => ({ fileName, fileCode: 'CD_000', fileCategory: 'of another name' })
  // Opens five places, filled by their number; the rest get an empty list but are unused. The
  // codes follow the place: 0 has CD_016, 1 has CD_017, 2 has CD_018.
  const open = (held: Record<number, { name?: string; photos?: object[] }> = {}) =>
    formOf(
      [0, 1, 2, 3, 4].flatMap((place) => [
        { id: `otherDocumentName_${place}`, value: held[place]?.name, params: { isUsed: false } },
        {
          id: `uploadClaimDocument_otherDocument_${place}`,
          value: held[place]?.photos ?? [],
          params: { isUsed: false, documentCode: `CD_01${place + 6}` },
        },
      ]),
    )
  // Gathers name and photos of each place that is used, required or named. A place that was not
  // cleared fully would therefore show up as an extra item.
  const handedIn = (form: ReturnType<typeof formOf>) =>
    [0, 1, 2, 3, 4].flatMap((place) => {
      const { value, required, params } = sent(form, `uploadClaimDocument_otherDocument_${place}`) ?? {}
      const name = sent(form, `otherDocumentName_${place}`)?.value
      return params?.isUsed || required || name ? [{ name, photos: value }] : []
    })
  // What a document with one photo must look like: the name is repeated in the category and both
  // display names of the photo.
  const underCode = (fileCode: string, name: string, fileName: string) => ({
    name,
    photos: [{ fileName, fileCode, fileCategory: name, fileDisplayNameEn: name, fileDisplayNameVi: name }],
  })

  test('those behind a removed one move up, with their photos under the code of the new place', () => {
    const form = open()
    for (const [place, name] of ['First', 'Second', 'Third'].entries()) {
      namedDocuments.add(form)
      // A document that was just opened lacks its name and photos, so the form can't be complete
      // yet.
      expect(isComplete(form)).toBe(false)
      form.answer(`otherDocumentName_${place}`, name)
      form.answer(`uploadClaimDocument_otherDocument_${place}`, [photo(name)])
    }
    expect(isComplete(form)).toBe(true)
    // Third moves from place 2 to place 1, so its photo must change from CD_018 to CD_017, while
    // First keeps CD_016.
    namedDocuments.remove(form, 1)
    expect(handedIn(form)).toEqual([
      underCode('CD_016', 'First', 'First'),
      underCode('CD_017', 'Third', 'Third'),
    ])
  })

  test('one without photos stays open when it moves up', () => {
    const form = open()
    namedDocuments.add(form)
    namedDocuments.add(form)
    // Place 1 moves to 0 with an empty list of photos. An empty list still counts as taken; null
    // would close the place.
    namedDocuments.remove(form, 0)
    expect(namedDocuments.taken(form)).toEqual([0])
    expect(isComplete(form)).toBe(false)
  })

  test('those that come back stand one after the other, so that another can be added', () => {
    // Place 2 has photos and place 4 only a name. Both are kept, as places 0 and 1, and the one
    // with only a name is opened with an empty list.
    const form = open({ 2: { name: 'X-ray', photos: [photo('a')] }, 4: { name: 'Referral' } })
    arrangeDocuments(form)
    expect(namedDocuments.taken(form)).toEqual([0, 1])
    // Takes place 2, the first free one after the two that moved up.
    namedDocuments.add(form)
    expect(namedDocuments.taken(form)).toEqual([0, 1, 2])
    expect(handedIn(form)[0]).toEqual(underCode('CD_016', 'X-ray', 'a'))
  })
})
