/*
 * Puts together the steps of an insurance application, each with its texts and the fields it asks
 * for, keeps or shows again. Field lists are built once when the module loads, from the top down,
 * so a list has to stand below the lists it spreads. Conditions on the answers or the product
 * travel along inside the fields as functions. Stages have no direct link to each other: a later
 * one reads an earlier answer by repeating its field id, so renaming an id means renaming it
 * wherever it occurs. At the end, stagesOf takes the stages of a sub-category, or the common route
 * for one person, and drops those bound to other products.
 */
import type { Choice } from '../../formFields.ts'
import { agents } from '../agents.ts'
import { businesses } from '../businesses.ts'
import type { Answers } from '../policies.ts'
import { agree, allow, ask, type Field, keep, only, places, section, show, type Stage } from './fields.ts'

// Who is insured

const byAge = 'checkIsUnderEighteenEligible'

/**
 * The order matters as well as the ids: relatives cuts off the first and the last entry, and
 * beneficiaryRelations takes the first two. A new relation belongs between the spouse and the last
 * entry.
 */
const relations: Choice[] = [
  { id: '1', name: ['Me', 'Tôi'], phrase: ['you', 'bạn'] },
  { id: '2', name: ['My spouse', 'Vợ/Chồng'], phrase: ['your spouse', 'vợ/chồng bạn'], validation: byAge },
  { id: '4', name: ['My child', 'Con'], phrase: ['your child', 'con bạn'], validation: byAge },
  { id: '5', name: ['My mother', 'Mẹ'], phrase: ['your mother', 'mẹ bạn'] },
  { id: '6', name: ['My father', 'Cha'], phrase: ['your father', 'cha bạn'] },
  {
    id: '3',
    name: ['My parents-in-law', 'Cha mẹ vợ/chồng'],
    phrase: ['your parents-in-law', 'cha mẹ vợ/chồng bạn'],
  },
  { id: '3|7', name: ['Mother-in-law', 'Mẹ vợ/chồng'], phrase: ['your mother-in-law', 'mẹ vợ/chồng bạn'] },
  { id: '3|8', name: ['Father-in-law', 'Cha vợ/chồng'], phrase: ['your father-in-law', 'cha vợ/chồng bạn'] },
  {
    id: 'others',
    name: ['Somebody else', 'Người khác'],
    phrase: ['this person', 'người này'],
    validation: byAge,
  },
]

/** Sub-categories whose covers are for women, or for men. */
export const insuredGenders: Record<string, 'F' | 'M'> = { 9: 'F', 15: 'F', 16: 'M' }

/**
 * For each gender, the check put on you and your spouse, and the relations that cannot fit. F
 * drops the father (6) and the father-in-law (3|8), M drops the mother (5) and the mother-in-law
 * (3|7).
 */
const forGender = {
  F: { validation: 'requiredFemale', others: ['6', '3|8'] },
  M: { validation: 'requiredMale', others: ['5', '3|7'] },
}
/**
 * These two ids do not tell a gender by themselves, so they stay in the list and get a validation
 * instead of being filtered out.
 */
const couple = ['1', '2']

/** The relations among which somebody of that gender can be. */
function relationsFor(gender: 'F' | 'M' | undefined) {
  // Sub-categories absent from insuredGenders arrive here as undefined and get the shared array
  // itself, not a copy, so callers must not change it.
  if (!gender) return relations
  const { validation, others } = forGender[gender]
  // For F, nine relations become seven, and you and your spouse get requiredFemale. The spread
  // makes a copy, so the shared list keeps its own checks. In that copy the gender check replaces
  // the age check of the spouse, since a choice holds one validation. A child, or somebody else,
  // keeps the age check and gets none for gender.
  return relations
    .filter(({ id }) => !others.includes(id))
    .map((relation) => (couple.includes(relation.id) ? { ...relation, validation } : relation))
}

/**
 * The relation is chosen before anybody is described, because onePerson depends on what follows
 * from it: isRenderInsuredSection, kept here, is the answer that isForChild reads.
 */
const whoIsInsured = (gender?: 'F' | 'M'): Stage => ({
  application: 'REGISTRATION',
  task: 'PolicyHolder',
  title: ['Insured person', 'Người được bảo hiểm'],
  about: ['For whom do you buy this policy?', 'Bạn mua bảo hiểm cho ai?'],
  fields: [
    { id: 'policyHolderRelation', isRequired: true, choices: relationsFor(gender) },
    ...allow('policyholdernote'),
    ...keep('policyHolderLanguage', 'isRenderInsuredSection', 'insuredDateOfBirth'),
  ],
})

// Identity

const person = ['policyHolderFullName', 'policyHolderDateOfBirth', 'policyHolderGender']

/** Their value in some years is told before they are bought. */
const INVESTMENTS = ['BV-NAUVL05', 'FWD-UL']
const LOANS = ['30010', 'VBI-LO']

const WANT_SELFIE = ['LF01', 'SUCKHOE_BL02']

/**
 * Fields passed as more land inside the scanNID section, right after the personal details, so
 * callers can extend the card without a headline of their own. The previous insured is kept only
 * when the former number is a string and the policy is not for a child, as a child is described in
 * a section of its own.
 */
const idCard = (...more: Field[][]) => [
  ...only(
    (_, productId) => WANT_SELFIE.includes(productId),
    keep('selfie', 'selfieLink', 'selfieResponse', 'selfieMatchingResponse'),
  ),
  // A renewal knows who was insured so far.
  ...only(
    (answers) => typeof answers.previousPolicyHolderNid === 'string' && !isForChild(answers),
    keep('previousPolicyHolderNid', 'insuredFullName', 'insuredDateOfBirth'),
  ),
  ...allow('nationalIdSubJourney', 'inputManually'),
  ...keep('nationalIdFrontLink', 'nationalIdBackLink', 'scanNIDFront', 'scanNIDBack'),
  ...section('scanNID', ask('policyHolderNationalId', 'policyHolderNidDateOfIssue', ...person), ...more),
]

