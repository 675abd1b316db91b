import type { Journey } from '../data/journeys.ts'
import { type Answers, companionsIn, type Person, personOf, type Policy } from '../data/policies.ts'
import type { User } from '../data/users.ts'

const text = (value: unknown) => (typeof value === 'string' ? value : '')

/** What the account already tells of the policy holder. */
export function holderAnswers(user: User): Answers {
  const { name, dateOfBirth, gender, nationalId, nationalIdIssued, phone } = personOf(user)
  const { address, dateOfIssue, nationalIdFrontLink, nationalIdBackLink, occupation, jobTitle } =
    user.customerModel
  return {
    policyHolderFullName: name,
    policyHolderDateOfBirth: user.dateOfBirth && dateOfBirth,
    policyHolderGender: gender,
    policyHolderNationalId: nationalId,
    policyHolderNidDateOfIssue: dateOfIssue && nationalIdIssued,
    nationalIdFrontLink,
    nationalIdBackLink,
    policyHolderMobileNumber: phone,
    policyHolderMobileNumber_confimation: phone,
    policyHolderMobileNumber_esign: phone,
    policyHolderEmail: user.emailVerified ? user.email : '',
    policyHolderOccupation: occupation,
    policyHolderJobTitle: jobTitle,
    policyHolderProvince: address.city,
    policyHolderDistrict: address.district,
    policyHolderWard: address.ward,
    policyHolderAddress: address.addressLine1,
  }
}

/** The app's choice "My child" has another id than the relation. */
const relationOf = (choice: unknown) => (choice === '4' ? '3' : text(choice).split('|').pop() || '1')

const choices: Record<string, string> = { 3: '4', 7: '3|7', 8: '3|8' }
const choiceOf = ({ relation }: Person) => choices[relation] ?? relation

const memberAnswers = (person: Person, number: number): Answers => ({
  [`policyHolderRelation_${number}`]: choiceOf(person),
  [`insuredFullName_${number}`]: person.name,
  [`insuredMemberDob_${number}`]: person.dateOfBirth,
  [`insuredGender_${number}`]: person.gender,
  [`insuredNationalId_${number}`]: person.nationalId,
  [`insuredPassportNumber_${number}`]: person.passport,
  [`insuredMobileNumber_${number}`]: person.phone,
})

/** What is known of the people of a policy to the application that renews it. */
export function answersOf({ holder, insured }: Policy): Answers {
  const companions = companionsIn(insured)
  const [first = holder] = companions.length > 0 ? [holder] : insured
  const isChild = choiceOf(first) === '4'
  const proved = isChild ? holder : first
  return {
    policyHolderRelation: choiceOf(first),
    isRenderInsuredSection: isChild ? 'true' : undefined,
    previousPolicyHolderNid: proved.nationalId,
    policyHolderFullName: proved.name,
    policyHolderDateOfBirth: proved.dateOfBirth,
    policyHolderGender: proved.gender,
    policyHolderNationalId: proved.nationalId,
    policyHolderNidDateOfIssue: proved.nationalIdIssued,
    insuredFullName: first.name,
    insuredDateOfBirth: first.dateOfBirth,
    insuredGender: first.gender,
    insuredNationalId: first.nationalId,
    ...(companions.length > 0 && { numberOfInsuredMember: String(companions.length + 1) }),
    ...Object.assign({}, ...companions.map((person, place) => memberAnswers(person, place + 1))),
  }
}

const isForChild = ({ isRenderInsuredSection }: Answers) => isRenderInsuredSection === 'true'

