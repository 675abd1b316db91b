/*
 * Lets the user replace the photos that the insurer refused and submits the new ones together. The
 * judged photos are read once into local state, where retaking swaps in a path and clears the
 * status. Submitting uploads the paths, puts the returned keys in their place and goes on with the
 * journey if none was lost. The uploaded keys are also held by the application, which is how a
 * later press knows of them.
 */
import { useState } from 'react'

import { identityVerificationBannerImg } from '@/assets/image/register-flow'
import { getIconOfPhoto, StatusPhotoEnum } from '@/cars'
import { Button, Card, Flow, Screen, Stack, takePhoto, Text } from '@/components'
import { StageBanner } from '@/components/banners'
import { globalGoBack } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { EnrolmentHeader } from '../components/EnrolmentHeader'
import { goOnWithHeld } from '../journey/service'
import { application } from '../journey/state'
import { useTitles } from '../stages/table'
import { isOnPhone, photoIds, placeOfPhoto, sendPhotos } from './photos'
import { PhotoTile } from './PhotoTile'

/**
 * The place counts from 0, and photo is a path on the phone or a stored key. Without a status the
 * photo has no verdict, or no longer has one.
 */
interface Judged {
  place: number
  photo: string
  status?: string | null
  fileType?: string
}

/** Whether a photo has taken the place of the one that was judged. */
const isReplaced = (id: string) => id in application.changes()

const judged = (): Judged[] =>
  photoIds
    .filter((id) => application.entry(id))
    .map((id) => {
      // The docType of the entry goes along as fileType, so a new photo is sent under the same
      // name as the one it replaces.
      const { status, docType } = (application.entry(id)?.params ?? {}) as {
        status?: string
        docType?: string
      }
      // A verdict belongs to the photo that was judged. If photo2 was REVISED and has a new answer
      // since, its status is undefined here and it no longer blocks submitting.
      return {
        place: placeOfPhoto(id),
        photo: application.get(id),
        status: isReplaced(id) ? undefined : status,
        fileType: docType,
      }
    })

/** The photos that the insurer wants once more, among those that can stay. */
export default function RetakePhotos() {
  useLanguage()
  const { product, stage } = useTitles()
  // Passing the function itself makes it run for the first render only, so later renders don't
  // overwrite the photos taken here.
  const [photos, setPhotos] = useState(judged)
  // A single photo that is still REVISED keeps the submit button disabled.
  const isMissing = photos.some(({ status }) => status === StatusPhotoEnum.REVISED)

  async function retake(place: number) {
    const photo = await takePhoto()
    if (photo)
      setPhotos((all) => all.map((one) => (one.place === place ? { ...one, photo, status: undefined } : one)))
  }

  async function submit() {
    // Stored keys are skipped. If every photo is a key already, nothing is uploaded and hasLost is
    // false, so the journey can still go on.
    const taken = photos.filter(({ photo }) => isOnPhone(photo))
    const { keys, hasLost } = await sendPhotos(
      taken.map(({ place, photo, fileType }) => ({ place, path: photo, fileType })),
    )
    // Photos that arrived now have keys, and lost ones keep their path. If two of three arrive,
    // the next press uploads just the third.
    setPhotos((all) => all.map((one) => ({ ...one, photo: keys.get(one.place) ?? one.photo })))
    // Those that were sent before count, too, where going on failed.
    if (!hasLost && photoIds.some(isReplaced)) await goOnWithHeld()
  }

  // Photos with a status other than REVISED get no onRetake, so they are shown without a way to
  // replace them.
  return (
    <Screen
      header={<EnrolmentHeader isHiddenCancel onBackPress={globalGoBack} />}
      banner={<StageBanner picture={identityVerificationBannerImg} product={product} stage={stage} />}
      foot={<Button title={I18n.submit} disabled={isMissing} onPress={submit} />}
    >
      <Stack isFirst>
        <Text look="body">{I18n.pleaseProvidePhotosOfThePropertyForTheInsurerToConductAnAppraisal}</Text>
        <Card isForm>
          <Flow isClose>
            {photos.map(({ place, photo, status }) => (
              <PhotoTile
                key={place}
                place={place}
                photo={photo}
                icon={getIconOfPhoto(status)}
                onRetake={
                  !status || status === StatusPhotoEnum.REVISED ? () => void retake(place) : undefined
                }
              />
            ))}
          </Flow>
        </Card>
      </Stack>
    </Screen>
  )
}
