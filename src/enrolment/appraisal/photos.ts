import * as pictures from '@/assets/image/car-photo'
import { pathToFile } from '@/backend'
import type { PictureHandle } from '@/components'
import { showWarning } from '@/core/toast'
import { fill, I18n, type TextKey } from '@/i18n'
import { files } from '@/platform/files'

import { application } from '../journey/state'
import { uploadImage } from '../journey/uploads'

interface Corner {
  /** What the backend calls such a photo. */
  fileType: string
  title: TextKey
  /** What must be seen on it. */
  shows: readonly TextKey[]
  /** What it looks like: in English, and in every other language. */
  examples: { en: readonly PictureHandle[]; vi: readonly PictureHandle[] }
}

const example = (en: PictureHandle, vi: PictureHandle) => ({ en: [en], vi: [vi] })
const stamps = [pictures.guidelineCarPhoto5, pictures.guidelineCarPhoto6]

/** The way around a car, in the order of its photos. */
export const corners: readonly Corner[] = [
  {
    fileType: 'front-corner-driver-seat',
    title: 'frontCornerOfTheDriverSeat',
    shows: ['theFrontOfYourVehicle', 'theVehicleBodyOnTheDriverSeat', 'theRegistrationPlates'],
    examples: example(pictures.guidelineCarPhoto1, pictures.guidelineCarPhoto1Vi),
  },
  {
    fileType: 'front-corner-passenger-seat',
    title: 'frontCornerOfThePassengerSeat',
    shows: ['theFrontOfYourVehicle', 'theVehicleBodyOnThPassengerSeat', 'theRegistrationPlates'],
    examples: example(pictures.guidelineCarPhoto2, pictures.guidelineCarPhoto2Vi),
  },
  {
    fileType: 'rear-corner-passenger-seat',
    title: 'rearCornerOfThePassengerSeat',
    shows: ['theRearOfYourVehicle', 'theVehicleBodyOnThePassengerSeat', 'theRegistrationPlates'],
    examples: example(pictures.guidelineCarPhoto3, pictures.guidelineCarPhoto3Vi),
  },
  {
    fileType: 'rear-corner-driver-seat',
    title: 'rearCornerOfTheDriverSeat',
    shows: ['theRearOfYourVehicle', 'theVehicleBodOnTheDriverSeat', 'theRegistrationPlates'],
    examples: example(pictures.guidelineCarPhoto4, pictures.guidelineCarPhoto4Vi),
  },
  {
    fileType: 'registration-stamp-or-chassis-number',
    title: 'registrationStampOrChassisNumber',
    shows: ['registrationInformationAffixedOntheWindshieldOfTheVehicleOr', 'chassisNumberOftheVehicle'],
    examples: { en: stamps, vi: stamps },
  },
]

export const photoIds = corners.map((_, place) => `photo${place + 1}`)
export const placeOfPhoto = (id: string) => photoIds.indexOf(id)
export const photoName = (place: number) => `${I18n.photo} ${place + 1}`

/** Photos on the phone have a path, those that were sent a key. */
export const isOnPhone = (photo: string | undefined): photo is string => !!photo?.includes('/')
export const addressOfPhoto = (photo: string | undefined) =>
  photo && (isOnPhone(photo) ? photo : pathToFile(photo))

/** Keeps a photo that is to be sent with the others, for whoever has to close the app on the way around the car. */
export const keepTaken = (place: number, path = '') => application.begin(photoIds[place] ?? '', path)

/** What was taken and not sent, as far as it is still on the phone. */
export const takenBefore = () =>
  Promise.all(
    photoIds.map(async (id) => {
      const path = application.begun(id)
      return path && (await files.exists(path)) ? path : undefined
    }),
  )

interface NewPhoto {
  /** Counted from 0. */
  place: number
  path: string
  /** By the backend's name, where it isn't that of its place. */
  fileType?: string
}

/** Sends photos of the car, all at once, each into its field. Answers the keys of those that arrived, by place. */
async function send(photos: readonly NewPhoto[]) {
  const keys = new Map<number, string>()
  await Promise.all(
    photos.map(async ({ place, path, fileType = corners[place]?.fileType ?? '' }) => {
      const { data } = await uploadImage({ fileType, imagePath: path })
      if (data?.s3Link) keys.set(place, data.s3Link)
    }),
  )
  application.put(Object.fromEntries([...keys].map(([place, key]) => [photoIds[place], key])))
  return keys
}

/** The user is told which ones didn't arrive. */
export async function sendPhotos(photos: readonly NewPhoto[]) {
  const keys = await send(photos)
  const lost = photos.filter(({ place }) => !keys.has(place)).map(({ place }) => place + 1)
  if (lost.length) {
    showWarning(
      fill(I18n.anErroOccurredWhileUploadingPhoto, { '{index}': lost.toSorted((a, b) => a - b).join() }),
    )
  }
  return { keys, hasLost: lost.length > 0 }
}

export async function sendOnePhoto(photo: NewPhoto) {
  const keys = await send([photo])
  if (!keys.size) showWarning(fill(I18n.anErroOccurredWhileUploadingPhoto, { ' {index}': '' }))
}
