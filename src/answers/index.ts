import type { PlanFigures } from '@/core/plans'
import { defineState, RootStore, type RootState } from '@/core/state'
import { createTurns } from '@/core/turns'

/** What forms before a quote begin with, by what they are about. Texts are empty where nothing is answered. */
export const noAnswers = {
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

/** The plans that the gateway offers for some answers. */
export interface Quotes {
  /** The only product that was asked about; empty for all of the sub-category. */
  productId: string
  /** By plan id. */
  figures: Readonly<Record<string, PlanFigures>>
}

/** What people told in one sub-category, with the prices that they got for it. Nowhere else does it count. */
export interface Told extends Partial<Answers> {
  quotes?: Quotes
}

const nothing: Told = {}

const answers = defineState({
  name: 'answers',
  initial: { bySubCategory: {} as Readonly<Record<string, Told>> },
  user: 'all',
})

export const selectTold =
  (subCategoryId = '') =>
  (state: RootState) =>
    answers.select(state).bySubCategory[subCategoryId] ?? nothing

export const toldIn = (subCategoryId: string | undefined) => selectTold(subCategoryId)(RootStore.getState())

/** What was told about something, or what its form begins with. */
export const answerIn = <Name extends AnswersName>(subCategoryId: string | undefined, name: Name) =>
  (toldIn(subCategoryId)[name] ?? noAnswers[name]) as Answers[Name]

const takeTurn = createTurns()

/** For answers whose prices are asked for: keeps them once those are there, unless others were told or forgotten since. */
export function beginTelling(subCategoryId: string) {
  const isNewest = takeTurn()
  return (told: Told) => {
    if (!isNewest()) return
    const { bySubCategory } = answers.read()
    answers.write({
      bySubCategory: { ...bySubCategory, [subCategoryId]: { ...bySubCategory[subCategoryId], ...told } },
    })
  }
}

/** Forgets what was told about these things, wherever it was, with its prices. */
export function forgetAnswers(...names: readonly AnswersName[]) {
  // Prices that are still awaited would bring them back.
  takeTurn()()
  const kept = Object.entries(answers.read().bySubCategory).filter(
    ([, told]) => !names.some((name) => told[name]),
  )
  answers.write({ bySubCategory: Object.fromEntries(kept) })
}

/**
 * Puts away what was answered on an earlier visit to the app, except about a loan or a car's own damage. Whoever chooses
 * a sub-category anew on the same visit keeps the insured person and the trip instead: `resetPreQuoteAnswers`.
 */
export const forgetVisit = () =>
  forgetAnswers('insuredPerson', 'employees', 'trip', 'carLiability', 'investment', 'family')
