import {
  checkSeatLimitByProductIdAndPurposeAndTypeOfCar,
  getSeatLimitByProductIdAndPurposeAndTypeOfCarConfig,
} from '@/backend'
import { bodyTypes, PurposeField } from '@/cars'
import { today } from '@/core/day'
import { ProductIdEnum } from '@/core/products'
import { Purpose_Type_Car, purposeNumber, PurposeOfUsingVehicle } from '@/core/vehicles'
import type { FieldTable, Surroundings } from '@/forms'
import { fill, I18n } from '@/i18n'

import { currentJourney } from '../journey/state'

/** How old a car may be. */
const mostYears = () => (currentJourney().carrierProductId === ProductIdEnum.PD_CAR ? 15 : 23)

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

function seatsFault(seats: string, form: Surroundings) {
  const car = carOf(form)
  return car && checkSeatLimitByProductIdAndPurposeAndTypeOfCar(Number(seats), car).errorMessage
}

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
    read: ({ value }) => {
      const purposes = [NON_COMMERCIAL, COMMERCIAL]
      return purposes.find((one) => [one, String(PurposeOfUsingVehicle[one])].includes(String(value))) ?? ''
    },
    write: (purpose, entry) => ({
      ...entry,
      value: PurposeOfUsingVehicle[purpose as keyof typeof PurposeOfUsingVehicle],
    }),
  },
  pickupOrMinivan: { kind: 'choice', as: 'buttons', options: bodyTypes },
}
