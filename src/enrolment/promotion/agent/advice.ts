import { codeOf, isRefusal, OfflineSettingSelector, RefusalCode, showFailure } from '@/backend'
import { findBy } from '@/core/lists'
import { askUser } from '@/core/questions'
import { currentUserId } from '@/core/session'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import { getCampaignByReferralCode } from '@/referral'
import { leaveInput } from '@/stages'

import { checkAgentCode, checkSupervisorCode, validatePromoCode } from '../../journey/requests'
import { RegisterFlowService } from '../../journey/service'
import { application, currentJourney } from '../../journey/state'
import { heldCodes } from '../codes'
import { isReferralCode } from '../reward'
import { reasonAgainst } from '../verdict'
import { noAdvice, promotion, type Advice } from '../state'
import { judgeAgent } from './verdict'

/** The fields of an application that tell who advised the customer. */
const AGENT = 'agentCode'
const SUPERVISOR = 'agentSupervisorCode'
const AGREED_AT = 'agreeWithComplianceAt'

const heldAgent = () => String(application.get<unknown>(AGENT) ?? '')
const heldSupervisor = () => String(application.get<unknown>(SUPERVISOR) ?? '')

const know = (advice: Partial<Advice>) =>
  promotion.write({ advice: { ...promotion.read().advice, ...advice } })

/** What ended the typing may have been a press far below: what is wrong with the code comes into sight. */
const refuse = (advice: Partial<Advice>) =>
  know({ ...advice, refusals: promotion.read().advice.refusals + 1 })

export function removeSupervisor() {
  application.put({ [SUPERVISOR]: '', [AGREED_AT]: '' })
  know({ supervisor: undefined })
}

/** Without the agent, the supervisor who has confirmed the advice goes, too. */
function forget(message: Advice['message']) {
  application.put({ [AGENT]: '', [SUPERVISOR]: '', [AGREED_AT]: '' })
  know({ ...noAdvice, supervisor: undefined, message, refusals: promotion.read().advice.refusals })
}

/** A friend's code takes the promotion along that it has brought. */
export function removeAgent() {
  if (isReferralCode(heldAgent())) application.put({ promotionCodelist: null })
  forget(undefined)
}

export async function findSupervisor(code: string) {
  const userId = currentUserId() ?? undefined
  const answer = await checkSupervisorCode(code, userId)
  const { supCode, supName } = answer.data ?? {}
  const supervisor = supCode && supName ? { code: supCode, name: supName } : undefined
  return { supervisor, isRefused: !supervisor && (!!answer.data || isRefusal(answer)) }
}

/** The customer confirms how they were advised, and enters the supervisor's code. */
async function confirmAdvice() {
  const supervisor = await askUser('PopupInputSupervisorCodeComponent')
  if (!supervisor) return removeSupervisor()
  application.put({ [SUPERVISOR]: supervisor.code, [AGREED_AT]: new Date().toISOString() })
  know({ supervisor })
}

async function recallSupervisor() {
  const { supervisor, isRefused } = await findSupervisor(heldSupervisor())
  if (isRefused) removeSupervisor()
  else know({ supervisor })
}

const mustBeConfirmed = (isAsked = false) =>
  isAsked && !OfflineSettingSelector.isDisableQCForSalesSelector(RootStore.getState())

interface Attempt {
  code: string
  /** The promotion codes beside which it is to count. */
  codes: readonly string[]
  /** These take the place of those that count now. */
  isReplacing?: boolean
  /** The user has just typed it. */
  isEntered?: boolean
}

