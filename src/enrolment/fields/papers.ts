/*
 * Describes the passport and nationality fields. Passport numbers are compared across the kinds
 * listed below, and nationalities are offered from the published settings.
 */
import { OfflineSettingSelector } from '@/backend'
import { byName, getMatchingLanguage } from '@/core/language'
import { RootStore } from '@/core/state'
import type { FieldTable, Surroundings } from '@/forms'
import { I18n } from '@/i18n'

import { isTaken } from './duplicates'

const kinds = ['policyHolderPassport', 'policyHolderPassportNumber', 'insuredPassportNumber']

const passport = {
  kind: 'text',
  as: 'passport',
  hint: 'enterYourPassportNumber',
  check: (number: string, form: Surroundings) =>
    isTaken(form, number, kinds) ? I18n.duplicatedPassportNumberWithAnotherInsuredPerson : undefined,
} as const

const nationality = {
  kind: 'choice',
  hint: 'selectYourNationality',
  title: 'selectNationality',
  searchHint: 'enterYourNationality',
  // Being a function, it reads the store and the language when the choices are asked for, not when
  // the module loads.
  options() {
    const published = OfflineSettingSelector.nationalitySelector(RootStore.getState())
    // The one that most people have comes first.
    const [usual, ...others] = published.map((one) => ({
      id: one.id,
      name: getMatchingLanguage(one.nationality_vi, one.nationality_en),
    }))
    // Only the rest is sorted: C, B, A becomes C, A, B. The sort works in place, but on arrays
    // made here, so the store's list keeps its order. An empty list gives no choices.
    return usual ? [usual, ...others.sort(byName)] : []
  },
} as const

export const papers: FieldTable = {
  policyHolderPassport: passport,
  policyHolderPassportNumber: passport,
  insuredPassportNumber: passport,
  policyHolderNationality: nationality,
  insuredNationality: nationality,
}
