import { AppRegistry, AppState, PermissionsAndroid } from 'react-native'

import { background } from '@/platform/calls/background'

import { phone } from './phone'

const notice = { title: 'Consultants', text: 'Call in progress' }
const settle = () => new Promise((resolve) => setTimeout(resolve))

/** Android runs the task once the service is in front. */
const runTask = () => AppRegistry.startHeadlessTask(1, 'call1', {})

const allow = (isAllowed: boolean) => jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(isAllowed)

test('a call without the microphone, or begun behind another app, gets no service', async () => {
  allow(false)
  background.hold(notice)
  allow(true)
  AppState.currentState = 'background'
  background.hold(notice)
  await settle()
  expect(phone.services).toEqual([])
})

test('a service never stops before it is in front, however short the call was', async () => {
  allow(true)
  AppState.currentState = 'active'
  const letGo = background.hold(notice)
  letGo()
  await settle()
  expect(phone.services).toEqual(['starts microphone'])
  runTask()
  await settle()
  expect(phone.services).toEqual(['starts microphone', 'stops'])
})
