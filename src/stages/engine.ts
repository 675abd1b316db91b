import {
  answerOf,
  ask,
  http,
  isRefusal,
  notSent,
  showRefusal,
  showSystemError,
  type Answer,
  type handleBackendError,
} from '@/backend'
import { currentRouteName } from '@/core/navigation'
import type { Answers, Form } from '@/forms'
import { I18n } from '@/i18n'

import { oneAtATime } from './gate'
import type { Process } from './process'

type Cancelled = Answer<{ success?: boolean }>

/** A kind of process that the backend leads from form to form. */
interface Kind<Journey extends Process> {
  /** The addresses of its steps; some depend on the process. */
  paths: (journey: Partial<Journey>) => Record<'start' | 'submit' | 'move' | 'cancel', string>
  /** What is entered on the stage that is shown. */
  form: Form
  /** The process that is held. */
  held: () => Journey
  /**
   * Keeps an answer and leads to what comes next. `from` is the step that was answered, or where a start came from.
   * False for a stage that the app can't show, of which the user has been told.
   */
  take: (journey: Journey, from: string) => boolean
  /** Asks how far a process has come: after an answer that got lost, or after this refusal. */
  locate: (journey: Journey, refusal?: Answer) => Promise<Answer<Journey>>
  /** Shows what a refusal asks for, by its reason; answers whether there was anything to show. */
  react: typeof handleBackendError
  /** Why a process is given up, where the backend wants to know. */
  reason?: string
  /** What a refusal to give up a process comes to: one that was gone already is given up all the same. */
  judgeCancel?: (refusal: Cancelled, processId: string) => Cancelled | Promise<Cancelled>
}

/** Asks for a stage. What can't be gone on with is a failure. */
export async function askForStage<Journey extends Process>(address: string, body: object) {
  const result = await http.user.post<Answer<Journey>>(address, body)
  const fields = result.data?.data?.fields && [{ id: '' }]
  return answerOf(result, { like: { processId: '', applicationStage: '', fields } })
}

const ENDS = ['COMPLETED', 'CANCELLED', 'EXPIRED']

/** What is done on a stage that is shown, unlike a start. */
const isStep = (from: string) => from === 'submit' || from === 'move'

/** A step that was sent, with what was entered by then. */
interface Sent {
  isSubmit: boolean
  entered: Answers
}

/** A process that was sent or given up on another phone, of which its user is told. */
export function endedAs<Journey extends Process>(stage: 'COMPLETED' | 'CANCELLED', held: Journey): Journey {
  if (stage === 'CANCELLED') showSystemError(I18n.theProgressIsCancelled)
  return { ...held, applicationStage: stage, currentStage: stage }
}

/** Leads a kind of process. Each step answers what the backend said; the user has been told of a refusal. */
export function leadJourney<Journey extends Process>(kind: Kind<Journey>) {
  const { paths, form, held, take, locate, react, reason, judgeCancel } = kind

  /** Without a reaction of its own, people read the code of a refusal. */
  function report(answer: Answer, address: string, from?: string, processId?: string) {
    if (answer.error && !react(answer.error.error?.errors, address, from, processId)) showRefusal(answer)
  }

  /** The last step, where it led nowhere: it may have been taken all the same. */
  let unanswered: Sent | undefined

  function open(journey: Journey, from: string, sent: Sent) {
    if (sent.isSubmit) form.settle()
    unanswered = take(journey, from) ? undefined : sent
    if (ENDS.includes(journey.applicationStage)) form.forget(journey.processId)
  }

  /** Asks where the process stands, if that isn't known. Answers nothing where the next step can be sent from here. */
  async function findElsewhere(sent = unanswered, refusal?: Answer) {
    if (!sent) return undefined
    const { processId, currentStage } = held()
    const answer = await locate(held(), refusal)
    if (!answer.data) return answer
    if (answer.data.processId === processId && answer.data.currentStage === currentStage) return undefined
    // What was entered since is missing there: the process returns to the stage that is shown.
    const isChanged = form.changes() !== sent.entered
    const back = { processId, taskDefinitionKey: currentStage }
    if (isChanged && (await askForStage(paths(held()).move, back)).data) return undefined
    open(answer.data, 'submit', sent)
    return answer
  }

  /** The app stays covered until the next screen is there. */
  const send = (address: string, body: object, from: string) =>
    ask(async () => {
      const elsewhere = await findElsewhere()
      if (elsewhere) return elsewhere
      const sent = { isSubmit: from === 'submit', entered: form.changes() }
      const answer = await askForStage<Journey>(address, body)
      if (answer.data) open(answer.data, from, sent)
      else unanswered = isRefusal(answer) ? undefined : sent
      if (!isRefusal(answer) || !isStep(from)) return answer
      // Another phone may have led the process on, and what is entered here is not what was sent there.
      const moved = await findElsewhere({ ...sent, isSubmit: false }, answer)
      return moved?.data ? moved : answer
    })

  const placeOf = () => [currentRouteName(), held().processId, held().currentStage].join()
  const whileStageStays = () => {
    const place = placeOf()
    return () => placeOf() === place
  }

  const move = (taskDefinitionKey: string, processId = held().processId) =>
    oneAtATime(async () => {
      const answer = await send(paths(held()).move, { processId, taskDefinitionKey }, 'move')
      showRefusal(answer)
      return answer
    }, whileStageStays())

  return {
    start: (request: object, { from = '', ...journey }: { from?: string } & Partial<Journey> = {}) =>
      oneAtATime(async () => {
        const address = paths(journey as Partial<Journey>).start
        unanswered = undefined
        const answer = await send(address, request, from)
        report(answer, address, from)
        return answer
      }),

    /** Sends the form back, whole. */
    submit: () =>
      oneAtATime(async () => {
        const { processId } = held()
        if (!processId) return notSent
        const address = paths(held()).submit
        const answer = await send(address, { processId, fields: form.list() }, 'submit')
        report(answer, address, undefined, processId)
        return answer
      }, whileStageStays()),

    /** Goes to another stage, by the backend's name. */
    move,
    back: () => move(held().previousStage ?? ''),

    cancel: (journey: Partial<Journey> = held()) =>
      oneAtATime(async () => {
        const address = paths(journey).cancel
        const body = { processId: journey.processId, reason }
        const answer = await ask(async () => {
          const told: Cancelled = answerOf(await http.user.post<Cancelled>(address, body))
          return told.error && judgeCancel ? judgeCancel(told, String(journey.processId)) : told
        })
        report(answer, address)
        if (answer.data?.success) form.forget(String(journey.processId))
        else if (answer.data) showSystemError()
        return answer
      }),
  }
}
