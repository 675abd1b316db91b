/*
 * Judges a health declaration twice: whether enough is told to go on, and whether the answers fit
 * the product. Both checks pick their questions and read their values in the same way, while the
 * stage for photos goes round that pick. The steps answer true to let the user go on, and false
 * once they have opened another page themselves. Failure is reported where it is found, success by
 * a step of its own that can stand behind the others.
 */
import { checkGeneralSetting } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { globalNavigate, resetNavigation, ScreenEnum } from '@/core/navigation'
import { ProductIdEnum } from '@/core/products'
import { isEmpty, type Form } from '@/forms'
import { divideForm, type SectionEntry } from '@/sections'
import type { Step } from '@/stages'
import { EventNameTrackEnum, EventPropsTrackEnum as Property, setCTCustomEvent } from '@/tracking'

import { isStageComplete } from '../../journey/completeness'
import { mayContinue } from '../../journey/stageCheck'
import { RegisterFlowService } from '../../journey/service'
import { application } from '../../journey/state'
import type { JourneyInfo } from '../../journey/types'
import { aboutPurchase } from '../reports'

const PHOTOS_OF_PROPERTY = 'PHD_PropertyVerification'

/** What is asked about somebody's health, each with the answer that the product expects. */
function questionsOf({ carrierProductId }: JourneyInfo, form: Form) {
  // An id without an entry yields an empty list, which flatMap drops.
  const entries = form.ids().flatMap((id) => (form.entry(id) as SectionEntry | undefined) ?? [])
  const { ListProductCheckRequireFieldUnderwriting } = GeneralSettingPropertyEnum
  // Listed products have their questions found by id, in whichever section they stand. For the
  // others only the first group counts, without its notices; where there is no group, there is no
  // question and nothing to hold against anybody.
  return checkGeneralSetting(ListProductCheckRequireFieldUnderwriting, carrierProductId)
    ? entries.filter(({ id }) => id.includes('questionnaire'))
    : (divideForm(entries).groups[0]?.fields ?? []).filter(({ id }) => form.row(id)?.kind !== 'notice')
}

const expectedFor = ({ params }: SectionEntry) => params?.expectedAnswer
/** As it came or was answered since. */
const valueOf = (form: Form, { id, value }: SectionEntry) => {
  const answer = form.get(id)
  // Being among the changes decides, not having a value: an 'N' that came and was then emptied
  // counts as empty, not as 'N'.
  return id in form.changes() ? answer : value
}

/** An unanswered question isn't held against the user. */
function isAgainst(form: Form, entry: SectionEntry) {
  const value = valueOf(form, entry)
  const expected = expectedFor(entry)
  // With 'N' expected, 'Y' counts against the user, while 'N' and '' don't.
  return expected === undefined ? value !== undefined : !isEmpty(value) && value !== expected
}

/**
 * Only null holds the user back in the last check; '' and undefined get past it, so a required
 * question left open has to be caught by mayContinue.
 */
export const isHealthTold = (journey: JourneyInfo, form: Form) =>
  journey.currentStage === PHOTOS_OF_PROPERTY
    ? isStageComplete(form, 'motorbike', journey.carrierProductId ?? '')
    : mayContinue(journey, form) && questionsOf(journey, form).every((entry) => valueOf(form, entry) !== null)

const report = (more: object) =>
  setCTCustomEvent(EventNameTrackEnum.PolicyUnderwritten, { ...aboutPurchase(), ...more })

/** Where the answers are final, nobody can come back to them: those that don't fit end the application. */
export const isFinal = (stage: string) =>
  checkGeneralSetting(GeneralSettingPropertyEnum.StageUnderwritingNotAllowBack, stage)

export const isHealthy: Step<JourneyInfo> = (journey) => {
  const isPhotos = journey.currentStage === PHOTOS_OF_PROPERTY
  if (isPhotos || !questionsOf(journey, application).some((entry) => isAgainst(application, entry)))
    return true
  report({
    [Property.Status]: 'Failure',
    [Property.UnderwritingFailureReason]: Property.UnderwritingFailureReasonDescription,
  })
  // A final stage ends the application and resets the navigation; elsewhere the page is merely
  // opened on top. The discarding isn't waited for, so the page changes at once.
  if (isFinal(journey.currentStage)) {
    void RegisterFlowService.discardProposal()
    resetNavigation(ScreenEnum.IneligibleUnderwriting)
  } else globalNavigate(ScreenEnum.IneligibleUnderwriting)
  return false
}

/** Some choose the day on which their policy begins; that page sends the stage. */
export const hasNoDayToChoose: Step<JourneyInfo> = ({ carrierProductId }) => {
  // Both must hold for the page to open: the product and an effectiveDate field in the
  // application. Otherwise the stage goes on as usual.
  if (carrierProductId !== ProductIdEnum.COMPREHENSIVE || !application.entry('effectiveDate')) return true
  resetNavigation(ScreenEnum.EffectiveDateScreen)
  return false
}

export const reportHealthy: Step<JourneyInfo> = () => {
  report({ [Property.Status]: 'Success' })
  return true
}
