/*
 * Runs one pre-quote form: its row supplies the fields, first values, words and picture, and the
 * place tells where it is asked. The answers live in a form object shared through context with the
 * drawn fields. Pressing the button hands them to quote, and only a truthy result tells the caller
 * that it is done.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { answerIn, noAnswers } from '@/answers'
import { Button, Picture, Text } from '@/components'
import { entriesOf, Field, FormContext, isComplete, useFormValue, useOwnForm } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import type { Place, PreQuoteForm } from './form'
import { quote } from './quote'

interface QuestionsProps {
  form: PreQuoteForm
  place: Place
  /** The answers are kept, and the plans have their prices. */
  onDone: () => void
}

/** Asks what the prices depend on. */
export function Questions({ form: row, place, onDone }: QuestionsProps) {
  useLanguage()
  // Built once, at the first render; a later change of form or place doesn't rebuild the fields.
  const [fields] = useState(() => row.fields(place))
  const ids = Object.keys(fields)
  const form = useOwnForm(() => {
    // Asking again starts from the kept answer, the first time from the blank one.
    const kept = place.isAgain ? answerIn(place.subCategoryId, row.name) : noAnswers[row.name]
    const first = row.begin(kept, place)
    return entriesOf(Object.fromEntries(ids.map((id) => [id, first[id]])))
  }, fields)
  // It is the answers together that no plan is offered for: any other one may change that.
  const { refusal } = row
  // Any notice from the form that comes with a new value of changes() clears the refusal by
  // setting an empty one. The comparison skips notices without such a change, and judged is
  // updated before refuse is called, so that a notice caused by that call is measured against the
  // latest state.
  useEffect(() => {
    if (!refusal) return undefined
    let judged = form.changes()
    return form.subscribe(() => {
      if (form.changes() === judged) return
      judged = form.changes()
      form.refuse(refusal.field, '')
    })
  }, [form, refusal])
  const isReady = useFormValue(isComplete, form)
  // Hidden fields drop out, and the rest keep the order of the table.
  const shown = useFormValue((form) => ids.filter((id) => !form.state(id).isHidden), form)
  const { title, text, submit } = row.words(place)

  return (
    <FormContext value={form}>
      <View style={styles.form}>
        {title && <Text look="sectionTitle">{I18n[title]}</Text>}
        {row.Before && !place.isAgain && <row.Before />}
        {row.picture && <Picture source={row.picture} width={240} height={122} style={styles.picture} />}
        {text && <Text look="body">{I18n[text]}</Text>}
        {shown.map((id) => (
          <Field key={id} id={id} />
        ))}
        <Button
          title={I18n[submit]}
          disabled={!isReady}
          onPress={async () => {
            if (await quote(row, form, place)) onDone()
          }}
          style={styles.submit}
        />
      </View>
    </FormContext>
  )
}

const styles = StyleSheet.create({
  form: { gap: Sizes.Medium },
  picture: { alignSelf: 'center' },
  submit: { marginTop: Sizes.Regular },
})
