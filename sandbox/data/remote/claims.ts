/*
 * Reshapes claim types and banks into remote settings; names are pairs, English before Vietnamese.
 */
import { banks } from '../banks.ts'
import { claimTypes } from '../claims/questions.ts'

export default {
  claimTypeListJson: Object.entries(claimTypes).map(
    ([
      type,
      {
        name: [en, vi],
      },
    ]) => ({
      type,
      lang: { en: { text: en }, vi: { text: vi } },
    }),
  ),
  bankListJson: banks,
}
