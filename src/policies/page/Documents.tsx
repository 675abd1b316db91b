/*
 * Lists the rows that open, mail or download a policy's papers, and the one that leads to its card
 * in the wallet. Documents picks the rows for employees or those for other products, while useCard
 * finds out whether the card is there, still awaited or missing. That state travels in the row
 * itself, and the list draws a button or an empty place by it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { bankCardImage } from '@/assets/image/payment'
import { pdfIconImage } from '@/assets/image/policy'
import { claimGuideLineIconImg, policyDetailIconImg } from '@/assets/image/policy-detail'
import { orangeQuestionMarkIcon } from '@/assets/image/notices'
import { downloadIconImg, mailIconImg } from '@/assets/image/signs'
import { eCardIcon } from '@/assets/image/wallet'
import { OfflineSettingSelector, OfflineSettingService, OPES_CLAIM_GUIDELINE } from '@/backend'
import {
  HandleDocsButton,
  SectionTitle,
  Stack,
  useFresh,
  type PictureHandle,
  type SignName,
} from '@/components'
import { inResourceStore } from '@/core/links'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { ProductIdEnum } from '@/core/products'
import { askUser } from '@/core/questions'
import { RootStore, useRootSelector } from '@/core/state'
import { I18n } from '@/i18n'
import { succeeds } from '@/platform/succeeds'
import { Colors, Sizes } from '@/theme'

import { cardsOf } from '../cards'
import { getTitleOfPolicyDocumentType } from '../documents'
import { PolicyService } from '../service'
import { PolicySelectors } from '../state'
import { downloadDocument, mailDocument, readDocument } from '../storedDocuments'
import { numberOf } from '../view'
import { openWallet } from '../wallet/open'
import { isConfigured, isProduct, type PolicyPage } from './context'
import { hasDocumentForEmployees } from './kinds'

/** Whether the policy has a card: "maybe" until that is known, nothing where its product has none. */
type Card = 'there' | 'maybe' | 'missing' | undefined

/**
 * One row of the list. Without card it counts as 'there' and is drawn as a button; only the
 * wallet's row sets it.
 */
interface Paper {
  /** What becomes of the row of the policy's card. */
  card?: Card
  icon: PictureHandle
  title: string
  note?: string
  sign?: SignName
  /** Tells papers of one title apart. */
  link?: string | null
  action: () => unknown
}

const download = (title: string, link: string | null | undefined): Paper => ({
  icon: downloadIconImg,
  title,
  sign: 'download',
  link,
  action: () => downloadDocument(link),
})

function downloadsOf(page: PolicyPage): Paper[] {
  const { policyDocumentList, s3DocLink } = page.policy
  // The list wins when it has entries; a missing or empty one falls back on the single s3DocLink.
  // TERM_LIFE is checked only afterwards, so such a policy still gets the rows of its list and
  // merely lacks the fallback.
  if (policyDocumentList?.length) {
    return policyDocumentList.map((document) =>
      download(getTitleOfPolicyDocumentType(document), document.s3DocLink),
    )
  }
  if (isProduct(page, ProductIdEnum.TERM_LIFE)) return []
  const title = isProduct(page, ProductIdEnum.UVL)
    ? I18n.downloadInsuranceCertificate
    : I18n.downloadPolicyDetail
  return [download(title, s3DocLink)]
}

