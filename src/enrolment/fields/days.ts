/*
 * Limits the days that can be entered and judges birthdays by whether the product insures that
 * age. The judges wait for an answer from elsewhere and then return an error, an empty object for
 * a good day, or nothing where there was no verdict. Holders and insured members share the age
 * request but read a refusal differently. Some fields are also locked, by the card, by an earlier
 * stage or by a missing relation.
 */
import { checkGeneralSetting, withOverlay } from '@/backend'
import { today, type Day } from '@/core/day'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { isAdult, latestAdultBirthday, PersonCoverOptionEnum } from '@/core/insured'
import { labelText } from '@/core/label'
import { coversShop } from '@/core/products'
import type { FieldTable, Surroundings } from '@/forms'
import { I18n } from '@/i18n'

import { checkInsuredAge } from '../journey/insuredAge'
import { currentJourney } from '../journey/state'
import { askToChange } from './cardData'
import { relationOf, waitsForRelation } from './siblings'

const notInFuture = {
  kind: 'day',
  max: today,
  // The picker's limit is checked once more here; today itself passes.
  check: (day: Day) => (day > today() ? I18n.dateIsFuture : undefined),
} as const

const { ProductShowInforCardTrip, RelationMandatoryFieldsAboveEightTeen } = GeneralSettingPropertyEnum

/** Asks whether the product insures that age. For a traveller it depends on the trip, too. */
const judgeAge = (birthday: Day, trip: object) =>
  withOverlay(() => {
    const isTrip = checkGeneralSetting(ProductShowInforCardTrip, currentJourney().carrierProductId)
    // Details of the trip are passed on for products that have this setting; for others the age is
    // judged alone.
    return checkInsuredAge(birthday, isTrip ? trip : {})
  })

const WITHOUT_AGE_RULE = 'PHD_IdentityVerification'

/** Told on an earlier stage, but for the user's own child. Without a value it stays open, so that they can go on. */
function isToldBefore({ entry, get }: Surroundings) {
  const { readonly, value } = entry() ?? {}
  // A filled birthday is locked unless the relation is the user's own child, and a readonly entry
  // is locked even then.
  return !!readonly || (!!value && get('policyHolderRelation') !== PersonCoverOptionEnum.SonOrDaughter)
}

async function judgeHolder(birthday: Day, form: Surroundings) {
  const verdict = await judgeAge(birthday, { VIZEdedadIderazAdiz: form.get('travelType') })
  // A missing verdict is returned as it is, which differs from {}: nothing was decided, rather
  // than the day being good.
  if (verdict !== 'refused') return verdict && {}
  // On this one stage a refused age is let through.
  return currentJourney().currentStage === WITHOUT_AGE_RULE ? {} : { error: I18n.dateInvalidDateOfBirth }
}

const helpOf = (form: Surroundings) => labelText(form.entry()?.params, 'helpText')

/** Some relatives are insured as adults only, whatever the product says of the others. */
async function judgeMember(birthday: Day, form: Surroundings) {
  const relation = relationOf(form)
  const trip = { VIZEdedadIderazAdiz: form.get('travelType'), InsuredRelation: relation }
  const verdict = await judgeAge(birthday, trip)
  if (!verdict) return undefined
  if (verdict === 'refused') {
    const isOpenToAll = coversShop(currentJourney().carrierProductId)
    // The text with the ages is shown when the product covers the shop, no relation is chosen and
    // the field has a help text. Otherwise a refusal gets the general message.
    const tellsAges = isOpenToAll && !relation && helpOf(form)
    return { error: tellsAges ? I18n.thisProductOnlyAppliesToPeopleFrom1865YearsOldSEP : I18n.dateIsFuture }
  }
  // Asked after the product has agreed: a relative of 17 whom it would insure is still refused if
  // the relation is listed for adults.
  const isTooYoung =
    !isAdult(birthday) && checkGeneralSetting(RelationMandatoryFieldsAboveEightTeen, relation)
  return isTooYoung ? { error: I18n.dateIsFuture } : {}
}

export const days: FieldTable = {
  policyHolderNidDateOfIssue: { ...notInFuture, onLocked: askToChange.dateOfIssue },
  policyHolderDateOfBirth: {
    kind: 'day',
    max: latestAdultBirthday,
    judge: judgeHolder,
    onLocked: askToChange.dateOfBirth,
  },
  memberDateOfBirth: notInFuture,
  insuredMemberDateOfBirth: notInFuture,
  insuredDateOfBirth: { ...notInFuture, isReadOnly: isToldBefore, judge: judgeHolder },
  /** Chosen on a page of its own. */
  effectiveDate: { kind: 'day', isHidden: true },
  insuredMemberDob: { ...notInFuture, isReadOnly: waitsForRelation, judge: judgeMember, note: helpOf },
}