/**
 * Compares product ids exactly and ignores the answers. Lists wrapped in it can be spread into
 * stages that serve several products, because the condition goes with the fields.
 */
const forProducts = (ids: string[], fields: Field[]) =>
  only((_, productId) => ids.includes(productId), fields)

/**
 * With the prefix policyHolder this gives policyHolderCurrentAddress, policyHolderProvince,
 * policyHolderDistrict and policyHolderAddress, and policyHolderWard by allow instead of ask. Pass
 * whole when the full address goes by another name, as the premises of a shop do.
 */
const addressOf = (prefix: string, whole = `${prefix}CurrentAddress`) => [
  ...ask(whole, `${prefix}Province`, `${prefix}District`, `${prefix}Address`),
  ...allow(`${prefix}Ward`),
]

const familyInformation = forProducts(
  ['BV-NAUVL05'],
  [...allow('familyInformationSection', 'numberOfChildren'), ...ask('maritalStatus')],
)

/**
 * Much hangs on this one id: a permanent address and work details, its own layout of the health
 * questions, named beneficiaries, two documents to read, one more box to tick and the signature
 * stage.
 */
const TERM_LIFE = '20001'

/**
 * The beneficiaries stage keeps permanentProvince, permanentDistrict, permanentWard and
 * permanentAddress by name, so this prefix cannot change without that list.
 */
const permanentAddress = forProducts(
  [TERM_LIFE],
  [...addressOf('permanent'), { id: 'isSamePermanentAddress', first: 'N' }],
)

const work = forProducts(
  [TERM_LIFE],
  [
    ...ask('policyHolderNationality', 'policyHolderOccupation'),
    ...allow('otherOccupation', 'policyHolderJobTitle'),
  ],
)

/**
 * Built once and spread into many stages, which therefore share the same field objects. Do not
 * change one in place; copy it first, as anewAfter and toRead do.
 */
const contact = section(
  'contactInformation',
  ask('policyHolderMobileNumber'),
  allow('policyHolderEmail'),
  permanentAddress,
  addressOf('policyHolder'),
)

/** Children are insured by somebody of age, who tells about both. */
const isForChild = ({ isRenderInsuredSection }: Answers) => isRenderInsuredSection === 'true'

/**
 * The default task is the one that the holder section names in editIn, so a different name here
 * has to be changed there too. No products are set, which leaves the stage open to any product
 * until a caller adds them by a spread.
 */
const identity = (fields: Field[], about: Stage['about'], task = 'IdentityVerification'): Stage => ({
  application: 'IDENTITY',
  task,
  title: ['Information', 'Thông tin'],
  about,
  fields,
})

/**
 * When the policy is for a child, the scanned card describes the adult who buys it, and
 * insuredSection asks for the child. The flag is compared with the string 'true', so a boolean
 * true would not open that section.
 */
const onePerson = identity(
  [
    ...keep('isUnderEighteen', 'isRenderInsuredSection', 'policyHolderRelation'),
    ...forProducts(INVESTMENTS, keep('annualPremium')),
    ...idCard(familyInformation, work),
    ...only(isForChild, [
      ...section('insuredSection', ask('insuredFullName', 'insuredDateOfBirth', 'insuredGender')),
      ...allow('insuredNationalId'),
    ]),
    ...contact,
  ],
  [
    'Scan the NID/Citizen Card of whoever is insured, or enter what it says. For a child, take yours.',
    'Chụp CMND/CCCD của Người được bảo hiểm hoặc tự nhập thông tin. Nếu mua cho con, hãy dùng CMND/CCCD của bạn.',
  ],
)

/**
 * Leaves out you and somebody else, the first and last of relations. Seven choices remain, from
 * the spouse to the father-in-law.
 */
const relatives = relations.slice(1, -1)
const companions: Choice[] = [
  ...relatives,
  { id: '22', name: ['A member of the group', 'Thành viên đoàn'] },
  { id: '23', name: ['Children', 'Con cái'] },
]
/**
 * Ids carry no number here, as places is handed the numbers together with these fields. The
 * choices are a parameter because fellow travellers can be more than relatives.
 */
const member = (choices: Choice[]): Field[] => [
  { id: 'policyHolderRelation', isRequired: true, choices },
  ...ask('insuredFullName', 'insuredMemberDob'),
]
/**
 * Serves both the page where relatives are entered and the review stage where they are read, so a
 * field added here turns up in both.
 */
const familyMember = [...member(relatives), ...ask('insuredGender'), ...allow('insuredNationalId')]
const traveller = [...member(companions), ...ask('insuredPassportNumber')]
/**
 * Counting starts at 1 for entering people. The review stage puts a 0 in front of these numbers,
 * except for the product with eight places.
 */
const others = [1, 2, 3, 4, 5, 6, 7, 8, 9]

const EIGHT_PLACES = '30003'
/**
 * This and hasOtherPlaces are exact opposites, so a product meets one of the two and never both.
 * Keep them so, or a family would see two member sections, or none.
 */
const hasEightPlaces = (_: Answers, productId: string) => productId === EIGHT_PLACES
const hasOtherPlaces = (_: Answers, productId: string) => productId !== EIGHT_PLACES

const family = identity(
  [
    ...keep('numberOfInsuredMember'),
    ...idCard(),
    ...only(hasEightPlaces, section('insuredMemberSection', places(others.slice(0, 8), familyMember))),
    ...only(hasOtherPlaces, section('groupMembersInformationSection', places(others, familyMember))),
    ...contact,
  ],
  ['First you, then everybody else.', 'Thông tin của bạn trước, sau đó đến các thành viên.'],
)

/**
 * The index starts at 0, so adding 1 gives the numbers 1 to 20. The list whom derives two ids from
 * each number, 40 in all, so a longer list makes the health stage grow as well.
 */
