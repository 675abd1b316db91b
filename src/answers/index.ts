import { defineState } from '@/core/state'

/** What people told before a quote, by what it is about. Texts are empty where nothing was answered. */
const noAnswers = {
  insuredPerson: { gender: '', dob: '' },
  employees: { numberEmployee: 1 },
  trip: {
    travelType: '',
    numberOfPeople: '',
    numberAdults: '',
    numberChildren: '',
    /** International or not; `travelLocal` says so even when nothing was chosen. */
    tripType: '',
    travelLocal: '1',
    /** The title of one of `TYPE_GOING`. */
    returnOrOneWay: '',
    /** Ids, in the order in which they were chosen. */
    destinationCountrys: [] as readonly string[],
    departureDate: '',
    arrivalDate: '',
  },
  /** The compulsory cover. */
  carLiability: {
    /** "K" or, for business, "C". */
    purposeOfUsingVehicle: 'K',
    pickupOrMinivan: undefined as string | undefined,
    seats: undefined as number | undefined,
  },
  /** The cover of the car itself. */
  carDamage: {} as {
    purposeOfUsingVehicle?: string
    pickupOrMinivan?: string
    seats?: number
    manufactureYear?: string
    engineType?: string
    registeredBusinessType?: string
    /** Codes, as the list of cars has them. */
    make?: string
    model?: string
    carTypeCode?: string
    estimatedValue?: string
  },
  loan: { emi: '', insuredPeriod: '', creditCompany: 'DIRIZIVE' },
  investment: {
    periodicWave: '3',
    annualAmount: '6',
    dateOfBirth: '',
    /** Whether the insured person is a man. */
    gender: null as boolean | null,
    maritalStatus: '2',
    numberOfChildren: 0,
  },
  family: { members: '' },
}
export type Answers = typeof noAnswers
export type AnswersName = keyof Answers

const ofOneVisit = [
  'insuredPerson',
  'employees',
  'trip',
  'carLiability',
  'investment',
  'family',
] as const satisfies AnswersName[]

export const answers = defineState({
  name: 'answers',
  initial: noAnswers,
  user: 'all',
  passing: ofOneVisit,
})

export const forgetAnswers = (...names: readonly AnswersName[]) =>
  answers.write(Object.fromEntries(names.map((name) => [name, noAnswers[name]])))

/** Puts away what was answered on an earlier visit to the app. */
export const forgetVisit = () => forgetAnswers(...ofOneVisit)
