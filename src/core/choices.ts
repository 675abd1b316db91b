import { ONE_MILION } from './constants'
import { parseLabel, type Label, type MasterRecord } from './label'
import { findBy } from './lists'

type List<Item> = readonly Item[] | null | undefined

/** For how long money is invested, by the backend's ids. */
export const YEARS_INVESTED: Readonly<Record<string, number | undefined>> = { 1: 10, 2: 15, 3: 20 }

/** One of the choices that a form offers. */
export interface Choice {
  id?: string
  isSelected?: boolean
}

/** An option of a field; one of the second level is called "parent|own id". */
export interface FieldOption {
  id: string
  name: string
  /** A rule that decides whether it can be chosen. */
  validation?: string | null
}

export const findOption = (options: List<FieldOption>, id: unknown) =>
  options?.find((one) => one.id === id || one.id.split('|').pop() === id)

export const getNameJsonById = (options: List<FieldOption>, id: unknown): Label | null =>
  parseLabel(findOption(options, id)?.name)

// Amounts are chosen in millions of dong and periods in months; the master lists write them out.

type MasterList = List<Pick<MasterRecord, 'Id' | 'Description'>>

const numberOf = (options: MasterList, id: string) =>
  Number.parseInt(findBy(options, 'Id', id)?.Description ?? '', 10)

export const getIdAnnualAmount = (millions: number, options: MasterList) =>
  findBy(options, 'Description', String(Math.round(millions * ONE_MILION)))?.Id ?? '0'

export const getValueAnnualAmount = (id: string, options: MasterList) =>
  numberOf(options, id) / ONE_MILION || 10

export const getIdInsuredPeriod = (months: number, options: MasterList) =>
  options?.find(({ Description }) => Description.split(' ')[0] === String(months))?.Id ?? '1'

export const getValueInsuredPeriod = (id: string, options: MasterList) => numberOf(options, id) || 3
