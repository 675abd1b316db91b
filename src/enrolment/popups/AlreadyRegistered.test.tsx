/*
 * Checks that the dialog leads back to an earlier stage only from a screen that shows stages.
 * Session, stubbed reply, kept journey and open screen are set up before the dialog is drawn,
 * since it looks at the open screen while rendering.
 */
import { answerRequests, tokenOf } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { openScreen, press } from '@/components/testing/screens'
import { ScreenEnum } from '@/core/navigation'
import { holdTokens } from '@/core/session'
import { I18n } from '@/i18n'

import { currentJourney, keepJourney } from '../journey/state'
import { journeyOf } from '../testing'
import AlreadyRegistered from './AlreadyRegistered'

test.each([
  ['the review leads to the stage that asks for it', ScreenEnum.ReviewRegisterFlow, 'IDENTITY'],
  ['the page of a plan leaves another application alone', ScreenEnum.PlanDetail, 'REVIEW'],
] as const)('a car that is insured already: %s', async (_, screen, stage) => {
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  // Only this reply has the stage IDENTITY, so finding it afterwards shows that the journey was
  // moved.
  const identity = { ...journeyOf('XE'), applicationStage: 'IDENTITY', fields: [{ id: 'mrcPlateNumber' }] }
  answerRequests({ 'move-stage': { body: { data: identity } } })
  keepJourney({ ...journeyOf('XE'), fields: [] })
  await openScreen(screen, () => null)
  renderInApp(<AlreadyRegistered visible onClose={() => {}} />)
  // The title is part of the check: the button changes its text along with what it does.
  await press(stage === 'IDENTITY' ? I18n.backToScreenIdentity : I18n.okIGotIt)
  expect(currentJourney().applicationStage).toBe(stage)
})
