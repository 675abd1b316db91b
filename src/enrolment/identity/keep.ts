/*
 * Sends the pictures of a scan to the backend and writes what came back into the application. Each
 * upload keeps the texts of its answer under its picture in uploaded, and fillIn builds its
 * entries from them, so it has to run after the uploads. A picture that wasn't taken is no
 * failure: its upload passes and its fields are left out.
 */
import { showFailure } from '@/backend'
import { toDay } from '@/core/day'
import { I18n } from '@/i18n'
import type { Capture } from '@/platform/identityCheck'

import { application } from '../journey/state'
import { NIDSide, uploadImageSelfie, uploadNid, type CardData } from '../journey/uploads'
import type { Picture, Step } from './scan'

const send: Record<Picture, (capture: Capture) => ReturnType<typeof uploadNid>> = {
  front: ({ imagePath, reading }) =>
    uploadNid({ fileType: NIDSide.NIDFrontSide, imagePath, response: reading }),
  back: ({ imagePath, reading }) =>
    uploadNid({ fileType: NIDSide.NIDBackSide, imagePath, response: reading }),
  selfie: (capture) => uploadImageSelfie({ imagePath: capture.imagePath, response: capture }),
}

/** The texts of an answer. Names and numbers may come in quotes. */
const textsIn = (data: object): CardData & { s3Link?: string } =>
  Object.fromEntries(
    Object.entries(data).flatMap(([name, value]) =>
      typeof value === 'string' ? [[name, value.replaceAll('"', '')]] : [],
    ),
  )

export const upload =
  (picture: Picture): Step =>
  async ({ pictures, uploaded }) => {
    const capture = pictures[picture]
    // Without a picture the step must still succeed, or a scan that relies on the card on file
    // would end here.
    if (!capture) return true
    const answer = await send[picture](capture)
    const texts = answer.data && textsIn(answer.data)
    // The link alone decides: an answer with other texts but no s3Link counts as failed, and
    // nothing of it is kept.
    if (texts?.s3Link) uploaded[picture] = texts
    else showFailure(answer, I18n.uploadFailed)
    return !!texts?.s3Link
  }

/** A new province empties what lies within the old one. */
const addressOf = ({ provinceCode, districtCode, wardCode }: CardData) =>
  provinceCode
    ? {
        permanentProvince: provinceCode,
        permanentDistrict: districtCode ?? null,
        permanentWard: (districtCode && wardCode) ?? null,
      }
    : {}

export const fillIn: Step = ({ pictures, uploaded: { front, back, selfie }, match, gender }) => {
  const found = {
    ...(front && {
      nationalIdFrontLink: front.s3Link,
      policyHolderFullName: front.fullName || undefined,
      policyHolderDateOfBirth: toDay(front.dateOfBirth) || undefined,
      policyHolderNationalId: front.nationalId || undefined,
      policyHolderGender: gender,
      scanNIDFront: pictures.front?.reading,
      ...addressOf(front),
    }),
    ...(back && {
      nationalIdBackLink: back.s3Link,
      policyHolderNidDateOfIssue: toDay(back.dateOfIssue) || undefined,
      scanNIDBack: pictures.back?.reading,
    }),
    ...(selfie && {
      selfieLink: selfie.s3Link,
      selfieResponse: pictures.selfie,
      selfieMatchingResponse: match,
    }),
  }
  // Only undefined is dropped, so a text that came back empty changes nothing. The null from
  // addressOf passes: a province without a district puts null for both district and ward.
  application.put(Object.fromEntries(Object.entries(found).filter(([, value]) => value !== undefined)))
  return true
}
