/** One of the choices by which a product list is narrowed down. */
export interface FilterOption {
  /** The place among the choices of its kind. */
  id: number
  /** An insurer's code, the English name of a rider, or the key of the text of a tag. */
  title: string
  isSelected: boolean
  /** The Vietnamese name of a rider. */
  titleVn?: string
  idRider?: string
  idTag?: string
}

/** Both bounds belong to the range. It applies as long as it has a title. */
export interface PriceRange {
  /** Of the premium; else of the sum insured. */
  isSelected?: boolean
  min?: number
  /** -1 sets no limit. */
  max?: number
  /** The key of a fixed range's text, or a range of the user's own in words. */
  title?: string
}

/** What the user asks of the plans of a sub-category. */
export interface Filter {
  subCategoryId: string
  filterInsurers: readonly FilterOption[]
  filterFees: PriceRange
  filterRiders: readonly FilterOption[]
  filterKeywords: readonly FilterOption[]
}

/** The kinds of criteria, by the lists that hold them. */
export const FilterPropertyEnum = {
  FilterInsurers: 'filterInsurers',
  FilterRiders: 'filterRiders',
  FilterKeywords: 'filterKeywords',
  FilterFees: 'filterFees',
} as const
export type FilterProperty = (typeof FilterPropertyEnum)[keyof typeof FilterPropertyEnum]

export const noFilter: Filter = {
  subCategoryId: '',
  filterInsurers: [],
  filterFees: {},
  filterRiders: [],
  filterKeywords: [],
}
