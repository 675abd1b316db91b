import type { BenefitNote, PlanBenefit } from '../../src/plan/summary/types.ts'
import {
  type Benefit,
  covers,
  type Described,
  groups,
  type Part,
  riders,
  subgroups,
} from '../data/catalogue/covers.ts'
import { seatRiders } from '../data/seatRiders.ts'
import { load } from '../modules.ts'
import type { Quoted } from './quotes.ts'
import type { Say } from './speak.ts'

const { BenefitTypeEnum } = load('../src/benefits/codes.ts') as typeof import('../../src/benefits/codes.ts')

/** Shares are told as parts of the sum insured. */
export const amountOf = (share: number, sumInsured: number) =>
  share <= 1 ? Math.round((share * sumInsured) / 1000) * 1000 : share

function groupOf({ group, subgroup }: Benefit, say: Say) {
  if (!group) return {}
  const { id, name, details } = groups[group]
  return {
    Group: id,
    GroupDesc: say(name),
    GroupDescDetails: say(details),
    CoverBenefitGroup: id,
    CoverBenefitGroupDescription: say(name),
    ...(subgroup && { Subgroup: subgroups[subgroup].id, SubgroupDesc: say(subgroups[subgroup].name) }),
  }
}

const daysOf = (days: number | undefined, say: Say) => days && say([`${days} days`, `${days} ngày`])

/** The notes, and what there is to learn beyond them. */
function describedBy({ note, notes, more }: Described, sumInsured: number, say: Say) {
  const all = notes ?? (note ? [{ text: note }] : [])
  return {
    Notes: all.map(({ text, sum, days }, place): BenefitNote => ({
      Id: String(place + 1),
      Description: say(text),
      Value: sum ? String(amountOf(sum, sumInsured)) : '',
      NumberOfDays: daysOf(days, say),
    })),
    AdditionalNotes: more?.map((text) => ({ Description: say(text) })),
  }
}

/** The records of a benefit, its parts and theirs, each of which names the one above as its parent. */
export function toRecords(benefit: Benefit, { offer, quote }: Quoted, say: Say): PlanBenefit[] {
  const { code, name, sum, rates, parts = [] } = benefit
  const { product, shelf } = offer
  const amount = amountOf(sum, quote.sumInsured)
  const isNewForm = [...(shelf.switches ?? []), ...(product.switches ?? [])].includes('productsR2')
  // Where single parts have limits of their own, the whole is one too. Only the newer pages can say so.
  const isLimit = parts.length > 0 && isNewForm && shelf.price !== 'trip'
  const shared = { CarrierProductId: product.id, ...groupOf(benefit, say) }

  const recordsOf = (some: readonly Part[], parent: string): PlanBenefit[] =>
    some.flatMap(([partName, share, days, further = {}], place) => {
      const partCode = further.code ?? `${parent}-${place + 1}`
      const record = {
        ...shared,
        BenefitCode: partCode,
        ParentBenefit: parent,
        BenefitType: further.isRemark ? BenefitTypeEnum.BenefitNote : BenefitTypeEnum.SubBenefit,
        CoverBenefitDescription: say(partName),
        ShortName: say(further.deductible?.[0] ?? partName),
        SumInsured: amountOf(share, quote.sumInsured),
        Deductible: further.deductible?.[1],
        NumberOfDays: daysOf(days, say),
        ...describedBy(further, quote.sumInsured, say),
      }
      return [record, ...recordsOf(further.parts ?? [], partCode)]
    })

  const described = describedBy(benefit, quote.sumInsured, say)
  const [first = { Id: '1', Description: 'NA' }, ...others] = described.Notes
  // The first note carries the amount of the benefit where nothing else does. Loans tell it beside the name.
  const isToldElsewhere = isLimit || shelf.price === 'loan'
  const value = first.Value || (isToldElsewhere ? '' : String(amount || ''))
  const main = {
    ...shared,
    ...described,
    BenefitCode: code,
    ParentBenefit: 'NA',
    BenefitType: BenefitTypeEnum.CoverBenefit,
    CoverBenefitDescription: say(name),
    ShortName: say(name),
    SumInsured: amount,
    SumInsuredDescription: isLimit ? `${say(['Up to', 'Lên đến'])} ${amount}` : '',
    Notes: [{ ...first, Value: value }, ...others],
    InterestInfo: rates?.map(([year, rate]) => ({ Year: say(year), Rate: rate })),
  }
  return [main, ...recordsOf(parts, code)]
}

/** The riders of a plan with their premiums. */
export const ridersOf = ({ offer, quote }: Quoted) =>
  (offer.product.riders ?? []).flatMap((id) => {
    const rider = riders[id]
    if (!rider) return []
    const premium = seatRiders[id] ?? Math.round((quote.fullPremium * rider.premium) / 1000) * 1000
    return [{ id, premium, key: rider.key, benefits: rider.benefits }]
  })

/** The limits of a rider are told apart from what they consist of. */
function riderTypeOf({ ParentBenefit }: PlanBenefit, benefits: readonly Benefit[]) {
  if (ParentBenefit === 'NA') return BenefitTypeEnum.BTRider
  const isLimit = benefits.some(({ code }) => code === ParentBenefit)
  return isLimit ? BenefitTypeEnum.SubRiderBenefit : BenefitTypeEnum.BTRiderBenefit
}

/** Everything that a plan and its riders cover, in one list. */
export function benefitsOf(quoted: Quoted, say: Say) {
  const { product, shelf } = quoted.offer
  const own = covers[product.cover ?? shelf.cover].flatMap((benefit) => toRecords(benefit, quoted, say))
  const added = ridersOf(quoted).flatMap(({ id, premium, benefits }) =>
    benefits
      .flatMap((benefit) => toRecords(benefit, quoted, say))
      .map((record) => ({
        ...record,
        BenefitType: riderTypeOf(record, benefits),
        RiderId: id,
        RiderPremium: premium,
      })),
  )
  return [...own, ...added]
}
