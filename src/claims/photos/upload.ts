/*
 * Brings photos from the camera or library to the backend and files them in the form, and deletes
 * them again. Chosen photos are first cut down to what the document may still take, then sent in
 * packs side by side. Only the names that the backend answers with become entries of the field, so
 * the form never shows a photo from here that was not confirmed.
 */
import { answerOf, ask, ClaimEndPointEnum, http, notSent, showSystemError, type Answer } from '@/backend'
import { receivePhoto } from '@/components'
import type { Label } from '@/core/label'
import type { Entry, Form } from '@/forms'
import { I18n } from '@/i18n'
import { showSystemAlert } from '@/platform/alert'
import { files } from '@/platform/files'
import { media, type PickedFile } from '@/platform/media'
import { succeeds } from '@/platform/succeeds'

import type { ClaimFile } from '../records'
import { told } from '../refusals'
import { addPhotos, photosIn } from './list'
import { MOST_PHOTOS, pack, sortOut } from './packs'
import { noteRemoved } from './removed'

/**
 * Each photo goes up under this name and type, whatever the picked file says of itself.
 */
const picture = { name: 'image.png', type: 'image/png' }

interface Wish {
  form: Form
  /** The document, by its field. */
  id: string
  /** The claim that it belongs to. */
  processId: string
}

interface Uploaded {
  /** The names under which photos are kept. */
  uploadedFilenames: string[]
}

const upload = ({ form, id, processId }: Wish, photos: readonly PickedFile[]) =>
  ask(async (): Promise<Answer<Uploaded>> => {
    const body = new FormData()
    // Falls back to 'other' when the form has no field of that id.
    body.append('docId', form.entry(id) ? id : 'other')
    const fill = async () => {
      for (const { path } of photos) await files.appendTo(body, 'images', { path, ...picture })
    }
    // A photo may be gone by now.
    if (!(await succeeds(fill()))) {
      showSystemError(I18n.uploadFailed)
      // One unreadable file keeps its whole pack from being sent; the other packs are not touched.
      return notSent
    }
    body.append('processId', processId)
    const result = await http.upload.post<Answer<Uploaded>>(ClaimEndPointEnum.ClaimUploadDeleteDocument, body)
    const answer = told(answerOf(result, { like: { uploadedFilenames: [''] } }))
    if (answer.data && answer.data.uploadedFilenames.length < photos.length)
      showSystemError(I18n.uploadFailed)
    // Handed on even when names are missing: of two photos with one name back, the toast is shown
    // and the one that was kept still gets into the form.
    return answer
  })

interface DocumentParams extends Label {
  documentCode?: string
  fileCode?: string
  /** The claimant has named it, and the insurer wants it again. */
  isOtherDocument?: boolean
}

const paramsOf = ({ params }: Pick<Entry, 'params'>) => (params ?? {}) as DocumentParams

/** How a photo is filed. */
function fileOf(entry: Entry, fileName: string): ClaimFile {
  const { lang, documentCode, fileCode, isOtherDocument } = paramsOf(entry)
  // Without a documentCode, a field CD_004 files its photos with CD_004 as both code and category.
  // A named document takes the fileCode of its params and its English name instead.
  const code = documentCode || entry.id
  return {
    fileCode: isOtherDocument ? fileCode : code,
    fileCategory: isOtherDocument ? (lang?.en?.text ?? undefined) : code,
    fileDisplayNameEn: lang?.en?.text,
    fileDisplayNameVi: lang?.vi?.text,
    fileName,
    fileExtension: null,
  }
}

/** Sends photos on their way, in packs at once; each that arrives counts for itself. */
async function send(wish: Wish, photos: readonly PickedFile[]) {
  const { form, id } = wish
  // Held from before the wait, since the object itself is compared afterwards: a form opened anew
  // may have the same id with another entry.
  const entry = form.entry(id)
  const answers = await Promise.all(pack(photos).map((some) => upload(wish, some)))
  // A pack that failed adds no names. The rest keep the order of the packs, whichever was answered
  // first.
  const names = answers.flatMap(({ data }) => data?.uploadedFilenames ?? [])
  // Meanwhile the form may have been opened for something else.
  if (entry && entry === form.entry(id) && names.length > 0)
    addPhotos(
      form,
      id,
      names.map((name) => fileOf(entry, name)),
    )
}

export const sendTaken = (wish: Wish, photo: PickedFile) => send(wish, [photo])

export async function sendChosen(wish: Wish) {
  const held = photosIn(wish.form, wish.id).length
  // With 28 photos held, the library is asked for 2 at most.
  const chosen = await media.choosePhotos(MOST_PHOTOS - held)
  const photos = chosen.filter((photo) => typeof photo === 'object')
  if (photos.length < chosen.length) receivePhoto('noPicture')
  const { taken, hasTooLarge } = sortOut(photos, held)
  if (hasTooLarge) showSystemAlert(I18n.someImagesHaveASize, I18n.ok)
  // If nothing was taken, there are no packs, so no request is made and the form stays as it is.
  await send(wish, taken)
}

/** Removes a photo for good. */
export async function deletePhoto(photo: ClaimFile) {
  // Noted before the request, so the photo stays away even if the deletion fails or is never
  // answered.
  noteRemoved([photo])
  const data = { filenames: [photo.fileName] }
  return answerOf<{ deletedFilenames?: string[] }>(
    await http.user.delete(ClaimEndPointEnum.ClaimUploadDeleteDocument, { data }),
  )
}
