/*
 * Shows the promotion codes that count, the subtotal after them and a field for another code. The
 * codes come from the form's list joined with what the shared promotion state knows of their
 * discounts, and the actions in ./codes are called for every change. An effect follows the list
 * whenever it differs from the one last known. A referral code as agent code brings a reward code
 * of its own, which is shown under the referral code and can be recovered after removal.
 */
import { useEffect, useState } from 'react'

import { InputWithAction, Link, Text, Total } from '@/components'
import { AppliedCode, CardPart } from '@/components/cards'
import { fmtCurrencyByComma } from '@/core/amount'
import { useRootSelector } from '@/core/state'
import { useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import type { PlanDetail } from '@/plan'
import { NOTHING, tellAs } from '@/review'

import { application, useJourney } from '../journey/state'
import { appliedCodes, applyTyped, askAgain, followCodes, recoverReward, removeCode, typeCode } from './codes'
import { friendBehind, isReferralCode } from './reward'
import { promotion } from './state'
import { subTotal } from './subTotal'

/**
 * Once this many are applied, the field's action is no longer ready.
 */
const MOST_CODES = 2

/** The promotion code that somebody's referral brings. */
function useReward(agentCode: string) {
  // The friend lies in shared state and is looked up only for codes that have the form of a
  // referral.
  const [isReferral, friend] = [isReferralCode(agentCode), useRootSelector(promotion.field('friend'))]
  useEffect(() => {
    if (isReferral) void friendBehind(agentCode)
  }, [isReferral, agentCode])
  // The friend on record may belong to an earlier code, so the reward counts only if the referral
  // matches the present one.
  return { isReferral, code: friend?.referral === agentCode ? friend.reward : undefined }
}

interface PromoteCodeViewProps {
  /** Before discounts. */
  premium: unknown
  plan: PlanDetail | undefined
}

/** The promotion codes of an application, what remains to be paid with them, and room for another. */
export function PromoteCodeView({ premium, plan }: PromoteCodeViewProps) {
  useLanguage()
  const journey = useJourney()
  const { applied, known, typed, message, reminders } = useRootSelector(promotion.select)
  const { list, refusal, isClosed, agentCode } = useFormValue(
    (form) => ({
      list: form.get<unknown>('promotionCodelist'),
      refusal: form.state('promotionCodelist').error,
      isClosed: !!form.entry('promotionCode')?.readonly,
      agentCode: String(form.get<unknown>('agentCode') ?? ''),
    }),
    application,
  )
  const reward = useReward(agentCode)
  const codes = appliedCodes(list, applied)
  const rest = subTotal(journey, premium, plan, codes)
  // A discount of 0 is known; only undefined shows NOTHING and offers to ask again.
  const isUnknown = codes.some(({ discount }) => discount === undefined)
  // The whole list is compared, so the reward next to a second code isn't alone. Alone, it locks
  // the field, as a referral's promotion doesn't go together with others.
  const isRewardAlone = reward.isReferral && !!reward.code && list === reward.code
  const isReadOnly = isClosed || isRewardAlone
  // The field takes the focus when the customer is reminded of it.
  const [remindersBefore] = useState(reminders)

  // A missing list counts as an empty string, so an application without codes matches an empty
  // `known`.
  const isFollowed = known === String(list ?? '')
  useEffect(() => {
    if (!isFollowed) void followCodes()
  }, [isFollowed])

  // The field is keyed by the count of reminders: each new one mounts it afresh, because autoFocus
  // acts only on mounting. Reminders from before this view opened don't take the focus.
  return (
    <CardPart>
      {codes.length > 0 && <Text look="label">{I18n.promotionCode}</Text>}
      {codes.map(({ code, discount }) => (
        <AppliedCode
          key={code}
          code={reward.code === code ? `#${agentCode}` : code}
          discount={discount === undefined ? NOTHING : `-${fmtCurrencyByComma(discount)}`}
          onRemove={() => void removeCode(code)}
        />
      ))}
      {isUnknown && <Link isSmall title={I18n.tryAgain} onPress={() => void askAgain()} />}
      <Total label={I18n.subTotal} value={tellAs('money', rest)} />
      <InputWithAction
        key={reminders}
        autoFocus={reminders > remindersBefore}
        label={I18n.promotionCode}
        isOptional
        kind="code"
        hint={I18n.enterPromotionCode}
        value={typed}
        onChange={typeCode}
        isReadOnly={isReadOnly}
        error={message || refusal}
        action={I18n.apply}
        isReady={codes.length < MOST_CODES && !isReadOnly}
        onAction={applyTyped}
        note={message || refusal ? undefined : I18n.maximum2Code}
      />
      {reward.isReferral && !isRewardAlone && !message && (
        <>
          <Link isSmall title={I18n.recoverRemovedPromotionCode} onPress={() => void recoverReward()} />
          <Text look="note">{I18n.promotionCodeFromReferralProgram}</Text>
        </>
      )}
    </CardPart>
  )
}
