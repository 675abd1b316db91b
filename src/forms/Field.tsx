/*
 * Turns the id of a field into the input that its row describes, bound to the form around it.
 * Field looks up the row and stops at hidden fields; Input then takes the row's own component or
 * the one listed for its kind. Values come in through useField and go back as answers to the form,
 * while properties that may be rules pass through useRule, so that an input redraws only for what
 * it reads. Answers, holds and refusals live in the form; the only state kept here is the counter
 * that reopens a list.
 */
import { useCallback, useMemo, useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'

import {
  ChoiceGroup,
  ChoiceTiles,
  Consent,
  DateField,
  HtmlText,
  Notice,
  Picture,
  Press,
  SelectField,
  SliderField,
  TextField,
} from '@/components'
import { I18n, type TextKey } from '@/i18n'
import { Sizes } from '@/theme'

import { choicesOf } from './choices'
import { useCell, useField, useForm, useFormValue } from './context'
import { follow, type FieldRow, type OwnInputProps, type Rule } from './fields'
import type { Form } from './form'
import type { FieldId } from './names'

interface InputProps<Row extends FieldRow> {
  id: string
  row: Row
  index?: number
}
type RowOf<Kind extends FieldRow['kind']> = Extract<FieldRow, { kind: Kind }>

/**
 * A watch for constant rules: it ignores the listener and returns an empty unsubscribe, which
 * useSyncExternalStore expects.
 */
const never = () => () => {}

/** What a rule says; redraws only when that changes. Most fields have none, and needn't listen. */
function useRule<Value>(id: string, rule: Rule<Value>): Value {
  // The cell lasts as long as form, id and rule stay the same objects. A rule written inline in a
  // render would make a new cell, and a new subscription, each time.
  const form = useForm()
  const cell = useMemo(
    () =>
      typeof rule === 'function'
        ? form.createCell(() => follow(rule, form.around(id)))
        : { read: () => rule, watch: never },
    [form, id, rule],
  )
  return useCell(cell)
}

const textOf = (key: TextKey | undefined) => key && I18n[key]

function Text({ id, row, index }: InputProps<RowOf<'text'>>) {
  const form = useForm()
  const field = useField(id)
  const { as, isJudgedWhenLeft, hint, info, icon, unit, maxLength, tidy } = row
  return (
    <TextField
      {...field}
      index={index}
      onChange={(text) => {
        // The hold comes before the new text, so that nobody who listens sees that text while the
        // field isn't held.
        if (isJudgedWhenLeft) form.hold(id, true)
        field.onChange(text)
      }}
      kind={as}
      hint={textOf(hint)}
      info={useRule(id, info)}
      maxLength={maxLength}
      start={icon && <Picture source={icon} />}
      unit={useRule(id, unit)}
      onEndEditing={(text) => {
        // Tidying and trimming come before the hold is lifted, so the form holds the final text by
        // then: " 59C1 " is stored as "59C1". Text that needs no change isn't answered again.
        const tidied = (tidy?.(text) ?? text).trim()
        if (tidied !== text) field.onChange(tidied)
        if (isJudgedWhenLeft) form.hold(id, false)
      }}
    />
  )
}

function Choice({ id, row, index }: InputProps<RowOf<'choice'>>) {
  const form = useForm()
  const field = useField(id)
  // Counts how often the list was asked to open again. It is the key of SelectField, so each step
  // mounts a fresh one, and above 0 that one opens at once.
  const [times, setTimes] = useState(0)
  const { as = 'list', after, offers, closes, confirms, hint, title, searchHint } = row
  const info = useRule(id, row.info)
  const options = useFormValue(
    useCallback(
      (form: Form) => {
        // Options of the row win over those that came with the entry, and then offers and closes
        // aren't consulted. A field without either gets an empty list.
        const around = form.around(id)
        if (row.options) return follow(row.options, around)
        const came = around.entry()?.options ?? []
        const offered = offers ? came.filter((option) => offers(option, around)) : came
        return choicesOf(offered, closes && ((option) => closes(option, around)))
      },
      [id, row, offers, closes],
    ),
  )

  async function choose(choice: string) {
    const { value, onChange } = field
    // Only a change of an existing answer is confirmed: the first choice passes straight through,
    // and choosing the same value again does nothing. Without confirms, the same value is answered
    // once more.
    if (confirms && value && (choice === value || !(await confirms(choice, form.around(id))))) return
    onChange(choice)
    // Runs once the choice has been handed to the form, so after can read it there.
    if ((await after?.(choice, form.around(id))) === 'again') setTimes(times + 1)
  }

  // Buttons and tiles answer through field.onChange directly; confirms and after belong to the
  // list alone.
  if (as === 'buttons') return <ChoiceGroup {...field} index={index} info={info} options={options} />
  if (as === 'tiles') return <ChoiceTiles {...field} index={index} info={info} options={options} />
  return (
    <SelectField
      {...field}
      index={index}
      key={times}
      opensAtOnce={times > 0}
      onChange={choose}
      info={info}
      options={options}
      hint={textOf(hint) ?? field.label ?? ''}
      title={textOf(title)}
      searchHint={textOf(searchHint)}
    />
  )
}

function Amount({ id, row, index }: InputProps<RowOf<'slider'>>) {
  const field = useField<number, string>(id)
  return <SliderField {...field} index={index} min={row.min} max={row.max} unit={useRule(id, row.unit)} />
}

function ChosenDay({ id, row, index }: InputProps<RowOf<'day'>>) {
  const form = useForm()
  const field = useField(id)
  const { judge } = row

  // A judge that returns nothing leaves the former answer as it was. An error empties the field
  // first and is then set as its refusal; any other verdict stores the day, as does a row without
  // a judge.
  async function choose(day: string) {
    const verdict = judge ? await judge(day, form.around(id)) : {}
    if (!verdict) return
    form.answer(id, verdict.error ? null : day)
    if (verdict.error) form.refuse(id, verdict.error)
  }

  return (
    <DateField
      {...field}
      index={index}
      onChange={choose}
      min={useRule(id, row.min)}
      max={useRule(id, row.max)}
      hint={textOf(row.hint)}
      title={useRule(id, row.title)}
      about={useRule(id, row.about)}
      actionTitle={textOf(row.action)}
    />
  )
}

function Tick({ id }: InputProps<RowOf<'tick'>>) {
  const { label = '', value, ...field } = useField<boolean, string>(id)
  return <Consent name={label} isAccepted={value} onChange={field.onChange} isReadOnly={field.isReadOnly} />
}

function Words({ id, row }: InputProps<RowOf<'notice'>>) {
  const { label = '' } = useField<unknown, string>(id)
  // The label stands in only when the rule gives null or undefined; an empty text hides the
  // notice.
  const words = useRule(id, row.words) ?? label
  return words ? (
    <Notice>
      <HtmlText html={words} />
    </Notice>
  ) : null
}

function Own({ id, index, Input }: { id: string; index?: number; Input: ComponentType<OwnInputProps> }) {
  return <Input id={id} index={index} {...useField<unknown, string>(id)} />
}

/**
 * The mapped type makes a new kind fail to compile until it has an input here. The kind "own" is
 * left out because its row brings the component.
 */
const inputs: { [Kind in Exclude<FieldRow['kind'], 'own'>]: ComponentType<InputProps<RowOf<Kind>>> } = {
  text: Text,
  choice: Choice,
  slider: Amount,
  day: ChosenDay,
  tick: Tick,
  notice: Words,
}

function Input({ id, row, index }: InputProps<FieldRow>) {
  if (row.Input) return <Own id={id} index={index} Input={row.Input as ComponentType<OwnInputProps>} />
  const Kind = inputs[row.kind as keyof typeof inputs] as ComponentType<InputProps<FieldRow>>
  return <Kind id={id} row={row} index={index} />
}

function Note({ id, note }: { id: string; note: FieldRow['note'] }) {
  const words = useRule(id, note)
  // The note gives way to an error and returns once the field is right.
  const isWrong = useFormValue(useCallback((form: Form) => !!form.state(id).error, [id]))
  return words && !isWrong ? <HtmlText look="note" html={words} /> : null
}

/**
 * Picks out two flags, so that a key press which changes only value or error gives equal content
 * and Field itself isn't redrawn.
 */
function accessTo(form: Form, id: string) {
  const { isHidden, isReadOnly } = form.state(id)
  return { isHidden, isReadOnly }
}

/** A field as its row in the table says; nothing for one that isn't there, or that isn't to be seen. */
export function Field<Id extends string>({ id, index }: { id: FieldId<Id>; index?: number }) {
  const form = useForm()
  const row = form.row(id)
  const { isHidden, isReadOnly } = useFormValue(useCallback((form: Form) => accessTo(form, id), [id]))
  if (!row || isHidden) return null
  // Being read-only in the form isn't enough: the entry itself must have come as readonly, and the
  // row must say what a press does.
  const isLocked = isReadOnly && !!row.onLocked && !!form.entry(id)?.readonly
  if (!isLocked && !row.note) return <Input id={id} row={row} index={index} />
  return (
    <View style={styles.field}>
      <Input id={id} row={row} index={index} />
      {isLocked && <Press name={I18n.edit} onPress={row.onLocked} style={StyleSheet.absoluteFill} />}
      {row.note && <Note id={id} note={row.note} />}
    </View>
  )
}

const styles = StyleSheet.create({ field: { gap: Sizes.ExtraLight } })
