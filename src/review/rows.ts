/*
 * Fills the table of review rows with what the app knows of its fields. It exports nothing:
 * importing it is what adds the rows, which is why index.ts does so, and facts.ts then finds them
 * through `reviewRowOf`. A row says how a value is put into words or pictures, how it looks and
 * when it is left out. A field without a row isn't told, and if it has a label and a value, and
 * its kind has no row either, a gap is noted for the testers.
 */
import { wayOfTrip } from './formats'
import { carPictures, manyPictures, onePicture } from './pictures'
import { addReviewRows, rowsFor, toldElsewhere } from './table'

// An id belongs in one place here, because a later entry replaces an earlier one whole and doesn't
// merge with it. Even an empty row matters: it has the value told as text under the label of the
// field, where no row at all would leave it out. A row with a `label` can be told even if the form
// has no entry for its id, as with "estimateValueOfVehicle", whose amount comes from "sumInsured".
// Fields given `toldElsewhere` need that row too, since without one their values would be noted as
// gaps.
addReviewRows({
  ...rowsFor(
    [
      'addressOnMRC',
      'numberOfChildren',
      'insuredNumberOfChildren',
      'addressDetail',
      'insuredAddress',
      'insuredPermanentAddress',
      'permanentCurrentAddress',
      'policyHolderCurrentAddress',
      'policyHolderJobTitle',
      'insuredJobTitle',
      'policyHolderEmail',
      'insuredEmail',
      'mrcBrandCar',
      'mrcModelCode',
      'mrcModelCodeCar',
      'mrcCc',
      'mrcPlateNumber',
      'mrcChassisNumber',
      'mrcEngineNumber',
      'mrcNumberOfSeats',
      'yearOfManufacturer',
      'claimantNID',
      'insuredPersonNID',
      'taxCodeBusinessRegistrationCertificateNumber',
      'questionBusinessType',
      'locationOfBusinessPremises',
      'propertyBrand',
      'propertyModel',
      'propertyImei',
    ],
    {},
  ),
  ...rowsFor(
    [
      'policyHolderNationalId',
      'insuredNationalId',
      'policyHolderFullName',
      'insuredFullName',
      'mrcOwnerFullName',
      'mrcBrand',
      'mrcModel',
      'nameOfBusinessPremises',
      'householdCurrentAddress',
    ],
    { look: 'identity' },
  ),
  ...rowsFor(['policyHolderPassportNumber', 'insuredPassportNumber'], { look: 'identity', isOptional: true }),
  ...rowsFor(['policyHolderMobileNumber', 'insuredMobileNumber'], { as: 'phone', look: 'identity' }),
  ...rowsFor(
    [
      'policyHolderNidDateOfIssue',
      'policyHolderDateOfBirth',
      'insuredNidDateOfIssue',
      'insuredDateOfBirth',
      'claimantNIDDateOfIssue',
      'claimantNIDDOB',
      'insuredPersonNIDDateOfIssue',
      'insuredPersonNIDDOB',
      'mrcPurchasedDate',
      'propertyPurchaseDate',
    ],
    { as: 'day' },
  ),
  ...rowsFor(['policyHolderGender', 'insuredGender', 'claimantGender', 'insuredPersonGender'], {
    as: 'gender',
  }),
  ...rowsFor(['policyHolderNationality', 'insuredNationality'], { as: 'nationality' }),
  ...rowsFor(['policyHolderOccupation', 'insuredOccupation'], { as: 'occupation' }),
  ...rowsFor(['maritalStatus', 'insuredMaritalStatus'], { as: 'maritalStatus' }),

  // People by their number
  ...rowsFor(['insuredMemberDob', 'beneficiaryDateOfBirth'], { as: 'day' }),
  beneficiaryFullName: { look: 'identity' },
  beneficiaryGender: { as: 'gender' },
  ...rowsFor(['beneficiaryNationalId', 'beneficiaryBirthCertificate', 'beneficiaryPermanentCurrentAddress'], {
    isOptional: true,
  }),
  beneficiaryCompensationRatio: {
    as: 'share',
    label: 'compensationRate',
    look: 'identity',
    isToldHidden: true,
  },

  // What a price was made of
  ...rowsFor(['insuredPeriod', 'insuredPremiumPaymentPeriod'], { as: 'period', look: 'identity' }),
  ...rowsFor(['insuredPeriodInvestment', 'premiumPaymentPeriodInvestment', 'periodicPremiumInvestment'], {
    look: 'identity',
  }),
  ...rowsFor(['annualPremiumInvestment', 'insuredPeriodicPremium'], { look: 'identity' }),
  annualPremium: { as: 'annualAmount', look: 'identity' },
  equatedMonthlyInstallment: { as: 'instalment', look: 'identity' },
  creditCompany: { as: 'lender' },
  payoutBank: { as: 'bank' },

  // Cars and other property
  purposeOfUsingVehicle: { as: 'purpose' },
  pickupOrMinivan: { as: 'kindOfCar' },
  engineType: { as: 'choice', label: 'typeOfEngine', isOptional: true },
  registeredBusinessType: { as: 'choice', isOptional: true },
  typeOfBusiness: { as: 'choice' },
  estimateValueOfVehicle: { as: 'sumInsured', label: 'estimatedValue' },
  propertyValue: { as: 'moneyWithTax' },
  propertyPhotoLink: { pictures: onePicture },
  scanPaymentInvoice: { pictures: onePicture },
  purchaseInvoicePhotoLink: { pictures: manyPictures },
  propertyPhoto: { pictures: manyPictures, isOptional: true },
  photo1: { pictures: carPictures, label: 'propertyPhotosLowcase' },
  ...rowsFor(['photo2', 'photo3', 'photo4', 'photo5'], toldElsewhere),

  // Trips
  destinationCountry: { as: 'countries', look: 'identity' },
  tripDuration: { as: 'trip' },
  ...rowsFor(['travelDepartureDate', 'travelArrivalDate', 'travelReturnOrOneway'], toldElsewhere),
  travelType: {
    as: 'whoTravels',
    // Reads a second field of the same form, so that one row tells both who travels and which way.
    // That field has no visible row of its own, so removing this note would drop the direction
    // from the review.
    labelNote: ({ get }) => {
      const way = wayOfTrip(get('travelReturnOrOneway'))
      // For '1' this gives "(Return)" in English. If no way is chosen or known, the note is
      // undefined and no empty brackets appear.
      return way && `(${way})`
    },
  },
})
