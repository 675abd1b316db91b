/*
 * Turns a stored policy into the record that the app reads. toPolicyRecord lays out what is told
 * of every policy, then spreads what a table of functions, keyed by sub-category, tells of the
 * thing insured, and finally the policy's own told, so that later values replace earlier ones of
 * the same name. Answers are untyped, so most pass through text and number, which turn empty or
 * unfit values into undefined. The state is read for the time and for renewals, and nothing is
 * changed.
 */
import type { AnsweredQuestion, PolicyBeneficiary, PolicyRecord, Vehicle } from '../src/policies/records.ts'
import { employeePackages } from './data/catalogue/packages.ts'
import { labels } from './data/enrolment/labels.ts'
import { addMonths, type Policy } from './data/policies.ts'
import { chosenRiders } from './enrolment/price.ts'
import { amountOf } from './gateway/quotes.ts'
import { carrierNumberOf, isActive, offerOf, renewalOf, toMember, toPlanPart } from './policies.ts'
import type { State } from './state.ts'

/** Numbers and people are told of every policy in the same way. */
type Told = Omit<
  Partial<PolicyRecord>,
  'policyId' | 'policyHolder' | 'insuredMembers' | 'insuredTravelMembers'
>
/**
 * Returns what differs by product. The id and the people are left out of Told because
 * toPolicyRecord fills them itself before it spreads the result.
 */
type Tell = (policy: Policy) => Told

/**
 * Keeps strings that are not empty and converts nothing: '5' stays '5', but the number 5 gives
 * undefined.
 */
const text = (value: unknown) => (typeof value === 'string' && value ? value : undefined)
/**
 * '7' gives 7, while a missing answer, words and zero all give undefined. Where a zero has to be
 * told, as for the employees of a shop, this helper does not fit.
 */
const number = (value: unknown) => Number(value) || undefined

const photoIds = [1, 2, 3, 4, 5].map((place) => `photo${place}`)

/**
 * Serves motorbikes and cars alike: each product answers some of these questions, and the rest
 * stay undefined.
 */
function toVehicle({ answers }: Policy): Vehicle {
  // A missing photo becomes an empty list, which flatMap drops. Answers for photo1 and photo3
  // therefore give two entries in that order, and with no photos propertyImages is left out
  // altogether.
  const photos = photoIds.flatMap((id) => text(answers[id]) ?? [])
  return {
    customerName: text(answers.mrcOwnerFullName) ?? text(answers.invoiceOwnerFullName),
    make: text(answers.mrcBrand),
    model: text(answers.mrcModel),
    engineCapacity: text(answers.mrcCc),
    carMake: text(answers.mrcBrandCar),
    carModel: text(answers.mrcModelCodeCar),
    registrationDate: text(answers.mrcPurchasedDate),
    plateNumber: text(answers.mrcPlateNumber),
    chassisNumber: text(answers.mrcChassisNumber),
    engineNumber: text(answers.mrcEngineNumber),
    seatingCapacity: number(answers.mrcNumberOfSeats),
    manufactureYear: number(answers.yearOfManufacturer),
    purposeOfUsage: number(answers.purposeOfUsingVehicle),
    pickupOrMinivan: text(answers.pickupOrMinivan),
    engineType: text(answers.engineType),
    registeredBusinessType: text(answers.registeredBusinessType),
    valueOfVehicle: number(answers.estimateValueOfVehicle),
    ...(photos.length > 0 && { propertyImages: photos }),
  }
}

const phone: Tell = ({ answers }) => ({
  propertyInformation: [
    {
      brand: text(answers.propertyBrand),
      model: text(answers.propertyModel),
      imei: text(answers.propertyImei),
      valueOfProperty: number(answers.propertyValue),
      purchaseDate: text(answers.propertyPurchaseDate),
      invoicePicture: text(answers.scanPaymentInvoice),
    },
  ],
})

const trip: Tell = ({ answers }) => ({
  tripInformation: {
    travelPolicyType: text(answers.travelType),
    travelReturnOrOneway: text(answers.travelReturnOrOneway),
    destinationCountry: text(answers.destinationCountry),
    travelDepartureDate: text(answers.travelDepartureDate),
    travelArrivalDate: text(answers.travelArrivalDate),
  },
})