const EMPLOYEES = Array.from({ length: 20 }, (_, index) => index + 1)
const employee = [
  ...ask('insuredFullName', 'insuredMemberDob', 'insuredGender', 'insuredNationalId'),
  ...ask('insuredMobileNumber'),
]
/**
 * An absent answer becomes NaN and an empty one 0; neither is above 0, so the section stays away.
 * With '3' it opens, and places still gets all 20 numbers: the count decides here whether there
 * are places, not how many.
 */
const hasEmployees = ({ numberOfEmployees }: Answers) => Number(numberOfEmployees) > 0

const shop = identity(
  [
    ...keep('numberOfInsuredMember', 'policyRaiderId'),
    ...idCard(),
    ...only(hasEmployees, section('employeesInformation', places(EMPLOYEES, employee))),
    ...contact,
  ],
  ['First you, then those who work for you.', 'Thông tin của bạn trước, sau đó đến nhân viên.'],
)

/**
 * Returns the condition for one type of trip. The comparison is between strings, so a number 2
 * would not match '2'. Types other than '2' and '3' open neither section of fellow travellers.
 */
const isTripOf = (travelType: string) => (answers: Answers) => answers.travelType === travelType
const tripFields = ['travelType', 'tripDuration', 'destinationCountry']
/**
 * Spread into the trip stage and again into its review, so dates and direction are at hand in
 * both.
 */
const tripData = keep('travelReturnOrOneway', 'travelDepartureDate', 'travelArrivalDate')

/**
 * Numbers run on from adults to children, 1 and then 2 to 4 on the trip page, so no place is used
 * twice. Keep the two lists disjoint. The groupType tells the places apart, as the fields are the
 * same for both.
 */
const familyPlaces = (adults: number[], children: number[]) => [
  ...places(adults, traveller, { groupType: 'adult' }),
  ...places(children, traveller, { groupType: 'child' }),
]

/**
 * The passport number of the buyer goes into the scanNID section by way of idCard, while fellow
 * travellers bring theirs with the traveller fields.
 */
const trip = identity(
  [
    ...keep('numberOfInsuredMember', 'numberOfAdultMember', 'numberOfChildrenMember'),
    ...tripData,
    ...idCard(ask('policyHolderPassportNumber')),
    ...only(isTripOf('2'), section('groupMembersInformationSection', places(others, traveller))),
    ...only(isTripOf('3'), section('familyMembersInformationSection', familyPlaces([1], [2, 3, 4]))),
    ...section('tripInformationSection', allow('tripInformationWarning', ...tripFields)),
    ...contact,
  ],
  ['Names as they stand in the passports.', 'Nhập tên đúng như trên hộ chiếu.'],
)

// Property

const plate = 'plateNumberButton'
/**
 * Together with plate this is both the id of a button and a value that dependOn refers to. In
 * vehicle each button depends on the other one: while plate is chosen, the number plate and the
 * button to chassis are offered, and the other way round.
 */
const chassis = 'chassisNumberButton'

/**
 * The id decides which field holds the choice between plate and chassis. For this product
 * wayOfTelling gives inputManual, so the when condition in vehicle turns inputManually off.
 */
const COMPULSORY_MOTORBIKE = '10014'

/** The field that holds how a vehicle is told: one product has its own. */
export const wayOfTelling = (productId: string) =>
  productId === COMPULSORY_MOTORBIKE ? 'inputManual' : 'inputManually'

/** A vehicle is told by its number plate, or by chassis and engine as long as it has none. */
const vehicle = (...more: Field[][]): Field[] => [
  { id: 'inputManually', first: plate, when: (_, productId) => wayOfTelling(productId) === 'inputManually' },
  ...section('scanMRC', allow('mrcSubJourney', 'mrcBackLink', 'mrcOwnerFullName', 'addressOnMRC')),
  { id: 'inputManual', opens: 'headline', first: plate },
  { id: 'mrcPlateNumber', isRequired: true, dependOn: plate },
  { id: chassis, dependOn: plate },
  { id: 'mrcChassisNumber', isRequired: true, dependOn: chassis },
  { id: 'mrcEngineNumber', isRequired: true, dependOn: chassis },
  { id: plate, dependOn: chassis },
  ...more.flat(),
]

/**
 * Takes the same three ids as the identity card, so the review stage finds the holder under the
 * same names whether or not a card was scanned.
 */
const owner = section('policyHolderInformationSection', ask(...person))

/** How long a liability cover lasts, and who else it covers. */
const liabilityChoices = keep('riders')
/**
 * The first value has to equal the id of a choice; '1' is what String(1) gives for one year.
 */
const duration: Field = {
  id: 'duration',
  first: '1',
  // The price grows in proportion, with no rebate for longer covers: at a yearly premium of
  // 60,000, two years give 24 months and 120,000. The premium is known only when the page is
  // drawn, hence a function.
  choices: (planPremium) =>
    [1, 2, 3].map((years) => ({
      id: String(years),
      name: years > 1 ? [`${years} years`, `${years} năm`] : ['1 year', '1 năm'],
      data: { months: years * 12, price: years * planPremium },
    })),
}
/**
 * The id is a parameter because two products sell the same rider under different ids, '8' and
 * '19'. The first value '0' matches no choice, so nothing is picked at the start. The yearly
 * amount stands in the text alone and enters no calculation here.
 */
const riderOfMotorbike = (id: string): Field => ({
  id: 'riders',
  first: '0',
  choices: [
    {
      id,
      name: ['Safe seat Insurance', 'Bảo hiểm tai nạn người ngồi trên xe'],
      about: ['For everybody on the motorbike: 10,000 đ a year.', 'Cho mọi người trên xe: 10.000 đ mỗi năm.'],
    },
  ],
})
/**
 * The compulsory product offers a rider as well, so that is not what sets this one apart. Its own
 * are the roadside assistance at the top, the id '19' and the plan details section.
 */
const MOTORBIKE_WITH_RIDER = '10016'

