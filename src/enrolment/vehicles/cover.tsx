/*
 * Draws the two inputs for the cover of a vehicle: tiles for how long it lasts and consents for
 * its riders. Both take their options from the form's entry under their own id and parse an
 * option's name as a label, which may carry months and a price beside its text. What goes back
 * through onChange is an id, and the table at the end ties the inputs to their fields.
 */
import { StyleSheet, View } from 'react-native'

import { shieldIconActiveImg, shieldIconInactiveImg } from '@/assets/image/choices'
import { scooterImg } from '@/assets/image/home'
import { carCtplShadowImage } from '@/assets/image/vehicle'
import { ChoiceMark, ChoiceTiles, Consent, HtmlText, Picture, Text } from '@/components'
import { fmtDong } from '@/core/amount'
import type { FieldOption } from '@/core/choices'
import { labelText, parseLabel, type Label } from '@/core/label'
import { ProductIdEnum } from '@/core/products'
import { useForm, type FieldTable, type OwnInputProps } from '@/forms'
import { I18n } from '@/i18n'
import { PILL_RADIUS, Sizes, Tone } from '@/theme'

import { useJourney } from '../journey/state'

/**
 * Months and price may be numbers or texts and may be missing, as may data as a whole, so the
 * readers below have to do without them.
 */
interface Offer extends Label {
  data?: { months?: number | string; price?: number | string }
}

/** The longer the cover, the more shields. */
const Shields = ({ all, lit }: { all: number; lit: number }) => (
  <View style={styles.shields}>
    {Array.from({ length: all }, (_, place) => (
      <Picture key={place} source={place < lit ? shieldIconActiveImg : shieldIconInactiveImg} size={16} />
    ))}
  </View>
)

/** "2 years"; what came without its months is called as it came. */
function periodOf({ id, name }: FieldOption) {
  const offer = parseLabel(name) as Offer | null
  // 24 months, as a number or as text, give 2 and the plural; 12 give 1 and the singular. 18 give
  // 1.5, which is shown as it is.
  const years = Number(offer?.data?.months) / 12
  // Missing months give NaN and no months give 0. Both count as false, and the label's text or
  // else the id is shown.
  if (!years) return labelText(offer) || id
  return `${years} ${years > 1 ? I18n.years : I18n.year}`
}

function priceOf({ name }: FieldOption) {
  const price = (parseLabel(name) as Offer | null)?.data?.price
  // A price of 0 is still shown; only an undefined one leaves the tile without a note.
  return price === undefined ? undefined : fmtDong(price)
}

/**
 * Only shows the state: it has no press handler of its own.
 */
const Mark = ({ isChosen }: { isChosen: boolean }) => (
  <View style={[styles.mark, isChosen && styles.chosen]}>
    <Text look="label" center tone={isChosen ? 'onAccent' : 'link'}>
      {isChosen ? I18n.selected : I18n.select}
    </Text>
  </View>
)

/** How long a liability cover lasts. Cars have no price here: it depends on what else is answered. */
function Duration({ id, value, onChange, isReadOnly, error }: OwnInputProps<string>) {
  // Their order counts, as the shields go by place and not by months: of three options the first
  // lights one shield of three and the last all three. Nothing here sorts them, so they have to
  // come with the shortest first.
  const options = useForm().entry(id)?.options ?? []
  const { carrierProductId } = useJourney()
  const isCar = carrierProductId === ProductIdEnum.CTPL_CAR
  // Decides the foot along with the layout: stacked tiles get a radio mark, the others the mark
  // with a word.
  const isStacked = carrierProductId === ProductIdEnum.MSIG_CTPL
  return (
    <ChoiceTiles
      {...{ value, onChange, isReadOnly, error }}
      isOptional
      isStacked={isStacked}
      options={options.map((option, place) => ({
        id: option.id,
        name: periodOf(option),
        note: isCar ? undefined : priceOf(option),
        picture: isCar ? carCtplShadowImage : scooterImg,
        head: <Shields all={options.length} lit={place + 1} />,
        foot: isStacked ? (
          <ChoiceMark kind="radio" isSelected={option.id === value} />
        ) : (
          <Mark isChosen={option.id === value} />
        ),
      }))}
    />
  )
}

/**
 * Written when a rider is taken back, so that the field holds an answer and isn't left empty. No
 * option may have this id, or it would then show as accepted.
 */
const NO_RIDER = '0'

/** What can be added to the cover of a motorbike: one rider at most. */
function Riders({ id, value, onChange, isReadOnly }: OwnInputProps<string>) {
  // Without an entry both are undefined, and no riders are listed.
  const { options, params } = useForm().entry(id) ?? {}
  const about = labelText(params, 'subText')
  // All consents share one value, so accepting one takes back the other. With "A" held, ticking B
  // sends "B"; unticking B then sends "0".
  return (options ?? []).map((option) => {
    const label = parseLabel(option.name)
    return (
      <View key={option.id} style={styles.rider}>
        <Consent
          name={labelText(label) || option.id}
          isAccepted={value === option.id}
          onChange={(isChosen) => onChange(isChosen ? option.id : NO_RIDER)}
          isReadOnly={isReadOnly}
        >
          <Text look="name">{labelText(label) || option.id}</Text>
        </Consent>
        <HtmlText look="note" html={labelText(label, 'subText')} />
        {about ? <HtmlText look="note" html={about} /> : null}
      </View>
    )
  })
}

export const cover: FieldTable = {
  duration: { kind: 'text', Input: Duration },
  riders: { kind: 'text', Input: Riders },
}

const styles = StyleSheet.create({
  shields: { flexDirection: 'row', gap: Sizes.Thin },
  mark: { alignSelf: 'stretch', marginHorizontal: Sizes.ExtraLight, borderRadius: PILL_RADIUS },
  chosen: { backgroundColor: Tone.accent },
  rider: { gap: Sizes.ExtraLight },
})