const car: Tell = (policy) => ({ insuredProperties: [toVehicle(policy)] })

/**
 * Without an address the key itself is absent, rather than a list holding an empty location.
 */
const home: Tell = ({ answers }) =>
  answers.householdCurrentAddress
    ? { coveredLocations: [{ address: text(answers.householdCurrentAddress) }] }
    : {}

const shop: Tell = ({ number, answers }) => {
  // A package needs both its code and at least one employee. 'SEP-E1' with 2 employees gives the
  // rider's id and a members' document; the same code with 0 employees gives riderOpted '0' and
  // neither code nor document.
  const hasPackage = !!answers.productElementCode && Number(answers.numberOfEmployees) > 0
  return {
    numberOfEmployees: Number(answers.numberOfEmployees) || 0,
    riderOpted: hasPackage ? employeePackages.riderId : '0',
    ...(hasPackage && {
      productElementCode: String(answers.productElementCode),
      s3DocLinkMember: `employees-${number}.pdf`,
    }),
  }
}

const company: Tell = ({ answers }) => ({ numberOfEmployees: number(answers.groupSize) })

/**
 * The answers hold the chosen options, and amountOf turns them into values. The purchase test
 * chooses option 6 for the instalment and 10 for the duration, and expects 3000000 and 12 here.
 */
const loan: Tell = ({ answers }) => ({
  loanInformation: {
    emiValue: amountOf('EMIOption', number(answers.equatedMonthlyInstallment)),
    creditCompany: answers.creditCompany === 'DIRIZIVE' ? 'DI RIZIVE' : undefined,
  },
  insuredPeriod: { periodValue: amountOf('Duration', number(answers.insuredPeriod)) },
})

const investment: Tell = ({ answers }) => ({
  duration: text(answers.insuredPeriod),
  annualAmount: number(answers.annualPremium),
  paymentTerm: 1,
})

/** The papers that some products have besides, by the names that the app knows. */
const papers: Record<string, [type: string, paper: string][]> = {
  20001: [
    ['insurance-certificate', 'policy'],
    ['insurance-application', 'application'],
  ],
  'BV-NAUVL05': [
    ['insurance-illustration-UVL', 'illustration'],
    ['insurance-application-UVL', 'application'],
  ],
}

/** What is insured besides people, by the sub-category of the plan. */
const things: Record<string, Tell> = {
  // A function that returns the list under another name, since toVehicle serves both. A
  // sub-category with no entry in this table adds nothing to the record.
  7: (policy) => ({ motorbikes: [toVehicle(policy)] }),
  8: phone,
  11: car,
  12: home,
  13: company,
  19: trip,
  20: trip,
  23: investment,
  24: car,
  25: car,
  28: shop,
  30: loan,
}

/** A policy calls mother and father parents. The app answers with the last part of a choice, as "5" for "3|5". */
const beneficiaryRelations: Record<string, string> = { 5: '3', 6: '3', others: '10' }

/**
 * Takes the last part of the choice and translates it where the table has an entry: '3|6' gives
 * '6' and then '3', while '1' has no entry and stays '1'.
 */
function relationOf(choice: unknown) {
  const own = String(choice).split('|').pop() ?? ''
  return beneficiaryRelations[own] ?? own
}

function beneficiariesOf({ answers }: Policy): PolicyBeneficiary[] {
  // A place counts if it lies below the number told and has a name. With beneficiaries '1',
  // answers left over for place 1 are ignored; with no number the comparison is false and the list
  // is empty.
  const places = [0, 1].filter(
    (place) => place < Number(answers.beneficiaries) && answers[`beneficiaryFullName_${place}`],
  )
  return places.map((place) => {
    // Answers are stored under the kind and the place, so 'beneficiaryGender' at place 1 reads
    // beneficiaryGender_1.
    const told = (kind: string) => text(answers[`${kind}_${place}`])
    // A sole beneficiary gets the whole sum, 100, whatever ratio was answered. With two, each
    // keeps the ratio that was told.
    return {
      beneficiaryName: told('beneficiaryFullName'),
      dateOfBirth: told('beneficiaryDateOfBirth'),
      genderCode: told('beneficiaryGender'),
      idNo: told('beneficiaryNationalId'),
      bcNo: told('beneficiaryBirthCertificate'),
      siRatioPercent: places.length > 1 ? told('beneficiaryCompensationRatio') : 100,
      relationshipWithInsured: relationOf(answers[`beneficiaryRelation_${place}`]),
      otherRelation: told('otherBeneficiaryRelation'),
    }
  })
}

