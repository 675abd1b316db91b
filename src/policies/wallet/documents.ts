/*
 * Opens the two papers that belong to a card, its hospital list and its manual, by asking for the
 * matching modal with a link from the card's design.
 */
import { getPartnerText } from '@/backend'
import { getS3ResourceLink } from '@/core/links'
import { askUser } from '@/core/questions'
import { fill, I18n } from '@/i18n'

import { designOf, type PolicyCardRecord } from '../cards'

/** The hospitals that take the card in place of money. */
export const openHospitals = (card: PolicyCardRecord) =>
  askUser('PopupDocument', {
    uri: getS3ResourceLink(designOf(card)?.hospitalListPdfLink ?? ''),
    title: I18n.hospitalList,
    note: fill(I18n.subTitleHospitalListEcard, { '{1}': getPartnerText(card.policy.insurerId) }),
  })

/**
 * Without a card, or without a design, the modal still opens but gets no address.
 */
export const openManual = (card: PolicyCardRecord | undefined) =>
  askUser('InternalWebModal', {
    title: I18n.userManualInsuranceECard,
    addressUrl: card && designOf(card)?.userManualLink,
  })
