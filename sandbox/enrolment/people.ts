/*
 * Carries the details of people between accounts, policies and the flat answers of an application.
 * Answers are filled from an account or from a policy to renew, fitted together after a stage is
 * entered, and read back as a holder and insured persons. The numbers in members pick the suffixed
 * answers of further people, and isRenderInsuredSection, as the text 'true', marks a child who is
 * insured under an adult holder. settlePeople changes the answers in place and needs those from
 * before the stage to see what has changed.
 */
import type { Journey } from '../data/journeys.ts'
import { type Answers, companionsIn, type Person, personOf, type Policy } from '../data/policies.ts'
import type { User } from '../data/users.ts'
import { ageOn } from '../gateway/quotes.ts'
import type { State } from '../state.ts'
import { dayOf } from './price.ts'

/**
 * Whatever isn't a string, such as null or a number, becomes an empty text, so a Person built from
 * answers holds no null.
 */
const text = (value: unknown) => (typeof value === 'string' ? value : '')

/** What the account already tells of the policy holder. */
export function holderAnswers(user: User): Answers {
  const { name, dateOfBirth, gender, nationalId, nationalIdIssued, phone } = personOf(user)
  const { address, dateOfIssue, nationalIdFrontLink, nationalIdBackLink, occupation, jobTitle } =
    user.customerModel
  // These keys have a second use: settlePeople sets all of them to null when the holder's fields
  // must describe somebody else. A field added here is therefore cleared there too.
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

const MY_CHILD = '4'
/** On trips the app adds children under a choice of its own. */
const CHILD_ON_TRIP = '23'

/** Nothing where it isn't asked, as of employees. */
const relationOf = (choice: unknown) =>
  choice === MY_CHILD || choice === CHILD_ON_TRIP ? '3' : (text(choice).split('|').pop() ?? '')

/**
 * From a person's relation to the choice in the form; relationOf goes the other way. Relation 7 is
 * chosen as '3|7', of which the last part, '7', is read back. A child is '3' as a relation but '4'
 * as a choice; relations not listed are their own choice.
 */
const choices: Record<string, string> = { 3: MY_CHILD, 7: '3|7', 8: '3|8' }
const choiceOf = ({ relation }: Person) => choices[relation] ?? relation

/**
 * The ids must match those that memberOf reads. A further person's birthday is under
 * insuredMemberDob, unlike that of a sole insured person, which is under insuredDateOfBirth.
 */
const memberAnswers = (person: Person, number: number): Answers => ({
  [`policyHolderRelation_${number}`]: choiceOf(person),
  [`insuredFullName_${number}`]: person.name,
  [`insuredMemberDob_${number}`]: person.dateOfBirth,
  [`insuredGender_${number}`]: person.gender,
  [`insuredNationalId_${number}`]: person.nationalId,
  [`insuredPassportNumber_${number}`]: person.passport,
  [`insuredMobileNumber_${number}`]: person.phone,
})

const OF_AGE = 18
/**
 * Without a birthday nobody counts as of age, so a child whose birthday is still open is treated
 * as a minor.
 */
const isOfAge = (dateOfBirth: unknown, state: State) =>
  !!dateOfBirth && ageOn(new Date(state.now()), dayOf(dateOfBirth)) >= OF_AGE

/** Whether somebody's child is insured alone, and has come of age meanwhile. */
export function stateOfChild({ insured }: Policy, state: State) {
  const [first, ...others] = insured
  // Undefined means that the question doesn't arise: nobody is insured, several are, or the only
  // one is no child.
  if (!first || others.length > 0 || choiceOf(first) !== MY_CHILD) return undefined
  return isOfAge(first.dateOfBirth, state) ? 'ofAge' : 'minor'
}

/** What is known of the people of a policy to the application that renews it. */
export function answersOf(policy: Policy, state: State): Answers {
  const { holder, insured } = policy
  const companions = companionsIn(insured)
  // With companions the main insured person is the holder; otherwise it is the first one insured,
  // or again the holder if the list is empty.
  const [first = holder] = companions.length > 0 ? [holder] : insured
  const isChild = stateOfChild(policy, state) === 'minor'
  // The policyHolder answers describe whoever proves their identity. For a child of 17 that is the
  // holder of the old policy; once 18, the child fills both the policyHolder and the insured
  // answers.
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

/**
 * Used when a child turns out to be of age: what was entered about the child moves to the holder's
 * fields.
 */
const holderFromInsured = (answers: Answers) => ({
  policyHolderFullName: answers.insuredFullName,
  policyHolderDateOfBirth: answers.insuredDateOfBirth,
  policyHolderGender: answers.insuredGender,
  policyHolderNationalId: answers.insuredNationalId,
})

/** Whether the birthday in an application is somebody else's than that of who was chosen just now. */
function isOfAnother(answers: Answers, earlier: Answers, user: User, state: State) {
  const { policyHolderRelation: relation, insuredDateOfBirth: birthday } = answers
  if (relation === earlier.policyHolderRelation) return false
  // The choice has changed, so a birthday that is still the same belongs to the person chosen
  // before.
  if (earlier.policyHolderRelation) return birthday === earlier.insuredDateOfBirth
  if (relation === '1') return false
  // The price was asked for the customer, or for the spouse, who is no child.
  return dayOf(birthday) === user.dateOfBirth || (relation === MY_CHILD && isOfAge(birthday, state))
}

/** Fits what follows from the answers: the account tells of the customer, but not of somebody else of age. */
export function settlePeople({ answers, members }: Journey, user: User, earlier: Answers, state: State) {
  const { policyHolderRelation: relation } = answers
  const isAnother = relation !== earlier.policyHolderRelation
  if (isOfAnother(answers, earlier, user, state)) {
    Object.assign(answers, { insuredDateOfBirth: null, insuredGender: null })
  }
  if (relation === MY_CHILD) {
    // Runs after the birthday may have been cleared above: a newly chosen child without one gets
    // 'true' here and is asked for as a minor.
    answers.isRenderInsuredSection = String(!isOfAge(answers.insuredDateOfBirth, state))
  }
  answers.isUnderEighteen = answers.isRenderInsuredSection

  // Only a new choice, or a child crossing the age limit, rewrites the holder's fields. Otherwise
  // what the customer has corrected in them would be overwritten at each stage.
  if (isAnother || isForChild(answers) !== isForChild(earlier)) {
    const known = holderAnswers(user)
    const isCustomer = relation === '1' || isForChild(answers)
    // Later sources win, and false or undefined ones add nothing. For a child found to be of age,
    // the account's fields become null first, then name, birthday, gender and national id come
    // from the insured answers, while phone and address stay empty to be asked for.
    Object.assign(
      answers,
      isCustomer ? known : Object.fromEntries(Object.keys(known).map((id) => [id, null])),
      // A child that turns out to be of age proves who they are.
      !isCustomer && !isAnother && holderFromInsured(answers),
      // What was told of somebody else before is no child's.
      isAnother &&
        earlier.policyHolderRelation && {
          insuredFullName: null,
          insuredGender: null,
          insuredNationalId: null,
        },
    )
  }
  // Without a child the insured person is the one in the holder's fields, so this must follow
  // their rewriting above. Birthday and gender fall back on the insured answers, since the
  // holder's may just have been set to null while those given for the quote still hold.
  if (!isForChild(answers)) {
    answers.insuredFullName = answers.policyHolderFullName
    answers.insuredDateOfBirth = answers.policyHolderDateOfBirth || answers.insuredDateOfBirth
    answers.insuredGender = answers.policyHolderGender || answers.insuredGender
    answers.insuredNationalId = answers.policyHolderNationalId
  }
  // A sole insured person needs no numbered fields. If members is empty but the count is still
  // above 1, the rest runs to bring it down to '1'.
  if (members.length === 0 && !(Number(answers.numberOfInsuredMember) > 1)) return
  // The holder counts as well: members 1 and 3 make '3'. The number of employees below leaves the
  // holder out and would be 2.
  answers.numberOfInsuredMember = String(members.length + 1)
  if (answers.policyRaiderId) answers.numberOfEmployees = members.length
  // Place 0 mirrors the holder, which is why the places in members begin at 1.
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

/**
 * The relation is '1' whoever is described; peopleOf replaces it where these fields tell of
 * another insured person.
 */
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
  const relation = relationOf(answers.policyHolderRelation) || '1'
  // Members come first: with any of them the holder is insured too and leads the list, and the
  // relation chosen for a sole person plays no part.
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
  // Here the policyHolder answers tell of the insured person. If '3|7' was chosen, that person is
  // insured with relation '7', and the customer's account supplies the holder.
  return { holder: relation === '1' ? told : personOf(user), insured: [{ ...told, relation }] }
}

/** The relations of the insured persons, as lists of applications tell them. */
export const relationsOf = ({ answers, members }: Journey) =>
  members.length > 0
    ? ['1', ...members.map((number) => relationOf(answers[`policyHolderRelation_${number}`]))]
    : [relationOf(answers.policyHolderRelation) || '1']
