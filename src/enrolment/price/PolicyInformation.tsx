/*
 * Draws the section on the policy and its price from one situation, which useSituation gives
 * together with the state of its quote. The head, the figures and the breakdown are all fed by
 * that situation, so they speak of the same plan and answers. PolicyHead is exported too and needs
 * no more of a situation than its journey, plan and configuration.
 */
import { checkGeneralSetting } from '@/backend'
import { Card, DataRow, ItemHeading, ItemRow, Rows, SectionTitle, Stack, Text } from '@/components'
import { CardHead, CardPart, LogoBox } from '@/components/cards'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { Field } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { getProductName, PlanService } from '@/plan'
import type { SectionProps } from '@/sections'

import { PromoteCodeView } from '../promotion/PromoteCodeView'
import { PlanFailed } from '../quote/PlanToCome'
import { breakdownOf } from './breakdown'
import { figuresOf } from './figures'
import type { Situation } from './situation'
import { useSituation } from './useSituation'

/** What is being bought and what it costs, with room for promotion codes and for the agent who has helped. */
export default function PolicyInformation({ group }: SectionProps) {
  useLanguage()
  // A failed quote doesn't empty the card: PlanFailed is put between the figures and the lines,
  // and the head stays above them.
  const { situation, quote } = useSituation()
  const { plan } = situation
  // Empty as long as there is no plan, and then the part for it is left out. A line that has a
  // heading key is drawn as a heading, any other as a label with its amount.
  const lines = breakdownOf(situation)
  return (
    <>
      <SectionTitle title={I18n.policyInformation} />
      <Stack>
        <Card isList>
          <Rows>
            <PolicyHead {...situation} />
            {figuresOf(situation).map((figure, index) => (
              <DataRow key={index} {...figure} />
            ))}
            {quote.state === 'failed' && (
              <CardPart>
                <PlanFailed {...quote} />
              </CardPart>
            )}
            {lines.length > 0 && (
              <CardPart>
                {lines.map((line, index) =>
                  'heading' in line ? (
                    <ItemHeading key={index} title={line.heading} />
                  ) : (
                    <ItemRow key={index} {...line} />
                  ),
                )}
              </CardPart>
            )}
            <PromoteCodeView premium={situation.get('premium')} plan={plan} />
          </Rows>
        </Card>
        {group.fields.some(({ id }) => id === 'agentCode') && (
          <Card>
            <Field id="agentCode" />
          </Card>
        )}
      </Stack>
    </>
  )
}

/** Whose policy it is, and which. */
export function PolicyHead({ journey, plan, configuration }: Situation) {
  const { carrierProductId, carrierPlanId, carrierId } = journey
  // Looked up by the ids of the journey and not taken from the quote, so the title has a source
  // before a quote is there.
  const listed = PlanService.getPlanById(carrierPlanId, carrierProductId)
  // Products under this setting are titled with the product name from the quote. Without a quote,
  // or with an empty name in it, the title falls back on the listed plan.
  const isTrip = checkGeneralSetting(Setting.ProductShowInforCardTrip, carrierProductId)
  // Takes away only the note below the title, which is the name of the quoted plan.
  const hasNoName = checkGeneralSetting(Setting.IgnorePlanNameProducts, carrierProductId)
  // The description belongs to the plan's entry in the product configuration and not to the quote.
  // An empty one draws no text.
  const about = findBy(configuration?.plans, 'planId', carrierPlanId)?.planDescription
  const description = matchingText(about)
  return (
    <CardPart>
      <CardHead
        start={<LogoBox shape="square" insurer={plan?.CarrierId ?? carrierId} productId={carrierProductId} />}
        title={(isTrip && plan?.CarrierProductName) || getProductName(listed)}
        note={hasNoName ? undefined : plan?.PlanName}
      />
      {description ? <Text look="note">{description}</Text> : null}
    </CardPart>
  )
}
