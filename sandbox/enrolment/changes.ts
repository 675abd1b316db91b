import type { Journey } from '../data/journeys.ts'
import type { Answers } from '../data/policies.ts'
import { accountValue, invested } from '../gateway/quotes.ts'
import { offerOf } from '../policies.ts'
import { chosenRiders, dayOf, type Price } from './price.ts'

// What an answer tells of a price that isn't the one before, by the names that the app compares.

/** An application with what it came to at one time. */
interface Priced {
  answers: Answers
  price: Price
}
type Tell = (priced: Priced) => object

const bothSides = (before: Priced, now: Priced, tell: Tell) => ({
  ...Object.fromEntries(Object.entries(tell(before)).map(([name, value]) => [`old${name}`, value])),
  ...Object.fromEntries(Object.entries(tell(now)).map(([name, value]) => [`new${name}`, value])),
})

/** Whoever was chosen since has no earlier birthday: the app would go back to it. */
const person: Tell = ({ answers }) => ({
  DateOfBirth: answers.insuredDateOfBirth,
  Gender: answers.insuredGender,
})

const investment: Tell = (priced) => ({
  ...person(priced),
  MainProductPremium: invested(priced.price),
  RiderPremium: priced.price.rider,
  MaturityBenefitAmt: accountValue(priced.price, priced.price.period),
  SumInsured: priced.price.sumInsured,
})

const trip: Tell = ({ answers }) => ({
  DestinationCountries: answers.destinationCountry,
  DepartureDate: answers.travelDepartureDate,
  ArrivalDate: answers.travelArrivalDate,
  NumberOfPeople: Number(answers.numberOfInsuredMember) || 1,
})

const shop: Tell = ({ answers, price }) => ({
  NumberOfPeople: Number(answers.numberOfEmployees) || 0,
  MainProductPremium: price.plan,
  RiderPremium: price.premium - price.plan,
})

const members: Tell = ({ answers }) => ({ NumberOfPeople: Number(answers.numberOfInsuredMember) })

const SHOP = 'SEP'

/** What is new about the insured person. What is told for the first time isn't. */
function isAnotherPerson({ price: before }: Priced, { price: now }: Priced) {
  const isNew = (of: 'dateOfBirth' | 'gender') => !!before[of] && dayOf(before[of]) !== dayOf(now[of])
  return isNew('dateOfBirth') || isNew('gender')
}

/** Whoever chooses years and riders sees what they cost. */
const choicesOf = ({ answers }: Priced) => [Number(answers.duration) || 1, ...chosenRiders(answers)].join()

/** Tells what an application came to before, and what it comes to now. */
export function changesOf(journey: Journey, before: Priced, now: Priced) {
  const { product, shelf } = offerOf(journey)
  if (shelf.price === 'investment')
    return isAnotherPerson(before, now) ? bothSides(before, now, investment) : {}

  const isSeen =
    choicesOf(before) !== choicesOf(now) || now.answers.paymentSummarySection === now.price.premium
  if (isSeen || before.price.premium === now.price.premium) return {}
  const told: Tell[] = [
    ({ price }) => ({ Premium: price.premium }),
    ...(shelf.price === 'trip' ? [trip] : []),
    ...(product.id === SHOP ? [shop] : []),
    ...(shelf.price === 'members' ? [members] : []),
    ...(isAnotherPerson(before, now) ? [person] : []),
  ]
  return bothSides(before, now, (priced) => Object.assign({}, ...told.map((tell) => tell(priced))))
}
