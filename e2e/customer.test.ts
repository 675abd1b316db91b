/*
 * Follows one customer from a friend's invitation through purchase, claim, renewal, refund and
 * change of number to the deletion of her account, once in Vietnamese and once in English. The
 * tests of a language share page and phone, set before the first of them, and each needs the
 * account, policy and claim that the earlier ones left behind. Requests to the sandbox stand in
 * for the insurer and for the passing of time.
 */
import { expect, type Page } from '@playwright/test'

import { newPhone, photo, test } from './phone'

const DAY = 86_400_000

// Each goes on where the one before has ended, on the same phone.
for (const language of ['vi', 'en'] as const)
  test.describe.serial(`a customer, ${language}`, () => {
    // Picks the words for the language of the run. The type is left open because patterns are
    // passed as well as plain words, such as /^Me$/ for the insured person.
    const say = <Words>(vietnamese: Words, english: Words) => (language === 'vi' ? vietnamese : english)
    let page: Page
    let phone: Awaited<ReturnType<typeof newPhone>>

    // The page is made here because Playwright's own page fixture lasts for one test only, while
    // this one has to keep its storage and its session through all of them.
    test.beforeAll(async ({ browser, baseURL }) => {
      const context = await browser.newContext({
        baseURL,
        viewport: { width: 390, height: 844 },
        hasTouch: true,
      })
      page = await context.newPage()
      // Answers each file chooser of this page for the whole series, so scanCard and addPhoto need
      // not wait for one themselves.
      page.on('filechooser', (chooser) => chooser.setFiles(photo))
      phone = await newPhone(page, language)
    })
    test.afterAll(() => page.context().close())

    // Bound to the end of the label only, so a tab is also found when something stands before its
    // name, such as a count.
    const tab = (name: string) => page.getByRole('tab', { name: new RegExp(`${name}$`) }).click()

    /** The last request to a path. */
    const received = async (path: string) => {
      const requests = await (await page.request.get('/sandbox/requests')).json()
      // The search runs from the end, since earlier tests may have sent requests to the same path.
      // It gives undefined if there was none.
      return requests.findLast((each: { path: string }) => each.path === path)
    }

    // Photographs both sides of the card and fills in the address. It ends before the form is
    // sent, because the purchase and the proof of identity go on with different buttons.
    async function scanCard() {
      const { texts } = phone
      await phone.press(texts.takePhoto)
      await phone.sees(`${texts.docCaptureTitle}: ${texts.docCaptureBackSide}`)
      await phone.press(texts.takePhoto)
      await phone.sees(texts.reScanNid)
      // An island without wards.
      await phone.choose(texts.cityProvince, 'Thành phố Hải Phòng')
      await phone.choose(texts.district, 'Huyện Bạch Long Vĩ')
      await phone.fill(texts.addressDetail, 'Cảng cá')
    }

    // Gives the consents and pays by card. It expects to start on the page with the checkboxes,
    // and ends with a press on the button named by way on the gateway's page.
    async function checkOut(way: string) {
      const { texts } = phone
      const consent = (place: number) => page.getByRole('checkbox').nth(place).click()
      await consent(0)
      await consent(1)
      await phone.press(texts.agreeTeamCondition)
      // The third consent comes after the team's conditions have been agreed to, so the order of
      // these steps cannot be changed.
      await consent(2)
      await phone.press(texts.doCheckOut)
      // The gateway opens in a page of its own. The wait begins before the press, or that page
      // could appear before anyone listens.
      const gateway = page.context().waitForEvent('page')
      await phone.press(say('Thẻ ngân hàng', 'Card or bank account'))
      await (await gateway).getByRole('button', { name: way }).click()
    }

    test('comes by a friend, registers to buy, and has a policy', async () => {
      const { texts, press, sees } = phone
      await page.goto('/store?referralCode=TAV000001001')
      await page.getByRole('button', { name: 'Install' }).click()
      await press(texts.continueAsGuest)
      await press(say('Tai nạn', 'Accident'))
      await page.getByText(say('Tai nạn cá nhân', 'Personal Accident')).last().click()
      await page.getByText(say('An toàn 24/7', 'Accident 24/7')).click()
      // What the friend's link promises belongs to an account.
      await press(texts.exits)
      // As a guest she gets no further than a dialog that leads to registration. Afterwards the
      // purchase has to be started again.
      await phone.buy()
      await page.getByRole('dialog').getByRole('button', { name: texts.continue }).click()
      await phone.register('0866123123', 'Nguyễn Thu Hà')
      await phone.buy()
      await phone.choose(say('Ai được bảo hiểm?', 'Who is insured?'), say(/^Tôi$/, /^Me$/))
      await press(texts.continue)
      await press(say('Chụp CMND/CCCD', 'Scan NID/Citizen Card'))
      await scanCard()
      await press(texts.continue)
      await checkOut('issued at once')
      await sees(texts.purchasePolicySuccessfully)
      await press(texts.viewYourPolicies)
      await expect(page.getByText('Nguyễn Thu Hà').last()).toBeVisible()
      await expect(page.getByRole('button', { name: texts.downloadPolicyDetail })).toBeVisible()
    })

    test('has earned her friend a voucher', async ({ browser, baseURL }) => {
      // A second context has its own storage, so the friend can sign in without ending the
      // customer's session.
      const context = await browser.newContext({ baseURL, viewport: { width: 390, height: 844 } })
      // The friend's reward comes from the purchase in the test before, so the backend must keep
      // what it has.
      const friend = await newPhone(await context.newPage(), language, { isBackendKept: true })
      await friend.page.goto('/app/mgm')
      await friend.signIn('0912345678')
      await friend.sees(friend.texts.myInvitations.replace('{n}', '4'))
      await friend.sees(friend.texts.rewardedVouchers.replace('\n', ' '))
      await expect(friend.page.getByText('2', { exact: true })).toHaveCount(2)
      await context.close()
    })

    test('proves who she is, claims, and is told what the insurer wants', async () => {
      const { texts, press, sees, choose, fill } = phone
      const addPhoto = async () => {
        await page.getByRole('button', { name: texts.uploadDocumentsPhoto }).first().click()
        await press(texts.chooseFromLibrary)
      }
      // Continues on the page of the policy, where the first test has ended.
      await press(texts.makeAClaim)
      await choose(texts.toStartCouldYouTellUsMoreAboutWhatHappened, say('Ốm đau', 'Illness'))
      await press(texts.continue)
      await press(texts.proceedIdentityVerification)
      await press(texts.scanYourNID)
      await scanCard()
      await choose(texts.yourOccupations, say('Nhân viên văn phòng', 'Office worker'))
      await fill(texts.jobTitle, 'Designer')
      await press(texts.updateProfileAccount)

      await choose(
        say('Hình thức điều trị là gì?', 'What was the form of treatment?'),
        say('ngoại trú', 'Out-patient'),
      )
      await fill(say('Chẩn đoán ban đầu là gì?', 'What was the diagnosis?'), 'Viêm họng')
      await fill(say('Nơi điều trị ở đâu?', 'Where was the treatment?'), 'Bệnh viện Quận 7')
      await page
        .getByRole('combobox', {
          name: say('Ngày bắt đầu điều trị là ngày nào?', 'When did the treatment begin?'),
        })
        .click()
      await page.getByRole('dialog').last().getByText('1', { exact: true }).first().click()
      await press(texts.COMPLETED)
      await fill(say('Số tiền bạn yêu cầu bồi thường là bao nhiêu?', 'Which amount do you claim?'), '900000')
      await press(texts.continue)
      // Matches the first photo of each document, so two matches mean that two documents have one.
      const photos = page.getByRole('button', { name: / 1$/ })
      await addPhoto()
      // Waits for the first photo before the next is added, since addPhoto takes the first upload
      // button it finds, and that must by then belong to the other document.
      await expect(photos).toHaveCount(1)
      await addPhoto()
      await expect(photos).toHaveCount(2)
      await press(texts.continue)
      await page.getByRole('radio', { name: say('Tiền mặt', 'Cash') }).click()
      await press(texts.continue)
      await sees(texts.makeSureToCheckYourInformationAfterProceedingToESign)
      await press(texts.continue)
      await press(texts.yes)
      await press(texts.sentOTP)
      await sees(texts.enterOTP)
      await page.keyboard.type(await phone.codeFor('+84866123123'))
      await press(texts.submit)
      await press(texts.continue)
      await sees(texts.yourClaimRequestHasBeenSent)

      // The sandbox knows the claim by its processId, which the page does not show. It is read
      // from the form the app has just sent, so this has to follow the submission.
      const { processId } = (await received('/claim/submit-form')).body
      // Plays the insurer who asks for another document. The notification opened below depends on
      // it.
      await page.request.post('/sandbox/claims', { data: { processId, objection: 'WAITING_DOCUMENT' } })
      await press(texts.backToClaimScreen)
      await tab(texts.notificationMenu)
      await page
        .getByText(say('Công ty bảo hiểm cần thêm chứng từ', 'Your insurer needs another document'))
        .click()
      await page.frameLocator('iframe').getByRole('button').click()
      // Pages underneath may hold the same text, so hidden matches are left out and the last
      // visible one is taken.
      await page.getByText('PVI-').filter({ visible: true }).last().click()
      await press(texts.updateDocument)
      await addPhoto()
      await press(texts.continue)
      await sees(texts.yourClaimRequestHasBeenSent)
    })

    test('renews after a year, and gets money back for what is cancelled', async () => {
      const { texts, press, sees } = phone
      // Backend and phone are moved by the same 345 days, twenty short of a year. The backend gets
      // milliseconds, the phone minutes: 345 x 1,440 = 496,800. If only one moved, they would
      // disagree about the date.
      await page.request.post('/sandbox/clock', { data: { ahead: 345 * DAY } })
      await phone.restartAfter((345 * DAY) / 60_000)
      await phone.enter('246810', texts.enterPasswordToSignIn)
      await press(texts.renewalLottery.renew)
      const renew = page.getByRole('button', { name: texts.oneClickRenewal })
      // The first press brings up the discount, the second starts the renewal.
      await renew.click()
      await sees(texts.gotDiscountOnRenew)
      await renew.click()
      // Everything is known from the first time.
      await sees(say('Bạn mua bảo hiểm cho ai?', 'For whom do you buy this policy?'))
      await press(texts.continue)
      await sees(say('Giấy tờ tùy thân', 'Identity'))
      // No card is scanned this time: the identity from the first purchase has to be enough.
      await press(texts.continue)
      await checkOut('issued at once')
      // Whoever renews takes part in the lottery.
      const [, policyNumber] = /PVI-(\d+)/.exec(await page.getByText(/PVI-/).last().innerText()) ?? []
      // The lottery number is TT with the digits of the policy, so PVI-1100009 would give
      // TT1100009. If no policy number was found, this looks for TTundefined and fails.
      await sees(`TT${policyNumber}`)
      await press(texts.close)

      // Cancels the policy that was just renewed, which is why this belongs to the same test. The
      // refund in the menu follows from it.
      await page.request.post('/sandbox/cancellations', { data: { policyNumber } })
      await tab(texts.menu)
      await page.getByRole('button', { name: texts.refund }).click()
      await press(texts.provideBankInformationAction)
      await sees(texts.accountNumber)
      await press(texts.back)
      // The page before has the button's words as its text, without the arrow.
      await sees(texts.provideBankInformationAction.replace(' →', ''))
      await press(texts.back)
    })

    test('takes another number, and leaves nothing to whoever gets the phone', async () => {
      const { texts, press, sees } = phone
      await page.getByText(texts.changePhoneNumber).click()
      await press(texts.continue)
      await phone.enter('246810', texts.enterCurrentMPin)
      await phone.fill(texts.phoneNumber, '0966123123')
      await press(texts.continue)
      await sees(texts.otpVerifyTitle)
      await phone.enter(await phone.codeFor('+84966123123'), texts.otpCodeTitle)
      await press(texts.reLogin)

      // Somebody else signs in on the same phone, and must find neither notifications nor policies
      // of the customer.
      await phone.signIn('0377889900')
      await tab(texts.notificationMenu)
      await sees(texts.youDontHaveAnyNotification)
      await tab(texts.claimMenu)
      await tab(texts.policyMenu)
      await expect(page.getByText(/Nguyễn Thu Hà|PVI-11000/)).toHaveCount(0)
      await tab(texts.menu)
      await page.getByText(texts.signOut, { exact: true }).click()
      // The menu and the dialog both have a button with this label, so the search is limited to
      // the dialog.
      await page.getByRole('dialog').getByRole('button', { name: texts.signOut }).click()

      // The PIN is handed over here because the customer has her own, 246810, which still holds
      // after the change of number.
      await phone.signIn('0966123123', '246810')
      await tab(texts.menu)
      await page.getByText(texts.deleteAccount, { exact: true }).click()
      await press(texts.OK)
      await phone.enter(await phone.codeFor('+84966123123'), texts.otpCodeTitle)
      // The message shows that the session has ended. Storage is read once, without waiting, so it
      // must not be read before this.
      await sees(texts.expiredSession)
      const left = await page.evaluate(() => JSON.stringify(localStorage))
      expect(left).not.toContain('Nguyễn Thu Hà')
    })
  })
