import { stageToNudge } from './programme'

const now = Date.parse('2026-03-02T10:00:00Z')
const invited = (notifyAt?: string, status = 'CREATED') => ({
  stages: [
    { id: 1, name: 'REFERRAL_REGISTRATION_STAGE', status: 'COMPLETED' },
    { id: 2, name: 'REFERRAL_PURCHASING_STAGE', status, notifyAt },
  ],
})

test.each([
  [invited(), 2],
  [invited(undefined, 'COMPLETED'), undefined],
  [invited('2026-03-01T09:59:00Z'), 2],
  // Without a "Z" it is the same moment.
  [invited('2026-03-01T10:01:00'), undefined],
  [invited('soon'), undefined],
  [{}, undefined],
])('a friend is reminded of an open step once a day: %j', (invitation, id) => {
  expect(stageToNudge(invitation, now)?.id).toBe(id)
})
