/*
 * Checks the settings through the store itself: a service call writes, and a selector reads the
 * result back from the current state. The tests share one store and nothing here empties it
 * between them, so a test writes the values that it depends on. They cover what can't be told from
 * a single setter: overlapping uses of the loading overlay, remote texts that are malformed, and
 * which fields outlive a sign-out or a restart. The restart comes last, as it loads the modules
 * anew.
 */
import { endSession } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { crash } from '@/platform/crash'
import { files } from '@/platform/files'

import { OfflineSettingSelector, OfflineSettingService, withOverlay } from '.'

/**
 * Takes the state at the moment of the call; a state kept from before a write would still show the
 * old values.
 */
const read = <Value>(selector: (state: ReturnType<typeof RootStore.getState>) => Value) =>
  selector(RootStore.getState())
/**
 * Wraps each text as `{ _value }` and replaces the whole remote configuration, so keys of an
 * earlier call are gone.
 */
const publish = (values: Record<string, string>) =>
  OfflineSettingService.setRemoteConfig(
    Object.fromEntries(Object.entries(values).map(([key, _value]) => [key, { _value }])),
  )

describe('the loading overlay', () => {
  const isShown = () => read(OfflineSettingSelector.isShowGlobalLoadingSelector)

  test('stays as long as anyone needs it, however their tasks end', async () => {
    // Receives the promise's resolver, which lets the test decide when the first task ends.
    let finish = () => {}
    const submit = withOverlay(() => new Promise<void>((resolve) => (finish = resolve)))
    // The second task fails while the first still runs: its rejection reaches the caller, and only
    // its own hold on the overlay ends.
    await expect(withOverlay(() => Promise.reject())).rejects.toBeUndefined()
    expect(isShown()).toBe(true)
    finish()
    await submit
    expect(isShown()).toBe(false)
  })

  test('is not lowered by somebody who never raised it', async () => {
    await withOverlay(async () => {
      // The task around this call still holds the overlay, so a bare `false` leaves it up.
      OfflineSettingService.updateShowGlobalLoading(false)
      expect(isShown()).toBe(true)
    })
  })

  test('does not cover the sign-in for whoever has left', async () => {
    let finish = () => {}
    const late = withOverlay(() => new Promise<void>((resolve) => (finish = resolve)))
    // Ending the session drops the hold of the task that is still running. The overlay of the next
    // task therefore goes down with that task, although `late` hasn't finished.
    endSession('clear')
    await withOverlay(async () => expect(isShown()).toBe(true))
    expect(isShown()).toBe(false)
    // Lets the old task settle inside this test, so that it can't reach into the next one.
    finish()
    await late
  })

  // Direct calls act as one flag and aren't counted: two raises need one lowering, unlike
  // overlapping tasks.
  test('shown twice is hidden once', () => {
    OfflineSettingService.updateShowGlobalLoading(true)
    OfflineSettingService.updateShowGlobalLoading(true)
    OfflineSettingService.updateShowGlobalLoading(false)
    expect(isShown()).toBe(false)
  })
})

describe('remote values', () => {
  // Only the exact lower-case text `true` switches on.
  test.each([
    ['true', true],
    ['True', false],
    ['1', false],
  ])('the switch "%s" is %s', (text, isOn) => {
    publish({ isMaintained: text })
    expect(read(OfflineSettingSelector.isMaintainedSelector)).toBe(isOn)
  })

  // Covers text that doesn't parse, JSON that isn't a list, and a list whose only entry is null,
  // which is dropped.
  test.each(['', 'not JSON', '{"a":1}', 'null', '"text"', '[null]'])(
    'the list "%s" reads as empty',
    (text) => {
      publish({ typesOfBusiness: text })
      expect(read(OfflineSettingSelector.typesOfBusinessSelector)).toEqual([])
    },
  )

  test('a wrong value is recorded', () => {
    const record = jest.spyOn(crash, 'record')
    publish({ faqList: '[broken' })
    expect(read(OfflineSettingSelector.faqListSelector)).toEqual({})
    expect(record).toHaveBeenCalledTimes(1)
  })

  // The second publication brings a new wrapper with equal text, and another field changes too.
  // `toBe` demands the same object even so, which spares whoever compares by reference a needless
  // update.
  test('a document stays the same object until it changes', () => {
    const motorbikes = '[{"brand":"HONDA"}]'
    publish({ motorbikeJson: motorbikes })
    const before = read(OfflineSettingSelector.motorbikeSelector)
    publish({ motorbikeJson: motorbikes, isMaintained: 'false' })
    OfflineSettingService.setForceUpdate(true)
    expect(read(OfflineSettingSelector.motorbikeSelector)).toBe(before)
  })

  // The comparison is strict: the excluded text '30002' removes the second item, while the number
  // 30002 stays.
  test('products left out of browsing are told apart by kind too', () => {
    publish({ excludeProductsForBrowse: '[{"productId":"30002"}]' })
    const items = [{ productId: 30002 }, { productId: '30002' }, { productId: '10014' }]
    expect(OfflineSettingService.filterProductCanShow(items)).toEqual([items[0], items[2]])
  })
})

