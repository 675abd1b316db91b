/*
 * Draws one claim as a card: a head with insurer, product and claim number, then the figures, and
 * a foot for the state. Only the head reacts to a press, and it hands the whole claim to onOpen.
 * What the foot shows comes from the insurer's status by way of claimStateOf.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { Card, Columns, Press, Rows, Sign, StateLabel } from '@/components'
import { CardHead, CardPart, Fact, Figure, LogoBox } from '@/components/cards'
import { fmtDong } from '@/core/amount'
import { getMatchingLanguage } from '@/core/language'
import { convertStringDateToClaimDateAndTime } from '@/core/timestamps'
import { I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

import type { ClaimSummary } from './records'
import { claimStateOf } from './states'
import { getReasonClaim } from './treatments'

interface ClaimCardProps {
  claim: ClaimSummary
  /**
   * Should stay the same function between renders, or memo can't spare the card a new render.
   */
  onOpen: (claim: ClaimSummary) => void
}

/** A submitted claim in the list. */
export const ClaimCard = memo(function ClaimCard({ claim, onOpen }: ClaimCardProps) {
  // Called for its effect, not its result: memo compares only the props, and a change of language
  // isn't one of them.
  useLanguage()
  // Missing values still give a full card: no claimId reads as pending, no amount as 0, and a
  // submit time that converts to nothing as pending.
  const { claimId, product, insurerKey, productId, insuredPerson, claimAmount, submitTime } = claim
  return (
    <Card isList foot={<StateBar status={claim.insurerStatus} />}>
      <Rows>
        <Press onPress={() => onOpen(claim)}>
          <CardPart>
            <CardHead
              start={<LogoBox shape="small" insurer={insurerKey} productId={productId} />}
              title={getMatchingLanguage(product?.productNameVi, product?.productNameEn)}
              end={<Sign name="next" />}
            >
              <Fact label={I18n.claimID} value={claimId || I18n.pendingPolicy} />
            </CardHead>
          </CardPart>
        </Press>
        <CardPart>
          <Columns>
            <Figure isInWords label={I18n.insuredPerson} value={insuredPerson?.name ?? ''} />
            <Figure isInWords label={I18n.claimReason} value={getReasonClaim(claim.claimType)} />
          </Columns>
          <Columns>
            <Figure label={I18n.claimAmount} value={fmtDong(claimAmount || 0)} />
            <Figure
              isInWords
              label={I18n.submitTime}
              value={convertStringDateToClaimDateAndTime(submitTime) || I18n.pending}
            />
          </Columns>
        </CardPart>
      </Rows>
    </Card>
  )
})

function StateBar({ status }: { status?: string }) {
  // The title is a key into I18n, so the words are looked up at each render.
  const { state, sign, title } = claimStateOf(status)
  return (
    <View style={styles.bar}>
      <StateLabel {...{ state, sign }} title={I18n[title]} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    paddingVertical: Sizes.Regular,
    paddingHorizontal: Sizes.Medium,
    backgroundColor: Colors.Alabaster,
  },
})