/** Asks about a code. Only a verdict changes what the application holds. Answers whether there was one. */
async function attempt({ code, codes, isReplacing, isEntered }: Attempt): Promise<boolean> {
  const { processId } = currentJourney()
  const answer = await checkAgentCode(code, codes)
  const verdict = judgeAgent(answer)
  if (currentJourney().processId !== processId) return true
  if (!verdict) {
    showFailure(answer)
    return false
  }
  const { isValid, isKept, isForOthers, usedIn } = verdict
  const message = verdict.message && I18n[verdict.message]
  if (!isValid) {
    if (isKept) know({ message })
    else forget(message)
    if (isForOthers) await askUser('WarningAgentCode')
    return usedIn ? takeFrom(usedIn, code, codes) : true
  }

  // What the application holds is judged with its codes.
  if (codes.length && code !== heldAgent()) {
    const judged = await validatePromoCode(codes, code)
    if (!judged.data) {
      showFailure(judged, I18n.sorrySomethingWrong)
      return false
    }
    const refused = judged.data.promotions.find((one) => one.error)
    if (refused) {
      // Where nothing is applied, there is nothing to remove.
      const message = heldCodes().length
        ? I18n.thisReferralAgentCodeDoNotWorkWithThePromoCodeApplied
        : reasonAgainst(refused, code)?.words || I18n.invalidReferralCode
      know({ message })
      return true
    }
  }
  application.put({ [AGENT]: code, ...(isReplacing && { promotionCodelist: codes.join(',') || null }) })
  const { agentName, allowRemoveAgent, isRenderCompliancePopup } = answer.data ?? {}
  know({ valid: code, name: agentName ?? '', isRemovable: allowRemoveAgent ?? false, message: undefined })

  if (heldSupervisor()) await recallSupervisor()
  else if (isEntered && !codes.length && mustBeConfirmed(isRenderCompliancePopup)) await confirmAdvice()
  return true
}

/** A friend's code counts in one application at a time. */
async function takeFrom(processId: string, code: string, [promoteCode = '']: readonly string[]) {
  if (!(await askUser('PopupErrorUsedOtherReferralProgram', { promoteCode }))) return true
  const { data, error } = await RegisterFlowService.discardProposal({ processId })
  if (!data && !error) return true
  return attempt({ code, codes: promoteCode ? [promoteCode] : [], isReplacing: true })
}

/** A friend's code brings a promotion, which doesn't go together with others. */
async function enterReferral(code: string) {
  let answer = await getCampaignByReferralCode(code)
  if (codeOf(answer) === 500) answer = await getCampaignByReferralCode(code)
  const { data } = answer
  if (!data) {
    if (codeOf(answer) !== RefusalCode.BadRequest) return false
    know({ message: I18n.invalidReferralCode })
    return true
  }
  const promoteCode = data.promoCode ?? ''
  if (findBy(data.labels, 'key', 'mgmPromotion')?.value !== 'yes') return true
  if (heldCodes().length && !(await askUser('PopupErrorApplyReferralProgram', { promoteCode }))) return true
  return attempt({ code, codes: promoteCode ? [promoteCode] : [], isReplacing: true })
}

async function reveal(entry: Promise<boolean>) {
  const isSettled = await entry
  const { message } = promotion.read().advice
  if (isSettled && message) refuse({ message })
  return isSettled
}

let entering: { code: string; isSettled: Promise<boolean> } | undefined

/**
 * Looks up what was typed, once, whatever ends the typing. Answers whether the entry has been dealt with; otherwise
 * it stays to be tried again.
 */
export function enterAgent(typed: string) {
  const code = typed.trim().toUpperCase()
  if (entering?.code === code) return entering.isSettled
  if (!code || (code === heldAgent() && code === promotion.read().advice.valid)) {
    know({ message: undefined })
    return Promise.resolve(true)
  }
  const isSettled = reveal(
    isReferralCode(code) ? enterReferral(code) : attempt({ code, codes: heldCodes(), isEntered: true }),
  )
  entering = { code, isSettled }
  return isSettled.finally(() => (entering = undefined))
}

/** Looks up a code that came with the application. */
export async function recallAgent() {
  const code = heldAgent()
  if (code && promotion.read().advice.valid !== code) await attempt({ code, codes: heldCodes() })
}

/**
 * Before the application is handed over: whether the agent may still sell, and the advice is confirmed. Whoever has
 * just confirmed it goes on with another press.
 */
export async function isAdviceSettled() {
  const { refusals } = promotion.read().advice
  await leaveInput()
  await entering?.isSettled
  // Whether to go on without the code that was typed last, its user decides.
  if (promotion.read().advice.refusals > refusals) return false
  const code = heldAgent()
  if (!code) return true
  const answer = await checkAgentCode(code)
  const verdict = judgeAgent(answer)
  if (!verdict) showFailure(answer)
  if (!verdict?.isValid) {
    if (verdict) refuse({ valid: '', message: I18n[verdict.message ?? 'incorrectAgentCode'] })
    if (verdict?.isForOthers) await askUser('WarningAgentCode')
    return false
  }
  if (heldSupervisor() || !mustBeConfirmed(answer.data?.isRenderCompliancePopup)) return true
  await confirmAdvice()
  return false
}
