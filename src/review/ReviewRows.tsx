import { StyleSheet, View } from 'react-native'

import { storedFile } from '@/backend'
import { DataRow, Flow, Rows, StoredPicture, Text } from '@/components'
import { CardPart } from '@/components/cards'
import { readFieldId } from '@/core/fieldId'
import { useFormValue } from '@/forms'
import { useLanguage } from '@/i18n'
import { fit, Sizes, Tone } from '@/theme'

import { factOf, type Fact } from './facts'
import { reviewRowOf } from './table'

interface ReviewRowsProps {
  ids: readonly string[]
  /** They belong to one of several people, whose number ends each id. */
  isNumbered?: boolean
  /** The labels carry the page, as on claims. */
  isLabelBold?: boolean
}

/** What was entered in these fields, to be read in a card. Fields without a row of their own say nothing. */
export function ReviewRows({ ids, isNumbered, isLabelBold }: ReviewRowsProps) {
  useLanguage()
  const facts = useFormValue((form) =>
    ids.flatMap((id) => factOf(form, id, isNumbered ? readFieldId(id).kind : id) ?? []),
  )
  return (
    <>
      <Rows>
        {facts.flatMap((fact) =>
          reviewRowOf(fact.name)?.View ? [] : <FactRow key={fact.id} fact={fact} isLabelBold={isLabelBold} />,
        )}
      </Rows>
      {facts.map(({ id, name }) => {
        const Own = reviewRowOf(name)?.View
        return Own && <Own key={id} id={id} />
      })}
    </>
  )
}

function FactRow({ fact, isLabelBold }: { fact: Fact; isLabelBold?: boolean }) {
  const { label, labelNote, value, note, pictures, look } = fact
  if (!pictures) return <DataRow {...{ label, labelNote, value, note, isLabelBold }} kind={look} />
  return <PictureRow label={label} addresses={pictures} />
}

interface PictureRowProps {
  label: string
  /** Paths of the backend, or whole addresses. One that is empty, since nothing was handed in, keeps its place. */
  addresses: readonly string[]
}

/** Stored pictures among rows of data. */
export const PictureRow = ({ label, addresses }: PictureRowProps) => (
  <CardPart>
    <Text look="note">{label}</Text>
    <Flow isClose>
      {addresses.map((address, index) => (
        <View key={index} style={styles.place}>
          {address ? (
            <StoredPicture
              source={storedFile(address)}
              name={`${label} ${index + 1}`}
              size={PLACE}
              contentFit="cover"
            />
          ) : null}
        </View>
      ))}
    </Flow>
  </CardPart>
)

const PLACE = 96

const styles = StyleSheet.create({
  place: {
    width: fit(PLACE),
    height: fit(PLACE),
    borderRadius: Sizes.Light,
    overflow: 'hidden',
    backgroundColor: Tone.tile,
  },
})
