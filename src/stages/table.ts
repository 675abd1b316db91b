import type { ComponentType } from 'react'

import type { PictureHandle } from '@/components'
import type { Form } from '@/forms'

/** What any process tells of the stage that it has come to. */
export interface StageOfProcess {
  processId: string
  /** The backend's own name of the stage. */
  currentStage?: string
  /** The number of stages, and of this one. */
  total?: number
  stageNo?: number
}

/** The way on from a stage, for whatever offers it. */
export interface ContinueProps {
  title: string
  /** Whether what was entered may be sent. */
  isReady: boolean
  onContinue: () => Promise<void>
}

/** What is done before a stage is sent. Only `true` goes on; a step that stops the press has told the user why. */
export type Step<Journey> = (journey: Journey) => boolean | Promise<boolean>

/** What is particular to a kind of stage. */
export interface StageRow<Journey> {
  /** Behind its title. */
  picture: PictureHandle
  /** Shown as [number of stages, this one] where the process doesn't tell them. */
  place?: readonly [total: number, stageNo: number]
  hidesProgress?: (journey: Journey) => boolean
  hidesBack?: (journey: Journey) => boolean
  /** What Back does in place of leading to the stage before. */
  goesBack?: (journey: Journey, form: Form) => (() => void) | undefined
  /** A page that comes before the stage, chosen as the stage opens. It calls `onContinue` to make room. */
  opensWith?: (journey: Journey, form: Form) => ComponentType<{ onContinue: () => void }> | undefined
  hidesBanner?: (journey: Journey, form: Form) => boolean
  /** In place of all sections of the form. */
  Content?: ComponentType
  /** Whether what was entered may be sent; asked again when something that it has read has changed. */
  isReady?: (journey: Journey, form: Form) => boolean
  /** What Continue does first, one after the other. */
  first?: readonly Step<Journey>[]
  /** In place of just sending the form, which it does, too. */
  submit?: (journey: Journey) => Promise<unknown>
  /** In place of "Continue". */
  continueTitle?: (journey: Journey, form: Form) => string
  /** In place of the button below the page; `false` where the content goes on by itself. */
  Foot?: ComponentType<ContinueProps> | false
  /** Floats above the foot of the screen until the end of the page is as near as `floatsUntil`. */
  Floating?: ComponentType<ContinueProps>
  floats?: (journey: Journey, form: Form) => boolean
  floatsUntil?: number
  /** There is no going on without what floats: on a page too short for it, it stands above the foot. */
  isFloatingKept?: boolean
}

export type StageTable<Journey> = Partial<Record<string, StageRow<Journey>>>
