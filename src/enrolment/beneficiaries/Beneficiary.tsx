/*
 * Shows the fields of one beneficiary, with a button to add a second one or, once there are two, a
 * link to take this one off. Both actions change the form through `people`, and the section reads
 * its own flag and the count back from there.
 */
import { StyleSheet, View } from 'react-native'

import { Button, Link, Notice, SectionTitle, Stack } from '@/components'
import { readFieldId } from '@/core/fieldId'
import { labelText } from '@/core/label'
import { useForm, useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { FieldCard, type SectionProps } from '@/sections'
import { Tone } from '@/theme'

import { addBeneficiary, countBeneficiaries, removeBeneficiary } from './people'

/** Somebody who receives the benefit. There may be two. */
export default function Beneficiary({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  const form = useForm()
  // The headline's own value tells whether this place is in use, so the second section stays
  // hidden until `addBeneficiary` sets it.
  const isNamed = useFormValue(({ get }) => get(headline.id))
  const count = useFormValue(countBeneficiaries)
  // An id without a place counts as the first one.
  const { place = 0 } = readFieldId(headline.id)
  if (!isNamed) return null
  return (
    <>
      <SectionTitle title={labelText(headline.params)} />
      <Stack>
        <FieldCard fields={fields} />
        {count < 2 ? (
          <Button look="second" title={I18n.addBeneficiary} onPress={() => addBeneficiary(form)} />
        ) : (
          <View style={styles.end}>
            <Link
              sign="bin"
              title={I18n.removeBeneficiary}
              color={Tone.danger}
              onPress={() => removeBeneficiary(form, place)}
            />
          </View>
        )}
        {count > 1 && place > 0 && <Notice>{I18n.maximumBeneficiaryIsTwo}</Notice>}
      </Stack>
    </>
  )
}

const styles = StyleSheet.create({ end: { alignItems: 'flex-end' } })
