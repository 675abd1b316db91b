/*
 * Draws a claim's way through the insurer as three steps: documents sent, decision, end.
 * claimStateOf turns the insurer's status into the states and titles of the last two, and into
 * tells, which says what to show beneath. A rejection or a request for documents goes under the
 * decision, an approval under the end. From there the user opens the insurer's letter or goes on
 * to update documents.
 */
import { StyleSheet, View } from 'react-native'

import { minusCircleIcon, alertClaimIconOrange } from '@/assets/image/icon-progress-claim'
import { claimsSelected } from '@/assets/image/menu-selected'
import { Button, Card, DataRow, ItemHeading, Link, Picture, Stack, Text } from '@/components'
import { CardHead, Tracker } from '@/components/cards'
import { fmtDong, readAmount } from '@/core/amount'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { fill, I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import type { ClaimDetail, ClaimFile } from '../records'
import { claimStateOf } from '../states'
import { askForDocuments } from '../update/form'

/**
 * Takes the first letter only; where there is none, the uri is an empty string.
 */
const openLetter = (status: 'denial' | 'approved', letters: readonly ClaimFile[] | undefined) =>
  globalNavigate(ScreenEnum.ClaimDocsPreviewScreen, {
    claimDocs: { status, uri: letters?.[0]?.fileName ?? '' },
  })

/**
 * The keys are the values of tells that belong under the decision; approval isn't among them, as
 * it stands under the last step. The functions run while Progress renders, so they may use
 * LetterLink, which is declared further down.
 */
const notices = {
  rejection: ({ insurerDocuments }: ClaimDetail) => (
    <Stack>
      <CardHead
        start={<Picture source={minusCircleIcon} />}
        title={I18n.yourClaimHasBeenRejected}
        note={I18n.theInsurerRejectYourClaimRequest}
      />
      <LetterLink
        title={I18n.seeClaimDenialLetter}
        onPress={() => openLetter('denial', insurerDocuments?.rejected)}
      />
    </Stack>
  ),
  documents: (claim: ClaimDetail) => (
    <Stack>
      <CardHead
        start={<Picture source={alertClaimIconOrange} />}
        title={I18n.yourDocumentNeedUpdate}
        note={I18n.insurerRequireMoreInformation}
      />
      <Button look="small" title={I18n.updateDocument} onPress={() => askForDocuments(claim)} />
    </Stack>
  ),
}

function Approval({ claim }: { claim: ClaimDetail }) {
  const { insurerDocuments, insurerStatus } = claim
  // An approved amount that is undefined shows as '--', so that an unknown sum isn't taken for
  // zero.
  const [amount, claimed] = [readAmount(claim.approvedClaimAmount), readAmount(claim.claimAmount)]
  // Both amounts must be known before they are compared. 1,500,000 approved of 2,000,000 claimed
  // brings the note; equal amounts, or a missing one, bring none.
  const isCut = amount !== undefined && claimed !== undefined && amount < claimed
  return (
    <Stack>
      <ItemHeading title={I18n.receiveInformation} />
      <Text look="note">
        {insurerStatus === 'DONE' ? I18n.insurerWillContactYouForClaimAmount : I18n.yourClaimHasBeenApproved}
      </Text>
      <DataRow
        isLabelBold
        kind="amount"
        label={I18n.claimAmount}
        value={amount === undefined ? '--' : fmtDong(amount)}
        note={isCut ? fill(I18n.ofClaimed, { '{1}': fmtDong(claimed) }) : undefined}
      />
      <LetterLink
        title={I18n.seeClaimApprovedLetter}
        onPress={() => openLetter('approved', insurerDocuments?.approved)}
      />
    </Stack>
  )
}

const LetterLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <View style={styles.letter}>
    <Picture source={claimsSelected} size={20} />
    <Link isSmall title={title} onPress={onPress} />
  </View>
)

/** How far the insurer has come with a claim, and what there is to do about it. */
export function Progress({ claim = {} }: { claim?: ClaimDetail }) {
  useLanguage()
  // Without a claim the status is undefined, and claimStateOf must still give a decision and an
  // end, for both are read below.
  const { decision, end, tells } = claimStateOf(claim.insurerStatus)
  return (
    <Card>
      <ItemHeading title={I18n.progress} />
      <Tracker
        steps={[
          { state: 'done', title: I18n.sentDocumentsToTheInsurer },
          {
            state: decision.state,
            title: I18n[decision.title],
            content: tells && tells !== 'approval' && notices[tells](claim),
          },
          {
            state: end.state,
            title: I18n[end.title],
            content: tells === 'approval' && <Approval claim={claim} />,
          },
        ]}
      />
    </Card>
  )
}

const styles = StyleSheet.create({
  letter: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
})
