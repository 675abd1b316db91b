import { answerOf, ask, http, notSent, RegisterFlowEnum, type Answer } from '@/backend'
import { files } from '@/platform/files'
import { succeeds } from '@/platform/succeeds'

import { currentJourney } from './state'

export const NIDSide = { NIDFrontSide: 'nid-front', NIDBackSide: 'nid-back' } as const

/** The documents that belong to the cover of a phone's screen. */
const DOCUMENT_UPLOAD_TYPE: Readonly<Record<string, { id: string; name: string }>> = {
  invoice: { id: '176', name: 'invoice' },
  imei: { id: '177', name: 'imei' },
}

interface Picture {
  imagePath: string
  /** What it shows, by the backend's name. */
  fileType?: string
  /** What was read from it. */
  response?: unknown
}

const parts = {
  processId: () => currentJourney().processId,
  appId: () => currentJourney().processId,
  fileType: ({ fileType }: Picture) => fileType,
  response: ({ response }: Picture) => (response ? JSON.stringify(response) : undefined),
  docName: ({ fileType = '' }: Picture) => DOCUMENT_UPLOAD_TYPE[fileType]?.name,
  docId: ({ fileType = '' }: Picture) => DOCUMENT_UPLOAD_TYPE[fileType]?.id,
}

const photo = { name: 'image.jpg', type: 'image/jpg' }
const picture = { name: 'image.png', type: 'image/png' }

interface Kind {
  to: string
  /** What the form holds, in its order; "image" and "file" are the picture itself. */
  holds: readonly (keyof typeof parts | 'image' | 'file')[]
  as: typeof photo
}

async function fill(form: FormData, { holds, as }: Kind, given: Picture) {
  for (const name of holds) {
    if (name === 'image' || name === 'file')
      await files.appendTo(form, name, { path: given.imagePath, ...as })
    else {
      const value = parts[name](given)
      if (value) form.append(name, value)
    }
  }
}

/** Sends a picture to the application that is open. `s3Link` is the address under which it is kept. */
const upload =
  <Read extends object = object>(kind: Kind) =>
  (given: Picture) =>
    ask(async (): Promise<Answer<{ s3Link?: string; fileType?: string } & Read>> => {
      const form = new FormData()
      // A picture from before a restart may be gone.
      if (!(await succeeds(fill(form, kind, given)))) return notSent
      return answerOf(await http.upload.post(kind.to, form))
    })

/** What the backend reads from an identity card: from its front, and the last one from its back. */
export interface CardData {
  fullName?: string
  dateOfBirth?: string
  nationalId?: string
  provinceCode?: string
  districtCode?: string
  wardCode?: string
  dateOfIssue?: string
}

export const uploadNid = upload<CardData>({
  to: RegisterFlowEnum.journeyUploadNid,
  holds: ['image', 'processId', 'fileType', 'response'],
  as: photo,
})
export const uploadImageSelfie = upload({
  to: RegisterFlowEnum.journeyUploadImageSelfie,
  holds: ['image', 'processId', 'response'],
  as: photo,
})
/** The registration of a vehicle. */
export const uploadPhotoMRC = upload<Record<string, string | undefined>>({
  to: RegisterFlowEnum.journeyUploadMRC,
  holds: ['image', 'processId', 'fileType', 'response'],
  as: photo,
})
/** A vehicle, or the invoice of its purchase. */
export const uploadPhotoOfVehicle = upload({
  to: RegisterFlowEnum.journeyUploadMRC,
  holds: ['image', 'processId', 'fileType'],
  as: picture,
})
export const uploadImage = upload({
  to: RegisterFlowEnum.journeyUpload,
  holds: ['fileType', 'image', 'processId'],
  as: picture,
})
/** A phone whose screen is covered, its invoice and its number. */
export const uploadPhotoCSP = upload({
  to: RegisterFlowEnum.journeyUploadCSP,
  holds: ['file', 'appId', 'docName', 'docId'],
  as: picture,
})
