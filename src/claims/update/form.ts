/*
 * Collects the further documents that an insurer wants for a submitted claim and sends them.
 * `askForDocuments` turns the claim into form entries and opens the form under its process id; the
 * screen fills them with photos, and `sendUpdate` gathers these by document code. Entries are
 * forgotten only after a successful answer, so a failure loses nothing.
 */
import { globalNavigate, resetNavigation, ScreenEnum } from '@/core/navigation'
import { defineState } from '@/core/state'
import { createForm, noForm } from '@/forms'
import type { SectionEntry } from '@/sections'

import { getDocumentNeedUpdate, LIST_ID_DOCUMENT_CLAIM, OTHER_DOCUMENTS } from '../documents'
import type { ClaimDetail, ClaimFile } from '../records'
import { sendDocuments } from '../requests'

const further = defineState({ name: 'claimDocuments', initial: noForm, user: 'all' })

/** What a submitted claim still needs. */
export const updateForm = createForm(further)

/**
 * Has the shape in which labels come in both languages, so that words made here can be read like
 * the backend's.
 */
const inBoth = (en: string | null | undefined, vi: string | null | undefined) => ({
  lang: { en: { text: en }, vi: { text: vi } },
})

/** The documents wanted again, and places for those that the claimant names. */
export function entriesFor({ claimDocuments }: ClaimDetail): SectionEntry[] {
  const { listDocumentNeedUpdate, listOtherDocumentUpdate } = getDocumentNeedUpdate(claimDocuments ?? {})
  // `params` is spread last, so a caller could also replace `form_type`.
  const headline = (id: string, params = {}) => ({ id, params: { form_type: 'headline', ...params } })
  // Each headline goes ahead of its documents and is left out when there are none. Other documents
  // become pairs, a name and an upload, sharing the number of their place: the first pair ends in
  // `_0`, the second in `_1`.
  return [
    ...(listDocumentNeedUpdate.length > 0 ? [headline('headlineFieldNeedUpdate')] : []),
    ...listDocumentNeedUpdate.map(({ fileCode = '', fileDisplayNameEn, fileDisplayNameVi }) => ({
      id: fileCode,
      value: [],
      required: true,
      params: {
        ...inBoth(fileDisplayNameEn, fileDisplayNameVi),
        fileCode,
        isOtherDocument: OTHER_DOCUMENTS.includes(fileCode),
      },
    })),
    ...(listOtherDocumentUpdate.length > 0
      ? [headline('updateClaimOtherDocuments', inBoth('Other documents', 'Các chứng từ khác'))]
      : []),
    ...listOtherDocumentUpdate.flatMap((documentCode, place) => [
      {
        id: `otherDocumentName_${place}`,
        value: null,
        params: { form_type: 'subHeadline', ...inBoth('Document name', 'Tên chứng từ'), isUsed: false },
      },
      {
        id: `uploadClaimDocument_otherDocument_${place}`,
        value: [],
        params: { documentCode, isUsed: false },
      },
    ]),
  ]
}

/** Leads to what the insurer wants. What was added for the same claim before and not sent is still there. */
export function askForDocuments(claim: ClaimDetail) {
  const { processId = '' } = claim
  // The form is opened before the screen is, so the screen finds its entries there. The process id
  // ties them to this claim.
  updateForm.open(entriesFor(claim), processId)
  globalNavigate(ScreenEnum.UploadAdditionalDocumentScreen, { claim })
}

/** What there is to send, by the code of each document. */
function documentsToSend() {
  const documents = updateForm.list().flatMap(({ id, value, params }) => {
    const photos = (value ?? []) as readonly ClaimFile[]
    const { documentCode } = (params ?? {}) as { documentCode?: string }
    // A listed id such as `CD_004` is its own code; an upload for another document takes the code
    // from its params. Headlines and name entries have neither, so they drop out below.
    const code = LIST_ID_DOCUMENT_CLAIM.includes(id) ? id : documentCode
    // The cast above proves nothing at run time, so the value is checked to be a list here;
    // documents without photos aren't sent.
    return code && Array.isArray(photos) && photos.length > 0 ? [[code, photos] as const] : []
  })
  // Codes have to differ: of two equal ones, the later list of photos would replace the earlier.
  return Object.fromEntries(documents)
}

export async function sendUpdate({ processId }: { processId: string }) {
  if (!processId) return
  const { data } = await sendDocuments(processId, documentsToSend())
  // No data means the request failed; the user stays where they are, with the photos kept.
  if (!data) return
  // Clears this claim's entries once they are sent, so that asking again starts with empty places.
  updateForm.forget(processId)
  resetNavigation(ScreenEnum.SuccessClaimScreen)
}
