/*
 * A full-screen picker with a searchable list of countries and a bar that sums up the choice. The
 * incoming value is copied into local state when the list is mounted; taps change that copy, and
 * the submit button hands it to the caller. Closing drops it, as the list is unmounted with the
 * modal hidden. The limit `most` decides between radio buttons and checkboxes.
 */
import { useMemo, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'

import {
  Button,
  ChoiceRow,
  createSearch,
  FieldInfo,
  FloatingBar,
  FullScreenModal,
  ModalHead,
  SearchBox,
  Text,
} from '@/components'
import { byName } from '@/core/language'
import { fill, I18n } from '@/i18n'
import { fit, Sizes } from '@/theme'

import { countryName } from './countries'

interface Country {
  id: string
  nameVi: string
  nameEn: string
}

/**
 * The caller controls `visible` and must set it to false in both callbacks; nothing here hides the
 * picker by itself.
 */
interface DestinationPickerProps {
  visible: boolean
  title: string
  countries: readonly Country[]
  value: readonly string[]
  /** Of one country, another choice takes the place. */
  most: number
  /**
   * Gets at least one id, because the button is disabled while nothing is chosen. The ids stand in
   * the order in which they were chosen.
   */
  onSubmit: (ids: readonly string[]) => void
  onClose: () => void
}

/** The countries of a trip, chosen from the whole list. The choice counts once it is submitted. */
export function DestinationCountryOptionDropdown(props: DestinationPickerProps) {
  const { visible, title, onClose } = props
  return (
    <FullScreenModal visible={visible} title={title} onClose={onClose} head={<Head {...props} />}>
      {visible && <Choices {...props} />}
    </FullScreenModal>
  )
}

/**
 * There are two texts for the note, so a limit other than 1 or 10 would need one of its own.
 */
function Head({ title, most, onClose }: DestinationPickerProps) {
  const info =
    I18n.exceptFromNorthKoreaIranAndThoseUnderSanctionsOrEmbargoesByTheUnitedNationsTheUnitedStatesOfAmericaTheEuropeanUnionAndTheUnitedKingdom
  return (
    <ModalHead title={title} info={<FieldInfo label={title} info={info} />} onClose={onClose}>
      <Text look="note">{most > 1 ? I18n.maximum10Country : I18n.maximum1Country}</Text>
    </ModalHead>
  )
}

function Choices({ countries, value, most, onSubmit }: DestinationPickerProps) {
  // `value` counts only at mounting. The parent mounts this part anew for each opening, so a
  // choice that was not submitted does not return.
  const [chosen, setChosen] = useState(value)
  const [query, setQuery] = useState('')
  // `map` makes a new array first, so that `sort`, which works in place, leaves the caller's list
  // alone. Kept between renders, as each letter typed and each tap draws this part again.
  const named = useMemo(
    () => countries.map((country) => ({ id: country.id, name: countryName(country) })).sort(byName),
    [countries],
  )
  // Prepared once for a list of names; typing then just calls the resulting function with the
  // query.
  const search = useMemo(() => createSearch(named), [named])

  // A second tap takes a country away, with radio buttons too. With `most` 1 another country
  // replaces the chosen one; with 10, an eleventh tap on a new country does nothing until one is
  // removed. The order of the tests matters: removal comes first, so it works at the limit as
  // well.
  function choose(id: string) {
    if (chosen.includes(id)) setChosen(chosen.filter((one) => one !== id))
    else if (most === 1) setChosen([id])
    else if (chosen.length < most) setChosen([...chosen, id])
  }

  return (
    <>
      <View style={styles.search}>
        <SearchBox value={query} placeHolder={I18n.enterCountryNameToSearch} onChange={setQuery} />
      </View>
      <FlatList
        data={search(query)}
        keyExtractor={({ id }) => id}
        renderItem={({ item: { id, name } }) => (
          <ChoiceRow
            kind={most > 1 ? 'checkbox' : 'radio'}
            title={name}
            isSelected={chosen.includes(id)}
            onPress={() => choose(id)}
            style={styles.row}
          />
        )}
        initialNumToRender={20}
        keyboardShouldPersistTaps="handled"
      />
      <FloatingBar>
        <View style={styles.space}>
          <Text look="name">{fill(I18n.noSelectedCountries, { '{%n%}': chosen.length })}</Text>
          <Text look="note" numberOfLines={1}>
            {named
              .filter(({ id }) => chosen.includes(id))
              .map(({ name }) => name)
              .join(', ')}
          </Text>
        </View>
        <Button
          look="small"
          title={I18n.submitUpdate}
          disabled={chosen.length === 0}
          onPress={() => onSubmit(chosen)}
        />
      </FloatingBar>
    </>
  )
}

/**
 * `minHeight` rather than `height` lets a row grow when a long name wraps.
 */
const styles = StyleSheet.create({
  space: { flex: 1 },
  search: { paddingTop: Sizes.SemiLarge, paddingHorizontal: Sizes.Medium, paddingBottom: Sizes.Regular },
  row: { minHeight: fit(48), paddingHorizontal: Sizes.Medium },
})
