// What a form costs: its opening, and a key press in it next to the same field alone on an empty page.
const { setTimeout: wait } = require('node:timers/promises')

const { median, middle, readWork, visit } = require('./page')
const { compare, ms, print } = require('./print')

/**
 * Visits per page. Of 5 sorted values the median is the one at index 5 >> 1 = 2, the third.
 */
const RUNS = 5

/**
 * Presses measured per visit. With 40 values, the middle is at index 20, the upper of the two
 * middle ones.
 */
const KEYS = 40

/** The page is asked for by the number of its fields; 0 stands for the field alone, and "open" lets it wait for a press. */
const FORM_APP = `
import '@expo/metro-runtime'
import { registerRootComponent } from 'expo'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Button, Card, TextField } from '@/components'
import { defineState } from '@/core/state'
import { createForm, entriesOf, Field, FormContext, isComplete, noForm, useFormValue } from '@/forms'

const [all, drawn] = location.hash.slice(1).split('/').map(Number)
const waits = location.hash.endsWith('/open')
const ids = Array.from({ length: all }, (_, index) => (index % 2 ? 'nid_' : 'name_') + (index >> 1))
// In cards of ten, as pages have them.
const sections = ids.slice(0, drawn).flatMap((_, at, all) => (at % 10 ? [] : [all.slice(at, at + 10)]))

const form = createForm(defineState({ name: 'typing', initial: noForm }), {
  name: { kind: 'text', label: 'fullName' },
  nid: {
    kind: 'text',
    label: 'fullName',
    isRequired: (form) => form.near('relation') !== 'child',
    check: (value, form) => (form.ids('nid').some((id) => id !== form.id && form.get(id) === value) ? 'Twice' : ''),
  },
})
const open = () => form.open(entriesOf(Object.fromEntries(ids.map((id) => [id, id]))))
if (!waits) open()

function Alone() {
  const [value, onChange] = useState('')
  return <TextField label="Full name" value={value} onChange={onChange} />
}
const Submit = () => <Button title="Continue" disabled={!useFormValue(isComplete)} />
const Form = () => (
  <FormContext value={form}>
    {sections.map((section) => (
      <Card isForm key={section[0]}>
        {section.map((id) => <Field key={id} id={id} />)}
      </Card>
    ))}
    <Submit />
  </FormContext>
)
function Opening() {
  const [isOpen, setOpen] = useState(!waits)
  return isOpen ? <Form /> : <Button title="Open" onPress={() => { open(); setOpen(true) }} />
}
registerRootComponent(() => (
  <SafeAreaProvider>
    <ScrollView>{all ? <Opening /> : <Alone />}</ScrollView>
  </SafeAreaProvider>
))
`

/** Until a form is there that wasn't. */
async function measureOpening(page, devtools) {
  // With "/open" in the address the form isn't drawn yet, so "Open" is the only button. Its work
  // is read before the press, which keeps the loading of the page out of the figure.
  const button = page.getByRole('button')
  await button.waitFor()
  const before = await readWork(devtools)
  await button.click()
  await page.getByRole('textbox').first().waitFor()
  // The first field may be there before the browser is done, so what follows shortly after still
  // counts.
  await wait(100)
  return { picture: (await readWork(devtools)).picture - before.picture }
}

/** Milliseconds of script, and until the next picture, of a usual key press. */
async function measureTyping(page, devtools) {
  await page.getByRole('textbox').first().click()
  // The first presses also pay for code that runs for the first time, so they come before the
  // measured ones.
  await page.keyboard.type('warming up')
  const keys = []
  for (let key = 0; key < KEYS; key++) {
    const before = await readWork(devtools)
    await page.keyboard.press('a')
    // Leaves time for the script, style and layout that a press sets off. Read at once, part of
    // that work could be counted for the next key.
    await wait(40)
    const after = await readWork(devtools)
    keys.push({ script: after.script - before.script, picture: after.picture - before.picture })
  }
  // Each figure has its own middle, so the two may come from different presses.
  return {
    script: middle(keys.map(({ script }) => script)),
    picture: middle(keys.map(({ picture }) => picture)),
  }
}

/** The pages of the form's app, by what they are. */
const KEY_PAGES = { alone: '0', small: '10/10', large: '286/286', paged: '286/30' }
/**
 * The address reads all/drawn: "286/30/open" fills a form with 286 fields, draws the first 30 in
 * three cards of ten, and waits for a press. Both pages draw 30, so what differs is the 256 fields
 * that are only held.
 */
const OPENING_PAGES = { small: '30/30/open', paged: '286/30/open' }

/**
 * Returns, for each page name, a list with one result of "measure" per run, the shape that median
 * takes.
 */
async function measurePages(browser, address, pages, measure) {
  const runs = Object.fromEntries(Object.keys(pages).map((name) => [name, []]))
  // Every run goes through all pages before the next begins, so a machine that gets slower
  // meanwhile weighs on all of them, not on one.
  for (let run = 0; run < RUNS; run++) {
    for (const [name, page] of Object.entries(pages)) {
      runs[name].push(await visit(browser, `${address}/#${page}`, measure))
    }
  }
  return runs
}

async function measureForm(browser, address) {
  // Typing and opening are measured one after the other, as pages open at once would compete for
  // the processor.
  const keys = await measurePages(browser, address, KEY_PAGES, measureTyping)
  const opened = await measurePages(browser, address, OPENING_PAGES, measureOpening)

  // The field alone is the floor: 6 ms in a form against 2 ms alone prints "3.00 ×".
  const besideAlone = (name, page, figure = 'script') =>
    compare(name, median(keys[page], figure), median(keys.alone, figure), ms)
  print('', 'in a form', 'alone')
  besideAlone('script of a key press among 10 fields', 'small')
  besideAlone('… among 286, 30 of them drawn', 'paged')
  besideAlone('… among 286, all of them drawn', 'large')
  besideAlone('until the next picture, 30 drawn', 'paged', 'picture')
  print('', 'of 286', 'of 30')
  // Here the form of 30 is the floor: 12 ms against 10 ms prints "1.20 ×", the extra being due to
  // the fields that aren't drawn.
  const [paged, small] = ['paged', 'small'].map((page) => median(opened[page], 'picture'))
  compare('opening a form, 30 fields drawn', paged, small, ms)
}

module.exports = { FORM_APP, measureForm }