/** What liability covers tell and offer on the page on which the vehicle is described. */
const liability = [
  ...forProducts(
    ['XE'],
    [
      ...liabilityChoices,
      ...section('selectYourProtectionPlanCar', [duration]),
      ...section('whatsIncludedForCTPLCAR'),
      ...section('riderSection'),
      ...section('planDetailsForCTPCar'),
      ...section('paymentSummarySection'),
    ],
  ),
  ...forProducts(
    [COMPULSORY_MOTORBIKE],
    [
      ...section('selectYourProtectionPlan', [duration, riderOfMotorbike('8')]),
      ...section('whatsIncludedForCTPL'),
    ],
  ),
  ...forProducts(
    [MOTORBIKE_WITH_RIDER],
    [
      ...section('selectYourProtectionPlan', [duration, riderOfMotorbike('19')]),
      ...section('whatsIncludedForMSIG'),
      ...section('planDetailsForCTP'),
    ],
  ),
]
/**
 * The review of motorbikes reads this list for both motorbike stages, but certificateOrInvoice
 * writes the same three ids out by itself. Change them together.
 */
const motorbikeFields = ['mrcBrand', 'mrcModel', 'mrcCc']

/** Told above everything else. */
const roadsideAssistance = forProducts(
  [MOTORBIKE_WITH_RIDER],
  allow('warning', 'callVovirRide', 'notSupportCityList'),
)

/**
 * Goes to newMotorbike instead of motorbike. An id must stand in the products of just one of these
 * two stages, or the vehicle would be asked for twice.
 */
const COMPREHENSIVE_MOTORBIKE = '10002'

/** A new motorbike has no certificate yet, but the invoice of its purchase. */
const certificateOrInvoice = [
  ...section(
    'registerInformationSection',
    [{ id: 'motorbikeInformation', label: ['Registration certificate', 'Giấy đăng ký xe'] }],
    allow('purchaseInvoice', 'inputManually', 'scanMRC'),
    [{ id: 'scanOfVehicle', opens: 'subHeadline' }],
    allow('mrcBackLink', 'purchaseInvoicePhotoLink'),
    [{ id: 'detailsOfVehicle', opens: 'subHeadline' }],
    ask('mrcBrand', 'mrcModel', 'mrcCc'),
    allow('mrcId'),
    [
      { id: 'mrcPlateNumber', isRequired: true, dependOn: 'motorbikeInformation' },
      { id: 'mrcOwnerFullName', dependOn: 'motorbikeInformation' },
      { id: 'invoiceOwnerFullName', dependOn: 'purchaseInvoice' },
      { id: 'mrcChassisNumber', isRequired: true },
      { id: 'mrcEngineNumber', isRequired: true, dependOn: 'purchaseInvoice' },
    ],
    allow('mrcPurchasedDate', 'addressOnMRC'),
  ),
]

/**
 * Needs neither roadsideAssistance nor liability, since both are bound to products that this stage
 * does not serve.
 */
const newMotorbike = identity(
  [...certificateOrInvoice, ...owner, ...contact],
  ['The certificate, or the invoice of a new motorbike.', 'Giấy đăng ký xe, hoặc hóa đơn mua xe mới.'],
)

/**
 * Serves several products, and the blocks at both ends carry their own product conditions. For a
 * product that has no liability block, the page is the vehicle, its owner and the contact details.
 */
const motorbike = identity(
  [
    ...roadsideAssistance,
    ...vehicle(ask(...motorbikeFields), keep('mrcId')),
    ...owner,
    ...contact,
    ...liability,
  ],
  ['Have the registration certificate at hand.', 'Chuẩn bị sẵn giấy đăng ký xe.'],
)

/**
 * Asked for two kinds of car cover, kept during the appraisal and shown in review. Using one list
 * keeps these places in step.
 */
const carFields = ['mrcBrandCar', 'mrcModelCodeCar', 'yearOfManufacturer', 'mrcNumberOfSeats']
const carUse = ['purposeOfUsingVehicle', 'pickupOrMinivan']

/**
 * The estimated value is asked here only when the answers already hold one, so it is confirmed on
 * this page and not told for the first time. An absent or empty value leaves the field out.
 */
const car = identity(
  [
    ...vehicle(
      ask(...carUse),
      allow('exclusionForCTPLCAR'),
      ask(...carFields),
      allow('engineType', 'registeredBusinessType'),
      only(({ estimateValueOfVehicle }) => !!estimateValueOfVehicle, ask('estimateValueOfVehicle')),
    ),
    ...owner,
    ...contact,
    ...liability,
  ],
  ['Have the registration certificate at hand.', 'Chuẩn bị sẵn giấy đăng ký xe.'],
)

/**
 * The order counts: aboutPhone puts the first three under the phone and names the invoice
 * separately under its own headline. A field inserted before the fourth place would push
 * propertyImei out of that slice.
 */
const phoneFields = ['propertyBrand', 'propertyModel', 'propertyImei', 'scanPaymentInvoice']

const aboutPhone = [
  ...section('propertyInformationForCSP', ask(...phoneFields.slice(0, 3))),
  ...section('paymentInvoicePhotoHeadline', ask('scanPaymentInvoice')),
]

const phone = identity(
  [...aboutPhone, ...idCard(), ...contact],
  ['For phones that were bought not long ago.', 'Dành cho điện thoại mới mua.'],
  'PropertyInformation',
)

/**
 * This product runs through two stages where the other phone products have one. The first shares
 * its task name with the phone stage, which does not clash because their products differ.
 */
const OPES = 'CSP_OPES'

/** One insurer asks for the phone first, and for its owner afterwards. */
const phoneAlone = identity(
  aboutPhone,
  ['For phones that were bought not long ago.', 'Dành cho điện thoại mới mua.'],
  'PropertyInformation',
)
/**
 * Takes the default task, so the edit link of the holder section in review leads here.
 */
const ownerOfPhone = identity(
  [...idCard(), ...contact],
  ['Scan your NID/Citizen Card, or enter what it says.', 'Chụp CMND/CCCD của bạn hoặc tự nhập thông tin.'],
)

// Where a family lives, and a shop stands

