/*
 * Shows a policy with its sums and insured people, and starts a claim on it when its head is
 * pressed. The people are picked out of the policy's members once per render; that one list serves
 * the label, the names and startClaim, so the card and the claim agree on who is insured.
 */
import { warnInfoIcon } from '@/assets/image/icon'
import { Card, Columns, inFlow, Notice, Picture, Press, Rows, Sign, Text } from '@/components'
import { CardHead, CardPart, Fact, Figure, LogoBox } from '@/components/cards'
import { fmtDong, readAmount } from '@/core/amount'
import { getMatchingLanguage } from '@/core/language'
import { I18n } from '@/i18n'

import { CLAIMS_A_DAY, startClaim } from './journey/start'
import type { ClaimablePolicy } from './records'

/**
 * Roles match whatever their case, as in "Insured" or "INSURED". Members without a role are left
 * out, and a missing or null list gives an empty one.
 */
const insuredBy = ({ listPolicyMember }: ClaimablePolicy) =>
  (listPolicyMember ?? []).filter(({ memberRole }) => memberRole?.toLowerCase() === 'insured')

/** A policy that can be claimed on. */
export function PolicyToClaimCard({ policy }: { policy: ClaimablePolicy }) {
  // The defaults stand in for undefined only, not for null.
  const { insurerId, carrierProductId, product, policyNumber = '', todaySubmittedClaims = 0 } = policy
  const insured = insuredBy(policy)
  // Told from two people on: three give " (3)" after the label, one gives nothing.
  const count = insured.length > 1 ? ` (${insured.length})` : ''
  // Reaching CLAIMS_A_DAY adds a notice below; the head calls startClaim all the same.
  return (
    <Card isList>
      <Rows>
        <Press onPress={() => void startClaim(policy, insured)}>
          <CardPart>
            <CardHead
              start={<LogoBox shape="small" insurer={insurerId} productId={carrierProductId} />}
              title={getMatchingLanguage(product?.productNameVi, product?.productNameEn)}
              end={<Sign name="next" />}
            >
              <Fact label={I18n.policyNumber} value={policyNumber} />
            </CardHead>
          </CardPart>
        </Press>
        <CardPart>
          <Columns>
            <Figure label={I18n.sumInsured} value={fmtDong(readAmount(policy.sumInsured) ?? 0)} />
            <Figure label={I18n.premium} value={fmtDong(readAmount(policy.premium) ?? 0)} />
          </Columns>
        </CardPart>
        {insured.length > 0 && (
          <CardPart>
            <Figure
              isInWords
              label={I18n.insuredPerson + count}
              value={insured.map(({ name }) => name).join('\n')}
            />
          </CardPart>
        )}
        {todaySubmittedClaims >= CLAIMS_A_DAY && (
          <CardPart>
            <Notice icon={<Picture source={warnInfoIcon} size={18} />}>
              <Text look="label" tone="link">
                {I18n.claimWarningInfoTitle}
              </Text>
              {`\n${inFlow(I18n.claimWarningInfoSubTitle)}`}
            </Notice>
          </CardPart>
        )}
      </Rows>
    </Card>
  )
}
