import { codeOf, isDenial, OfflineSettingSelector, RefusalCode } from '@/backend'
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
import { codesWithoutReward, heldCodes } from '../codes'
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

export function removeSupervisor() {
  application.put({ [SUPERVISOR]: '', [AGREED_AT]: '' })
  know({ supervisor: undefined })
}

/** What came by a code goes with it: the supervisor who has confirmed the advice, or a friend's reward. */
const withoutAgent = () => ({
  [AGENT]: '',
  [SUPERVISOR]: '',
  [AGREED_AT]: '',
  promotionCodelist: codesWithoutReward().join(',') || null,
})

export function removeAgent(message?: string) {
  application.put(withoutAgent())
  know({ ...noAdvice, supervisor: undefined, message, reminders: promotion.read().advice.reminders })
}

export async function findSupervisor(code: string) {
  const userId = currentUserId() ?? undefined
  const answer = await checkSupervisorCode(code, userId)
  const { supCode, supName } = answer.data ?? {}
  const supervisor = supCode && supName ? { code: supCode, name: supName } : undefined
  return { supervisor, isRefused: !supervisor && (!!answer.data || isDenial(answer)) }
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

/** What has become of a code: "told" leaves it to its user how to go on, "unknown" is one that nobody could judge. */
type Outcome = 'settled' | 'told' | 'unknown'

function notChecked(): Outcome {
  know({ valid: '', message: I18n.codeNotChecked })
  return 'unknown'
}

interface Attempt {
  code: string
  /** The promotion codes beside which it is to count. */
  codes: readonly string[]
  /** These take the place of those that count now. */
  isReplacing?: boolean
  /** The user has just typed it, or wants to go on with it. */
  isWanted?: boolean
  /** The application that has the code can't be given up. */
  isHeldElsewhere?: boolean
}

/** Asks about a code. Only a verdict changes what the application holds. */
async function attempt(wish: Attempt): Promise<Outcome> {
  const { code, codes, isReplacing, isWanted, isHeldElsewhere } = wish
  const { processId } = currentJourney()
  const answer = await checkAgentCode(code, codes)
  const verdict = judgeAgent(answer)
  if (currentJourney().processId !== processId) return 'told'
  if (!verdict) return notChecked()
  const { isValid, isKept, isForOthers, usedIn } = verdict
  if (!isValid) {
    const message = verdict.message && I18n[verdict.message]
    // A code that another application keeps would hold this application back for ever.
    const isLost = isHeldElsewhere && code === heldAgent()
    if (isKept && !isLost) know({ valid: '', message })
    else removeAgent(message)
    if (isForOthers) await askUser('WarningAgentCode')
    return usedIn && !isHeldElsewhere ? takeFrom(usedIn, wish) : 'told'
  }

  // What the application holds is judged with its codes.
  const isOther = code !== heldAgent()
  if (codes.length && isOther) {
    const judged = await validatePromoCode(codes, code)
    if (!judged.data) return notChecked()
    const refused = judged.data.promotions.find((one) => one.error)
    if (refused) {
      // What would be replaced stands in nobody's way.
      const message = isReplacing
        ? reasonAgainst(refused, code)?.words || I18n.invalidReferralCode
        : I18n.thisReferralAgentCodeDoNotWorkWithThePromoCodeApplied
      know({ message })
      return 'told'
    }
  }
  application.put({
    ...(isOther && withoutAgent()),
    [AGENT]: code,
    ...(isReplacing && { promotionCodelist: codes.join(',') || null }),
  })
  const { agentName, allowRemoveAgent, isRenderCompliancePopup } = answer.data ?? {}
  know({
    valid: code,
    name: agentName ?? '',
    isRemovable: allowRemoveAgent ?? false,
    message: undefined,
    ...(isOther && { supervisor: undefined }),
  })

  if (heldSupervisor() && !promotion.read().advice.supervisor) await recallSupervisor()
  if (heldSupervisor() || !isWanted || codes.length || !mustBeConfirmed(isRenderCompliancePopup))
    return 'settled'
  await confirmAdvice()
  return 'told'
}

/** A friend's code counts in one application at a time. */
async function takeFrom(processId: string, wish: Attempt): Promise<Outcome> {
  const [promoteCode = ''] = [...wish.codes, ...heldCodes()]
  if (!(await askUser('PopupErrorUsedOtherReferralProgram', { promoteCode }))) return 'told'
  const answer = await RegisterFlowService.discardProposal({ processId })
  if (answer.data?.success) return attempt(wish)
  return answer.data || isDenial(answer) ? attempt({ ...wish, isHeldElsewhere: true }) : notChecked()
}

/** A friend's code brings a promotion, which doesn't go together with others. */
async function enterReferral(code: string): Promise<Outcome> {
  let answer = await getCampaignByReferralCode(code)
  if (codeOf(answer) === 500) answer = await getCampaignByReferralCode(code)
  const { data } = answer
  if (!data) {
    if (codeOf(answer) !== RefusalCode.BadRequest) return notChecked()
    know({ message: I18n.invalidReferralCode })
    return 'told'
  }
  const promoteCode = data.promoCode ?? ''
  if (findBy(data.labels, 'key', 'mgmPromotion')?.value !== 'yes') return 'settled'
  const hasOthers = codesWithoutReward().length > 0
  if (hasOthers && !(await askUser('PopupErrorApplyReferralProgram', { promoteCode }))) return 'told'
  return attempt({ code, codes: promoteCode ? [promoteCode] : [], isReplacing: true })
}

/** What ended the typing may have been a press far below: what stands in the way comes into sight. */
async function reveal(judging: Promise<Outcome>) {
  const outcome = await judging
  if (outcome !== 'unknown') know({ typed: undefined })
  if (outcome !== 'settled') know({ reminders: promotion.read().advice.reminders + 1 })
  return outcome
}

async function enter(): Promise<Outcome> {
  const { typed = heldAgent(), valid } = promotion.read().advice
  const code = typed.trim().toUpperCase()
  if (!code && heldAgent()) removeAgent()
  if (!code || (code === heldAgent() && code === valid)) {
    know({ message: undefined })
    return 'settled'
  }
  return isReferralCode(code)
    ? enterReferral(code)
    : attempt({ code, codes: codesWithoutReward(), isWanted: true })
}

let entering: Promise<Outcome> | undefined

export const typeAgent = (typed: string) => know({ typed })

/** Looks up what was typed, once, whatever ends the typing. What nobody could judge stays to be tried again. */
export const enterAgent = () => (entering ??= reveal(enter()).finally(() => (entering = undefined)))

/** Looks up a code that came with the application. */
export async function recallAgent() {
  const code = heldAgent()
  if (code && promotion.read().advice.valid !== code) await attempt({ code, codes: heldCodes() })
}

/**
 * Before the application is handed over: whether the agent may still sell, and the advice is confirmed. Whoever was
 * told or asked something goes on with another press.
 */
export async function isAdviceSettled() {
  const { reminders } = promotion.read().advice
  const isReminded = () => promotion.read().advice.reminders > reminders
  await leaveInput()
  await entering
  if (!isReminded() && promotion.read().advice.typed !== undefined) await enterAgent()
  if (isReminded()) return false
  const code = heldAgent()
  return !code || (await reveal(attempt({ code, codes: [], isWanted: true }))) === 'settled'
}
