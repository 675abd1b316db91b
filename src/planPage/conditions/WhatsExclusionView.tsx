/*
 * Shows what a plan excludes, in one of two forms. The short one prints the first few exclusions
 * in words with a link to the full document; the other offers the documents as buttons, or refers
 * to the contract terms where there is none. Both choose the main document by the current
 * language.
 */
import { exclusionIconImg, paperClipImg } from '@/assets/image/icon'
import { HandleDocsButton, Link, Picture, Text } from '@/components'
import { CardHead, CardPart } from '@/components/cards'
import { getPDFDocumentWithCurrentLang } from '@/core/language'
import { sortByKeyName } from '@/core/lists'
import { I18n, useLanguage } from '@/i18n'
import type { ExclusionSection } from '@/plan'

import { openDocument } from '../documents/openDocument'

interface WhatsExclusionViewProps {
  exclusionSection?: ExclusionSection
  /** The first exclusions in words, and where to read all of them. */
  isShort?: boolean
}

const SHORT_LIST = 3

/** What a plan doesn't pay for. */
export function WhatsExclusionView({ exclusionSection, isShort }: WhatsExclusionViewProps) {
  useLanguage()
  const head = <Picture source={exclusionIconImg} size={32} />
  const documents = exclusionSection?.DocumentList ?? []
  const document = getPDFDocumentWithCurrentLang(documents)
  // Documents from the third on are for riders, but only where there are more than three: with
  // four, the choice is between the third and the fourth; with three, this is false and no second
  // button appears.
  const ofRiders = documents.length > 3 && getPDFDocumentWithCurrentLang(documents.slice(2))
  if (isShort) {
    // Sorted before the cut, so the ones shown are the first by Id, not the first that the backend
    // happened to send.
    const exclusions = sortByKeyName(exclusionSection?.ItemList ?? [], 'Id').slice(0, SHORT_LIST)
    return (
      <CardPart>
        <CardHead start={head} title={I18n.exclusion} />
        {exclusions.map(({ Id, Desc }, index) => (
          <Text key={index} look="note" onion>{`${Id ?? ''}. ${Desc ?? ''}`}</Text>
        ))}
        {document && (
          <Link isSmall title={I18n.viewFullExclusionInformation} onPress={() => openDocument(document)} />
        )}
      </CardPart>
    )
  }
  return (
    <CardPart>
      <CardHead
        start={head}
        title={I18n.exclusion}
        note={I18n.insuranceEnterprisesShallNotCompensateForCasesInFollowingDocument}
      />
      {document ? (
        <HandleDocsButton icon={paperClipImg} title={I18n.exclusion} action={() => openDocument(document)} />
      ) : (
        <Text look="note">{I18n.pleaseReferToTheContractTermsAndConditions}</Text>
      )}
      {ofRiders && (
        <HandleDocsButton
          icon={paperClipImg}
          title={I18n.wordingCRider}
          action={() => openDocument(ofRiders)}
        />
      )}
    </CardPart>
  )
}
