/*
 * Checks which answers a plan sends, and under which names, for a quote and for a purchase. Each
 * test publishes the setting that lists the product, tells some answers under the sub-category
 * 'here', and reads them back through answersFor with a plan of that same sub-category. The
 * setting has to name the product, or its answers are left out.
 */
import { beginTelling, type Told } from '@/answers'
import { OfflineSettingService } from '@/backend'

import { answersFor } from './answers'

/**
 * Answers are kept by sub-category, so the plans below must carry 'here' too.
 */
const tell = (told: Told) => beginTelling('here')(told)
/**
 * The general setting travels as JSON text inside the remote configuration, hence the stringify.
 */
const publish = (setting: Record<string, string[]>) =>
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })

test('each side is told of a trip in its own words', () => {
  publish({ productShowInforCardTrip: ['T'] })
  tell({
    trip: {
      travelType: '3',
      numberOfPeople: '3',
      tripType: '1',
      numberAdults: '2',
      numberChildren: '1',
      returnOrOneWay: 'multiCity',
      destinationCountrys: ['12', '41'],
      departureDate: '2027-01-02T07:00:00',
      arrivalDate: '2027-01-09T07:00:00',
      travelLocal: '1',
    },
  })
  // The quote gets days without a time, so '2027-01-02T07:00:00' becomes '2027-01-02', and
  // 'multiCity' becomes the id '3'. tripType isn't part of it.
  expect(answersFor({ productId: 'T', subCategoryId: 'here' }, 'forQuote')).toEqual({
    TravelType: '3',
    ReturnType: '3',
    NumberOfTravellers: '3',
    NoOfAdults: '2',
    NoOfChildren: '1',
    Destination: '12,41',
    StartDate: '2027-01-02',
    EndDate: '2027-01-09',
  })
  // The purchase keeps the full timestamps and gets tripType as well.
  expect(answersFor({ productId: 'T', subCategoryId: 'here' }, 'forJourney')).toEqual({
    travelType: '3',
    tripType: '1',
    returnOrOneWay: '3',
    numberOfPeople: '3',
    numberOfAdults: '2',
    numberOfChildren: '1',
    destinationCountries: '12,41',
    departureDate: '2027-01-02T07:00:00',
    arrivalDate: '2027-01-09T07:00:00',
  })
  // The trip is still told, but no setting lists this product, so no row applies.
  expect(answersFor({ productId: 'another', subCategoryId: 'here' }, 'forQuote')).toEqual({})
})

test('an investor is told of by numbers in a quote and by texts in a purchase', () => {
  publish({ productShowCardInvestInformation: ['I'] })
  tell({
    investment: {
      periodicWave: '2',
      annualAmount: '9',
      dateOfBirth: '1990-05-06',
      gender: null,
      maritalStatus: '1',
      numberOfChildren: 0,
    },
  })
  // The texts '2' and '9' become numbers, a gender of null goes out as 'F', and PaymentTerm is 1
  // whatever was told.
  expect(answersFor({ productId: 'I', subCategoryId: 'here' }, 'forQuote')).toEqual({
    DOB: '1990-05-06',
    Gender: 'F',
    Duration: 2,
    AnnualAmount: 9,
    PaymentTerm: 1,
  })
  // Zero children is an answer: it goes out as '0' and isn't dropped as empty.
  expect(answersFor({ productId: 'I', subCategoryId: 'here' }, 'forJourney')).toEqual({
    dateOfBirth: '1990-05-06',
    gender: 'F',
    insuredPeriod: '2',
    annualPremium: '9',
    maritalStatus: '1',
    numberOfChildren: '0',
  })
})

test('a quote wants to know an insured person whole, a purchase what there is', () => {
  publish({ productsNeedValidateAgeOrGender: ['P'] })
  tell({ insuredPerson: { gender: '', dob: '1990-05-06' } })
  // An empty gender holds back the date of birth too, since the quote takes both or neither.
  expect(answersFor({ productId: 'P', subCategoryId: 'here' }, 'forQuote')).toEqual({})
  expect(answersFor({ productId: 'P', subCategoryId: 'here' }, 'forJourney')).toEqual({
    dateOfBirth: '1990-05-06',
  })
})

// A purpose that wasn't told gets the same code as 'C'.
test.each([
  ['K', 1],
  ['C', 2],
  [undefined, 2],
])('a car used for "%s" goes out as %i', (purposeOfUsingVehicle, code) => {
  publish({ productShowPDCarPropertyInformation: ['XE_PD'] })
  tell({ carDamage: { purposeOfUsingVehicle, seats: 7 } })
  expect(answersFor({ productId: 'XE_PD', subCategoryId: 'here' }, 'forQuote')).toEqual({
    PurposeOfUsage: code,
    SeatingCapacity: 7,
  })
  expect(answersFor({ productId: 'XE_PD', subCategoryId: 'here' }, 'forJourney')).toEqual({
    purposeOfUsingVehicle: code,
    numberOfSeats: 7,
  })
})

// The seats decide whether anything is sent at all, and the purchase gets them as text where the
// quote gets a number.
test('a car’s liability is priced and bought by its seats, once they are told', () => {
  publish({ productCarNeedValidate: ['CL'] })
  const car = { purposeOfUsingVehicle: 'C', pickupOrMinivan: 'VAN' }
  tell({ carLiability: { ...car, seats: 7 } })
  expect(answersFor({ productId: 'CL', subCategoryId: 'here' }, 'forQuote')).toEqual({
    PurposeOfUsage: 2,
    SeatingCapacity: 7,
    BuyingMiniVanPickupVan: 'Y',
  })
  expect(answersFor({ productId: 'CL', subCategoryId: 'here' }, 'forJourney')).toEqual({
    purposeOfUsingVehicle: 2,
    pickupOrMinivan: 'VAN',
    numberOfSeats: '7',
  })
  // The purpose and the kind of car are still told here, yet without seats both sides get nothing.
  tell({ carLiability: { ...car, seats: undefined } })
  expect(answersFor({ productId: 'CL', subCategoryId: 'here' }, 'forQuote')).toEqual({})
  expect(answersFor({ productId: 'CL', subCategoryId: 'here' }, 'forJourney')).toEqual({})
})

test('the members of a family are none of a shop’s', () => {
  publish({ productNeedToValidateMembers: ['10007', 'SEP'] })
  tell({ family: { members: '4' } })
  expect(answersFor({ productId: '10007', subCategoryId: 'here' }, 'forQuote')).toEqual({ NoOfMembers: '4' })
  expect(answersFor({ productId: '10007', subCategoryId: 'here' }, 'forJourney')).toEqual({
    numberOfPeople: '4',
  })
  // The setting lists 'SEP' as well, so it is the check for shops that leaves its members out.
  expect(answersFor({ productId: 'SEP', subCategoryId: 'here' }, 'forQuote')).toEqual({})
})
