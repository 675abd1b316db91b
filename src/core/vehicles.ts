import { fill, I18n } from '@/i18n'

import { listsCars } from './products'

export const Purpose_Type_Car = { NON_COMMERCIAL: 'K', COMMERCIAL: 'C' } as const
/** The purposes "K" and "C" as the fields of a journey write them. */
export const PurposeOfUsingVehicle = { K: 1, C: 2 } as const
export const TypeOfCarEnum = { Pickup: 'PICKUP', Van: 'VAN', Others: 'OTHERS' } as const
export const EngineTypeEnum = { GASOLINE: 'GASOLINE', ELECTRIC: 'ELECTRIC' } as const
export const RegisteredBusinessTypeEnum = {
  RIDEHAILING: 'RIDEHAILING',
  COMMERCIALVEHICLE9SEATS: 'COMMERCIALVEHICLE9SEATS',
} as const

type Purpose = string | number | null | undefined
type Codes = Readonly<Record<string, string>>

/** Where no purpose is told, the car counts as one used for business. */
export const purposeNumber = (purpose: string | undefined) =>
  purpose === Purpose_Type_Car.NON_COMMERCIAL ? PurposeOfUsingVehicle.K : PurposeOfUsingVehicle.C

/** From this number on, a car is priced by its seats alone. */
const MOST_SEATS_OF_SMALL_CAR = 9

/** The insurers' codes for the types of car. */
const CAR_TYPE_CODES: Record<'K' | 'C', { body: Codes; wigo: string; large: string; small: Codes }> = {
  K: {
    body: { PICKUP: '04', VAN: '18' },
    wigo: '03',
    large: '29',
    small: { GASOLINE: '03', ELECTRIC: '3.2' },
  },
  C: {
    body: { PICKUP: '04', VAN: '18' },
    wigo: '24',
    large: '06.02',
    small: { RIDEHAILING: '24', COMMERCIALVEHICLE9SEATS: '03' },
  },
}

/** The purpose as "K" or "C", however it is written. */
export function readPurpose(purpose: Purpose) {
  if (purpose === 'K' || String(purpose) === '1') return 'K'
  if (purpose === 'C' || String(purpose) === '2') return 'C'
  return undefined
}

export interface CarAnswers {
  purpose: Purpose
  typeOfCar: string | undefined
  seats?: number | string
  engineType?: string
  registeredBusinessType?: string
  brand?: string
  model?: string
}

/** The code by which insurers price a car; "" when the answers lead to none. */
export function getCarTypeCode(car: CarAnswers) {
  const purpose = readPurpose(car.purpose)
  if (!purpose || !car.typeOfCar) return ''
  const codes = CAR_TYPE_CODES[purpose]
  if (car.typeOfCar !== TypeOfCarEnum.Others) return codes.body[car.typeOfCar] ?? ''
  if (car.brand === 'TOYOTA' && car.model?.includes('WIGO')) return codes.wigo
  const seats = Number.parseInt(String(car.seats), 10)
  if (!seats || seats > MOST_SEATS_OF_SMALL_CAR) return codes.large
  return codes.small[(purpose === 'K' ? car.engineType : car.registeredBusinessType) ?? ''] ?? ''
}

/** What the car form asks and explains below the number of seats. */
export function calculateMatrixPDCar(purpose: Purpose, typeOfCar: string | undefined, seats: number) {
  const guidance = { isShowEngineType: false, isRegisteredBusinessType: false, noteTitle: '', note: '' }
  if (typeOfCar !== TypeOfCarEnum.Others || !(seats > 0)) return guidance
  const isLarge = seats > MOST_SEATS_OF_SMALL_CAR
  switch (readPurpose(purpose)) {
    case 'K':
      return isLarge
        ? { ...guidance, note: I18n.nonCommercialVehicleOver9Seats }
        : { ...guidance, isShowEngineType: true, note: I18n.nonCommercialVehicleCarriageFor }
    case 'C':
      return isLarge
        ? { ...guidance, noteTitle: I18n.registeredBusinessType, note: I18n.commercialVehicleOver9Seats }
        : { ...guidance, isRegisteredBusinessType: true }
    default:
      return guidance
  }
}

/** A limit of 0 stands for none: any number from one seat up is taken. */
export function checkSeats(seats: number, limitOfSeat: number) {
  let errorMessage = ''
  if (limitOfSeat && seats > limitOfSeat) errorMessage = fill(I18n.maximumNSeats, { '{n}': limitOfSeat })
  else if (seats < 1) errorMessage = I18n.minimum1Seat
  return { isValid: !errorMessage, errorMessage, limitOfSeat }
}

/** The pattern of a number plate: 9 a digit, A a letter, S either. */
const plates = {
  car: { mask: '99A-99999', hint: '_ _ _ -_ _ _ . _ _' },
  motorbike: { mask: '99AS-99999', hint: '_ _ _ _ -_ _ _ . _ _' },
}
export const kindOfPlate = (subCategoryId: string | undefined) =>
  listsCars(subCategoryId) ? 'car' : 'motorbike'
export const getMarkOptionsPlatNumber = (kind: keyof typeof plates) => plates[kind].mask
export const getPlaceHolderPlatNumber = (kind: keyof typeof plates) => plates[kind].hint
