/*
 * Saves the form as the user's profile. The pictures of a newly scanned card go first, because the
 * profile refers to them by the names the backend gives them; if one fails, the profile isn't
 * sent. Afterwards the user's data is loaded again. Failures are told to the user on the way, so a
 * caller gets just a boolean.
 */
import {
  ask,
  BackEndErrorEnum,
  changeUser,
  GeneralInformationSelectors,
  GeneralInformationService,
  reasonOf,
  showFailure,
} from '@/backend'
import { resetNavigation, ScreenEnum } from '@/core/navigation'
import { RootStore } from '@/core/state'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import type { Card } from '@/enrolment'
import type { Form } from '@/forms'
import { I18n } from '@/i18n'

import { isSameProfile, linksIn, profileIn, type Links } from './profile'

/** The names under which the pictures of a card are kept. They are sent once, however often the rest is refused. */
const kept = new WeakMap<Card, Links>()

async function send(fileType: 'nid_front' | 'nid_back', { imagePath, reading }: Card['front']) {
  const response = reading as object | undefined
  return ask(() => GeneralInformationService.uploadNid({ fileType, imagePath, response }))
}

/**
 * The names are kept only once both sides are through. If the back fails, the next attempt sends
 * the front again too.
 */
async function upload(card: Card) {
  const front = await send('nid_front', card.front)
  if (!front.data?.fileName) return void showFailure(front, I18n.uploadFailed)
  const back = await send('nid_back', card.back)
  if (!back.data?.fileName) return void showFailure(back, I18n.updateProfileFailed)
  const links = { front: front.data.fileName, back: back.data.fileName }
  kept.set(card, links)
  return links
}

const linksOnFile = () => linksIn(GeneralInformationSelectors.userProfileSelector(RootStore.getState()))

/**
 * A card first sent in this attempt ends the change on a screen of its own; otherwise the user
 * stays on the page.
 */
function tellTaken(isNewCard: boolean) {
  const errorCode = BackEndErrorEnum.NATIONAL_ID_EXISTED
  if (isNewCard) resetNavigation(ScreenEnum.UpdateProfileFailueScreen, { errorCode })
  else {
    showToast({ type: ToastEnum.ErrorSystem, position: ToastPositionEnum.Top, text1: I18n.error409 })
  }
}

/** Sends the profile, with the card that was scanned for it. Answers whether the backend has taken it. */
export async function saveProfile(form: Form, card: Card | undefined) {
  // Has to be asked before `upload`, which puts the card into `kept`; afterwards it would be false
  // for every card.
  const isNewCard = !!card && !kept.has(card)
  const links = card ? (kept.get(card) ?? (await upload(card))) : linksOnFile()
  if (card && !links) return false

  // Both days have to be filled by now: an empty one gives an invalid date, and `toISOString`
  // throws on that.
  const profile = profileIn(form, links)
  // The second function tells whether a loaded profile already says what was sent, so a change can
  // count as saved though its answer got lost.
  const answer = await ask(() =>
    changeUser(
      () => GeneralInformationService.updateProfile(profile),
      ({ data }) => !!data?.userProfile && isSameProfile(profile, data.userProfile),
    ),
  )
  const isSaved = !!answer.data?.success
  if (reasonOf(answer) === BackEndErrorEnum.NATIONAL_ID_EXISTED) tellTaken(isNewCard)
  else if (!isSaved) showFailure(answer, I18n.updateProfileFailed)
  // Also where it can't be loaded right now.
  if (isSaved) GeneralInformationService.changeKeptProfile(profile)
  // Runs after a refusal as well; its result isn't looked at, so `isSaved` alone decides the
  // answer.
  await ask(GeneralInformationService.getUserData)
  return isSaved
}