const home: Stage = {
  products: ['30006'],
  application: 'UNDERWRITING',
  task: 'CoveredLocation',
  title: ['Your home', 'Nơi ở của bạn'],
  about: ['Everybody who lives there is insured.', 'Mọi người sống tại đây đều được bảo hiểm.'],
  fields: section('coveredLocation', addressOf('household')),
}

/**
 * The full address is stored as locationOfBusinessPremises, the name under which premisesToRead
 * shows it, while its parts are called currentBusinessProvince and so on.
 */
const premises = identity(
  section(
    'identityBusinessPremisesInformation',
    ask('nameOfBusinessPremises', 'taxCodeBusinessRegistrationCertificateNumber'),
    [{ id: 'questionTypeOfBusiness', isRequired: true, choices: businesses }],
    addressOf('currentBusiness', 'locationOfBusinessPremises'),
  ),
  ['What is your shop called, and where is it?', 'Cửa hàng của bạn tên gì, ở đâu?'],
  'INDIVIDUAL_IdentityBusinessPremisesInformation',
)

// Health

const questions = ['questionnaire1', 'questionnaire2', 'questionnaire3']

/**
 * Returns copies, so one list can be marked here and stay unmarked elsewhere. The mark names the
 * event after which an answer no longer holds and is wanted again.
 */
const anewAfter = (isAnewAfter: Field['isAnewAfter'], fields: Field[]) =>
  fields.map((field) => ({ ...field, isAnewAfter }))
/**
 * For answers that belong to one insured person and must not pass to the next, such as health,
 * consent and the number of beneficiaries.
 */
const aboutInsured = (fields: Field[]) => anewAfter('anotherInsured', fields)

/**
 * The params set here replace those of the question as a whole; they are not merged. Answers are
 * 'Y' or 'N', and 'N' is the expected one to each of the three.
 */
const healthQuestions = aboutInsured(ask(...questions)).map((question) => ({
  ...question,
  params: { validAnswers: ['Y', 'N'], expectedAnswer: 'N' },
}))

/** Whom the questions are about, for those who come back to them after somebody else was named. */
const whom = [
  ...['policyHolderRelation', 'insuredDateOfBirth', 'policyHolderNationalId', 'numberOfInsuredMember'],
  ...EMPLOYEES.flatMap((number) => [`insuredMemberDob_${number}`, `insuredNationalId_${number}`]),
].flatMap((id) => only((answers) => !!answers[id], keep(id)))

/**
 * Gives a group its own smaller headline inside a larger section, which keeps height, blood
 * pressure and questions under medicalHealthInformation.
 */
const part = (id: string, fields: Field[]): Field[] => [{ id, opens: 'subHeadline' }, ...fields]

/**
 * The id healthQuestionSection occurs twice, as a section and as a part of the medical section.
 * Their product conditions exclude each other, so only one applies to a product. Blood pressure is
 * required unless the person says it is not known, and that box starts at 'N'.
 */
const health: Stage = {
  application: 'UNDERWRITING',
  task: 'HealthDeclaration',
  title: ['Health declaration', 'Khai báo sức khỏe'],
  about: ['Three questions, then you are almost there.', 'Ba câu hỏi nữa là gần xong.'],
  fields: [
    ...whom,
    ...allow('disclaimer'),
    // A renewal begins where the policy ends.
    ...only(
      ({ previousPolicyHolderNid }, productId) =>
        productId === 'CN.6' && previousPolicyHolderNid === undefined,
      keep('effectiveDate'),
    ),
    ...only(
      ({ reviewInsuredPremiumTotal }) => !!reviewInsuredPremiumTotal,
      keep('reviewInsuredPremiumTotal'),
    ),
    ...only((_, productId) => productId !== TERM_LIFE, section('healthQuestionSection', healthQuestions)),
    ...forProducts(
      [TERM_LIFE],
      section(
        'medicalHealthInformation',
        part('heightAndWeightInformation', aboutInsured(ask('heightNumber', 'weightNumber'))),
        part(
          'bloodPressureSection',
          aboutInsured([
            { id: 'isDontKnowBloodPressure', first: 'N' },
            { id: 'bloodPressure', isRequired: true, unless: 'isDontKnowBloodPressure' },
          ]),
        ),
        part('healthQuestionSection', healthQuestions),
      ),
    ),
  ],
}

// Review

const editable = (task: string, [headline, ...fields]: Field[]): Field[] =>
  headline ? [{ ...headline, editIn: task }, ...fields] : []

/**
 * The edit link is put on the first field, so it relies on section placing its headline there.
 * With an empty list, editable returns an empty list.
 */
const holder = editable(
  'IdentityVerification',
  section(
    'policyHolderInformation',
    show('policyHolderFullName', 'policyHolderNationalId', 'policyHolderDateOfBirth', 'policyHolderGender'),
    show('policyHolderMobileNumber', 'policyHolderEmail', 'policyHolderCurrentAddress'),
  ),
)
const insured = section(
  'insuredInformation',
  show('insuredFullName', 'insuredNationalId', 'insuredDateOfBirth', 'insuredGender'),
)
/**
 * Shown by the routes that have a health stage. It holds the three questions alone; height, weight
 * and blood pressure are not repeated.
 */
const declared = section('healthDeclareInformation', show(...questions))
/**
 * Both flags are needed: a place left empty would otherwise demand an answer that nobody can give
 * on a page for reading. Choices stay, so a relation can still be shown by its name.
 */
const toRead = (fields: Field[]) => fields.map((field) => ({ ...field, isRequired: false, isReadonly: true }))
/**
 * Takes the fields as a parameter because relatives and fellow travellers are read in the same
 * sections. Most products get ten numbers, 0 to 9, against the nine that were entered; product
 * 30003 keeps 1 to 8.
 */
const members = (fields: Field[]) => [
  ...only(hasEightPlaces, section('insuredMemberReview', toRead(places(others.slice(0, 8), fields)))),
  ...only(hasOtherPlaces, section('groupMembersInformation', toRead(places([0, ...others], fields)))),
]
/**
 * Uses the same condition as the shop page, so the section appears in review exactly when
 * employees could be entered. The numbers run from 0 to 20.
 */
