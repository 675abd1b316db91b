import { showFailure } from '@/backend'
import { askUser } from '@/core/questions'
import { RootStore } from '@/core/state'
import { createTurns } from '@/core/turns'
import { I18n } from '@/i18n'
import { getEventsTrackByPlan, PlanSelectors } from '@/plan'
import { EventNameTrackEnum, EventPropsTrackEnum as Property, setCTCustomEvent } from '@/tracking'

import { validatePromoCode } from '../journey/requests'
import { application, currentJourney } from '../journey/state'
import { friendBehind } from './reward'
import { promotion, type AppliedCode } from './state'
import { labelOf, reasonAgainst, toApplied, type JudgedCode, type Reason } from './verdict'

/** The codes that count, joined with ",". Nothing else writes it, but for the referral that brings its reward. */
const CODES = 'promotionCodelist'

const codesIn = (list: unknown) => (typeof list === 'string' && list ? list.split(',') : [])
export const heldCodes = () => codesIn(application.get<unknown>(CODES))

/** Those that stay without the friend whose code has brought the reward. */
export function codesWithoutReward() {
  const { applied, friend } = promotion.read()
  const rewards = applied.flatMap(({ code, isReward }) => (isReward ? [code] : []))
  return heldCodes().filter((code) => code !== friend?.reward && !rewards.includes(code))
}

const agentCode = () => application.get('agentCode')

/** The codes of the application, with what is known of them. */
export function appliedCodes(list: unknown, applied: readonly AppliedCode[]): AppliedCode[] {
  return codesIn(list).map((code) => applied.find((one) => one.code === code) ?? { code })
}

function hold(applied: AppliedCode[]) {
  const known = applied.map(({ code }) => code).join(',')
  promotion.write({ applied, known })
  if (heldCodes().join(',') !== known) application.put({ [CODES]: known || null })
}

const report = (properties: Record<string, unknown>) =>
  setCTCustomEvent(EventNameTrackEnum.PromotionCodeApplied, {
    [Property.PromoCampaign]: null,
    ...properties,
    ...getEventsTrackByPlan(PlanSelectors.specificPlanSelector(RootStore.getState())),
  })

function reportApplied(judged: JudgedCode) {
  const isAmount = labelOf(judged, 'discountType') === 'amount'
  report({
    [Property.PromoCodeFormat]: judged.code,
    [Property.PromoType]: isAmount ? 'Fixed Amount Discount' : 'Percentage Discount',
    [Property.PromoStatus]: 'Success',
    [Property.SellingPriceDiscounted]: judged.discountAmount,
  })
}

async function tell({ kind, words }: Reason) {
  promotion.write({ message: words })
  if (kind === 'expired') await askUser('WarningCodeIsExpired')
  if (kind !== 'invalid') return
  promotion.write({ typed: '' })
  await askUser('PromoCodeIsInvalidAlert')
  promotion.write({ message: '' })
}

interface Verdict {
  accepted: JudgedCode[]
  refusal?: Reason
}

const takeTurn = createTurns()

/** What the backend says of these codes together; nothing where it couldn't be asked, or where they have changed since. */
async function judge(codes: readonly string[]): Promise<Verdict | undefined> {
  const isLatest = takeTurn()
  const place = () => [currentJourney().processId, ...heldCodes()].join()
  const asked = place()
  const answer = await validatePromoCode(codes, agentCode() || undefined)
  if (!isLatest() || place() !== asked) return undefined
  if (!answer.data) {
    showFailure(answer, I18n.sorrySomethingWrong)
    return undefined
  }

  const judged = answer.data.promotions.map((one) => ({ one, reason: reasonAgainst(one, agentCode()) }))
  const refused = judged.find(({ reason }) => reason)
  const accepted = judged.flatMap(({ one, reason }) => (reason ? [] : [one]))
  const last = accepted.at(-1)
  if (refused) {
    report({
      [Property.PromoCodeFormat]: promotion.read().typed,
      [Property.PromoType]: null,
      [Property.PromoStatus]: 'Failure',
      [Property.FailureReason]: JSON.stringify(refused.one.error ?? null),
    })
  } else if (last) reportApplied(last)
  return { accepted, refusal: refused?.reason }
}

/** Asks about codes that count already: only those that are refused go. */
async function keepValid(codes: readonly string[]) {
  if (!codes.length) return
  const verdict = await judge(codes)
  if (!verdict) return
  hold(verdict.accepted.map(toApplied))
  if (verdict.refusal) await tell(verdict.refusal)
}

/** Takes over codes that came with the application, or that a referral has brought. */
export async function followCodes() {
  const codes = heldCodes()
  const { known: before } = promotion.read()
  const known = codes.join(',')
  if (known === before) return
  promotion.write({ known, message: '' })
  await keepValid(codes)
  const isLocking = promotion.read().applied.some(({ locksAgent }) => locksAgent)
  if (before === undefined && isLocking) promotion.write({ isLockExplained: true })
}

/** Asks again for what could not be learned. */
export const askAgain = () => keepValid(heldCodes())

export function typeCode(typed: string) {
  promotion.write({ typed, isUnsent: !!typed.trim(), message: '' })
  if (!typed) application.refuse(CODES, '')
}

/** What was typed has been dealt with. */
function settleTyped(typed = promotion.read().typed) {
  promotion.write({ typed, isUnsent: false })
  application.refuse(CODES, '')
}

/** New codes count only if all of them do. */
async function replace(codes: readonly string[]) {
  const verdict = await judge(codes)
  if (!verdict) return
  settleTyped(verdict.refusal ? undefined : '')
  if (verdict.refusal) await tell(verdict.refusal)
  else hold(verdict.accepted.map(toApplied))
}

export async function applyTyped() {
  const code = promotion.read().typed.trim().toUpperCase()
  const codes = heldCodes()
  const isDouble = codes.some((one) => one.toUpperCase() === code)
  promotion.write({ message: isDouble ? I18n.doubleStandalonePromoCode : '' })
  if (isDouble) settleTyped()
  else await replace([...codes, code])
}

export async function removeCode(code: string) {
  const { applied } = promotion.read()
  hold(appliedCodes(application.get(CODES), applied).filter((one) => one.code !== code))
  promotion.write({ message: '' })
  await keepValid(heldCodes())
}

/** Brings back the reward of the referral, in place of all other codes. */
export async function recoverReward() {
  const friend = await friendBehind(String(agentCode()))
  if (friend?.reward) await replace([friend.reward])
}

/** Whether a code was typed that doesn't count yet. The customer is told of it before going on. */
export function remindOfCode() {
  const { isUnsent, reminders } = promotion.read()
  if (!isUnsent) return false
  application.refuse(CODES, I18n.pleaseApplyYourPromotionCodeBeforeContinue)
  promotion.write({ reminders: reminders + 1 })
  return true
}

/** A code's lock goes with the code; one that came otherwise stays. */
export function isAgentLocked(cameLocked: boolean) {
  const { applied, isLockExplained } = promotion.read()
  return applied.some(({ locksAgent }) => locksAgent) || (cameLocked && !isLockExplained)
}
