/*
 * Maps names of popups and questions to dynamic imports, so a loader fetches its module when
 * called, and merges the questions' input and answer types into `Questions`.
 */
import type { AnswersName } from '@/answers'

import type { Place } from './form'

export const popups = { UnderConstructionAlert: () => import('./popups/UnderConstructionAlert') }

export const questions = {
  AnswersBeforeQuote: () => import('./popups/AnswersBeforeQuote'),
  PopupConfirmChangeCommon: () => import('./popups/ConfirmChange'),
}

declare module '@/core/questions' {
  interface Questions {
    AnswersBeforeQuote: (input: { name: AnswersName; place: Place }) => boolean
    PopupConfirmChangeCommon: () => boolean
  }
}