const questionsOf = ({ answers }: Policy): AnsweredQuestion[] =>
  ['questionnaire1', 'questionnaire2', 'questionnaire3'].flatMap((id) => {
    // An answered question without labels is still listed, with undefined texts; what drops a
    // question is a missing answer.
    const [en, vi] = labels[id] ?? []
    const answer = text(answers[id])
    return answer ? [{ question: { lang: { en: { text: en }, vi: { text: vi } } }, answer }] : []
  })

/** What only some products ask of the policy holder. */
const aboutHolder = ({ answers }: Policy) => ({
  nationality: text(answers.policyHolderNationality),
  occupation: text(answers.policyHolderOccupation),
  jobTitle: text(answers.policyHolderJobTitle),
  ...(!!answers.permanentCurrentAddress && { permanentAddress: String(answers.permanentCurrentAddress) }),
  ...(!!answers.maritalStatus && {
    maritalStatus: answers.maritalStatus,
    numberOfChildren: answers.numberOfChildren,
  }),
})

/** A policy as every list and page tells it. */
export function toPolicyRecord(policy: Policy, state: State) {
  const offer = offerOf(policy)
  // Undefined for cancelled policies and trips, so these have no renewal status and no due date.
  // What goes out as renewRemainingDays is the count of hours from renewalOf.
  const renewal = renewalOf(policy, state)
  const ended = renewal?.status === 'RENEWABLE' ? 'expired-renewable' : 'expired'
  // Cancellation comes first, then the end date. A policy in its last 30 days is thus still
  // 'active' while policyRenewStatus may already say RENEWABLE; 'expired-renewable' needs the end
  // to have passed.
  const status = policy.isCancelled ? 'cancelled' : isActive(policy, state) ? 'active' : ended
  const id = Number(policy.number)
  // The holder takes the policy's number times ten and the insured follow: policy 1200 has holder
  // 12000 and members 12001 and 12002. Up to nine insured people stay clear of the ids of policy
  // 1201.
  const members = policy.insured.map((person, place) => toMember(person, 'INSURED', id * 10 + place + 1))
  return {
    ...toPlanPart(offer),
    policyId: id,
    policyNumber: policy.number,
    carrierPolicyNumber: carrierNumberOf(policy),
    proposalNumber: policy.proposalNumber,
    status,
    policyRenewStatus: renewal?.status,
    renewRemainingDays: renewal?.hoursLeft,
    isRenewPolicy: !!policy.renewedFrom,
    refPolicyNumber: policy.renewedFrom,
    sumInsured: policy.sumInsured,
    premium: policy.premium,
    whatYouPay: policy.paid,
    insuredPeriodFrom: policy.from,
    insuredPeriodTo: policy.to,
    // Investments are paid for every year; whoever renews another policy pays again by its end.
    paymentDueDate: renewal && (offer.shelf.price === 'investment' ? addMonths(policy.from, 12) : policy.to),
    policyHolder: { ...toMember(policy.holder, 'PO', id * 10), ...aboutHolder(policy) },
    insuredMembers: members,
    insuredTravelMembers: members,
    s3DocLink: `policy-${policy.number}.pdf`,
    policyDocumentList: (papers[offer.product.id] ?? []).map(([type, paper]) => ({
      type,
      s3DocLink: `${paper}-${policy.number}.pdf`,
    })),
    policyBeneficiaryList: beneficiariesOf(policy),
    riderOptedList: chosenRiders(policy.answers),
    questionList: questionsOf(policy),
    ...things[offer.shelf.subCategoryId]?.(policy),
    ...policy.told,
  }
}
