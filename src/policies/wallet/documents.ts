import { getS3ResourceLink } from '@/core/links'
import { askUser } from '@/core/questions'
import { I18n } from '@/i18n'

import { designOf, type PolicyCardRecord } from '../cards'

/** The hospitals that take the card in place of money. */
export const openHospitals = (card: PolicyCardRecord) =>
  askUser('PopupDocument', {
    uri: getS3ResourceLink(designOf(card)?.hospitalListPdfLink ?? ''),
    isHospitalList: true,
  })

export const openManual = (card: PolicyCardRecord | undefined) =>
  askUser('InternalWebModal', {
    title: I18n.userManualInsuranceECard,
    addressUrl: card && designOf(card)?.userManualLink,
  })
