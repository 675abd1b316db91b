/*
 * Draws whole forms through Sections and checks the text on the page, or the gaps that were noted
 * on the way. Sections added in one test stay in the shared table for the next, so each test uses
 * keys of its own.
 */
import { act } from '@testing-library/react'

import { getGaps } from '@/backend'
import { renderInApp } from '@/components/testing/renderInApp'
import { addFields, FormContext, useOwnForm } from '@/forms'
import { I18n } from '@/i18n'

import { addSections, Sections, toFillIn, type SectionEntry } from '.'

const headline = (id: string, params = {}): SectionEntry => ({ id, type: 'headline', params })

function open(entries: SectionEntry[]) {
  const Page = () => (
    <FormContext value={useOwnForm(() => entries)}>
      <Sections />
    </FormContext>
  )
  return renderInApp(<Page />).container
}

test('each headline opens the section that was added for its key, or for its whole id', () => {
  const named = (name: string) => ({ default: () => `${name} ` })
  addSections({ witness: named('witness'), paper: named('any paper'), paper_Bill: named('bill') })
  // "paper_Other" falls back to "paper", while "paper_Bill" has a row for its whole id. The last
  // four show nothing: case counts, "_witness" and "" both come to an empty key, and the table
  // inherits no "constructor".
  const { textContent } = open(
    ['witness', 'witness_2', 'paper_Other', 'paper_Bill', 'Witness', '_witness', '', 'constructor'].map(
      (id) => headline(id),
    ),
  )
  expect(textContent).toBe('witness witness any paper bill ')
  expect(open([headline('witness', { isHidden: true })]).textContent).toBe('')
})

test('a section of fields is gone while none of them is to be seen', () => {
  addFields({ colour: { kind: 'text' }, size: { kind: 'text', isHidden: true } })
  addSections({ things: toFillIn() })
  const titled = { lang: { vi: { text: 'Things' } } }
  expect(open([headline('things', titled), { id: 'size' }]).textContent).toBe('')
  expect(open([headline('things', titled), { id: 'size' }, { id: 'colour' }]).textContent).toContain('Things')
})

test('a test build notes a required field that nobody can fill in', () => {
  addFields({ weight: { kind: 'text' } })
  addSections({ measures: toFillIn() })
  open([headline('measures'), ...['weight', 'heigth', 'heigth_2'].map((id) => ({ id, required: true }))])
  // "heigth" is missing here once more but expected once below; "optional" has no row either, yet
  // isn't required.
  open([headline('measures'), { id: 'heigth', required: true }, { id: 'optional' }])
  // Nor beneath a headline that the app doesn't know, whatever stands there.
  addFields({ age: { kind: 'text' } })
  // "age" has a row, but nothing draws it beneath an unknown headline, so it is noted; "weight"
  // isn't required here.
  open([headline('unheardOf'), { id: 'age', required: true }, { id: 'weight' }])
  const noted = [...getGaps()].map((gap) => /field (\S+) has no row/.exec(gap)?.[1])
  expect(noted).toEqual(['heigth', 'heigth_2', 'age'])
})

test('sections come together, and one that fails says so at once', async () => {
  let arrive = () => {}
  const late = new Promise<void>((resolve) => (arrive = resolve))
  addSections({
    early: { default: () => 'early ' },
    late: () => late.then(() => ({ default: () => 'late ' })),
    broken: () => Promise.reject(new Error('offline')),
  })
  jest.spyOn(console, 'error').mockImplementation()
  const page = open(['broken', 'late', 'early'].map((id) => headline(id)))
  // "broken" has failed by now, but "late" is still pending, and the list waits until each load
  // has settled, so even "early" isn't drawn.
  await act(async () => {})
  expect(page.textContent).toBe('')
  // Not by itself once more: it would come beneath the finger.
  const texts: string[] = []
  // The observer is called once for a batch of changes, so a single text means that the notice and
  // both sections came together.
  new MutationObserver(() => texts.push(page.textContent)).observe(page, { childList: true, subtree: true })
  await act(async () => arrive())
  expect(texts).toEqual([`${I18n.notLoaded}${I18n.tryAgain}late early `])
})
