import { type Benefit, covers, groups, riders } from '../data/catalogue/covers.ts'
import type { Quoted } from './quotes.ts'
import type { Say } from './speak.ts'

const amountOf = (share: number, sumInsured: number) =>
  share <= 1 ? Math.round((share * sumInsured) / 1000) * 1000 : share

function groupOf({ group }: Benefit, say: Say) {
  if (!group) return {}
  const { id, name, details } = groups[group]
  return {
    Group: id,
    GroupDesc: say(name),
    GroupDescDetails: say(details),
    CoverBenefitGroup: id,
    CoverBenefitGroupDescription: say(name),
  }
}

/** The records of a benefit and its parts, which name it as their parent. */
export function toRecords(benefit: Benefit, { offer, quote }: Quoted, say: Say) {
  const { code, name, sum, note, parts = [] } = benefit
  const { product, shelf } = offer
  const amount = amountOf(sum, quote.sumInsured)
  const isNewForm = [...(shelf.switches ?? []), ...(product.switches ?? [])].includes('productsR2')
  // Where single parts have limits of their own, the whole is one too. Only the newer pages can say so.
  const isLimit = parts.length > 0 && isNewForm && shelf.price !== 'trip'

  const main = {
    BenefitCode: code,
    ParentBenefit: 'NA',
    BenefitType: 'C',
    CarrierProductId: product.id,
    CoverBenefitDescription: say(name),
    ShortName: say(name),
    SumInsured: amount,
    SumInsuredDescription: isLimit ? `${say(['Up to', 'Lên đến'])} ${amount}` : '',
    Notes: [{ Id: '1', Description: note ? say(note) : 'NA', Value: isLimit ? '' : String(amount || '') }],
    ...groupOf(benefit, say),
  }
  const others = parts.map(([partName, share, days], place) => ({
    BenefitCode: `${code}-${place + 1}`,
    ParentBenefit: code,
    BenefitType: 'SC',
    CarrierProductId: product.id,
    CoverBenefitDescription: say(partName),
    ShortName: say(partName),
    SumInsured: amountOf(share, quote.sumInsured),
    NumberOfDays: days && say([`${days} days`, `${days} ngày`]),
    ...groupOf(benefit, say),
  }))
  return [main, ...others]
}

/** The riders of a plan with their premiums. */
export const ridersOf = ({ offer, quote }: Quoted) =>
  (offer.product.riders ?? []).flatMap((id) => {
    const rider = riders[id]
    if (!rider) return []
    const premium = Math.round((quote.fullPremium * rider.premium) / 1000) * 1000
    return [{ id, premium, key: rider.key, benefits: rider.benefits }]
  })

/** Everything that a plan and its riders cover, in one list. */
export function benefitsOf(quoted: Quoted, say: Say) {
  const { product, shelf } = quoted.offer
  const own = covers[product.cover ?? shelf.cover].flatMap((benefit) => toRecords(benefit, quoted, say))
  const added = ridersOf(quoted).flatMap(({ id, premium, benefits }) =>
    benefits
      .flatMap((benefit) => toRecords(benefit, quoted, say))
      .map((record) => ({ ...record, BenefitType: 'BTRider', RiderId: id, RiderPremium: premium })),
  )
  return [...own, ...added]
}
