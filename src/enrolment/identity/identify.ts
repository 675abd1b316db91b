/*
 * Runs a scan as a list of steps that share one Scan record: pictures go in first, are then
 * checked and uploaded, and what was found is written into the application at the end. The list is
 * fixed before its first step runs, from the product's needs and the card on file. Steps are
 * awaited one by one and the first false ends the scan, so a step that reads a picture must stand
 * after the one that takes it.
 */
import { imageUrlToFile, showSystemError, withOverlay } from '@/backend'
import { ProductIdEnum } from '@/core/products'
import { askUser } from '@/core/questions'
import { identityCheck } from '@/platform/identityCheck'

import { currentJourney } from '../journey/state'
import { openScannedFields } from '../sections/capture'
import { photographDocument, takeSelfie } from './camera'
import { checkAge, checkGender, isSameHolder, isSameInsured } from './checks'
import { fillIn, upload } from './keep'
import { cardOnFile, needsOnlyPictures, needsSelfie } from './known'
import { facesMatch } from './reading'
import { reportPictures } from './reportPictures'
import type { Scan, Step } from './scan'
import { beginScan } from './session'

const photograph =
  (side: 'front' | 'back'): Step =>
  async ({ pictures }) => {
    pictures[side] = await photographDocument('nationalId', side)
    return !!pictures[side]
  }

const photographFace: Step = async ({ pictures }) => {
  pictures.selfie = await takeSelfie()
  return !!pictures.selfie
}

/**
 * A front photographed in this scan wins over the stored one, which is fetched only when there is
 * no new picture.
 */
async function pictureOfCard({ pictures }: Scan) {
  const stored = cardOnFile()?.front
  return pictures.front?.imagePath ?? (stored && (await withOverlay(() => imageUrlToFile(stored))))
}

const compareFaces: Step = async (scan) => {
  const card = await pictureOfCard(scan)
  const selfie = scan.pictures.selfie?.imagePath
  if (!card || !selfie) {
    showSystemError()
    return false
  }
  // A rejected call leaves match undefined, which facesMatch takes as no match, so the user gets
  // the same popup. The answer stays in the scan because fillIn stores it later.
  scan.match = await identityCheck.compareFaces(selfie, card).catch(() => undefined)
  if (facesMatch(scan.match)) return true
  void askUser('PopupTheFaceNotMatch')
  return false
}

/** What the product needs, and what is known of the buyer, decide what there is to do. */
function stepsOfScan(): Step[] {
  const withSelfie = needsSelfie()
  // With a card on file the list starts at the face; the uploads of front and back then find no
  // picture and pass.
  const isOnFile = withSelfie && !!cardOnFile()
  const isForAnyAge = !withSelfie && currentJourney().carrierProductId === ProductIdEnum.PHD
  const isIdentified = withSelfie || needsOnlyPictures()
  return [
    ...(isOnFile ? [] : [photograph('front'), photograph('back')]),
    ...(withSelfie ? [photographFace, compareFaces] : []),
    ...(isForAnyAge ? [] : [checkAge]),
    checkGender,
    upload('front'),
    isIdentified ? isSameHolder : isSameInsured,
    upload('back'),
    upload('selfie'),
    fillIn,
  ]
}

/** Identifies the policy holder of the open application and fills in what is found; answers whether it succeeded. */
export async function identifyHolder() {
  const { processId, currentStage } = currentJourney()
  // Asked anew before each step, since process and stage may change while a step is awaited;
  // otherwise fillIn could write into another application.
  const isStillOpen = () =>
    currentJourney().processId === processId && currentJourney().currentStage === currentStage
  if (!(await beginScan(processId))) return false
  const scan: Scan = { pictures: {}, uploaded: {} }
  for (const step of stepsOfScan()) if (!isStillOpen() || !(await step(scan))) return false
  openScannedFields()
  reportPictures()
  return true
}
