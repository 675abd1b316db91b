/*
 * Sums up the first rider of a plan in a single card: its total, its first note, and its limits
 * numbered from 1 with their parts. The plan's benefits come as one flat list in which order
 * carries the meaning, so `getListBenefitRider` groups them first. RiderSummary then turns the
 * groups into the same Detail values that BenefitView uses, and Details draws them. Nothing is
 * shown if the plan has no rider with an id.
 */
import { Card } from '@/components'
import { BenefitRow } from '@/components/cards'
import { getPlanDetailsIcon } from '@/components/pictures/benefits'
import { findBy, sortByKeyName } from '@/core/lists'
import { fill, I18n, useLanguage } from '@/i18n'
import type { BenefitNote, PlanBenefit, PlanDetail } from '@/plan'

import { dongOf } from './amounts'
import { Details } from './BenefitView'
import { BenefitCodes, BenefitTypeEnum } from './codes'
import type { Detail } from './details'

interface BenefitGroup {
  benefit: PlanBenefit
  parts: PlanBenefit[]
}

/** What a rider pays for: each limit with the benefits that follow it in the list. */
function getListBenefitRider(benefits: readonly PlanBenefit[] | null | undefined, riderId: string) {
  // For the records limit A, x, y, limit B this gives A with [x, y] and B with []. Sorting the
  // list beforehand would hang parts on the wrong limit. Records of other riders are skipped and
  // don't end a group.
  const groups: BenefitGroup[] = []
  for (const benefit of benefits ?? []) {
    if (benefit.RiderId !== riderId) continue
    if (benefit.BenefitType === BenefitTypeEnum.SubRiderBenefit) groups.push({ benefit, parts: [] })
    else groups.at(-1)?.parts.push(benefit)
  }
  return groups
}

/** A single note belongs to the amount beside it; of several, each has its own. */
function notesOf(notes: readonly BenefitNote[] | null | undefined): Detail[] {
  const sorted = sortByKeyName(notes ?? [], 'Id')
  return sorted.flatMap(({ Description, Value }) =>
    (Description ?? '').split(';').flatMap((line, index): Detail[] => {
      // `index` counts the pieces of one note, so only its first piece carries the amount: of two
      // notes, "Paid; once" with 3000 gives "Paid" with 3,000 đ and "once" with nothing.
      const amount = sorted.length > 1 && !index ? dongOf(Value) : ''
      return line.trim() ? [{ kind: 'note', text: line.trim(), amount }] : []
    }),
  )
}

const nameOf = ({ CoverBenefitDescription }: PlanBenefit) => (CoverBenefitDescription ?? '').trim()

function partOf(part: PlanBenefit): Detail {
  // The remark that two benefits are paid together goes ahead of the part's own notes, without a
  // mark.
  const together: Detail[] =
    part.BenefitCode === BenefitCodes.TWO_AT_ONCE
      ? [{ kind: 'note', text: I18n.paidAtTheSameTimeTwoBenefitsBelow, isUnmarked: true }]
      : []
  return {
    kind: 'part',
    row: { name: nameOf(part), amount: dongOf(part.SumInsured), isPlain: true },
    details: [...together, ...notesOf(part.Notes)],
  }
}

/** The rider of a motorbike's liability cover, in a card. */
export function RiderSummary({ plan }: { plan: Pick<PlanDetail, 'PlanBenefits' | 'RiderRelations'> }) {
  useLanguage()
  const [rider] = plan.RiderRelations ?? []
  if (!rider?.RiderId) return null
  // The first record with the rider's id stands for the rider as a whole: it gives the total
  // beside the name.
  const own = findBy(plan.PlanBenefits, 'RiderId', rider.RiderId)
  const groups = getListBenefitRider(plan.PlanBenefits, rider.RiderId)
  // The first note is cut out before `notesOf` sees it, so it counts as a single one and shows no
  // amount of its own.
  const details: Detail[] = [
    ...notesOf(own?.Notes?.slice(0, 1)),
    ...groups.map(({ benefit, parts }, index): Detail => ({
      kind: 'part',
      row: { name: `${index + 1}. ${nameOf(benefit)}`, amount: dongOf(benefit.SumInsured) },
      details: [...notesOf(benefit.Notes), ...parts.map(partOf)],
    })),
  ]
  // The count appears from two limits on, and "--" stands in when the total is missing or zero.
  return (
    <Card isList>
      <BenefitRow
        icon={getPlanDetailsIcon(groups[0]?.benefit.BenefitCode)}
        name={rider.RiderDescription ?? ''}
        note={groups.length > 1 ? fill(I18n.countDetailBenefits, { '{%s%}': groups.length }) : undefined}
        amounts={[{ value: dongOf(own?.SumInsured) || '--' }]}
      >
        {details.length > 0 && <Details name={rider.RiderDescription ?? ''} details={details} />}
      </BenefitRow>
    </Card>
  )
}
