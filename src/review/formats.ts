/*
 * Turns the values of fields into words for a review. A row names one of these formats or brings a
 * function of its own, and facts.ts calls it with the value and with what surrounds it, so a
 * format may read other fields of the form too. One that has nothing to say gives undefined or an
 * empty text, and the caller puts NOTHING in its place. Master records and settings are looked up
 * in the state of the app when a format is called, not when the module loads.
 */
import { GeneralInformationSelectors, OfflineSettingSelector } from '@/backend'
import { fmtDong, readAmount } from '@/core/amount'
import { getNameJsonById } from '@/core/choices'
import { formatDay, type DayLike } from '@/core/day'
import { getNameOccupationByID, maritalStatuses } from '@/core/insured'
import { labelText, masterText, type MasterRecord } from '@/core/label'
import { getMatchingLanguage } from '@/core/language'
import { findBy } from '@/core/lists'
import { convertDateToStringTripsDuration } from '@/core/periods'
import { fmtPhoneNumberNot84 } from '@/core/phone'
import { RootStore, type RootState } from '@/core/state'
import { TYPE_GOING } from '@/core/travel'
import { readPurpose } from '@/core/vehicles'
import { reading, type Surroundings } from '@/forms'
import { I18n, type TextKey } from '@/i18n'
import { getNameOfDestinationCountry } from '@/trips'

/** What may count beside the value itself. */
export type Around = Pick<Surroundings, 'get' | 'entry'>

/** A value in words; nothing where it says nothing. */
export type Format = (value: unknown, around: Around) => string | undefined

/**
 * Stands in for undefined and for '' alike, since `tell` falls back with ||. Formats needn't
 * return it themselves.
 */
export const NOTHING = '--'

const textOf = (value: unknown) => String(value ?? '')

/** From the state of the app. What was told from it is told anew when it changes. */
const held = <Value>(select: (state: RootState) => Value) => reading(() => select(RootStore.getState()))

/**
 * The check is for undefined and not for a falsy amount, so 0 is still told as money.
 */
export function moneyOf(value: unknown) {
  const amount = readAmount(value)
  return amount === undefined ? undefined : fmtDong(amount)
}

const inTable =
  (select: (state: RootState) => readonly MasterRecord[]): Format =>
  (value) =>
    masterText(findBy(held(select), 'Id', textOf(value)))

/** Tables of amounts hold them in place of names. */
const amountInTable =
  (select: (state: RootState) => readonly MasterRecord[]): Format =>
  (value) =>
    moneyOf(findBy(held(select), 'Id', textOf(value))?.Description)

/**
 * Keys are compared as text, so 1 and '1' both find 'individual' in `whoTravels`. The words are
 * read from I18n at the call, which keeps them in the current language.
 */
const oneOf = (choices: Partial<Record<string, TextKey>>) => (value: unknown) => {
  const key = choices[textOf(value)]
  return key && I18n[key]
}
export const whoTravels = oneOf({ 1: 'individual', 2: 'group', 3: 'family' })
export const wayOfTrip = (value: unknown) => {
  const way = findBy(TYPE_GOING, 'id', value)
  return way && I18n[way.title]
}

/** How values are told, by what they are. */
export const formats = {
  // A list is joined first, so ['a', '', 'b'] becomes 'a,,b' and then 'a,b'.
  text(value) {
    const words = Array.isArray(value) ? value.join(',') : textOf(value)
    // An address without a ward leaves its comma behind.
    return words.replace(',,', ',')
  },
  day: (value) => formatDay(value as DayLike),
  phone: (value) => fmtPhoneNumberNot84(textOf(value)),
  money: moneyOf,
  moneyWithTax(value) {
    const amount = moneyOf(value)
    // Without an amount this ends at undefined, so the line about tax doesn't stand by itself.
    return amount && `${amount}\n${I18n.propertyInformationCrackedScreen.vatIncluded}`
  },
  /** Whoever is named alone receives everything. */
  share(value, { get }) {
    // With one beneficiary the entered value is passed over: 60 reads "100%". With two it reads
    // "60%". An empty value stays '' so that no lone "%" is shown.
    const share = Number(get('beneficiaries')) === 1 ? '100' : textOf(value)
    return share && `${share}%`
  },
  gender: oneOf({ M: 'male', F: 'female' }),
  maritalStatus: (value) => findBy(maritalStatuses(), 'id', textOf(value))?.name,
  occupation: (value) =>
    getNameOccupationByID(textOf(value), held(OfflineSettingSelector.occupationsSelector)),
  nationality(value) {
    const nationality = findBy(held(OfflineSettingSelector.nationalitySelector), 'id', textOf(value))
    return getMatchingLanguage(nationality?.nationality_vi, nationality?.nationality_en)
  },
  bank(value) {
    const bank = findBy(held(OfflineSettingSelector.bankListSelector), 'id', textOf(value))
    return getMatchingLanguage(bank?.nameVi, bank?.nameEn)
  },
  countries: (value) => getNameOfDestinationCountry(textOf(value)),
  annualAmount: amountInTable(GeneralInformationSelectors.annualAmountSelector),
  instalment: amountInTable(GeneralInformationSelectors.emiMasterSelector),
  period: inTable(GeneralInformationSelectors.insuredPeriodSelector),
  purpose(value) {
    const purpose = readPurpose(textOf(value))
    // Whatever `readPurpose` finds other than 'K' counts as commercial. Where it finds nothing,
    // nothing is told.
    return purpose && I18n[purpose === 'K' ? 'nonCommercial' : 'commercial']
  },
  kindOfCar: oneOf({ PICKUP: 'pickup', VAN: 'van', OTHERS: 'others' }),
  lender: oneOf({ DIRIZIVE: 'dirizive' }),
  /** The field's own choices say it. */
  choice: (value, { entry }) => labelText(getNameJsonById(entry()?.options, value)),
  // Passes over the value of its own field, so that a row can tell an amount that another field
  // holds.
  sumInsured: (_, { get }) => moneyOf(get('sumInsured')),
  whoTravels: (_, { get }) => whoTravels(get('travelType')),
  trip(_, { get }) {
    const [start, end] = [get('travelDepartureDate'), get('travelArrivalDate')] as DayLike[]
    // A trip needs both of its days; with one of them missing nothing is told.
    return start && end ? convertDateToStringTripsDuration(start, end) : undefined
  },
} satisfies Record<string, Format>

/**
 * Follows the keys of `formats`, which `satisfies` leaves exact, so a row that names an unknown
 * format doesn't compile.
 */
export type FormatName = keyof typeof formats
