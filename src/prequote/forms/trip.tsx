import {
  auditIcon,
  childIcon,
  domesticTravelImg,
  familyTripTypeIcon,
  groupTripTypeIcon,
  individualTripTypeIcon,
} from '@/assets/image/travel'
import { travelIcon } from '@/assets/image/sub-category'
import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { ChoiceTiles } from '@/components'
import { convertDateToStringEBaoFormat, convertDateToSubmitionDate } from '@/core/dates'
import { formatDay, today } from '@/core/day'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { findBy } from '@/core/lists'
import { SubCategoryNameEnum } from '@/core/products'
import { askUser } from '@/core/questions'
import { RootStore } from '@/core/state'
import { TravelLocalEnum, TravelTypeEnum, TYPE_GOING } from '@/core/travel'
import { useFormValue, type OwnInputProps, type Surroundings } from '@/forms'
import { bold, I18n } from '@/i18n'
import { SearchProductService } from '@/search'
import { countryName, DestinationField, tripDayError, tripLength } from '@/trips'

import type { PreQuoteForm } from '../form'

const { INDIVIDUAL, GROUP, FAMILY } = TravelTypeEnum
const { INTERNATIONAL, DOMESTIC } = TravelLocalEnum

const travelTypes = () => [
  { id: INDIVIDUAL, name: I18n.individual, picture: individualTripTypeIcon },
  { id: GROUP, name: I18n.group, picture: groupTripTypeIcon },
  { id: FAMILY, name: I18n.family, picture: familyTripTypeIcon },
]
const praise = {
  [INDIVIDUAL]: 'bestPremiumForYourself',
  [GROUP]: 'bestPremiumForYourGroup',
  [FAMILY]: 'bestPremiumForYourFamily',
} as const

const MULTI_CITY = 'multiCity'
const ways = () => TYPE_GOING.map(({ title }) => ({ id: title, name: I18n[title].replace('\n', ' ') }))
const wayOf = (title: string) => findBy(TYPE_GOING, 'title', title)

/** Trips within the country are announced, but not sold yet. */
function WhereTo({ value, onChange, ...field }: OwnInputProps<string>) {
  async function choose(local: string) {
    if (local === value || !(await askUser('PopupConfirmChangeCommon'))) return
    if (local === INTERNATIONAL) return onChange(local)
    OfflineSettingService.updateIsShowingUnderWriting({
      isShowPopupUnderComntruction: true,
      title: I18n.comingSoon,
      subTitle: I18n.weAreWorkingOnThisFunction,
    })
  }
  return (
    <ChoiceTiles
      {...field}
      value={value}
      onChange={(local) => void choose(local)}
      options={[
        { id: INTERNATIONAL, name: I18n.internationalTravel, picture: travelIcon },
        { id: DOMESTIC, name: I18n.domesticTravel, picture: domesticTravelImg },
      ]}
    />
  )
}

function Destinations({ value, ...field }: OwnInputProps) {
  const isMultiCity = useFormValue((form) => form.get('returnOrOneWay') === MULTI_CITY)
  return <DestinationField {...field} value={value as readonly string[]} most={isMultiCity ? 10 : 1} />
}

const oneOf = (count: string, least: number, most: number) =>
  Number(count) >= least && Number(count) <= most ? count : ''

const unlessFor = (travelType: string) => (form: Surroundings) => form.get('travelType') !== travelType

const checkDay = (day: string, form: Surroundings) =>
  tripDayError(day, form.get('departureDate'), form.get('arrivalDate'))

function duration(form: Surroundings) {
  const [departure, arrival] = [form.get('departureDate'), form.get('arrivalDate')]
  if (!departure || !arrival || tripDayError(departure, departure, arrival)) return ''
  return I18n.durationOfInsurance + bold(`${tripLength(departure, arrival)} ${I18n.days}`)
}

const isFilled = (value: unknown) => (Array.isArray(value) ? value.length > 0 : value !== '')