function papersOf(page: PolicyPage, card: Card): Paper[] {
  const { policy } = page
  const { s3DocLink, s3DocLinkMember } = policy
  const read = (title: string, link: typeof s3DocLink): Paper => ({
    icon: policyDetailIconImg,
    title,
    action: () => readDocument(link),
  })
  // Read straight from the store, without subscribing: a change in the questions shows at the next
  // render.
  const { crackedScreen: questions } = OfflineSettingSelector.faqUrlsSelector(RootStore.getState())
  // The order here is the order on screen. An undefined card adds no row, while 'maybe' and
  // 'missing' still add one, so that its place can be kept.
  return [
    ...(card ? [{ card, icon: eCardIcon, title: I18n.viewECard, action: () => openWallet(policy) }] : []),
    ...(hasDocumentForEmployees(page)
      ? [
          read(I18n.seePolicyDetailForABusinessOwner, s3DocLink),
          read(I18n.seePolicyDetailForEmployees, s3DocLinkMember),
        ]
      : [read(I18n.seePolicyDetail, s3DocLink)]),
    { icon: mailIconImg, title: I18n.emailPolicyDetail, action: () => mailDocument(policy) },
    ...downloadsOf(page),
    ...(isProduct(page, ProductIdEnum.CRACKED_SCREEN) && questions
      ? [
          {
            icon: orangeQuestionMarkIcon,
            title: I18n.frequentlyAskedQuestions.replace('→', '').trim(),
            action: () => globalNavigate(ScreenEnum.InternalWebScreen, { addressUrl: questions }),
          },
        ]
      : []),
    ...(isProduct(page, ProductIdEnum.OPES)
      ? [
          {
            icon: claimGuideLineIconImg,
            title: I18n.claimGuideline,
            action: () => askUser('PopupDocument', { uri: inResourceStore(OPES_CLAIM_GUIDELINE) }),
          },
        ]
      : []),
  ]
}

const employeePapers = ({ policy }: PolicyPage, card: Card): Paper[] => [
  {
    icon: pdfIconImage,
    title: I18n.viewAllBenefits,
    note: I18n.exploreMyInsurancePackage,
    // The language is read when the action runs, not when the row is drawn: 'en' leads to
    // employee-care-en.pdf.
    action: () =>
      askUser('PopupDocument', {
        uri: inResourceStore(
          `static/employee-care-resource/employee-care-${I18n.getLanguage()}.pdf?thumb=true`,
        ),
      }),
  },
  ...(card
    ? [
        {
          card,
          icon: bankCardImage,
          title: I18n.viewMyECard,
          action() {
            // Only the row for employees sets this flag, and it does so before openWallet runs.
            OfflineSettingService.setShowWelcomeWallet(true)
            openWallet(policy)
          },
        },
      ]
    : []),
]

function useCard(page: PolicyPage): Card {
  const { policy } = page
  // The value isn't used, but the subscription is: the service is asked for the configuration
  // further down, and without this line a change in it would not by itself render the rows anew.
  useRootSelector(OfflineSettingSelector.eCardConfigurationSelector)
  const cards = useRootSelector(PolicySelectors.policyCardsSelector)
  const [isAsked, setIsAsked] = useState(false)
  useFresh(true, async () => {
    await succeeds(PolicyService.getPolicyCards())
    // Doesn't depend on what succeeds returned, so a request that brought no card ends the wait
    // too.
    setIsAsked(true)
  })
  const isOnCards =
    isConfigured(page, ProductIdEnum.EMPLOYEE) ||
    !!OfflineSettingService.getECardConfigurationByProductId(policy.carrierProductId ?? '')
  // Stands below all the hooks, which React needs called in the same order at each render.
  if (!isOnCards) return undefined
  // Those that were cancelled have none any more.
  const hasCard = cardsOf(cards).some((card) => numberOf(card.policy) === numberOf(policy))
  // A card already in the store shows at once, without waiting for the request. cardsOf skips the
  // holder, so a policy that insures nobody else has no card here.
  if (hasCard) return 'there'
  return isAsked ? 'missing' : 'maybe'
}

/** The policy in writing, and its cards. A card that turns out to be missing keeps its place: no other row moves. */
export function Documents({ page }: { page: PolicyPage }) {
  const papers = (isConfigured(page, ProductIdEnum.EMPLOYEE) ? employeePapers : papersOf)(page, useCard(page))
  return (
    <>
      <SectionTitle title={I18n.policyDetail.trim()} />
      <Stack>
        {papers.map(({ card = 'there', note, link, ...paper }) => {
          // Two documents can share a title, such as an illustration and its UVL variant; then
          // only the link keeps their keys apart.
          const key = `${paper.title}/${link}`
          return card === 'there' ? (
            <HandleDocsButton key={key} {...paper} subTitle={note} />
          ) : (
            <View key={key} style={[styles.place, card === 'maybe' && styles.toCome]} />
          )
        })}
      </Stack>
    </>
  )
}

const styles = StyleSheet.create({
  place: { height: Sizes.LightWide, borderRadius: 8 },
  toCome: { backgroundColor: Colors.SerenadeNext },
})
