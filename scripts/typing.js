// What a key press costs in a form, next to the same field alone on an empty page.
const { setTimeout: wait } = require('node:timers/promises')

/**
 * The cost is an average over this many presses, as a single one varies too much to compare.
 */
const KEYS = 40

/** The page is asked for by the number of its fields; 0 stands for the field alone. */
const TYPING_APP = `
import '@expo/metro-runtime'
import { registerRootComponent } from 'expo'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Button, TextField } from '@/components'
import { defineState } from '@/core/state'
import { createForm, entriesOf, Field, FormContext, isComplete, noForm, useFormValue } from '@/forms'

const [all, drawn] = location.hash.slice(1).split('/').map(Number)
const ids = Array.from({ length: all }, (_, index) => (index % 2 ? 'nid_' : 'name_') + (index >> 1))

const form = createForm(defineState({ name: 'typing', initial: noForm }), {
  name: { kind: 'text', label: 'fullName' },
  nid: {
    kind: 'text',
    label: 'fullName',
    isRequired: (form) => form.near('name') !== '',
    check: (value, form) => (form.ids('nid').some((id) => id !== form.id && form.get(id) === value) ? 'Twice' : ''),
  },
})
form.open(entriesOf(Object.fromEntries(ids.map((id) => [id, id]))))

function Alone() {
  const [value, onChange] = useState('')
  return <TextField label="Full name" value={value} onChange={onChange} />
}
const Submit = () => <Button title="Continue" disabled={!useFormValue(isComplete)} />
const Form = () => (
  <FormContext value={form}>
    {ids.slice(0, drawn).map((id) => <Field key={id} id={id} />)}
    <Submit />
  </FormContext>
)
registerRootComponent(() => (
  <SafeAreaProvider>
    <ScrollView>{all ? <Form /> : <Alone />}</ScrollView>
  </SafeAreaProvider>
))
`

/**
 * The order matters: the results are taken apart by position as script, style and layout.
 */
const metrics = ['ScriptDuration', 'RecalcStyleDuration', 'LayoutDuration']

/** Milliseconds of script, and until the next picture, of one key press. */
async function measureTyping(page, devtools) {
  const input = page.getByRole('textbox').first()
  await input.click()
  // These first keys come before the first reading, so what happens once, when typing begins,
  // stays out of the average.
  await page.keyboard.type('warm')
  await devtools.send('Performance.enable')
  const read = async () => {
    const { metrics: all } = await devtools.send('Performance.getMetrics')
    // The browser counts these in seconds, added up since it began to measure; hence the factor of
    // 1000 and the difference between two readings.
    return metrics.map((name) => all.find((metric) => metric.name === name).value * 1000)
  }
  const before = await read()
  for (let key = 0; key < KEYS; key++) {
    await page.keyboard.press('a')
    // The pause gives the page time to draw before the next key, so that presses don't share one
    // picture.
    await wait(40)
  }
  const after = await read()
  // Script time that goes from 1200 to 1360 ms over 40 keys is 4 ms for each. The picture's time
  // includes the script's.
  const [script, style, layout] = after.map((value, index) => (value - before[index]) / KEYS)
  return { script, picture: script + style + layout }
}

// The app reads its sizes from the hash of its address: 200/20 holds 200 entries and draws 20 of
// them, 200 alone draws them all, and 0 shows the single field.
module.exports = { measureTyping, TYPING_APP }