export const trip: PreQuoteForm<'trip'> = {
  name: 'trip',
  setting: GeneralSettingPropertyEnum.ShowSubCategoryTravel,
  productSetting: GeneralSettingPropertyEnum.ProductShowInforCardTrip,
  leavesPlan: true,

  words: () => ({ title: 'tripInformation', submit: 'submitUpdate' }),
  fields: ({ subCategoryId, isFromPlan }) => ({
    travelType: {
      kind: 'choice',
      as: 'tiles',
      label: 'travelType',
      options: travelTypes,
      note: (form) => I18n[praise[form.get<keyof typeof praise>('travelType')]],
      isHidden: subCategoryId === SubCategoryNameEnum.FamilyTravel,
      clears: ['numberAdults', 'numberChildren', 'departureDate', 'arrivalDate'],
      fills: (type) => ({
        numberOfPeople: type === INDIVIDUAL ? '1' : null,
        returnOrOneWay: 'return',
        destinationCountrys: [],
      }),
    },
    numberOfPeople: {
      kind: 'text',
      as: 'digits',
      label: 'howManyPersonDoYouWantToCoverTravel',
      hint: 'enterNumberOfPeople',
      maxLength: 2,
      icon: auditIcon,
      note: () => I18n.from2to50PeopleIncludedYou,
      isHidden: unlessFor(GROUP),
      check: (count) => (oneOf(count, 2, 10) ? undefined : I18n.from2to50PeopleIncludedYou),
      tidy: (count) => oneOf(count, 2, 10),
      isSilentWhenEmpty: true,
    },
    tripType: {
      kind: 'choice',
      label: 'whereWillYouGoToTravel',
      Input: WhereTo,
      isHidden: subCategoryId === SubCategoryNameEnum.InternationalTravel,
      isRequired: false,
    },
    numberAdults: {
      kind: 'text',
      as: 'digits',
      label: 'adults',
      hint: 'Enter12AdultS',
      maxLength: 1,
      icon: auditIcon,
      note: () => I18n.from18to80YearsOld,
      isHidden: unlessFor(FAMILY),
      clean: (count) => oneOf(count, 1, 2),
      isSilentWhenEmpty: true,
    },
    numberChildren: {
      kind: 'text',
      as: 'digits',
      label: 'children',
      hint: 'Enter15Child',
      maxLength: 1,
      icon: childIcon,
      note: () => (isFromPlan ? I18n.from1To14YearOld : I18n.under18YearsOld),
      isHidden: unlessFor(FAMILY),
      clean: (count) => oneOf(count, 1, 3),
      isSilentWhenEmpty: true,
    },
    returnOrOneWay: {
      kind: 'choice',
      as: 'tiles',
      label: 'areYouGoingReturnOrOneWay',
      options: ways,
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
    departureDate: { kind: 'day', label: 'departureStartDate', min: today, check: checkDay },
    arrivalDate: { kind: 'day', label: 'arrivalEndDate', min: today, check: checkDay },
    duration: { kind: 'notice', words: duration },
  }),
  pageTitle: 'internationalTravel',

  begin: (kept, { subCategoryId, isAgain }) => ({
    travelType: subCategoryId === SubCategoryNameEnum.FamilyTravel ? FAMILY : INDIVIDUAL,
    numberOfPeople: '1',
    tripType: INTERNATIONAL,
    returnOrOneWay: 'return',
    destinationCountrys: [],
    ...(isAgain && Object.fromEntries(Object.entries(kept).filter(([, value]) => isFilled(value)))),
  }),
  read(values) {
    const text = (name: string) => String(values[name])
    return {
      travelType: text('travelType'),
      numberOfPeople: text('numberOfPeople'),
      numberAdults: text('numberAdults'),
      numberChildren: text('numberChildren'),
      tripType: text('tripType'),
      travelLocal: text('tripType') || INTERNATIONAL,
      returnOrOneWay: text('returnOrOneWay'),
      destinationCountrys: values['destinationCountrys'] as readonly string[],
      departureDate: convertDateToSubmitionDate(text('departureDate')),
      arrivalDate: convertDateToSubmitionDate(text('arrivalDate')),
    }
  },
  request: (trip) => ({
    TravelType: trip.travelType,
    ReturnType: wayOf(trip.returnOrOneWay)?.id ?? '',
    NumberOfTravellers: trip.numberOfPeople,
    NumberOfAdults: trip.numberAdults,
    NumberOfChildren: trip.numberChildren,
    Destination: trip.destinationCountrys.join(','),
    StartDate: convertDateToStringEBaoFormat(trip.departureDate),
    EndDate: convertDateToStringEBaoFormat(trip.arrivalDate),
  }),
  load: SearchProductService.loadProductTravelList,

  cardPicture: travelIcon,
  card(trip) {
    const type = findBy(travelTypes(), 'id', trip.travelType)?.name ?? ''
    const way = wayOf(trip.returnOrOneWay)
    const travellers =
      trip.travelType === FAMILY
        ? `${trip.numberAdults} ${I18n.adults}, ${trip.numberChildren} ${I18n.children}`
        : trip.numberOfPeople.padStart(2, '0')
    const countries = OfflineSettingSelector.destinationCountrySelector(RootStore.getState())
    const { departureDate, arrivalDate } = trip
    return {
      title: I18n.tripInformation,
      text: I18n.premiumWillBeAffectedByYourInformation,
      rows: [
        [I18n.travelType, way ? `${type} (${I18n[way.title].replace('\n', ' ')})` : type],
        [I18n.traveler, trip.numberOfPeople || trip.numberAdults ? travellers : ''],
        [
          I18n.destination,
          countries
            .filter(({ id }) => trip.destinationCountrys.includes(id))
            .map(countryName)
            .join(', '),
        ],
        [
          I18n.tripDuration,
          departureDate && arrivalDate
            ? `${formatDay(departureDate)} - ${formatDay(arrivalDate)}\n(${tripLength(departureDate, arrivalDate)} ${I18n.days})`
            : '',
        ],
      ],
    }
  },
}
