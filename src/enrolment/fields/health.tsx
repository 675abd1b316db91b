/*
 * Asks for blood pressure, height and weight. Blood pressure is entered in two boxes but kept as
 * one text, and a tick for not knowing it empties the field, locks it and lifts the requirement.
 * The units of height and weight come with their entries.
 */
import { StyleSheet, View } from 'react-native'

import { CustomTextInputComponent, InputWrapper, Text } from '@/components'
import { labelText } from '@/core/label'
import type { FieldTable, OwnInputProps, Surroundings } from '@/forms'
import { I18n } from '@/i18n'
import { Sizes } from '@/theme'

import { useHeld } from './useHeld'

const isUnknown = (form: Surroundings) => form.get<boolean>('isDontKnowBloodPressure')

/** Two figures, kept as one text: "120/80". Half of it is kept, but isn't an answer. */
function BloodPressure({ id, value, onChange, isReadOnly, ...frame }: OwnInputProps<string>) {
  // "120/80" gives both figures, "120/" leaves the second empty, and an empty text leaves both
  // empty.
  const [systolic = '', diastolic = ''] = value.split('/')
  // A half answer isn't empty, so being required wouldn't stop it; holding the field does. With
  // both boxes empty nothing is held.
  useHeld(id, value !== '' && !(systolic && diastolic))
  // The slash goes as well once both boxes are empty, or "/" would count as a value.
  const change = (one: string, other: string) => onChange(one || other ? `${one}/${other}` : '')
  const input = { kind: 'digits', maxLength: 3, isReadOnly } as const
  return (
    <InputWrapper isGroup {...frame}>
      <View style={styles.row}>
        <View style={styles.figure}>
          <CustomTextInputComponent
            {...input}
            hint={I18n.exSystolic}
            value={systolic}
            onChange={(figure) => change(figure, diastolic)}
          />
        </View>
        <Text look="entry">/</Text>
        <View style={styles.figure}>
          <CustomTextInputComponent
            {...input}
            hint={I18n.exDiastolic}
            unit="mm/Hg"
            value={diastolic}
            onChange={(figure) => change(systolic, figure)}
          />
        </View>
      </View>
    </InputWrapper>
  )
}

const figure = {
  kind: 'text',
  as: 'figure',
  unit: (form: Surroundings) => labelText(form.entry()?.params, 'subText'),
} as const

export const health: FieldTable = {
  isDontKnowBloodPressure: { kind: 'tick', clears: ['bloodPressure'] },
  bloodPressure: {
    kind: 'text',
    Input: BloodPressure,
    isSilentWhenEmpty: true,
    derives: (own, form) => (isUnknown(form) ? '' : own),
    // Both conditions count, so unticking the box doesn't unlock an entry that came as readonly.
    isReadOnly: (form) => !!form.entry()?.readonly || isUnknown(form),
    isRequired: (form) => !!form.entry()?.required && !isUnknown(form),
  },
  heightNumber: figure,
  weightNumber: figure,
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  figure: { flex: 1 },
})
