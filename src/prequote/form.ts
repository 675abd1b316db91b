import type { ComponentType } from 'react'

import type { Answers, AnswersName } from '@/answers'
import type { PictureHandle } from '@/components'
import type { GeneralSettingProperty } from '@/core/generalSetting'
import type { FieldTable } from '@/forms'
import type { TextKey } from '@/i18n'
import type { QuoteGroup } from '@/plan'
import type { QuoteListRequest } from '@/search'

/** What a form is asked for. */
export interface Place {
  subCategoryId: string
  /** Something was answered before. */
  isAgain?: boolean
  /** A plan is open, and its price will change. */
  isFromPlan?: boolean
}

interface CardWords {
  title: string
  text?: string
  rows: readonly (readonly [label: string, value: string])[]
  note?: string
  warning?: string
}

type Values = Readonly<Record<string, unknown>>

/** What a sub-category wants to know before it can tell prices. */
export interface PreQuoteForm<Name extends AnswersName = AnswersName> {
  name: Name
  /** The list of the sub-categories that ask it. */
  setting: GeneralSettingProperty
  /** The list of those that sum the answers up above their plans, if it is another one. */
  summarySetting?: GeneralSettingProperty
  /** The list of the products whose price depends on it; their page sums the answers up. */
  productSetting?: GeneralSettingProperty
  /** That page tells them beside the price. */
  hasNoCard?: boolean

  words: (place: Place) => { title?: TextKey; text?: TextKey; submit: TextKey; cancel?: TextKey }
  picture?: PictureHandle
  /** In the order in which they are asked. */
  fields: (place: Place) => FieldTable
  /** Its new answers lead from the page of a plan back to the list. */
  leavesPlan?: boolean
  /** Comes before the first time that it is asked. */
  Before?: ComponentType
  /** Heads the whole screen, which a long form takes when it is asked again. */
  pageTitle?: TextKey

  /** What the fields hold at first, by their ids. */
  begin(answers: Answers[Name], place: Place): Values
  /** What is kept of them. */
  read(values: Values): Answers[Name]
  /** The answers under the gateway's names. */
  request(answers: Answers[Name]): Values
  load: (request: QuoteListRequest, told: Partial<Answers>) => Promise<QuoteGroup[] | undefined>
  /** What is wrong when no plan is offered for the answers. Without it, they are kept all the same. */
  refusal?: { field: string; text: TextKey }
  /** It was asked again and put away without an answer. */
  onCancel?: () => void

  cardPicture(answers: Answers[Name]): PictureHandle
  card(answers: Answers[Name], place: Place): CardWords
}
