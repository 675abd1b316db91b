/*
 * Chooses how a claim on a policy begins: a portal for one product, a question that leads to a web
 * page or the hotline for another, and the app's own steps for the rest, which are given the
 * members who can be claimed for.
 */
import { callHotline } from '@/core/links'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { ProductIdEnum } from '@/core/products'
import { askUser } from '@/core/questions'
import { settings } from '@/core/settings'
import { steps } from '@/core/steps'
import { I18n } from '@/i18n'

import { isInsured, type PolicyRecord } from './records'

/** Those who can be claimed for; policies for the self-employed name nobody as insured. */
function claimMembersOf({ insuredMembers }: PolicyRecord) {
  const members = insuredMembers ?? []
  const insured = members.filter(isInsured)
  // An empty customerName gives way to name as well; with ?? it would stay empty.
  return (insured.length ? insured : members).map((member) => ({
    ...member,
    name: member.customerName || member.name,
  }))
}

async function claimForScreen(addressUrl: string) {
  // An answer other than these two ends it with nothing done.
  const answer = await askUser('PopupConfirmationClaimCrackedScreen')
  if (answer === 'claim') globalNavigate(ScreenEnum.InternalWebScreen, { addressUrl })
  if (answer === 'call') await callHotline()
}

/** Begins a claim, with the partner who takes it where there is one. */
export function claimOn(policy: PolicyRecord) {
  const { carrierProductId, claimUrl } = policy
  if (carrierProductId === ProductIdEnum.OPES) {
    const addressUrl = `${settings.CLAIM_PORTAL_URL}/login`
    return askUser('InternalWebModal', { title: I18n.makeAClaim, addressUrl })
  }
  // Without a claimUrl, such a policy goes on to the app's own steps.
  if (carrierProductId === ProductIdEnum.CRACKED_SCREEN && claimUrl) return claimForScreen(claimUrl)
  return steps.startClaim(policy, claimMembersOf(policy))
}
