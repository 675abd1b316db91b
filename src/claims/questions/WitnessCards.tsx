/*
 * Shows a card for each witness whose place is in use, with one link below that either adds or
 * removes. The form decides which places are in use, and the fields of the section are divided at
 * their headlines to match.
 */
import { StyleSheet, View } from 'react-native'

import { Link, Stack } from '@/components'
import { readFieldId } from '@/core/fieldId'
import { labelText } from '@/core/label'
import { useForm, useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { divideSection, FieldCard, type SectionProps } from '@/sections'

import { namedWitnesses, witnesses } from './witnesses'

/** Who saw the accident, a card each. */
export function WitnessCards({ group }: SectionProps) {
  useLanguage()
  const form = useForm()
  const named = useFormValue(namedWitnesses)
  // With 3 places and 2 witnesses the link adds one; with 3 witnesses it removes the last.
  // Removing is thus offered only when all places are used.
  const hasPlace = useFormValue((held) => witnesses.all(held).length > named.length)
  const last = named.at(-1)
  // Without a witness there is no link either, so the first one can't be added from here.
  if (last === undefined) return null
  return (
    <Stack isFirst>
      {divideSection(group.fields)
        .groups.filter(({ headline }) => named.includes(readFieldId(headline.id).place ?? 0))
        .map(({ headline, fields }) => (
          <FieldCard key={headline.id} title={labelText(headline.params)} fields={fields} />
        ))}
      <View style={styles.end}>
        {hasPlace ? (
          <Link title={I18n.addMoreWitness} onPress={() => witnesses.add(form)} />
        ) : (
          <Link title={I18n.removeWitness} onPress={() => witnesses.remove(form, last)} />
        )}
      </View>
    </Stack>
  )
}

const styles = StyleSheet.create({ end: { alignItems: 'flex-end' } })
