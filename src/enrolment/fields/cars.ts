/*
 * Turns answers about a car into faults, notes and further questions. The product of the current
 * journey sets the highest age. Purpose and body together lead to the seat limit, which is both
 * shown as a note and checked against. Purpose, body and number of seats also go through one
 * matrix that decides whether engine type and registered business are asked about. Everything is
 * worked out anew from the form at each call, so a change to one answer reaches the others.
 */
import {
  checkSeatLimitByProductIdAndPurposeAndTypeOfCar,
  getSeatLimitByProductIdAndPurposeAndTypeOfCarConfig,
} from '@/backend'
import { bodyTypes, businessTypes, engineTypes, PurposeField } from '@/cars'
import { today } from '@/core/day'
import { ProductIdEnum } from '@/core/products'
import { calculateMatrixPDCar, Purpose_Type_Car, purposeNumber, PurposeOfUsingVehicle } from '@/core/vehicles'
import type { FieldTable, Surroundings } from '@/forms'
import { fill, I18n } from '@/i18n'

import { currentJourney } from '../journey/state'

/** How old a car may be. */
const mostYears = () => (currentJourney().carrierProductId === ProductIdEnum.PD_CAR ? 15 : 23)

/**
 * Calendar years are compared, not dates. In 2026 with a limit of 15, 2011 gives 15 and passes,
 * 2010 gives 16 and fails, and 2027 gives -1 and fails, too. The text takes its number from the
 * limit, whatever its key says.
 */
function yearFault(year: string) {
  const age = Number(today().slice(0, 4)) - Number(year)
  const limit = mostYears()
  return age < 0 || age > limit
    ? fill(I18n.notToExceed23YearsFromTheCurrentYear, { '{y}': limit })
    : undefined
}

/** What limits the seats; nothing while purpose or body are open. */
function carOf(form: Surroundings) {
  const purpose = form.get('purposeOfUsingVehicle')
  const typeOfCar = form.get('pickupOrMinivan')
  return purpose && typeOfCar
    ? {
        productId: currentJourney().carrierProductId ?? '',
        purpose,
        purposeNumber: purposeNumber(purpose),
        typeOfCar,
      }
    : undefined
}

function seatsNote(form: Surroundings) {
  const car = carOf(form)
  const limit = car && getSeatLimitByProductIdAndPurposeAndTypeOfCarConfig(car)
  return limit ? fill(I18n.maximumNSeats, { '{n}': limit }) : undefined
}

/**
 * Gives no fault while purpose or body is open, since there is no limit to hold the seats against
 * yet.
 */
function seatsFault(seats: string, form: Surroundings) {
  const car = carOf(form)
  return car && checkSeatLimitByProductIdAndPurposeAndTypeOfCar(Number(seats), car).errorMessage
}

/** What else a small car is asked about. */
const asked = ({ get }: Surroundings) =>
  calculateMatrixPDCar(
    get('purposeOfUsingVehicle'),
    get('pickupOrMinivan'),
    Number.parseInt(get('mrcNumberOfSeats'), 10),
  )
const isEngineAsked = (form: Surroundings) => asked(form).isShowEngineType
const isBusinessAsked = (form: Surroundings) => asked(form).isRegisteredBusinessType

/**
 * Both bounds are themselves accepted: 200,000,000 passes and 199,999,999 doesn't.
 */
const LOWEST_VALUE = 200_000_000
const HIGHEST_VALUE = 5_000_000_000

const { NON_COMMERCIAL, COMMERCIAL } = Purpose_Type_Car

export const cars: FieldTable = {
  yearOfManufacturer: {
    kind: 'text',
    as: 'digits',
    maxLength: 4,
    hint: 'yyyy',
    isJudgedWhenLeft: true,
    info: () => I18n.thisProductOnlyAppliesToVehiclesWhichHaveTheYear.replace('15', String(mostYears())),
    check: yearFault,
  },
  mrcNumberOfSeats: {
    kind: 'text',
    as: 'digits',
    maxLength: 12,
    hint: 'selectNumberOfSeats',
    note: seatsNote,
    check: seatsFault,
  },
  purposeOfUsingVehicle: {
    kind: 'choice',
    Input: PurposeField,
    // The entry may hold the name or the number of a purpose, so both are compared as text. A
    // value that matches neither reads as not chosen.
    read: ({ value }) => {
      const purposes = [NON_COMMERCIAL, COMMERCIAL]
      return purposes.find((one) => [one, String(PurposeOfUsingVehicle[one])].includes(String(value))) ?? ''
    },
    // Stored as a number, which is why reading has to find the way back to the name.
    write: (purpose, entry) => ({
      ...entry,
      value: PurposeOfUsingVehicle[purpose as keyof typeof PurposeOfUsingVehicle],
    }),
  },
  pickupOrMinivan: { kind: 'choice', as: 'buttons', options: bodyTypes },
  engineType: {
    kind: 'choice',
    as: 'buttons',
    options: engineTypes,
    isHidden: (form) => !isEngineAsked(form),
    isRequired: isEngineAsked,
    // An answer given before the question went away is emptied, so that it isn't kept for a car it
    // no longer fits.
    derives: (own, form) => (isEngineAsked(form) ? own : ''),
  },
  registeredBusinessType: {
    kind: 'choice',
    as: 'buttons',
    options: businessTypes,
    isHidden: (form) => !isBusinessAsked(form),
    isRequired: isBusinessAsked,
  },
  estimateValueOfVehicle: {
    kind: 'text',
    as: 'money',
    unit: 'đ',
    isJudgedWhenLeft: true,
    // An empty text becomes null, because Number('') would store a value of 0.
    write: (value, entry) => ({ ...entry, value: value ? Number(value) : null }),
    check: (value) =>
      Number(value) < LOWEST_VALUE || Number(value) > HIGHEST_VALUE ? I18n.invalidValue : undefined,
  },
}
