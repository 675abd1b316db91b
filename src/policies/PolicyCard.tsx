/*
 * Draws a policy or an application as a card: head, sums and insured people on top, then dates and
 * renewal, then an application's progress below a tear line. `PolicyCard` decides which of these
 * parts there are and hands the same record down to the smaller components, which work out their
 * own values from it. Presses lead to the functions in `./actions`, and the card keeps no state of
 * its own.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { GeneralInformationSelectors } from '@/backend'
import { Button, Card, Columns, Flow, Press, Rows, Sign, StateLabel, Tag, TearLine, Text } from '@/components'
import { CardHead, CardPart, Fact, Figure, LogoBox, ProgressLine } from '@/components/cards'
import { insuredText } from '@/core/insuredText'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { PlanSelectors } from '@/plan'
import { Sizes } from '@/theme'

import { continueApplication, discardApplication, openPolicy } from './actions'
import { planOf, productNameOf, shelvesOf } from './names'
import type { PolicyRecord } from './records'
import { RenewalPart } from './RenewalPart'
import { Stamp } from './Stamp'
import {
  applicationOf,
  appraisalOf,
  chipOf,
  dueDateColorOf,
  dueDateOf,
  edgeColorOf,
  isPastRenewal,
  isRenewalBegun,
  numberOf,
  periodColorOf,
  periodOf,
  premiumOf,
  sumInsuredOf,
  watermarkOf,
} from './view'

/** A policy, or an application for one, in a list. */
export const PolicyCard = memo(function PolicyCard({ policy }: { policy: PolicyRecord }) {
  useLanguage()
  // The result isn't needed, only the subscription: `memo` skips the card while `policy` is the
  // same object, so a change in the plan finder's state would otherwise not draw it again.
  useRootSelector(PlanSelectors.planFinderSelector)
  const application = applicationOf(policy)
  // Any one of the four is enough for the second part: a policy with nothing but a watermark still
  // needs room for its stamp. The place 'card' must be the one that `Dates` asks with, or the part
  // could be there without what it was opened for.
  const hasDates = !!(
    periodOf(policy, 'card') ||
    dueDateOf(policy, 'card') ||
    isPastRenewal(policy) ||
    watermarkOf(policy)
  )
  // Built once and placed once: at the end of the second part if there is one, otherwise at the
  // end of the first.
  const tags = (
    <Flow isClose>
      {shelvesOf(policy).map((name, index) => (
        <Tag key={index} title={name} />
      ))}
    </Flow>
  )
  // Continuing and discarding are allowed independently of each other. An empty `View` stands in
  // for a missing button, so that `Columns` has two children in each case and the other button
  // keeps its side.
  return (
    <Card isList edge={edgeColorOf(policy)}>
      <Rows>
        <CardPart>
          <PolicyHead policy={policy} />
          <Columns>
            <Figure label={I18n.sumInsuredVi} value={sumInsuredOf(policy)} />
            <Figure label={I18n.premiumFee} value={premiumOf(policy)} />
          </Columns>
          <InsuredPeople policy={policy} />
          {!hasDates && tags}
        </CardPart>
        {hasDates && (
          <CardPart>
            <Dates policy={policy} />
            {isPastRenewal(policy) && (
              <Text look="note" tone="danger">
                {I18n.renewalPeriodHasExpired}
              </Text>
            )}
            {tags}
          </CardPart>
        )}
      </Rows>
      {application && (
        <>
          <TearLine />
          <CardPart>
            <ProgressLine title={I18n.progressStatus} share={application.share} />
            <Fact label={I18n.recentVisit} value={application.visited} />
            <Columns>
              {application.canContinue ? (
                <Button look="small" title={I18n.continue} onPress={() => continueApplication(policy)} />
              ) : (
                <View />
              )}
              {application.canDiscard ? (
                <Button
                  look="discard"
                  sign="bin"
                  title={I18n.discardProposal}
                  onPress={() => void discardApplication(policy)}
                />
              ) : (
                <View />
              )}
            </Columns>
          </CardPart>
        </>
      )}
    </Card>
  )
})

/**
 * The whole head is one press. `openPolicy` then decides whether it leads to the policy's page,
 * the application or a begun renewal.
 */
function PolicyHead({ policy }: { policy: PolicyRecord }) {
  // An appraisal takes the place of the policy number: the note is left out and its label is shown
  // instead. Without an appraisal, a missing number is shown as '--'.
  const appraisal = appraisalOf(policy)
  const chip = chipOf(policy, 'card')
  const title = productNameOf(policy) + (isRenewalBegun(policy) ? ` (${I18n.renewable})` : '')
  // The insurer is joined with `||`, so an empty `insurerId` falls back to the plan's key just as
  // a missing one does.
  return (
    <Press onPress={() => openPolicy(policy)}>
      <CardHead
        start={
          <LogoBox
            insurer={policy.insurerId || planOf(policy)?.insurerKey}
            productId={policy.carrierProductId}
            shape="small"
          />
        }
        title={title}
        note={appraisal ? undefined : `${I18n.policyNumber}: ${numberOf(policy) ?? '--'}`}
        end={<Sign name="next" />}
      >
        {appraisal && <StateLabel {...appraisal} />}
        {chip && <StateLabel {...chip} />}
      </CardHead>
    </Press>
  )
}

function InsuredPeople({ policy: { insuredMembers } }: { policy: PolicyRecord }) {
  const relationships = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  // A member without a relation stays in the list as an empty text, so there is one entry for each
  // member. No members at all give an empty list.
  const relations = insuredMembers?.map(({ relation }) => relation ?? '') ?? []
  const people = insuredText(relations, relationships)
  return people ? <Fact label={I18n.insuredPerson} value={people} /> : null
}

/**
 * The period stands on one side, the due date and the stamp on the other, and each may be missing.
 * What can be done about renewal is shown only beside a period.
 */
function Dates({ policy }: { policy: PolicyRecord }) {
  const period = periodOf(policy, 'card')
  const dueDate = dueDateOf(policy, 'card')
  return (
    <>
      <Columns>
        {period ? (
          <Figure isInWords label={I18n.insuredPeriod} value={period} color={periodColorOf(policy)} />
        ) : (
          <View />
        )}
        <View style={styles.end}>
          {dueDate && (
            <Figure isInWords label={I18n.paymentDueDate} value={dueDate} color={dueDateColorOf(policy)} />
          )}
          <Stamp policy={policy} />
        </View>
      </Columns>
      {period && <RenewalPart policy={policy} place="card" />}
    </>
  )
}

const styles = StyleSheet.create({ end: { gap: Sizes.Regular } })
