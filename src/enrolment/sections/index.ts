/*
 * Ties the ids of sections to what draws them, in one call made when the module loads. It exports
 * nothing, so it is imported for that effect, as are the two bare imports here. Components are
 * given as functions that import them, which puts off loading their code until a section asks for
 * it. Simple sections share the ready entries `fillIn` and `read`, and some carry a condition.
 */
import type { Form } from '@/forms'
import { addSections, toFillIn, toRead } from '@/sections'

import '../promotion/fields'
import '../review/buttons'
import { titledByField, untitled } from '../property/sections'

/**
 * The answer is compared with the text 'true', so a boolean or a missing answer counts as no.
 */
const isForOther = ({ get }: Form) => get('isRenderInsuredSection') === 'true'
/**
 * Both answers must hold: an `isUnderEighteen` left at 'true' has no effect once the insurance
 * isn't for somebody else.
 */
const isForChild = (form: Form) => isForOther(form) && form.get('isUnderEighteen') === 'true'

/**
 * Shared by the sections that need no options. One that needs a condition or a plain look makes
 * its own entry below.
 */
const fillIn = toFillIn()
const read = toRead()
/**
 * Loaders used under several ids are named once. The component can still tell its sections apart
 * by `headline.id`, as this one does for `whatsIncludedForMSIG`.
 */
const vehicleCover = () => import('./VehicleCover')
const planTerms = () => import('./PlanTerms')
const members = () => import('../members/MembersSection')
const membersTable = () => import('../members/MembersTable')
/**
 * `PaymentGroup` compares the id with `paymentCash`, so that key can't be renamed here alone.
 */
const waysToPay = () => import('./PaymentGroup')
const details = () => import('./Details')
/**
 * Serves both rider sections; the id decides whether the riders can be toggled.
 */
const riders = () => import('./Riders')

// Each key has to equal the id of the section's headline.
addSections({
  // `scanNID` and `scanMRC` are also named in `capture.ts`: while such a scan is awaited, the
  // sections drawn by `details` stay empty.
  scanNID: () => import('../identity/IdentitySection'),
  contactInformation: fillIn,
  checkBoxSection: toFillIn({ isPlain: true }),
  insuredSection: toFillIn({ isPlain: true, when: isForChild }),

  policyHolderInformationSection: details,
  propertyInformationSection: details,
  inputManual: details,

  // This one is for filling in and the next for reading; both take the people from the groups of
  // their section.
  insuredMemberSection: () => import('./Members'),
  insuredMemberReview: () => import('./MembersReview'),
  groupMembersInformation: membersTable,
  familyMembersInformation: membersTable,
  groupBusinessMembersInformation: membersTable,
  tripInformationSection: () => import('../trip/TripSection'),
  // A loader has to give a module with a `default`, so the named `Trip` is wrapped as one. The
  // section above uses the default of the same module.
  tripInformation: async () => ({ default: (await import('../trip/TripSection')).Trip }),
  groupMembersInformationSection: members,
  familyMembersInformationSection: members,
  employeesInformation: members,
  beneficiarySection: () => import('../beneficiaries/Beneficiary'),
  beneficiaryInformation: () => import('../beneficiaries/BeneficiariesReview'),

  policyHolderInformation: read,
  motorbikeInformation: read,
  insuredPropertyInformation: read,
  investmentInformation: read,
  loanInformation: read,
  insuredInformation: toRead({ when: isForOther }),
  policyInformation: () => import('../price/PolicyInformation'),
  whatsIncluded: () => import('../review/WhatsIncluded'),
  illustrationInformation: () => import('./Illustration'),
  noticeInformationSection: () => import('./Consult'),

  whatsIncludedForCTPLCAR: vehicleCover,
  whatsIncludedForMSIG: vehicleCover,
  // Has a component of its own, unlike the two ids above, which share `VehicleCover`.
  whatsIncludedForCTPL: () => import('./WholeCover'),
  planDetailsForCTPCar: planTerms,
  planDetailsForCTP: planTerms,
  riderSection: riders,
  riderSectionInformation: riders,
  paymentSummarySection: () => import('./PaymentSummary'),
  paymentOnline: waysToPay,
  paymentEWallets: waysToPay,
  paymentCash: waysToPay,

  medicalHealthInformation: () => import('../health/Medical'),
  heightAndWeightInformation: () => import('../health/Measures'),
  bloodPressureSection: fillIn,
  healthQuestionSection: () => import('../health/Questions'),
  healthDeclareInformation: () => import('../health/Declaration'),

  scanMRC: () => import('../vehicles/ScanSection'),
  verifyPropertyProgress: () => import('../appraisal/ProgressSection'),
  policyInformationVerify: () => import('../appraisal/QuoteSection'),
  scanVehicleImage: () => import('../appraisal/PhotoSection'),
  coveredLocation: untitled,
  coveredLocationInformation: read,
  identityBusinessPremisesInformation: untitled,
  businessPremisesInformation: read,
  purchaseInvoiceSection: titledByField,
  propertyPhotoSection: titledByField,
  paymentInvoicePhotoHeadline: titledByField,
  registerInformationSection: () => import('../vehicles/RegistrationSection'),
  selectYourProtectionPlanCar: fillIn,
  selectYourProtectionPlan: fillIn,
  // Wrapped like `Trip`, since `RoadsideAssistance` is a named export.
  callVovirRide: async () => ({ default: (await import('@/cars')).RoadsideAssistance }),

  // Their fields or answers in a card, until they have a look of their own.
  propertyInformationForCSP: fillIn,
  esignConfirmation: fillIn,
  esignSection: fillIn,
  propertyInformation: read,
})
