/*
 * Lets the customer edit the trip of the open application in a form of its own. readTrip turns the
 * application's answers into the form's values, the table of fields settles what can be changed,
 * and keepTrip writes the differences back. Nothing here writes to the application before the
 * button is pressed.
 */
import { ScrollView, StyleSheet } from 'react-native'

import { Button, FullScreenModal, Text } from '@/components'
import { convertDateToSubmitionDate } from '@/core/dates'
import { toDay } from '@/core/day'
import { findBy } from '@/core/lists'
import type { QuestionProps } from '@/core/questions'
import { TravelTypeEnum, TYPE_GOING } from '@/core/travel'
import { entriesOf, Field, FormContext, isComplete, useFormValue, useOwnForm, type FieldTable } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { fit, Sizes } from '@/theme'
import { travelTypes, tripFields } from '@/trips'

import { application } from '../journey/state'

const { travelType, returnOrOneWay } = tripFields

/** Who travels, and which way, was settled with the price: nothing else is offered. */
const fields: FieldTable = {
  ...tripFields,
  travelType: {
    ...travelType,
    options: ({ get }) => travelTypes().filter(({ id }) => id === get('travelType')),
    isReadOnly: true,
  },
  returnOrOneWay: {
    ...returnOrOneWay,
    // The form holds the title of the way, as readTrip puts it there, so the option's id is
    // compared with that title and not with the id in the application.
    options: ({ get }) => returnOrOneWay.options().filter(({ id }) => id === get('returnOrOneWay')),
    isReadOnly: true,
  },
}

const [thereAndBack] = TYPE_GOING
/**
 * An unknown or missing id falls back to the first way, so that readTrip has a title to read even
 * where nothing was told.
 */
const wayIn = (id: unknown) => findBy(TYPE_GOING, 'id', id) ?? thereAndBack
/**
 * Empty parts are dropped: "A,,B" gives A and B, and an empty text gives no country instead of one
 * without a name.
 */
const splitIds = (ids: string) => ids.split(',').filter(Boolean)

/** Where no trip was told with the price, it is one there and back for one. */
const readTrip = ({ get }: typeof application) => ({
  travelType: get('travelType') || TravelTypeEnum.INDIVIDUAL,
  returnOrOneWay: wayIn(get('travelReturnOrOneway')).title,
  destinationCountrys: splitIds(get('destinationCountry') ?? ''),
  departureDate: toDay(get('travelDepartureDate')),
  arrivalDate: toDay(get('travelArrivalDate')),
  duration: null,
})

type Trip = ReturnType<typeof readTrip>

/** Writes what is new; what can't be changed in the application stays as it is. */
function keepTrip(trip: Trip) {
  // Read anew when saving and in the same shape as the form's values, so that the two can be
  // compared one by one.
  const before = readTrip(application)
  // Spreading false adds nothing, so only what differs ends up here. The countries are compared as
  // joined text because each reading builds a new array, which would never equal the other; the
  // same countries in another order count as a change.
  const changed = {
    ...(!application.get('travelType') && {
      travelType: trip.travelType,
      travelReturnOrOneway: thereAndBack.id,
    }),
    ...(trip.departureDate !== before.departureDate && {
      travelDepartureDate: convertDateToSubmitionDate(trip.departureDate),
    }),
    ...(trip.arrivalDate !== before.arrivalDate && {
      travelArrivalDate: convertDateToSubmitionDate(trip.arrivalDate),
    }),
    ...(trip.destinationCountrys.join() !== before.destinationCountrys.join() && {
      destinationCountry: trip.destinationCountrys.join(','),
    }),
  }
  // Asks the application under its own ids, such as travelDepartureDate for the form's
  // departureDate. A read-only field is dropped silently while the others are still written.
  const isOpen = ([id]: [string, unknown]) => !application.state(id).isReadOnly
  application.put(Object.fromEntries(Object.entries(changed).filter(isOpen)))
}

/**
 * The fields appear in the order of tripFields, as the two that are overridden in the table keep
 * their places.
 */
function TripForm({ onClose }: { onClose: () => void }) {
  const form = useOwnForm(() => entriesOf(readTrip(application)), fields)
  const isReady = useFormValue(isComplete, form)
  return (
    <FormContext value={form}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <Text look="sectionTitle">{I18n.tripInformation}</Text>
        {Object.keys(fields).map((id) => (
          <Field key={id} id={id} />
        ))}
        <Button
          title={I18n.updateVi}
          disabled={!isReady}
          onPress={() => {
            // The cast holds as long as the form keeps the keys that readTrip gave it.
            keepTrip(form.values() as Trip)
            onClose()
          }}
        />
      </ScrollView>
    </FormContext>
  )
}

/** Changes when and where the open application's trip leads. */
export default function EditTripsInformationModalComponent({
  visible,
  onClose,
}: QuestionProps<'EditTripsInformationModalComponent'>) {
  useLanguage()
  const title = I18n.internationalTravel
  return (
    <FullScreenModal visible={visible} title={title} onClose={onClose}>
      <TripForm onClose={onClose} />
    </FullScreenModal>
  )
}

const styles = StyleSheet.create({
  page: {
    gap: Sizes.Medium,
    paddingTop: Sizes.SemiLarge,
    paddingHorizontal: Sizes.Medium,
    paddingBottom: fit(64),
  },
})
