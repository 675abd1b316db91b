import { recordsOf } from '@/core/lists'

const codes = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => `CD_${String(from + index).padStart(3, '0')}`)

/** The codes under which the documents of a claim are sent. */
export const LIST_ID_DOCUMENT_CLAIM = codes(1, 20)
/** Those of documents that the claimant names. */
export const OTHER_DOCUMENTS = codes(16, 20)

export type ClaimDocuments<File> = Readonly<Record<string, readonly File[] | null | undefined>>

/** The codes still free for further documents. */
export const getListItemOtherDocument = (documents: ClaimDocuments<unknown>) =>
  OTHER_DOCUMENTS.filter((code) => !documents[code])

/** What the insurer wants to be sent again, one file for each kind of document. */
export const getDocumentNeedUpdate = <File extends { isUpdateNeeded?: boolean }>(
  documents: ClaimDocuments<File>,
) => ({
  listDocumentNeedUpdate: Object.entries(documents).flatMap(([code, files]) =>
    LIST_ID_DOCUMENT_CLAIM.includes(code)
      ? recordsOf<File>(files)
          .filter(({ isUpdateNeeded }) => isUpdateNeeded)
          .slice(0, 1)
      : [],
  ),
  listOtherDocumentUpdate: getListItemOtherDocument(documents),
})
