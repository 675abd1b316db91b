/*
 * Folds lists of events through follow and checks the state in which a call ends, then checks how
 * talk time is written.
 */
import { follow, talkTime, type Talk } from './talk'

type Event = Parameters<typeof follow>[1]
/**
 * Each event meets the state left by the one before: created gives "connecting", and ended then
 * gives "failed".
 */
const after = (...events: Event[]) => events.reduce<Talk>(follow, 'starting')

test.each<[Talk, Event[]]>([
  ['failed', ['created', 'ended']],
  ['failed', ['lost']],
  ['over', ['created', 'ringing', 'answered', 'ended']],
  ['over', ['created', 'answered', 'decline', 'ended']],
  // Every attempt begins anew, whatever became of the one before.
  ['failed', ['created', 'answered', 'decline', 'ended', 'begin', 'created', 'ended']],
])('a call is %s after %j', (talk, events) => expect(after(...events)).toBe(talk))

test('a long talk has many minutes', () => {
  expect([9, 65, 6005].map(talkTime)).toEqual(['00:09', '01:05', '100:05'])
})
