import { clearQuotes, quoteLoaders } from './quotes/load'

/** Finds plans, and prices those of a product list for the user. */
export const SearchProductService = { ...quoteLoaders, clearQuotes }
