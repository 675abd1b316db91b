/*
 * Checks that submitting goes on with the journey even when there is nothing left to upload. The
 * state is set up as it is after the photos arrived but the next step failed; one press must then
 * ask for the journey's start.
 */
import { act, fireEvent, screen } from '@testing-library/react'

import { answerRequests, tokenOf } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { ScreenEnum } from '@/core/navigation'
import { AuthenticationActions, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'

import { application, keepJourney } from '../journey/state'
import { journeyOf } from '../testing'
import { photoIds } from './photos'
import RetakePhotos from './RetakePhotos'

test('where all photos were sent and going on has failed, a further press does', async () => {
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  // The start fails with 503, but its request is still recorded, and that is what the test looks
  // for.
  const requests = answerRequests({ '/journey/start': { status: 503 } })
  const [id = ''] = photoIds
  keepJourney({ ...journeyOf('XE_PD'), fields: [{ id, value: 'dark', params: { status: 'REVISED' } }] })
  // Answering after keepJourney makes "bright" a change against the kept "dark", so the photo
  // counts as replaced. Neither value contains a slash, so nothing is taken for a file to upload.
  application.answer(id, 'bright')

  renderScreen(ScreenEnum.RetakePhotoFailedScreen, RetakePhotos)
  await act(async () => fireEvent.click(screen.getByRole('button', { name: I18n.submit })))
  expect(requests.map(({ url }) => url)).toContainEqual(expect.stringContaining('/journey/start'))
})
