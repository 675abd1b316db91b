/*
 * Shows users whom they invited and how far each friend has come, gives the campaign with its
 * labels and reward, and notes when a friend is reminded. Invitations are known by their place in
 * the list: describe writes the place into the stage ids and the notify route reads it back, so
 * the order must not change between the two. Routes that take a code go through friendOf, which
 * refuses unknown codes and the user's own.
 */
import { userByPhone } from '../accounts.ts'
import { campaign, type Invitation } from '../data/referrals.ts'
import { ok, refuse, type Request, type Routes } from '../feature.ts'
import { invitedBy, referralCodeOf, referrerByCode, referrerOf } from '../referrals.ts'
import { requireUser } from '../sessions.ts'
import type { State } from '../state.ts'

/** A friend and the two steps that friends take, which are named by the friend's place in the list. */
const describe = (invitation: Invitation, place: number, state: State) => ({
  referralName: userByPhone(invitation.mobileNumber, state)?.name ?? invitation.name,
  referralMobileNumber: invitation.mobileNumber,
  created: invitation.registeredAt,
  stages: [
    {
      id: `${place}-registration`,
      name: 'REFERRAL_REGISTRATION_STAGE',
      status: 'COMPLETED',
      created: invitation.registeredAt,
    },
    {
      id: `${place}-purchase`,
      name: 'REFERRAL_PURCHASING_STAGE',
      status: invitation.purchasedAt ? 'COMPLETED' : 'CREATED',
      created: invitation.purchasedAt ?? invitation.registeredAt,
      notifyAt: invitation.remindedAt,
    },
  ],
})

/** Whose code it is. Nobody is their own friend. */
function friendOf(request: Request) {
  const user = requireUser(request)
  const friend = referrerByCode(request.params.code, request.state)
  // Users are compared as objects, not by id, so this holds only while requireUser and
  // referrerByCode give the very same object for one user.
  if (!friend || friend === user) throw refuse(400, 'REFERRAL_RULE_VIOLATION(400053)')
  return friend
}

/**
 * Both campaign routes share these labels. The product ids go into one value with commas between
 * them, as in A,B.
 */
const labels = [
  { key: 'mgmPromotion', value: 'yes' },
  { key: 'includedProductId', value: campaign.productIds.join(',') },
]

const routes: Routes = {
  'GET /referral-program': (request, state) => {
    const user = requireUser(request)
    const { sharedCount, invitations } = invitedBy(user, state)
    // Each purchase counts as one reward: three invitations with two purchases give a
    // purchaseCount and a rewardCount of 2.
    const purchaseCount = invitations.filter(({ purchasedAt }) => purchasedAt).length
    return ok({
      referrerData: {
        referralCode: referralCodeOf(user),
        sharedCount,
        purchaseCount,
        rewardCount: purchaseCount,
      },
      referralData: invitations.map((invitation, place) => describe(invitation, place, state)),
    })
  },

  'GET /referral-program/campaign': (request, state) => {
    // A user whom nobody invited still gets the promotion code and labels, with an empty
    // referrerData.
    const referrer = referrerOf(requireUser(request), state)
    return ok({
      promoCode: campaign.promoCode,
      labels,
      referrerData: referrer ? [{ referralCode: referralCodeOf(referrer) }] : [],
    })
  },

  'GET /referral-program/campaign/:code': (request) => {
    const { isUnrewarded } = invitedBy(friendOf(request), request.state)
    return ok({ promoCode: campaign.promoCode, labels: isUnrewarded ? [] : labels })
  },

  'GET /referral-program/referrer/:code': (request) =>
    ok({
      name: friendOf(request).name,
      rewardData: {
        promoCode: campaign.promoCode,
        translations: Object.entries(campaign.reward).map(([locale, shortDescription]) => ({
          locale,
          shortDescription,
        })),
      },
    }),

  'GET /referral-program/referral/notify/:stage': (request, state) => {
    // The stage is an id made by describe: 2-purchase gives place 2, which is the third
    // invitation, and the step purchase.
    const [place, step] = (request.params.stage ?? '').split('-')
    const invitation = invitedBy(requireUser(request), state).invitations[Number(place)]
    // Only the purchase step can be reminded, as registration is complete for everyone in the
    // list. A place past the end finds no invitation and is refused alike.
    if (!invitation || step !== 'purchase') throw refuse(404, 'USER_NOT_EXIST(404001)')
    // This is written on the invitation itself, where describe reads it as notifyAt; a later
    // reminder replaces the time.
    invitation.remindedAt = new Date(state.now()).toISOString()
    return ok()
  },
}

export default routes
