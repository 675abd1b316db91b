/*
 * Shows one invited friend as a card: name, phone number and date on top, then a row for each
 * stage other than registration. `stageToNudge` decides whether the friend can be reminded, and
 * with that whether the nudge button appears. After a nudge that brought data back, the card asks
 * its owner to load the invitations again; it changes nothing in them itself.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import {
  completedReferralPurchasePolicyIcon,
  orangeNudgeNotiIcon,
  referralPurchasePolicyIcon,
} from '@/assets/image/referral-program'
import { Card, Picture, Press, Rows, Text } from '@/components'
import { fmtStringDateTimeToDate } from '@/core/timestamps'
import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, PILL_RADIUS, Sizes } from '@/theme'

import {
  MGMFlowService,
  ReferralProgramStageEnum,
  ReferralProgramStatusEnum,
  stageToNudge,
  type Invitation,
  type ReferralStage,
} from '../programme'
import { VoucherReferralProgramButton } from './VoucherReferralProgramButton'

const { ReferralRegistrationStage, ReferralPurchasingStage } = ReferralProgramStageEnum

interface InvitationProps {
  invitation: Invitation
  onRefreshData: () => void
}

function NudgeNotification({ invitation, onRefreshData }: InvitationProps) {
  if (!stageToNudge(invitation)) return null
  async function nudge() {
    // The stage is worked out again at the press, from the invitation of the current rendering.
    // Without one nothing is sent, and without data in the answer nothing is reloaded.
    const stage = stageToNudge(invitation)
    const answer = stage && (await MGMFlowService.setNotification(stage.id))
    if (answer?.data) onRefreshData()
  }
  return (
    <Press
      name={`${I18n.nudgeRP}: ${invitation.referralName}`}
      onPress={() => void nudge()}
      style={styles.nudge}
    >
      <Text look="smallLink">{I18n.nudgeRP}</Text>
      <Picture source={orangeNudgeNotiIcon} size={16} />
    </Press>
  )
}

/**
 * Only the purchase stage has a picture and a text. For others the empty text leaves the
 * stretching column in place, so the voucher stays at the end of the row.
 */
function Stage({ name, status }: ReferralStage) {
  const isDone = status === ReferralProgramStatusEnum.Completed
  const isPurchase = name === ReferralPurchasingStage
  return (
    <View style={styles.row}>
      {isPurchase && (
        <Picture
          source={isDone ? completedReferralPurchasePolicyIcon : referralPurchasePolicyIcon}
          size={32}
        />
      )}
      <View style={styles.words}>
        <Text look="body">{isPurchase ? I18n.firstPolicyPurchased : ''}</Text>
        {isDone && (
          <Text look="label" tone="success">
            {I18n.doneRP}
          </Text>
        )}
      </View>
      <View>
        <VoucherReferralProgramButton />
      </View>
    </View>
  )
}

/** A friend, and how far they are. */
export const ReferralProgramCard = memo(function ReferralProgramCard({
  invitation,
  onRefreshData,
}: InvitationProps) {
  // `memo` compares props by identity, so the card is spared a rendering only while its owner
  // passes the same `invitation` and the same `onRefreshData`.
  useLanguage()
  const { referralName, referralMobileNumber, created, stages } = invitation
  // Missing facts are dropped before joining, so a friend without a number gets the date alone,
  // with no separator in front.
  const facts = [referralMobileNumber, fmtStringDateTimeToDate(created)].filter(Boolean)
  return (
    <Card isList>
      <Rows>
        <View style={styles.row}>
          <View style={styles.words}>
            <Text look="name">{referralName}</Text>
            <Text look="note">{facts.join('  |  ')}</Text>
          </View>
          <NudgeNotification invitation={invitation} onRefreshData={onRefreshData} />
        </View>
        {stages
          ?.filter(({ name }) => name !== ReferralRegistrationStage)
          .map((stage) => (
            <Stage key={stage.id} {...stage} />
          ))}
      </Rows>
    </Card>
  )
})

/**
 * `words` takes the free width of a row, which pushes the nudge button or the voucher to the far
 * side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular, paddingVertical: Sizes.RegularNext },
  words: { flex: 1 },
  nudge: {
    minHeight: fit(32),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.ExtraLight,
    paddingHorizontal: Sizes.RegularNext,
    borderRadius: PILL_RADIUS,
    borderWidth: 1,
    borderColor: Colors.Orange,
  },
})
