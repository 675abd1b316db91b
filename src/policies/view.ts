import { cancelledWaterMarkImg, cancelledWaterMarkVIImg } from '@/assets/image/policy'
import { expiredWatermarkImg, expiredWatermarkVIImg } from '@/assets/image/expired-watermark'
import { checkGeneralSetting, getProductConfig } from '@/backend'
import type { StateLabelProps } from '@/components'
import { fmtDong, readAmount } from '@/core/amount'
import { formatDay } from '@/core/day'
import { GeneralSettingPropertyEnum as Setting, type GeneralSettingProperty } from '@/core/generalSetting'
import { getJourneyStageByStageNumber, JourneyStageEnum } from '@/core/journeyStages'
import { getMatchingLanguage, inLanguage } from '@/core/language'
import { ProductIdEnum } from '@/core/products'
import { convertStringDateToDateAndTime, fmtStringDateTimeToDate } from '@/core/timestamps'
import { bold, fill, I18n } from '@/i18n'
import { Colors, Tone, type StateName } from '@/theme'

import { PolicyStatusEnum as Status, type PolicyRecord } from './records'

// How a policy stands, for its card and its page. Where the two differ, each has an answer of its own.

const NOTHING = '--'

/** What is insured ended or was given up; else how it stands with the renewal. */
export const displayStatusOf = ({ status, policyRenewStatus }: PolicyRecord) =>
  status === Status.CANCELLED || status === Status.EXPIRED ? status : policyRenewStatus || undefined

export const numberOf = ({ carrierPolicyNumber, policyNumber }: PolicyRecord) =>
  carrierPolicyNumber || policyNumber || undefined

/** Past the time in which it could have been renewed. */
export const isPastRenewal = ({ status, policyRenewStatus }: PolicyRecord) =>
  policyRenewStatus === Status.RENEW_PERIOD_EXPIRE && status !== Status.CANCELLED

/** An application to renew a policy. */
export const isRenewalBegun = (policy: PolicyRecord) => !!policy.isRenewPolicy && !displayStatusOf(policy)

// Colours and marks

export const edgeColorOf = ({ status }: PolicyRecord) =>
  status === Status.OVERDUE || status === Status.DUE_DAY_COMING ? Colors.Red : Colors.LightGrey

const periodColors: Partial<Record<string, string>> = {
  [Status.RENEWABLE]: Colors.Orange,
  [Status.RENEW_PERIOD_EXPIRE]: Tone.danger,
  [Status.EXPIRED]: Tone.danger,
}
export const periodColorOf = (policy: PolicyRecord) => periodColors[displayStatusOf(policy) ?? '']

export const dueDateColorOf = (policy: PolicyRecord) =>
  [Status.RENEW_PERIOD_EXPIRE, Status.EXPIRED].some((one) => one === displayStatusOf(policy))
    ? Colors.BlackWithAlpha
    : undefined

/** The stamp of an ended or cancelled policy. */
export function watermarkOf(policy: PolicyRecord) {
  const status = displayStatusOf(policy)
  if (status === Status.CANCELLED) {
    return { source: inLanguage(cancelledWaterMarkVIImg, cancelledWaterMarkImg), label: I18n.cancelled }
  }
  const isOver = [Status.EXPIRED, Status.EXPIRED_RENEWABLE, Status.RENEW_PERIOD_EXPIRE].some(
    (one) => one === status,
  )
  return isOver
    ? { source: inLanguage(expiredWatermarkVIImg, expiredWatermarkImg), label: I18n.expired }
    : undefined
}

const chips = {
  renewal: (): StateLabelProps => ({ state: 'done', sign: 'again', title: I18n.renewable }),
  expired: (): StateLabelProps => ({ state: 'over', title: I18n.expired }),
  renewed: (): StateLabelProps => ({ state: 'waiting', sign: 'again', title: I18n.renewalPolicy }),
}

/** What a policy has to do with renewals, at its head. */
export function chipOf(policy: PolicyRecord, place: 'card' | 'page') {
  if (place === 'card' && isRenewalBegun(policy)) return chips.renewal()
  if (isPastRenewal(policy)) return chips.expired()
  return policy.isRenewPolicy && policy.policyNumber ? chips.renewed() : undefined
}

const appraisals: Partial<Record<string, StateName>> = { REJECTED: 'refused', APPROVED: 'done' }

/** What the insurer says of a car, as long as there is no policy for it. */
export function appraisalOf(policy: PolicyRecord): StateLabelProps | undefined {
  const { carrierProductId, callbackStatus } = policy
  if (carrierProductId !== ProductIdEnum.PD_CAR || numberOf(policy) || !callbackStatus) return undefined
  return {
    state: appraisals[callbackStatus] ?? 'waiting',
    title: I18n.getString(callbackStatus) ?? callbackStatus,
  }
}

// Renewal

const HOURS_OF_DAY = 24

/** How long a policy can still be renewed; may hold markup. */
export function countdownOf({ renewRemainingDays }: PolicyRecord) {
  // The field holds hours.
  const hours = readAmount(renewRemainingDays)
  if (hours === undefined) return undefined
  const isUrgent = hours > 0 && hours <= HOURS_OF_DAY
  const count = isUrgent ? hours : Math.floor(hours / HOURS_OF_DAY)
  const unit = isUrgent ? inNumber(count, I18n.hour, I18n.hours) : inNumber(count, I18n.day, I18n.days)
  return { html: fill(I18n.renewCountDate, { '{date}': bold(`${count} ${unit}`) }), isUrgent }
}
const inNumber = (count: number, one: string, more: string) => (count === 1 ? one : more)

