/*
 * Shows the documents that claimants name themselves, each with its name, its photos and a link to
 * remove it. Which places are open is read from the form through namedDocuments, and adding or
 * removing changes the form, from which the cards are drawn again.
 */
import { StyleSheet, View } from 'react-native'

import { Button, Card, InputWrapper, Link, SlimLine, Stack, Text } from '@/components'
import { fieldIdOf } from '@/core/fieldId'
import { labelText } from '@/core/label'
import { hideToast } from '@/core/toast'
import { Field, useForm, useFormValue } from '@/forms'
import { fill, I18n, useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'
import { Sizes } from '@/theme'

import { noteRemoved, photosIn, useFrame } from '../photos'
import { NAME, namedDocuments, PHOTOS } from './namedDocuments'

/**
 * Holds when the section sets no limit, or a limit of 0.
 */
const MOST = 5

function NamedDocument({ place }: { place: number }) {
  const form = useForm()
  // The frame below listens for this id, so the card is brought into sight when its name is the
  // first thing lacking.
  const name = fieldIdOf(NAME, place)

  function remove() {
    // A photo that was taken out just now can't go back to where another document may stand.
    hideToast()
    // Has to come before the place is given up, as the photos are read from the field of that
    // place.
    noteRemoved(photosIn(form, fieldIdOf(PHOTOS, place)))
    namedDocuments.remove(form, place)
  }
  return (
    <View ref={useFrame(name)} style={styles.document}>
      <Field id={name} />
      <Field id={fieldIdOf(PHOTOS, place)} />
      <Link title={I18n.xRemoveThisDocument} onPress={remove} style={styles.remove} />
      <SlimLine />
    </View>
  )
}

/** Whatever else the claimant wants to hand in, under names of their own. */
export function DocumentCards({ group: { headline }, index, limit }: SectionProps) {
  useLanguage()
  const form = useForm()
  const open = useFormValue(namedDocuments.taken)
  // There can't be more cards than the form has numbered places: a limit of 10 with 3 places gives
  // 3, and the button goes once 3 are open.
  const most = Math.min(limit || MOST, useFormValue(namedDocuments.all).length)
  return (
    <Stack isFirst>
      <Card isForm>
        <InputWrapper
          isGroup
          label={labelText(headline.params)}
          index={index}
          isOptional={!headline.required}
        >
          <Text look="note">{fill(I18n.YouCanUploadMaximum05Documents, { '${numberDoc}': most })}</Text>
        </InputWrapper>
        {open.map((place) => (
          <NamedDocument key={place} place={place} />
        ))}
        {open.length < most && (
          <Button look="second" title={I18n.addDocument} onPress={() => namedDocuments.add(form)} />
        )}
      </Card>
    </Stack>
  )
}

const styles = StyleSheet.create({
  document: { gap: Sizes.Medium },
  remove: { alignSelf: 'center' },
})