const employeesToRead = only(
  hasEmployees,
  section('groupBusinessMembersInformation', toRead(places([0, ...EMPLOYEES], employee))),
)
/**
 * Each id gets a condition of its own. If only the plate was told, the plate is shown and the
 * chassis and engine numbers are left out, without empty lines.
 */
const showTold = (...ids: string[]) => ids.flatMap((id) => only((answers) => !!answers[id], show(id)))
/** By a plate, or by chassis and engine: only what was told is read again. */
const vehicleNumbers = showTold('mrcPlateNumber', 'mrcChassisNumber', 'mrcEngineNumber')

/** Asked before the price, and part of no section. */
const priceAnswers = keep(
  'numberOfInsuredMember',
  'numberOfAdultMember',
  'numberOfChildrenMember',
  'engineType',
  'registeredBusinessType',
  'riders',
  'duration',
)

/** Stands below the button that checks out. */
const noticeAtEnd: Field = {
  id: 'noticeInformation',
  params: {
    isHidden: true,
    lang: {
      en: {
        text: '<b>Before you check out</b>',
        terms: ['You can cancel within 21 days.', 'The premium stays the same for <b>ten years</b>.'],
      },
      vi: {
        text: '<b>Trước khi thanh toán</b>',
        terms: ['Bạn có thể hủy trong vòng 21 ngày.', 'Phí bảo hiểm không đổi trong <b>mười năm</b>.'],
      },
    },
  },
}
/** Nobody buys it alone. */
const WANTS_CONSULTING = 'FWD-LI'

/** Written for each application, and read before it is signed. */
const keepLinks = (illustrationLink: string, applicationFormLink: string) =>
  Object.entries({ illustrationLink, applicationFormLink }).map(([id, first]) => ({
    id,
    first,
    params: { isHidden: true },
  }))

/**
 * The sections passed in stand between the holder and the policy, in the order given; with none,
 * as for a company, the page still works. The insured period is left out of the policy section for
 * INVESTMENTS, which show it in their own. The braces around processId are plain text, not a
 * template, so they stay in the link as written here. INVESTMENTS and TERM_LIFE have no id in
 * common, which keeps illustrationLink from appearing twice.
 */
const review = (...sections: Field[][]): Stage => ({
  application: 'REVIEW',
  task: 'Review',
  title: ['Review', 'Xem lại thông tin'],
  about: ['Is everything right?', 'Vui lòng kiểm tra lại thông tin.'],
  fields: [
    ...keep('isRenderInsuredSection', 'isUnderEighteen', 'riderDetailsList'),
    ...keep('promotionCodelist'),
    ...aboutInsured(keep('agentSupervisorCode', 'agreeWithComplianceAt')),
    ...priceAnswers,
    ...holder,
    ...sections.flat(),
    ...forProducts(LOANS, section('loanInformation', show('equatedMonthlyInstallment', 'creditCompany'))),
    ...forProducts(INVESTMENTS, section('investmentInformation', show('insuredPeriod', 'annualPremium'))),
    ...section(
      'policyInformation',
      show('sumInsured'),
      only((_, productId) => !INVESTMENTS.includes(productId), show('insuredPeriod')),
      show('premium'),
      allow('agentCode'),
    ),
    ...section('whatsIncluded'),
    ...forProducts(INVESTMENTS, [
      {
        id: 'illustrationLink',
        first: 'illustrations/illustration-{processId}.pdf',
        params: { isHidden: true },
      },
      ...section('illustrationInformation'),
    ]),
    ...forProducts(
      [TERM_LIFE],
      keepLinks('illustrations/illustration-{processId}.pdf', 'forms/application-{processId}.pdf'),
    ),
    ...forProducts([WANTS_CONSULTING], [...keep('consultButton'), noticeAtEnd]),
    ...forProducts([WANTS_CONSULTING], section('noticeInformationSection')),
    ...section(
      'checkBoxSection',
      agree('isInformationConfirmed', 'isAgreeTNC'),
      forProducts([TERM_LIFE], agree('isAgreeIllustrationAndApplicationForm')),
      forProducts(['PVI-PA'], agree('isAgreeWithPVI')),
      forProducts(['AAA-PA'], agree('isAgreeWithChubbConsent')),
      forProducts(['CN.6'], agree('isHospitalList')),
    ),
  ],
})

// Who receives the money

const beneficiaryRelations: Choice[] = [
  ...relations.slice(0, 2),
  { id: '3', name: ['Parents', 'Cha mẹ'] },
  { id: '3|5', name: ['Mother', 'Mẹ'], validation: 'onlyOne' },
  { id: '3|6', name: ['Father', 'Cha'], validation: 'onlyOne' },
  { id: '4', name: ['Children', 'Con'] },
  { id: 'others', name: ['Others', 'Khác'] },
]

/**
 * Holds one beneficiary without a number. The stages append _0 or _1 to each id, so
 * beneficiaryFullName becomes beneficiaryFullName_0 for the first.
 */
const beneficiary: Field[] = [
  { id: 'beneficiaryRelation', isRequired: true, choices: beneficiaryRelations },
  ...allow('otherBeneficiaryRelation'),
  ...ask('beneficiaryFullName', 'beneficiaryDateOfBirth', 'beneficiaryGender'),
  ...allow('beneficiaryNationalId', 'beneficiaryBirthCertificate'),
  ...addressOf('beneficiaryPermanent'),
]

/**
 * A hidden counter, kept as a string and starting at '1'. Its readers turn it into a number before
 * they compare it.
 */
const beneficiaryCount: Field = { id: 'beneficiaries', first: '1', params: { isHidden: true } }

/**
 * Shared by the two stages and the section in review, so a product added here gets all three at
 * once.
 */
const NAME_BENEFICIARIES = [TERM_LIFE, 'BV-NAUVL05']