/** What there is to do about a policy's end: renewing it, buying it anew, or nothing any more. */
export function renewalOf(policy: PolicyRecord, place: 'card' | 'page') {
  const status = displayStatusOf(policy)
  // It stays so after its end.
  if (policy.policyRenewStatus === Status.POLICY_RENEWED && status !== Status.CANCELLED) return 'renewed'
  if (status === Status.WAITING_ACTIVE) return place === 'page' ? 'waiting' : undefined
  if (policy.status === Status.EXPIRED) return 'buyNew'
  return status === Status.RENEWABLE ? 'renew' : undefined
}

const isInRenewal = (policy: PolicyRecord) =>
  [
    Status.RENEW_PERIOD_EXPIRE,
    Status.RENEWABLE,
    Status.RENEW_DATE_NOT_ARRIVE,
    Status.WAITING_ACTIVE,
    Status.POLICY_RENEWED,
  ].some((one) => one === displayStatusOf(policy))

// Amounts and dates

const isOn = (setting: GeneralSettingProperty, productId: string | undefined) =>
  checkGeneralSetting(setting, productId)
const configuredProduct = ({ carrierProductId }: PolicyRecord) =>
  getProductConfig(carrierProductId)?.productId

export function sumInsuredOf({ sumInsured, carrierProductId }: PolicyRecord) {
  if (!readAmount(sumInsured)) return I18n.pendingPolicy
  const amount = fmtDong(readAmount(sumInsured))
  return isOn(Setting.ProductsShowUpToSumInsured, carrierProductId) ? `${I18n.upTo} ${amount}` : amount
}

export function premiumOf({ premium, whatYouPay }: PolicyRecord) {
  const amount = readAmount(premium)
  return amount === undefined ? I18n.pendingPolicy : fmtDong(readAmount(whatYouPay) ?? amount)
}

/** Discounts tell in what there was to pay; what isn't known is none. */
export function discountOf({ premium, whatYouPay }: PolicyRecord) {
  const [usual, paid] = [readAmount(premium), readAmount(whatYouPay)]
  return usual === undefined || paid === undefined ? 0 : usual - paid
}

/** The riders that a policy has; "0" stands for none. */
export const ridersOf = ({ riderOptedList }: PolicyRecord) =>
  (riderOptedList ?? []).filter((rider) => String(rider) !== '0')

export const isLife = (policy: PolicyRecord) =>
  isOn(Setting.ListProductLifeDifferentUI, configuredProduct(policy))

export function periodOf(policy: PolicyRecord, place: 'card' | 'page') {
  const { insuredPeriodFrom: start, insuredPeriodTo: end } = policy
  if (!start || !end) return place === 'card' ? undefined : NOTHING
  const [from, to] = [start, end].map(convertStringDateToDateAndTime)
  const [firstDay, lastDay] = [start, end].map(fmtStringDateTimeToDate)
  const isByDay = isOn(Setting.ListProductDueDayNotShowTime, configuredProduct(policy))
  if (place === 'card' || !displayStatusOf(policy)) {
    return isByDay
      ? `${firstDay} - ${lastDay}`
      : `${I18n.from}${from}${place === 'card' ? '\n' : ' '}${I18n.to} ${to}`
  }
  if (isLife(policy)) return `${firstDay}\n- ${lastDay}`
  return ridersOf(policy).length
    ? `${I18n.from}${firstDay}\n${I18n.to} ${lastDay}`
    : `${I18n.from}${from}\n${I18n.to} ${to}`
}

/** When the next premium is due; nothing where none will be. */
export function dueDateOf(policy: PolicyRecord, place: 'card' | 'page') {
  const { paymentDueDate, carrierProductId } = policy
  const day = formatDay(paymentDueDate) || NOTHING
  if (place === 'page') return isInRenewal(policy) ? day : undefined
  if (!isOn(Setting.ProductShowPaymentDueDay, carrierProductId)) return undefined
  if (paymentDueDate) return carrierProductId === ProductIdEnum.UVL ? I18n.pending : day
  return isInRenewal(policy) ? NOTHING : undefined
}

// Applications

const ended: readonly string[] = [
  JourneyStageEnum.COMPLETED,
  JourneyStageEnum.CANCELLED,
  JourneyStageEnum.EXPIRED,
]

/** How far an application has come and what can be done with it; nothing for policies. */
export function applicationOf(policy: PolicyRecord) {
  const { currentProcessStage, currentScreenTitle, callbackStatus } = policy
  const stage = getJourneyStageByStageNumber(Number(currentProcessStage))
  if (numberOf(policy) || (stage && ended.includes(stage.name))) return undefined
  return {
    share: (stage?.percent ?? 0) / 100,
    visited: getMatchingLanguage(currentScreenTitle?.vi?.text, currentScreenTitle?.en?.text) || NOTHING,
    canContinue: callbackStatus !== 'REJECTED',
    canDiscard: callbackStatus !== 'PROCESSING' && callbackStatus !== 'PENDING',
  }
}
