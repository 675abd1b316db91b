/*
 * Describes the trip form of the pre-quote step: its fields, its defaults, the gateway request and
 * the summary card. `begin` turns kept answers into starting values, `fields` says what is shown
 * and what a change resets, and `read` turns the form's text values into a trip. That trip is what
 * `request` and `card` work on, so a new field has to pass through `read` to reach either of them.
 * The travel type governs the rest: it decides which head counts are visible, and changing it
 * empties what was told for the former type.
 */
import { auditIcon, childIcon, domesticTravelImg } from '@/assets/image/travel'
import { travelIcon } from '@/assets/image/sub-category'
import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { ChoiceTiles } from '@/components'
import { convertDateToStringEBaoFormat, convertDateToSubmitionDate } from '@/core/dates'
import { formatDay } from '@/core/day'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { findBy } from '@/core/lists'
import { SubCategoryNameEnum } from '@/core/products'
import { askUser } from '@/core/questions'
import { RootStore } from '@/core/state'
import { TravelLocalEnum, TravelTypeEnum } from '@/core/travel'
import type { OwnInputProps, Surroundings } from '@/forms'
import { I18n } from '@/i18n'
import { SearchProductService } from '@/search'
import { countryName, travelTypes, tripFields, tripLength, wayOfTrip } from '@/trips'

import type { PreQuoteForm } from '../form'

const { INDIVIDUAL, GROUP, FAMILY } = TravelTypeEnum
const { INTERNATIONAL, DOMESTIC } = TravelLocalEnum

/** Trips within the country are announced, but not sold yet. */
function WhereTo({ value, onChange, ...field }: OwnInputProps<string>) {
  // Choosing the current tile again ends before the question is asked. The user confirms before
  // the choice is examined, so a domestic trip is confirmed first and then only announced:
  // `onChange` is not called and the former value stays.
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
      asksFirst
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

/**
 * Gives the count back as typed when it lies in the range, otherwise an empty text. `oneOf('7', 2,
 * 10)` is '7' and `oneOf('50', 2, 10)` is ''. An empty text counts as 0, below each `least` used
 * here.
 */
const oneOf = (count: string, least: number, most: number) =>
  Number(count) >= least && Number(count) <= most ? count : ''

/**
 * Makes an `isHidden` rule that reads the travel type from the form at each call, so the field can
 * appear or vanish while the form is open.
 */
const unlessFor = (travelType: string) => (form: Surroundings) => form.get('travelType') !== travelType

/**
 * Only an empty text and an empty list count as unfilled; 0, null and undefined pass as filled.
 */
const isFilled = (value: unknown) => (Array.isArray(value) ? value.length > 0 : value !== '')

/**
 * There is no `refusal` here, so `quote` accepts an empty list of prices for a trip. There is no
 * `summarySetting` either, so `setting` decides both whether the trip is asked before the product
 * list and whether it is summed up above it.
 */
export const trip: PreQuoteForm<'trip'> = {
  name: 'trip',
  setting: GeneralSettingPropertyEnum.ShowSubCategoryTravel,
  productSetting: GeneralSettingPropertyEnum.ProductShowInforCardTrip,
  leavesPlan: true,

  // `pageTitle` makes `AnswersBeforeQuote` open this form as a full-screen page, where that title
  // is shown instead of the one given here.
  words: () => ({ title: 'tripInformation', submit: 'submitUpdate' }),
  fields: ({ subCategoryId, isFromPlan }) => ({
    travelType: {
      ...tripFields.travelType,
      isHidden: subCategoryId === SubCategoryNameEnum.FamilyTravel,
      clears: ['numberAdults', 'numberChildren', 'departureDate', 'arrivalDate'],
      // Someone travelling alone never sees `numberOfPeople`, so it is set to '1' for them; the
      // other types start it empty.
      fills: (type: string) => ({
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
      // An accepted count is a non-empty text and gives no message: '10' passes, '11' does not.
      check: (count) => (oneOf(count, 2, 10) ? undefined : I18n.from2to50PeopleIncludedYou),
      // Empties a count outside the range that `check` accepts, so the two limits must change
      // together.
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
      // '1' and '2' stay, '0' and '3' become empty.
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
      // Only the hint on ages depends on where the form was opened; the range of one to three
      // children is the same in both cases.
      note: () => (isFromPlan ? I18n.from1To14YearOld : I18n.under18YearsOld),
      isHidden: unlessFor(FAMILY),
      clean: (count) => oneOf(count, 1, 3),
      isSilentWhenEmpty: true,
    },
    returnOrOneWay: tripFields.returnOrOneWay,
    destinationCountrys: tripFields.destinationCountrys,
    departureDate: tripFields.departureDate,
    arrivalDate: tripFields.arrivalDate,
    duration: tripFields.duration,
  }),
  pageTitle: 'internationalTravel',

  // Kept answers are spread last so that they win over the defaults. Unfilled ones are dropped
  // first, or a kept '' or [] would wipe out a default such as 'return'.
  begin: (kept, { subCategoryId }) => ({
    travelType: subCategoryId === SubCategoryNameEnum.FamilyTravel ? FAMILY : INDIVIDUAL,
    numberOfPeople: '1',
    tripType: INTERNATIONAL,
    returnOrOneWay: 'return',
    destinationCountrys: [],
    ...Object.fromEntries(Object.entries(kept).filter(([, value]) => isFilled(value))),
  }),
  // `travelLocal` repeats `tripType`, but falls back to international when that is empty. The
  // dates are converted here for the kept trip and once more in `request` for the gateway.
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
  // `quote` spreads these over the category and sub-category, so a key of the same name would
  // replace theirs. Destinations '12' and '15' go out as '12,15', none as an empty text.
  request: (trip) => ({
    TravelType: trip.travelType,
    ReturnType: wayOfTrip(trip.returnOrOneWay)?.id ?? '',
    NumberOfTravellers: trip.numberOfPeople,
    NumberOfAdults: trip.numberAdults,
    NumberOfChildren: trip.numberChildren,
    Destination: trip.destinationCountrys.join(','),
    StartDate: convertDateToStringEBaoFormat(trip.departureDate),
    EndDate: convertDateToStringEBaoFormat(trip.arrivalDate),
  }),
  load: SearchProductService.loadProductTravelList,

  cardPicture: () => travelIcon,
  // A family is summed up by its adults and children, others by a head count of at least two
  // digits: '4' becomes '04'. A row without an answer keeps its label and gets an empty text; the
  // duration needs both dates.
  card(trip) {
    const type = findBy(travelTypes(), 'id', trip.travelType)?.name ?? ''
    const way = wayOfTrip(trip.returnOrOneWay)
    const travellers =
      trip.travelType === FAMILY
        ? `${trip.numberAdults} ${I18n.adults}, ${trip.numberChildren} ${I18n.children}`
        : trip.numberOfPeople.padStart(2, '0')
    // The published list is filtered by the chosen ids, so names appear in the order of that list,
    // not in the order of choosing, and an id that is not in it is left out.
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
