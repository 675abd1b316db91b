/*
 * Draws a plan page with its benefits, two optional riders and a price summary at the foot. Two
 * kinds of state live here, independent of each other: Plan remembers whether the full benefit
 * list is open, and every Rider remembers whether it was added. Neither reaches the price summary,
 * whose amounts are fixed. Texts come from samples and I18n while rendering.
 */
import { useState } from 'react'

import { infoUpdateNoticeBanner } from '@/assets/image/banner'
import { inactiveHeartImg } from '@/assets/image/heart'
import { blackDocIconImg, exclusionIconImg, periodTimeIconImg } from '@/assets/image/icon'
import {
  planDetailsB00317Icon,
  planDetailsB00355Icon,
  planDetailsB00361Icon,
  planDetailsC0001629Icon,
} from '@/assets/image/icon/plan-details'
import { fmtDong } from '@/core/amount'
import { fill, I18n } from '@/i18n'
import { Colors } from '@/theme'

import { Button } from '../../Button'
import { Card } from '../../Card'
import {
  AddedHead,
  BenefitNote,
  BenefitPart,
  BenefitRow,
  CardHead,
  CardPart,
  FootBar,
  LogoBox,
} from '../../cards'
import { Header, SupportPill } from '../../Header'
import { MenuRow } from '../../MenuRow'
import { PageTitle } from '../../PageTitle'
import { Picture, type PictureHandle } from '../../Picture'
import { Press } from '../../Press'
import { DataRow, ItemHeading, ItemRow, Rows, Total } from '../../rows'
import { Screen } from '../../Screen'
import { SectionTitle } from '../../SectionTitle'
import { Stack } from '../../Stack'
import { Text } from '../../Text'
import { nothing, samples } from '../samples'

/**
 * Shows one rider as a card that can be added and removed. The title serves twice, as the head of
 * the card and as the name of its benefit row. The premium of 800,000 and the limit of 10,000,000
 * are the same for whichever rider is passed in, and the note is taken from samples directly
 * instead of coming through a prop.
 */
function Rider({ title, icon }: { title: string; icon: PictureHandle }) {
  // Belongs to this one card, so adding the outpatient rider leaves the dental one as it was. Plan
  // is not told of the change, and the state is lost when the card unmounts.
  const [isAdded, setAdded] = useState(false)
  return (
    <Card isList>
      <Rows>
        <AddedHead
          title={title}
          isAdded={isAdded}
          onAdd={() => setAdded(true)}
          onRemove={() => setAdded(false)}
        />
        <DataRow label={I18n.premium} value={fmtDong(800000)} kind="amount" />
        <BenefitRow icon={icon} name={title} amounts={[{ above: I18n.upTo, value: fmtDong(10000000) }]}>
          <BenefitNote>{samples().planNote}</BenefitNote>
        </BenefitRow>
      </Rows>
    </Card>
  )
}

/** A plan with its benefits, riders and price. */
export function Plan() {
  // outpatient is used both as the title of the first rider and as a row of the price summary, so
  // the two read alike.
  const { product, plan, planNote, hospitalization, outpatient, dental } = samples()
  // Starts closed, with the bar offering to show all benefits. A press flips the value, which
  // changes the title of the bar and adds or removes the accident row; the hospitalization row
  // stays in both cases.
  const [isWhole, setWhole] = useState(false)
  // The total at the foot is a literal that has to match its rows: 2,250,000 + 800,000 =
  // 3,050,000. The 2,250,000 also appears as the premium in the card, so the two change together.
  // The key given to fill goes with the text it fills: '{1}' for additionalBenefit, '{%n%}' for
  // the discount and '{%s%}' for the benefit count. That count of 2 stands for the two BenefitPart
  // entries below it and is not derived from them.
  return (
    <Screen
      header={
        <Header
          end={
            <>
              <Press name={I18n.wishlist} onPress={nothing}>
                <Picture source={inactiveHeartImg} />
              </Press>
              <SupportPill onPress={nothing} />
            </>
          }
        />
      }
      banner={<Picture source={infoUpdateNoticeBanner} width={390} height={183} contentFit="cover" />}
      isLaidOver
      foot={
        <>
          <Text look="sectionTitle">{I18n.paymentSummary}</Text>
          <Total label={I18n.totalPremium} value={fmtDong(3050000)}>
            <ItemRow label={I18n.premium} value={fmtDong(2250000)} />
            <ItemHeading title={fill(I18n.additionalBenefit, { '{1}': 1 })} />
            <ItemRow label={outpatient} value={fmtDong(800000)} />
          </Total>
          <Button title={I18n.getThisPolicy} onPress={nothing} />
        </>
      }
    >
      <PageTitle title={product} text={planNote} />
      <Card
        isList
        foot={
          <FootBar
            title={isWhole ? I18n.hideAllBenefit : I18n.showAllBenefit}
            isOpen={isWhole}
            onPress={() => setWhole(!isWhole)}
          />
        }
      >
        <Rows>
          <CardPart>
            <CardHead start={<LogoBox insurer="PVI" />} title={product} note={plan} />
            <Text look="note">{planNote}</Text>
          </CardPart>
          <DataRow
            label={I18n.premium}
            value={fmtDong(2250000)}
            kind="amount"
            note={fill(I18n.adterDiscountNPercent, { '{%n%}': 10 })}
          />
          <DataRow label={I18n.sumInsured} value={fmtDong(500000000)} kind="amount" color={Colors.Orange} />
          <DataRow
            label={I18n.hospitalizationBenefitHeading}
            above={I18n.upTo}
            value={fmtDong(250000000)}
            kind="amount"
            color={Colors.Orange}
          />
          <DataRow label={I18n.insuredPeriod} value="12 tháng" />
          <BenefitRow
            icon={planDetailsB00317Icon}
            name={hospitalization}
            note={fill(I18n.countDetailBenefits, { '{%s%}': 2 })}
            amounts={[{ above: I18n.upTo, value: fmtDong(250000000) }]}
          >
            <BenefitNote>{planNote}</BenefitNote>
            <BenefitPart name="1. Room and board" amount={fmtDong(2500000)} note="60 days" />
            <BenefitPart name="2. Ambulance" amount={fmtDong(5000000)} />
          </BenefitRow>
          {isWhole && (
            <BenefitRow
              icon={planDetailsB00355Icon}
              name={I18n.accident}
              amounts={[{ value: fmtDong(100000000) }]}
            />
          )}
        </Rows>
      </Card>
      <SectionTitle title={I18n.riders} />
      <Stack>
        <Rider title={outpatient} icon={planDetailsC0001629Icon} />
        <Rider title={dental} icon={planDetailsB00361Icon} />
        <Card isList>
          <MenuRow icon={periodTimeIconImg} title={I18n.waitingPeriod} onPress={nothing} />
          <MenuRow icon={exclusionIconImg} title={I18n.exclusion} onPress={nothing} />
          <MenuRow icon={blackDocIconImg} title={I18n.policyWording} isLast onPress={nothing} />
        </Card>
      </Stack>
    </Screen>
  )
}
