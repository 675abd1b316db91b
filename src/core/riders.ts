import { readAmount } from './amount'
import { findBy } from './lists'

/** The riders the app knows: keys of their texts, and the name under which a quote holds their premium. */
export const RIDERS_LANG_DICT_MAP = [
  {
    riderId: '13',
    heading: 'criticalIllnessBenefit',
    subHeading: 'criticalIllnessBenefitSubHeading',
    specialKeyEBAO: 'CI',
  },
  { riderId: '1', heading: 'outpatientBenefitHeading', specialKeyEBAO: 'Outpatient Benefit' },
  { riderId: '2', heading: 'dentalBenefitHeading', specialKeyEBAO: 'Dental Benefit' },
  {
    riderId: '3',
    heading: 'maternityBenefitHeading',
    subHeading: 'maternityBenefitSubHeading',
    specialKeyEBAO: 'Maternity Benefit',
  },
  {
    riderId: '4',
    heading: 'hospitalizationBenefitHeading',
    specialKeyEBAO: 'Hospitalization allowance due to accident benefit',
  },
  // The gateway's own name ends in a blank.
  { riderId: '15', heading: 'newReplacement', specialKeyEBAO: 'New replacement ' },
  {
    riderId: '16',
    heading: 'insuranceForStolenOrRobbedParts',
    specialKeyEBAO: 'Insurance for stolen or robbed parts',
  },
  { riderId: '17', heading: 'garageSelection', specialKeyEBAO: 'Garage selection' },
  {
    riderId: '18',
    heading: 'damageToEngineCausedByWater',
    specialKeyEBAO: 'Damage to engine caused by water',
  },
  { riderId: '19', heading: 'safeSeatInsurance', specialKeyEBAO: 'Safe seat Insurance' },
] as const

/** What a quote asks for a rider, in dong. */
export function getSpecificRiderFee(
  quote: Readonly<Record<string, unknown>> | null | undefined,
  riderId: string,
) {
  const rider = findBy(RIDERS_LANG_DICT_MAP, 'riderId', riderId)
  return (rider && readAmount(quote?.[rider.specialKeyEBAO])) ?? 0
}
