/*
 * Fills the two sides of an insurance card from a policy record. Both sides look up the card's
 * design for colours, company names and card type, and hand plain texts to the components that
 * draw them. The front adds the policy's own data and its insured person; the back holds contacts
 * for claims and the agent. Missing data mostly becomes an empty text, so a card without a design
 * can still be drawn.
 */
import { GeneralInformationSelectors } from '@/backend'
import { ECardBack, ECardFront } from '@/components/ecard'
import { contactHotline } from '@/core/constants'
import { formatDay } from '@/core/day'
import { getRelationShipName } from '@/core/insured'
import { matchingText } from '@/core/language'
import { useRootSelector } from '@/core/state'
import { markingNID } from '@/core/text'
import { bold, checkCurrentLanguageIsEnglish, I18n, markWords, useLanguage } from '@/i18n'

import { designOf, type PolicyCardRecord } from '../cards'
import { isInsured } from '../records'

interface FaceProps {
  card: PolicyCardRecord
  /** The card's width as a share of the screen's. */
  ratio: number
}

interface FrontProps extends FaceProps {
  /**
   * Leaves out the relation between the members.
   */
  isInPicture?: boolean
  /** Only its edge is seen, which bears no words. */
  isBehind?: boolean
}

export function CardFront({ card, ratio, isInPicture, isBehind }: FrontProps) {
  useLanguage()
  const relationships = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  const { policy, members } = card
  // The design may be undefined, hence the optional access below. Its card type picks the extras:
  // 'insuranceCard' gets the note on hospital fees, 'directBilling' gets the label for it, and any
  // other type gets neither.
  const design = designOf(card)
  // The first member that passes isInsured gives name, birthday and ID number. If none does, name
  // and number fall back to empty texts.
  const insured = members.find(isInsured)
  // The arrow function matters: map given formatDay itself would also pass the index as a second
  // argument.
  const [start, end] = [policy.insuredPeriodFrom, policy.insuredPeriodTo].map((day) => formatDay(day))
  const relation = getRelationShipName(members, relationships, !checkCurrentLanguageIsEnglish())
  return (
    <ECardFront
      ratio={ratio}
      startColor={design?.startColor}
      endColor={design?.endColor}
      company={matchingText(design?.companyNameFrontSide)}
      cardName={[matchingText(design?.cardNameFistRow), matchingText(design?.cardNameSecondRow)]}
      rows={[
        { label: I18n.policyHolderECard, value: policy.policyHolder?.name ?? '' },
        { label: I18n.policyID, value: policy.carrierPolicyNumber ?? '' },
        { label: I18n.period, value: `${start} - ${end}` },
        { label: I18n.insuredPersonECard, value: insured?.name ?? '' },
        { label: I18n.dateOfBirth, value: formatDay(insured?.dob) },
        { label: I18n.nidCardNumber, value: markingNID(insured?.nid ?? '') },
      ]}
      note={
        design?.cardType === 'insuranceCard'
          ? `*${I18n.thisCardDoesNotSupportHospitalFeeGuarantee}`
          : undefined
      }
      address={isBehind ? [] : [I18n.eCardAddress, I18n.eCardPhone, I18n.eCardContact]}
      kind={design?.cardType === 'directBilling' ? I18n.directBilling : undefined}
      relation={isInPicture ? undefined : (relation ?? undefined)}
    />
  )
}

export function CardBack({ card, ratio }: FaceProps) {
  useLanguage()
  // A card for direct billing has five lines under claims, as the servicing department comes
  // first; others have four.
  const design = designOf(card)
  return (
    <ECardBack
      ratio={ratio}
      startColor={design?.startColor}
      endColor={design?.endColor}
      claims={[
        ...(design?.cardType === 'directBilling'
          ? [markWords(I18n.claimServicingDepartment, [I18n.claimServicing])]
          : []),
        bold(matchingText(design?.companyNameBackSide)),
        I18n.claimDepartment,
        matchingText(design?.insuranceCompanyAddress),
        `Hotline: ${design?.insuranceCompanyHotline ?? ''}`,
      ]}
      agent={[
        bold(`${I18n.insuranceAgent}:`),
        bold(I18n.orvantaConsultancyJointStockCompany.toUpperCase()),
        `${I18n.hotline} Tavaro24: ${contactHotline}`,
      ]}
      foot={matchingText(design?.bottomTitleBackSide)}
    />
  )
}