/**
 * Both places are listed without regard to the count. The share is added before the ids get their
 * number, so it is read as beneficiaryCompensationRatio_0 and _1, the names that the shares stage
 * asks for.
 */
const beneficiariesToRead = forProducts(NAME_BENEFICIARIES, [
  beneficiaryCount,
  ...section(
    'beneficiaryInformation',
    toRead(
      [0, 1].flatMap((place) => [
        { id: `beneficiaryDetailsInformation_${place}`, opens: 'subHeadline' as const },
        ...[...beneficiary, ...show('beneficiaryCompensationRatio')].map((field) => ({
          ...field,
          id: `${field.id}_${place}`,
        })),
      ]),
    ),
  ),
])

/**
 * The fields of both places are always in the list; the headline of each carries the condition
 * that tells whether its place is used.
 */
const beneficiaries: Stage = {
  products: NAME_BENEFICIARIES,
  application: 'IDENTITY',
  task: 'BeneficiaryInformation',
  title: ['Beneficiaries', 'Người thụ hưởng'],
  about: ['Who receives the money?', 'Ai sẽ nhận quyền lợi?'],
  fields: [
    ...aboutInsured([beneficiaryCount]),
    ...keep('policyHolderFullName', 'policyHolderDateOfBirth', 'policyHolderGender'),
    ...keep('policyHolderNationalId', 'annualPremium'),
    ...keep('permanentProvince', 'permanentDistrict', 'permanentWard', 'permanentAddress'),
    ...[0, 1].flatMap((place) => [
      {
        id: `beneficiarySection_${place}`,
        opens: 'headline' as const,
        // Without a valid count, Number gives NaN or 0 and the fallback is 1, so the first
        // beneficiary is never hidden. With '2', places 0 and 1 both pass; with '1', only place 0.
        isUsed: ({ beneficiaries: count }: Answers) => place < (Number(count) || 1),
      },
      ...aboutInsured(beneficiary.map((field) => ({ ...field, id: `${field.id}_${place}` }))),
    ]),
  ],
}

/**
 * Relation and name are repeated for reading, so that each share stands beside its person. Only
 * the ratio is asked, and it is wanted again once the beneficiaries change, because the old split
 * may no longer fit.
 */
const shares: Stage = {
  products: NAME_BENEFICIARIES,
  // A single beneficiary has nobody to share with, and an absent count gives NaN and skips the
  // step as well. The filter in stagesOf looks at products alone, so this condition still has to
  // be checked by whoever walks through the stages.
  when: ({ beneficiaries: count }) => Number(count) === 2,
  application: 'IDENTITY',
  task: 'BeneficiaryCompensation',
  title: ['Compensation', 'Tỷ lệ chi trả'],
  about: ['Who receives how much?', 'Mỗi người nhận bao nhiêu?'],
  fields: [
    ...allow('beneficiaryCompensationDescription'),
    ...section('policyInformation', show('sumInsured', 'beneficiaries', 'beneficiaryCompensationWarning')),
    ...[0, 1].flatMap((place) => [
      { id: `beneficiarySection_${place}`, opens: 'headline' as const },
      { id: `beneficiaryRelation_${place}`, isReadonly: true, choices: beneficiaryRelations },
      ...show(`beneficiaryFullName_${place}`),
      ...anewAfter('anotherBeneficiary', ask(`beneficiaryCompensationRatio_${place}`)),
    ]),
  ],
}

// Codes by which an application is confirmed or signed

const confirmation: Stage = {
  products: ['BSH-PA'],
  application: 'REVIEW',
  task: 'Confirmation',
  title: ['Confirmation', 'Xác nhận'],
  about: ['Is this your number?', 'Đây có phải số điện thoại của bạn không?'],
  fields: ask('policyHolderMobileNumber_confimation'),
}

/**
 * Stands after the review, so the application is read before it is signed. The number has the
 * suffix _esign and is thus an answer apart from the contact number.
 */
const signature: Stage = {
  products: [TERM_LIFE],
  application: 'REVIEW',
  task: 'Esign',
  title: ['E-Sign', 'Ký điện tử'],
  about: ['Sign by a code.', 'Ký bằng mã xác thực.'],
  fields: [...keep('isEsigned'), ...section('esignConfirmation', ask('policyHolderMobileNumber_esign'))],
}

// Payment

/** Each holds its own id: the app starts the method that it finds there. */
const methods = (...ids: string[]): Field[] => ids.map((id) => ({ id, first: id }))

/**
 * Ends each route and is bound to no product. The agent code is kept because cashAgent depends on
 * it: the method stays read-only unless the code is found in agents, and an absent code is looked
 * up as 'undefined'.
 */
const payment: Stage = {
  application: 'PAYMENT',
  task: 'Payment',
  title: ['Payment', 'Thanh toán'],
  about: ['One last step: how would you like to pay?', 'Bước cuối cùng: bạn muốn thanh toán bằng cách nào?'],
  fields: [
    { id: 'paymentMethod', isRequired: true, params: { isHidden: true } },
    ...keep('agentCode', 'promotionCodelist'),
    ...keep('riders', 'duration', 'mrcNumberOfSeats', 'numberOfInsuredMember'),
    ...show('expirePaymentDate'),
    ...forProducts([TERM_LIFE], allow('checkoutWarning', 'esignWarning')),
    { id: 'paymentSummarySection', opens: 'subHeadline' },
    { id: 'paymentOnline', opens: 'subHeadline' },
    ...methods('payoo', 'momoGw', 'smpGw', 'vpTransfer', 'fecrc'),
    { id: 'paymentCash', opens: 'subHeadline' },
    ...methods('cash'),
    { id: 'cashAgent', first: 'cashAgent', isReadonly: ({ agentCode }) => !agents[String(agentCode)] },
  ],
}

// What each sub-category asks for

const forOne = (gender?: 'F' | 'M') => [
  whoIsInsured(gender),
  onePerson,
  beneficiaries,
  shares,
  health,
  review(insured, beneficiariesToRead, declared),
  signature,
  payment,
]
/**
 * Has neither health questions nor beneficiaries. The confirmation applies to one product, so for
 * others this route goes from review straight to payment.
 */
