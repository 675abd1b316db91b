/*
 * Drives the offer hook with a mocked sensor and prompt, and follows it by three signs: the
 * question that stands, the flag in the store, and whether onLeave was called. The store is the
 * real one and is shared by the tests, so the helper ends the session before it renders the hook.
 */
import { act, renderHook } from '@testing-library/react'

import { tokenOf } from '@/backend/testing'
import { endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { biometrics, type BiometricResult, type BiometricSensor } from '@/platform/biometrics'

import { fakeBackend } from '@/backend/testingReplies'
import { BiometricSettingService } from './service'
import { BiometricSettingSelector } from './state'
import { useBiometricOffer } from './useBiometricOffer'

const ready: BiometricSensor = { kind: 'face', state: 'ready' }

async function offer(sensor: BiometricSensor, ...results: BiometricResult[]) {
  endSession('clear')
  jest.spyOn(biometrics, 'getSensor').mockResolvedValue(sensor)
  const prompt = jest.spyOn(biometrics, 'prompt')
  // The results queue up, one for each prompt: with 'failed', 'passed' the first yes fails and the
  // second passes.
  for (const result of results) prompt.mockResolvedValueOnce(result)
  const onLeave = jest.fn()
  const { result } = renderHook(() => useBiometricOffer(onLeave))
  await act(() => result.current.start())
  return {
    onLeave,
    answer: (isYes: boolean) => act(() => result.current.dialog.onAnswer(isYes)),
    // Reads result.current at the time of the call, because a render replaces it; a dialog taken
    // out once would keep showing the old question.
    asked: () => result.current.dialog.question?.about,
  }
}

const isOn = () => BiometricSettingSelector.approveUseBiometrics(RootStore.getState())

test('a phone without a sensor goes on at once', async () => {
  const { onLeave, asked } = await offer({ state: 'notAvailable' })
  expect(asked()).toBeUndefined()
  expect(onLeave).toHaveBeenCalledTimes(1)
})

test('whoever declines goes on', async () => {
  const { onLeave, answer } = await offer(ready)
  await answer(false)
  expect(onLeave).toHaveBeenCalledTimes(1)
  expect(isOn()).toBe(false)
})

test('a face that is not recognized can be shown again', async () => {
  const sent = fakeBackend({})
  const { onLeave, answer, asked } = await offer(ready, 'failed', 'passed')
  // The tokens may come after the offer.
  const accessToken = tokenOf('7')
  // Held only after the hook has started, so the request must take the token at the time of
  // sending; the header expected below is this one.
  holdTokens({ accessToken, refreshToken: 'renewal' })
  expect(asked()).toBe('offer')
  await answer(true)
  expect(asked()).toBe('notRecognized')
  expect(isOn()).toBe(false)
  await answer(true)
  expect(asked()).toBeUndefined()
  expect(isOn()).toBe(true)
  // After a pass the service itself moves to the success screen, so the hook must not leave as
  // well.
  expect(onLeave).not.toHaveBeenCalled()
  const told = (isBiometricLogin: boolean) => ({
    path: '/auth/set-biometric',
    headers: { Authorization: `Bearer ${accessToken}` },
    body: { isBiometricLogin },
  })
  // Looks at the latest request only, and toMatchObject lets further fields such as deviceId pass.
  expect(sent.at(-1)).toMatchObject(told(true))

  // Both queued results are used up by now, so turning off needs one of its own.
  jest.spyOn(biometrics, 'prompt').mockResolvedValueOnce('passed')
  await act(() => BiometricSettingService.turnOffMethodUsingBiometrics())
  expect(isOn()).toBe(false)
  expect(sent.at(-1)).toMatchObject(told(false))
})

test('where nothing is enrolled the settings are offered, and the offer comes after the return', async () => {
  const open = jest.spyOn(biometrics, 'openSettings').mockResolvedValue(true)
  const { onLeave, answer, asked } = await offer({ kind: 'fingerprint', state: 'notEnrolled' })
  expect(asked()).toBe('notEnrolled')
  await answer(true)
  expect(open).toHaveBeenCalled()
  // The new sensor state has to be in place before the event, since the return to the page is what
  // makes the hook look again.
  jest.spyOn(biometrics, 'getSensor').mockResolvedValue({ kind: 'fingerprint', state: 'ready' })
  await act(async () => void document.dispatchEvent(new Event('visibilitychange')))
  expect(asked()).toBe('offer')
  expect(onLeave).not.toHaveBeenCalled()
})
