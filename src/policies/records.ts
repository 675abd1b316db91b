// What the backend tells of policies. Anything may be missing, and numbers may come as texts.

type Numeric = number | string
/** A moment as the insurer's calendar shows it: "yyyy-MM-ddThh:mm:ss". */
type Timestamp = string

/** A policy holder or somebody insured; in policies for the self-employed a business. */
export interface PolicyMember {
  id?: number
  memberRole?: string
  /** A key of the table of relationships. */
  relation?: string
  name?: string
  customerName?: string
  dob?: Timestamp
  gender?: string
  nid?: string
  nidIssuedDate?: Timestamp
  passport?: string
  nationality?: string
  occupation?: string
  maritalStatus?: string
  numberOfChildren?: Numeric
  permanentAddress?: string
  address?: string
  invoiceAddress?: string
  jobTitle?: string
  phone?: string
  email?: string
  mrcOwnerName?: string
  mrcOwnerAddress?: string
  chassisNumber?: string
  engineNumber?: string
  plateNumber?: string
  policyHolder?: string
  companyName?: string
  taxCode?: string
  businessAddress?: string
  typeOfBusiness?: string
  insuredPeriod?: string
  premiumPaymentPeriod?: string
  periodicPremium?: Numeric
  annualPremium?: Numeric
}

export interface Vehicle {
  customerName?: string
  make?: string
  model?: string
  carMake?: string
  carModel?: string
  engineCapacity?: Numeric
  registrationDate?: Timestamp
  plateNumber?: string
  chassisNumber?: string
  engineNumber?: string
  seatingCapacity?: Numeric
  manufactureYear?: Numeric
  purposeOfUsage?: Numeric
  pickupOrMinivan?: string
  engineType?: string
  registeredBusinessType?: string
  valueOfVehicle?: Numeric
  propertyImages?: string[] | null
  s3DocLink?: string
}

export interface InsuredPhone {
  brand?: string
  model?: string
  imei?: string
  valueOfProperty?: Numeric
  purchaseDate?: string
  invoicePicture?: string
  imeiPicture?: string
}

export interface InsuredTrip {
  travelPolicyType?: string
  travelReturnOrOneway?: string
  /** Ids joined by ",". */
  destinationCountry?: string
  travelDepartureDate?: Timestamp
  travelArrivalDate?: Timestamp
}

export interface PolicyBeneficiary {
  beneficiaryName?: string
  dateOfBirth?: Timestamp
  genderCode?: string
  idNo?: string
  /** Of the birth certificate. */
  bcNo?: string
  siRatioPercent?: Numeric
  relationshipWithInsured?: string
  otherRelation?: string
}

interface QuestionText {
  /** Markup. */
  text?: string
  terms?: string[]
}
export interface AnsweredQuestion {
  question?: { lang?: { vi?: QuestionText; en?: QuestionText } }
  /** "Y" or "N". */
  answer?: string
}

export interface PolicyDocument {
  /** A value of `DocumentEnum`. */
  type: string
  s3DocLink?: string
}

/** A policy, or the application for one. */
export interface PolicyRecord {
  /** Applications have none. */
  policyNumber?: string | null
  /** The insurer's own, by which customers know it. */
  carrierPolicyNumber?: string | null
  proposalNumber?: string
  policyId?: Numeric
  /** A value of `PolicyStatusEnum`, like `policyRenewStatus`. */
  status?: string
  policyRenewStatus?: string | null
  /** In hours. */
  renewRemainingDays?: Numeric | null
  isRenewPolicy?: boolean
  /** The policy that is renewed. */
  refPolicyNumber?: string
  currentProcessStage?: Numeric
  currentScreenTitle?: { vi?: { text?: string }; en?: { text?: string } } | null
  /** What the insurer says of the photos of a car: a value of `CallbackStatusEnum`. */
  callbackStatus?: string | null
  carrierProductId?: string
  carrierPlanId?: string
  insurerId?: string
  category?: string
  subCategory?: string
  /** As it was sold, whatever became of it in the catalogue. */
  product?: {
    productId?: string
    productNameVi?: string
    productNameEn?: string
    categoryNameEn?: string
    planNameEn?: string
    insurerKey?: string
    premium?: number
  }
  sumInsured?: Numeric
  premium?: Numeric
  /** The premium after discounts. */
  whatYouPay?: Numeric | null
  insuredPeriodFrom?: Timestamp
  insuredPeriodTo?: Timestamp
  paymentDueDate?: string | null
  policyHolder?: PolicyMember | null
  insuredMembers?: PolicyMember[] | null
  insuredTravelMembers?: PolicyMember[] | null
  /** The policy's own document; it comes some time after the purchase. */
  s3DocLink?: string | null
  s3DocLinkMember?: string | null
  policyDocumentList?: PolicyDocument[] | null
  /** "0" stands for none. */
  riderOptedList?: string[] | null
  riderOpted?: string
  productElementCode?: string
  numberOfEmployees?: Numeric
  /** Protects one person who works for themselves, not a business. */
  selfEmployedProtectionMember?: unknown
  duration?: Numeric
  annualAmount?: Numeric
  paymentTerm?: Numeric
  tripInformation?: InsuredTrip | null
  motorbikes?: Vehicle[] | null
  insuredProperties?: Vehicle[] | null
  propertyInformation?: InsuredPhone[] | null
  loanInformation?: { emiValue?: Numeric; creditCompany?: string } | null
  insuredPeriod?: { periodValue?: Numeric } | null
  policyBeneficiaryList?: PolicyBeneficiary[] | null
  coveredLocations?: { address?: string }[] | null
  questionList?: AnsweredQuestion[] | null
  refundData?: object | null
  /** Where the claims partner takes claims. */
  claimUrl?: string | null
  /** The insurer still works on it. */
  isPendingInsurer?: boolean
  /** Where it was sold: a value of `AgentTypeEnum`, if not in this app. */
  source?: string
  /** When an agent handed it to the user. */
  agentPublishDate?: Timestamp | null
  /** The user has it through the employer. */
  welcomeSelfEmployedProtection?: boolean
}

/** The user's policies by stage; `all` holds every one of them. */
export interface PolicyStageLists {
  all?: PolicyRecord[]
  active?: {
    activePolicy?: PolicyRecord[]
    dueDayComingPolicy?: PolicyRecord[]
    overduePolicy?: PolicyRecord[]
  }
  expired?: { expiredPolicy?: PolicyRecord[]; expiredRenewablePolicy?: PolicyRecord[] }
  pending?: PolicyRecord[]
  cancelled?: { cancelledPolicy?: PolicyRecord[] }
}

export const AgentTypeEnum = { AGENT_APP: 'AGENT_APP' } as const

export const PolicyStatusEnum = {
  ACTIVE: 'active',
  OVERDUE: 'overdue',
  DUE_DAY_COMING: 'due-day-coming',
  EXPIRED: 'expired',
  EXPIRED_RENEWABLE: 'expired-renewable',
  CANCELLED: 'cancelled',
  RENEWABLE: 'RENEWABLE',
  RENEW_DATE_NOT_ARRIVE: 'RENEW_DATE_NOT_ARRIVE',
  RENEW_PERIOD_EXPIRE: 'RENEW_PERIOD_EXPIRE',
  POLICY_RENEWED: 'POLICY_RENEWED',
  WAITING_ACTIVE: 'WAITING_ACTIVE',
} as const

/** Policies also name people who aren't insured, such as the holder. */
export const isInsured = ({ memberRole }: PolicyMember) => String(memberRole).toUpperCase() === 'INSURED'