const withoutQuestions = [whoIsInsured(), onePerson, review(insured), confirmation, payment]
/**
 * Other products share the route for cars but have no photos, hence the condition. The five ids
 * are the ones that photoIds builds.
 */
const carPhotos = forProducts(['XE_PD'], show('photo1', 'photo2', 'photo3', 'photo4', 'photo5'))

const photoIds = [1, 2, 3, 4, 5].map((number) => `photo${number}`)

/**
 * The products and title must come after the spread, or the general title from identity would win.
 * Photos are wanted again after another vehicle is named, as they prove the state of one car.
 */
const photosOfCar: Stage = {
  ...identity(
    [
      ...keep('mrcBrandCar', 'mrcModelCodeCar', 'yearOfManufacturer', 'mrcPlateNumber', 'mrcChassisNumber'),
      ...section('scanVehicleImage', anewAfter('anotherVehicle', ask(...photoIds))),
    ],
    ['Five photos, by which the insurer sees your car.', 'Năm tấm hình để công ty bảo hiểm thẩm định xe.'],
    'PropertyPhotos',
  ),
  products: ['XE_PD'],
  title: ['Photos of your car', 'Hình ảnh xe'],
}

/**
 * The description of the waiting time is kept only as long as the appraisal has no status; the
 * optional access also covers the time before there is an appraisal at all.
 */
const appraisal: Stage = {
  products: ['XE_PD'],
  application: 'VERIFY',
  task: 'Verify',
  title: ['Appraisal', 'Thẩm định'],
  about: ['The insurer looks at your car.', 'Công ty bảo hiểm đang thẩm định xe của bạn.'],
  fields: [
    ...keep(...carFields, ...carUse, 'engineType', 'registeredBusinessType', 'estimateValueOfVehicle'),
    ...keep('riderDetailsList'),
    // Says when somebody will look at the photos.
    ...only((_, __, appraisal) => !appraisal?.status, keep('appraisalDescription')),
    ...section('verifyPropertyProgress', keep(...photoIds)),
    ...section('policyInformationVerify', show('sumInsured', 'insuredPeriod', 'premium')),
  ],
}

/**
 * With XE_PD this gives five steps. Other products lose the photos and the appraisal and go from
 * car to review to payment.
 */
const forCar = [
  car,
  photosOfCar,
  appraisal,
  review(section('motorbikeInformation', vehicleNumbers, show(...carFields, ...carUse), carPhotos)),
  payment,
]
/**
 * Describes the vehicle by the same fields as forCar, but without its use, its value or a
 * liability cover.
 */
const forPassengers = [
  identity(
    [...vehicle(ask(...carFields)), ...owner, ...contact],
    ['Everybody in this car is insured.', 'Mọi người trên xe này đều được bảo hiểm.'],
  ),
  review(section('motorbikeInformation', vehicleNumbers, show(...carFields))),
  payment,
]
/**
 * The conditions match those of the trip stage, so what was entered for a group or a family is
 * read under the same type. For families, adults are read at 0 and 1, although only 1 is entered
 * as a fellow traveller.
 */
const forTrip = [
  trip,
  review(
    [...tripData, ...section('tripInformation', show(...tripFields))],
    only(isTripOf('2'), members(traveller)),
    only(isTripOf('3'), section('familyMembersInformation', toRead(familyPlaces([0, 1], [2, 3, 4])))),
  ),
  payment,
]

/**
 * Bound to the same product as the home stage, so the address is shown only where it was asked.
 */
const homeToRead = forProducts(
  ['30006'],
  section('coveredLocationInformation', show('householdCurrentAddress', 'coveredLocationWarning')),
)
const premisesToRead = section(
  'businessPremisesInformation',
  show(
    'nameOfBusinessPremises',
    'taxCodeBusinessRegistrationCertificateNumber',
    'locationOfBusinessPremises',
  ),
)

/** Who it employs is told to the insurer later. */
const company = identity(
  [...idCard(), ...contact],
  [
    'Who signs for the company? The insurer will ask for its employees.',
    'Ai ký thay mặt công ty? Công ty bảo hiểm sẽ xin danh sách nhân viên sau.',
  ],
)

/**
 * The order inside each list is the order of the steps. Stages with products act as alternatives:
 * product 10002 in sub-category 7 gets newMotorbike, review and payment. A product of 7 or 8 that
 * no such list names would start at the review, so add new ids here. Sub-categories without an
 * entry take the route of forOne.
 */
const particular: Record<string, Stage[]> = {
  4: withoutQuestions,
  11: forPassengers,
  5: [family, review(members(familyMember)), payment],
  12: [family, home, health, review(members(familyMember), homeToRead, declared), payment],
  13: [company, review(), payment],
  7: [
    { ...motorbike, products: ['10014', '10016', 'NG_MC', 'PTI-MC', 'BSH-MC'] },
    { ...newMotorbike, products: [COMPREHENSIVE_MOTORBIKE] },
    review(
      section(
        'motorbikeInformation',
        vehicleNumbers,
        show(...motorbikeFields, 'mrcOwnerFullName'),
        showTold('mrcPurchasedDate'),
      ),
    ),
    payment,
  ],
  8: [
    { ...phone, products: ['CSP', 'PTI-PH'] },
    { ...phoneAlone, products: [OPES] },
    { ...ownerOfPhone, products: [OPES] },
    review(section('propertyInformation', show(...phoneFields, 'propertyValue', 'propertyPurchaseDate'))),
    payment,
  ],
  19: forTrip,
  20: forTrip,
  28: [shop, premises, health, review(premisesToRead, employeesToRead, declared), payment],
  24: forCar,
  25: forCar,
}

/** The steps of an application for a product of this sub-category. */
export const stagesOf = (subCategoryId: string, productId: string) =>
  (particular[subCategoryId] ?? forOne(insuredGenders[subCategoryId])).filter(
    ({ products }) => !products || products.includes(productId),
  )
