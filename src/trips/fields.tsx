/*
 * Describes the questions about a trip as a table from which forms are built: type, way,
 * countries, the two dates and a line with the duration. Entries depend on one another through the
 * form's values: the way limits the number of countries, and each date is judged beside the other.
 * Texts are read inside functions or given as keys, so that they follow the current language.
 */
import { familyTripTypeIcon, groupTripTypeIcon, individualTripTypeIcon } from '@/assets/image/travel'
import { today } from '@/core/day'
import { findBy } from '@/core/lists'
import { TravelTypeEnum, TYPE_GOING } from '@/core/travel'
import { useFormValue, type FieldTable, type OwnInputProps, type Surroundings } from '@/forms'
import { bold, fill, I18n } from '@/i18n'

import { tripDayError, tripLength } from './dates'
import { DestinationField } from './DestinationField'

const { INDIVIDUAL, GROUP, FAMILY } = TravelTypeEnum

/**
 * A function, because a constant would keep the names in the language that was set at loading.
 */
export const travelTypes = () => [
  { id: INDIVIDUAL, name: I18n.individual, picture: individualTripTypeIcon },
  { id: GROUP, name: I18n.group, picture: groupTripTypeIcon },
  { id: FAMILY, name: I18n.family, picture: familyTripTypeIcon },
]
/**
 * Keys of `I18n`, looked up when the note is drawn. A new travel type needs an entry here too.
 */
const praise = {
  [INDIVIDUAL]: 'bestPremiumForYourself',
  [GROUP]: 'bestPremiumForYourGroup',
  [FAMILY]: 'bestPremiumForYourFamily',
} as const

/**
 * `title` is both the key of the text and the id that the form stores, such as 'oneWay'. The line
 * break in the text gives way to a space.
 */
const ways = () => TYPE_GOING.map(({ title }) => ({ id: title, name: I18n[title].replace('\n', ' ') }))

function Destinations({ value, ...field }: OwnInputProps) {
  const isMultiCity = useFormValue((form) => form.get('returnOrOneWay') === 'multiCity')
  return <DestinationField {...field} value={value as readonly string[]} most={isMultiCity ? 10 : 1} />
}

/**
 * Both dates use this check, so an arrival before the departure is reported at whichever of them
 * is judged.
 */
const checkDay = (day: string, form: Surroundings) =>
  tripDayError(day, form.get('departureDate'), form.get('arrivalDate'))

/**
 * Gives an empty text until both days are there and valid. From the 1st to the 10th of a month it
 * names 10 days, not 9.
 */
function duration(form: Surroundings) {
  const [departure, arrival] = [form.get('departureDate'), form.get('arrivalDate')]
  // Judging the departure is enough: if it is not past and the arrival is not before it, the
  // arrival is not past either.
  if (!departure || !arrival || tripDayError(departure, departure, arrival)) return ''
  return I18n.durationOfInsurance + bold(`${tripLength(departure, arrival)} ${I18n.days}`)
}

const isOneWay = (form: Surroundings) => form.get('returnOrOneWay') === 'oneWay'

/**
 * `min` is the function itself, not its result, so the earliest day can be asked for anew in an
 * app that stays open past midnight.
 */
const day = {
  kind: 'day',
  min: today,
  check: checkDay,
  hint: 'selectDate',
  action: 'submitUpdate',
} as const

/** What a trip is told by. */
export const tripFields = {
  travelType: {
    kind: 'choice',
    as: 'tiles',
    label: 'travelType',
    options: travelTypes,
    note: (form) => I18n[praise[form.get<keyof typeof praise>('travelType')]],
  },
  returnOrOneWay: {
    kind: 'choice',
    as: 'tiles',
    label: 'areYouGoingReturnOrOneWay',
    options: ways,
    // Another way empties the countries, since up to ten chosen for 'multiCity' would exceed the
    // limit of one elsewhere. Tapping the same way again keeps them.
    fills: (way, _, before) => (way === before ? {} : { destinationCountrys: [] }),
  },
  destinationCountrys: {
    kind: 'own',
    label: 'destinationCountry',
    Input: Destinations,
    note: (form) => {
      const { length } = form.get<readonly string[]>('destinationCountrys')
      return length ? I18n.countryNumber + bold(length) : undefined
    },
  },
  departureDate: {
    ...day,
    label: 'departureStartDate',
    title: () => I18n.selectYourInsuredCoverageDuration,
    about: () => fill(I18n.pleaseSelectDepartureDateFromVietNam, { '{%n%}': bold(I18n.departureDate) }),
  },
  arrivalDate: {
    ...day,
    label: 'arrivalEndDate',
    // On a one-way trip the second date is the end of the insurance, not a journey home, so it
    // gets another title and no explanation about returning.
    title: (form) =>
      isOneWay(form) ? I18n.selectEndDateOfInsuredDuration : I18n.selectYourInsuredCoverageDuration,
    about: (form) =>
      isOneWay(form)
        ? undefined
        : fill(I18n.pleaseSelectDepartureDateToVietNam, { '{%n%}': bold(I18n.arrivalDate) }),
  },
  duration: { kind: 'notice', words: duration },
} satisfies FieldTable

/**
 * Leads from the stored id back to its entry in `TYPE_GOING`; it must be given the title, not the
 * translated name.
 */
export const wayOfTrip = (title: string) => findBy(TYPE_GOING, 'title', title)