// In production the debug address is ignored. The empty debug secret counts as no override in
// either build, so both rows expect the built-in one.
test.each([
  ['production', 'https://backend.example', 'secret'],
  ['test', 'https://debug.example', 'secret'],
])('a %s build asks %s', (build, address, secret) => {
  Object.assign(settings, {
    IS_PRODUCTION: build === 'production',
    BASE_URL_DEV: 'https://backend.example',
    SECRET_GENERATE_OTP: 'secret',
  })
  OfflineSettingService.updateDebugBaseUrl('https://debug.example')
  OfflineSettingService.updateDebugSecretKey('')
  expect(OfflineSettingService.getBaseUrl()).toBe(address)
  expect(OfflineSettingService.getSecretKey()).toBe(secret)
})

test('the last four searches are kept, the latest first', () => {
  const search = OfflineSettingService.pushKeywordForFAQRecentSearch
  // After 'e' the list is e, d, c, b, as 'a' fell off the end. The repeated 'c' is taken out
  // before it is put in front, which gives c, e, d, b and loses no other word.
  for (const keyword of ['a', 'b', 'c', 'd', 'e', 'c']) search(keyword)
  expect(read(OfflineSettingSelector.faqRecentSearch)).toEqual(['c', 'e', 'd', 'b'])
  OfflineSettingService.removeKeyworkForFAQRecentSearch('unknown')
  OfflineSettingService.removeKeyworkForFAQRecentSearch('e')
  expect(read(OfflineSettingSelector.faqRecentSearch)).toEqual(['c', 'd', 'b'])
})

test('a sign-out leaves what is the phone’s, and nothing of what the user had begun', () => {
  OfflineSettingService.setIsShowingBankTransfer(true)
  OfflineSettingService.setLastSessionPolicy({ policy: { policyNumber: '1' } })
  // The bank transfer flag outlives the session, while the renewal policy goes with the user.
  endSession('clear')
  expect(read(OfflineSettingSelector.isShowingBankTransferSelector)).toBe(true)
  expect(read(OfflineSettingSelector.lastRenewalPolicySelector)).toBeUndefined()
})

test.each([
  ['a picture that is there', 'file:///me.png'],
  ['one that is not', undefined],
])("a social network's picture: %s", async (_, file) => {
  // The first row leaves its picture in the store. Without this the second row, where nothing is
  // written, would find that one.
  OfflineSettingService.clearBase64ImageFromCache()
  jest.spyOn(files, 'download').mockResolvedValue(file)
  await OfflineSettingService.downloadImageFromSocialNetworkToCache('https://pictures.example/me')
  expect(read(OfflineSettingSelector.base64SocialNetworkImageSelector)).toBe(file)
})

test('after a restart the words of a popup are still there, popups and passing flags are not', async () => {
  const { writeState } = await import('@/core/state')
  OfflineSettingService.onShowPopupWellcomeTavFromEmployee({ isShowPopup: true, companyName: 'Dravik' })
  OfflineSettingService.showSomethingWrong(true)
  OfflineSettingService.createPinCode('123456')
  OfflineSettingService.setForceUpdate(true)
  // Puts the state into storage now, so that the store loaded below has something to restore.
  writeState()

  // The next imports build a fresh store from storage. The selectors are imported again with it,
  // since those at the top belong to the old modules.
  jest.resetModules()
  const { RootStore: store } = await import('@/core/state')
  const { OfflineSettingSelector: selector } = await import('.')
  const state = store.getState()
  expect(selector.popupWelcomeTavFromCompanySelector(state)).toEqual({
    isShowPopup: false,
    companyName: 'Dravik',
  })
  expect(selector.isShowSomethingWrong(state)).toBe(false)
  expect(selector.isForceUpdateSelector(state)).toBe(false)
  expect(selector.pincodeSelector(state)).toBe('')
  // Searches the whole storage, because a PIN that reads as empty could still have been written.
  expect(JSON.stringify(Object.values(localStorage))).not.toContain('123456')
})
