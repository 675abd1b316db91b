/*
 * Lists the documents of a plan as buttons. Each takes its title from the offline settings where
 * these know the document, and from the plan otherwise. A press opens either the terms as pages in
 * the app or one file, chosen by language where there are several.
 */
import { folderImg, paperClipImg } from '@/assets/image/icon'
import { OfflineSettingSelector } from '@/backend'
import { HandleDocsButton, Picture } from '@/components'
import { CardHead, CardPart } from '@/components/cards'
import { getPDFDocumentWithCurrentLang, matchingText } from '@/core/language'
import { DocumentTypeEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import type { ReferenceDocument } from '@/plan'

import { openDocument } from '../documents/openDocument'

interface DocumentViewComponentProps {
  documents?: readonly ReferenceDocument[]
  /** In place of the file, for terms that lie in the app as pages. */
  onOpenTerms?: () => void
}

/** What there is to read about a plan. */
export function DocumentViewComponent({ documents, onOpenTerms }: DocumentViewComponentProps) {
  useLanguage()
  const names = useRootSelector(OfflineSettingSelector.documentNameSelector)

  return (
    <CardPart>
      <CardHead
        start={<Picture source={folderImg} size={32} />}
        title={I18n.referenceDocuments}
        note={I18n.relevantDocumentsToClearlyUnderstandAboutInsurancePolicy}
      />
      {documents?.map(({ DocumentName, DocumentCode, DocumentList }, index) => {
        const files = DocumentList ?? []
        const name = DocumentName ?? ''
        // Names are compared without regard to case, so "Terms" finds the id "terms".
        const named = names.find(({ id }) => id.toLowerCase() === name.toLowerCase())
        // A single file is opened whatever its language. With no files this is undefined, and
        // openDocument then does nothing.
        const document = files.length > 1 ? getPDFDocumentWithCurrentLang(files) : files[0]
        // Counts only where the caller gives onOpenTerms; without it even the terms open as a
        // file.
        const hasPages =
          DocumentCode === DocumentTypeEnum.TERM_AND_CONDITIONS ||
          (files.length > 1 && !!named?.localFileAvailable)
        return (
          <HandleDocsButton
            key={index}
            icon={paperClipImg}
            title={matchingText(named?.lang) || name}
            action={onOpenTerms && hasPages ? onOpenTerms : () => openDocument(document)}
          />
        )
      })}
    </CardPart>
  )
}