/** Fits what follows from the answers: the account tells of the customer, but not of somebody else of age. */
export function settlePeople({ answers, members }: Journey, user: User, earlier: Answers) {
  const { policyHolderRelation: relation } = answers
  if (relation === '4') answers.isRenderInsuredSection = 'true'
  answers.isUnderEighteen = answers.isRenderInsuredSection

  if (relation !== earlier.policyHolderRelation) {
    const known = holderAnswers(user)
    const isCustomer = relation === '1' || isForChild(answers)
    Object.assign(
      answers,
      isCustomer ? known : Object.fromEntries(Object.keys(known).map((id) => [id, null])),
      // What was told of somebody else before is no child's.
      earlier.policyHolderRelation && { insuredFullName: null, insuredGender: null, insuredNationalId: null },
    )
  }
  if (!isForChild(answers)) {
    answers.insuredFullName = answers.policyHolderFullName
    answers.insuredDateOfBirth = answers.policyHolderDateOfBirth || answers.insuredDateOfBirth
    answers.insuredGender = answers.policyHolderGender || answers.insuredGender
    answers.insuredNationalId = answers.policyHolderNationalId
  }
  if (members.length === 0 && !(Number(answers.numberOfInsuredMember) > 1)) return
  answers.numberOfInsuredMember = String(members.length + 1)
  if (answers.policyRaiderId) answers.numberOfEmployees = members.length
  answers.policyHolderRelation_0 = '1'
  answers.insuredFullName_0 = answers.policyHolderFullName
  answers.insuredMemberDob_0 = answers.policyHolderDateOfBirth
  answers.insuredGender_0 = answers.policyHolderGender
  answers.insuredNationalId_0 = answers.policyHolderNationalId
  answers.insuredPassportNumber_0 = answers.policyHolderPassportNumber
}

const businessOf = (answers: Answers): Person['business'] =>
  answers.nameOfBusinessPremises
    ? {
        companyName: text(answers.nameOfBusinessPremises),
        taxCode: text(answers.taxCodeBusinessRegistrationCertificateNumber),
        businessAddress: text(answers.locationOfBusinessPremises),
        typeOfBusiness: text(answers.questionTypeOfBusiness),
      }
    : undefined

const holderOf = (answers: Answers): Person => ({
  relation: '1',
  name: text(answers.policyHolderFullName),
  dateOfBirth: text(answers.policyHolderDateOfBirth),
  gender: text(answers.policyHolderGender),
  nationalId: text(answers.policyHolderNationalId),
  nationalIdIssued: text(answers.policyHolderNidDateOfIssue),
  passport: text(answers.policyHolderPassportNumber),
  phone: text(answers.policyHolderMobileNumber),
  email: text(answers.policyHolderEmail),
  address: text(answers.policyHolderCurrentAddress) || text(answers.policyHolderAddress),
  business: businessOf(answers),
})

const memberOf = (answers: Answers, number: number): Person => ({
  relation: relationOf(answers[`policyHolderRelation_${number}`]),
  name: text(answers[`insuredFullName_${number}`]),
  dateOfBirth: text(answers[`insuredMemberDob_${number}`]),
  gender: text(answers[`insuredGender_${number}`]),
  nationalId: text(answers[`insuredNationalId_${number}`]),
  passport: text(answers[`insuredPassportNumber_${number}`]),
  phone: text(answers[`insuredMobileNumber_${number}`]),
})

/** Who holds the policy of an application, and who is insured by it. */
export function peopleOf({ answers, members }: Journey, user: User): { holder: Person; insured: Person[] } {
  const told = holderOf(answers)
  const relation = relationOf(answers.policyHolderRelation)
  if (members.length > 0) {
    return { holder: told, insured: [told, ...members.map((number) => memberOf(answers, number))] }
  }
  if (isForChild(answers)) {
    const child: Person = {
      relation,
      name: text(answers.insuredFullName),
      dateOfBirth: text(answers.insuredDateOfBirth),
      gender: text(answers.insuredGender),
      nationalId: text(answers.insuredNationalId),
    }
    return { holder: told, insured: [child] }
  }
  return { holder: relation === '1' ? told : personOf(user), insured: [{ ...told, relation }] }
}

/** The relations of the insured persons, as lists of applications tell them. */
export const relationsOf = ({ answers, members }: Journey) =>
  members.length > 0
    ? ['1', ...members.map((number) => relationOf(answers[`policyHolderRelation_${number}`]))]
    : [relationOf(answers.policyHolderRelation)]
