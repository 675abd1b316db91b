import { toldIn } from '@/answers'
import { I18n } from '@/i18n'

/** Why a plan can't be had with what was told in its sub-category. */
export function noPriceText(subCategoryId: string) {
  const { insuredPerson, investment } = toldIn(subCategoryId)
  return insuredPerson || investment ? I18n.noPriceForThisPerson : I18n.noPriceForThisInformation
}
