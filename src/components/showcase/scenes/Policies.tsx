/*
 * Draws the list of the user's policies under a banner and a strip of tabs. Three fixed cards show
 * different situations: a policy with its number and dates, a proposal still in progress that can
 * be continued or discarded, and a policy with a renew button and a countdown. The chosen tab is
 * the only state. The period text and the tags are prepared once per render and then used in two
 * cards.
 */
import { useState } from 'react'

import { allPolicyBannerImg } from '@/assets/image/policy'
import { fmtDong } from '@/core/amount'
import { inLanguage } from '@/core/language'
import { bold, fill, I18n } from '@/i18n'
import { Colors } from '@/theme'

import { PageBanner } from '../../banners'
import { Button } from '../../Button'
import { Card } from '../../Card'
import { CardHead, CardPart, Fact, Figure, LogoBox, ProgressLine } from '../../cards'
import { Columns } from '../../Columns'
import { Flow } from '../../Flow'
import { HtmlText } from '../../HtmlText'
import { TearLine } from '../../lines'
import { Rows } from '../../rows'
import { Screen } from '../../Screen'
import { Sign } from '../../Sign'
import { Stack } from '../../Stack'
import { TabStrip } from '../../TabStrip'
import { Tag } from '../../Tag'
import { nothing, samples } from '../samples'

/**
 * The entries are keys of I18n, and their order is the order of the tabs. "as const" keeps them
 * literal, so I18n[key] is checked by the type system and a misspelt key fails to compile.
 */
const stages = ['all', 'active', 'expired', 'pending', 'cancelled'] as const

/** What the user holds, has begun and has let go. */
export function Policies() {
  const { product, carProduct, relation, self } = samples()
  // Holds the position in stages, not the key: 0 is 'all' and 2 is 'expired'. Reordering stages
  // therefore changes which tab is selected at the start. The strip alone reads it; the three
  // cards stay the same for every tab.
  const [stage, setStage] = useState(0)
  // The '\n' puts the start and the end on separate lines. The first and the third card both show
  // this text.
  const period = inLanguage(
    'Từ 01/06/2025 00:00\nđến 31/05/2026 23:59',
    'From 01/06/2025 00:00\nto 31/05/2026 23:59',
  )
  // One element placed in two cards. React allows this because elements are only descriptions, and
  // each place gets its own instance.
  const tags = (
    <Flow isClose>
      {inLanguage(['Sức khoẻ', 'Gia đình'], ['Health', 'Family']).map((title) => (
        <Tag key={title} title={title} />
      ))}
    </Flow>
  )
  // A '--' marks a value that does not exist yet or no longer applies, such as the policy number
  // of the unfinished proposal. The red edge sets the renewal card apart from the two light grey
  // ones. In that card the number of days is wrapped by bold and filled into the sentence first,
  // and the result goes to HtmlText as html.
  return (
    <Screen
      header={
        <>
          <PageBanner
            picture={allPolicyBannerImg}
            height={150}
            title={I18n.myPolicies}
            text={I18n.manageAllYourPolicies}
          />
          <TabStrip titles={stages.map((key) => I18n[key])} selected={stage} onSelect={setStage} />
        </>
      }
    >
      <Stack isFirst>
        <Card isList edge={Colors.LightGrey}>
          <Rows>
            <CardPart>
              <CardHead
                start={<LogoBox insurer="PVI" shape="small" />}
                title={product}
                note={`${I18n.policyNumber}: PVI-25-0043871`}
                end={<Sign name="next" />}
              />
              <Columns>
                <Figure label={I18n.sumInsuredVi} value={fmtDong(500000000)} />
                <Figure label={I18n.premium} value={fmtDong(2025000)} />
              </Columns>
              <Fact label={I18n.insuredPerson} value={relation} />
            </CardPart>
            <CardPart>
              <Columns>
                <Figure isInWords label={I18n.insuredPeriod} value={period} />
                <Figure isInWords label={I18n.paymentDueDate} value="01/06/2026" />
              </Columns>
              {tags}
            </CardPart>
          </Rows>
        </Card>
        <Card isList edge={Colors.LightGrey}>
          <CardPart>
            <CardHead
              start={<LogoBox insurer="MIC" shape="small" />}
              title={carProduct}
              note={`${I18n.policyNumber}: --`}
              end={<Sign name="next" />}
            />
            <Columns>
              <Figure label={I18n.sumInsuredVi} value={I18n.pendingPolicy} />
              <Figure label={I18n.premium} value={fmtDong(4860000)} />
            </Columns>
            <Fact label={I18n.insuredPerson} value={self} />
          </CardPart>
          <TearLine />
          <CardPart>
            <ProgressLine title={I18n.progressStatus} share={0.6} />
            <Fact label={I18n.recentVisit} value={I18n.takePhoto} />
            <Columns>
              <Button look="small" title={I18n.continue} onPress={nothing} />
              <Button look="discard" sign="bin" title={I18n.discardProposal} onPress={nothing} />
            </Columns>
          </CardPart>
        </Card>
        <Card isList edge={Colors.Red}>
          <CardPart>
            <Columns>
              <Figure isInWords label={I18n.insuredPeriod} value={period} color={Colors.Orange} />
              <Figure isInWords label={I18n.paymentDueDate} value="--" />
            </Columns>
            <Flow>
              <Button look="small" sign="again" title={I18n.renew} onPress={nothing} />
            </Flow>
            <HtmlText look="note" html={fill(I18n.renewCountDate, { '{date}': bold('12 ngày') })} />
            {tags}
          </CardPart>
        </Card>
      </Stack>
    </Screen>
  )
}
