export { BenefitCard } from './BenefitCard'
export { askEmployees, firstChoice, getOptionRiderFromGroup, toggleRider, type RiderChoice } from './choice'
export {
  excludesBenefitOutOfCollections,
  excludesBenefitOutOfPolicyBenefit,
  hiddenInCard,
  hiddenOnPage,
  PRODUCT_HAS_RIDER,
  RIDER_BENEFITS,
  RIDER_PART_BENEFITS,
} from './hidden'
export { PackageList } from './PackageList'
export { RiderList } from './RiderList'
export { RiderSummary } from './RiderSummary'
export { variantInReview, variantOf } from './variantOf'
export type { VariantName } from './variants'
export {
  forSeats,
  premiumOfRider,
  pricesFor,
  ridersIn,
  toggleSeatRider,
  type VehicleCover,
} from './seatRiders'
