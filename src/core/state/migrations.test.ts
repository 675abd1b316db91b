/*
 * Checks `migrate` against the real list of migrations, entering it at the latest version, at 64,
 * at 22 and without a version. Together the cases pin which entries run, what a change overwrites,
 * and that untouched slices and the given state are left alone.
 */
import { migrate, migrations } from './migrations'

const latest = migrations.length - 1

test('a state of the latest version, or of a later one, stays as it is', () => {
  const state = { offlineSettingName: { isClearSupervisorCode: true } }
  // A version is a position in the list, so an entry put in or taken out anywhere but at the end
  // would shift the later ones.
  expect(latest).toBe(65)
  expect(migrate(state, latest)).toBe(state)
  expect(migrate(state, latest + 1)).toBe(state)
})

test('a state of version 64 gets the last migration only', () => {
  const search = { recentSearch: ['car'] }
  const stored = { search, offlineSettingName: { isShowingBankTransfer: true, phoneBrands: ['old'] } }
  const migrated = migrate(stored, 64)
  // `toEqual` passes over members that are undefined, so `phoneBrands`, which the migration sets
  // to undefined, need not be listed.
  expect(migrated).toEqual({
    search,
    offlineSettingName: {
      isShowingBankTransfer: true,
      popupInputSupervisorCodeData: { isShow: false, agentName: '', supName: '', supCode: '' },
      isShowPopupCancelInputSupervisorCode: false,
      isClearSupervisorCode: false,
    },
  })
  expect(migrated.search).toBe(search)
  expect(stored.offlineSettingName).toEqual({ isShowingBankTransfer: true, phoneBrands: ['old'] })
})

test('a state without a version gets all of them, the later value winning', () => {
  const migrated = migrate({ logIn: { error: null }, claimName: { requestFields: [1] } }, -1)
  // `showPopupChangeNIDMessage` is set by version 7 and again by version 20, whose `subTitle`
  // shows that the later one won.
  expect(migrated).toMatchObject({
    logIn: { error: null },
    authentication: { userId: null, typeLogin: 'LogOut', isShowEndSession: false },
    claimName: { requestFields: [1], currentClaim: { memberId: -1 }, policiesToClaim: [] },
    offlineSettingName: {
      showPopupChangeNIDMessage: { isShow: false, title: '', subTitle: '' },
      showPopupResumeClaim: { policyId: -1, productId: '' },
      popupTravelEasy: { travelLocal: '1', showFromPlanDetail: false },
    },
  })
  expect(migrated.offlineSettingName).toHaveProperty('termLifeAssertion', { premium: undefined })
})

test('records that gain a member keep the others; the refund state starts anew', () => {
  const migrated = migrate(
    {
      claimName: { currentClaim: { planId: 'P1', memberId: 7 } },
      refundFlowStateName: { refunds: [{ id: 1 }], left: 'over' },
    },
    22,
  )
  // Version 23 merges into `currentClaim`, so `planId` and `memberId` survive.
  expect(migrated.claimName).toEqual({ currentClaim: { planId: 'P1', memberId: 7, productId: undefined } })
  expect(migrated.refundFlowStateName).toEqual({
    refunds: [],
    specificRefund: null,
    policy: null,
    isDisplayedPopupRefundGuide: false,
  })
})
