import { answers } from '@/answers'
import { OfflineSettingService } from '@/backend'

import { answersFor } from './answers'

const publish = (setting: Record<string, string[]>) =>
  OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(setting) } })

test('each side is told of a trip in its own words', () => {
  publish({ productShowInforCardTrip: ['T'] })
  answers.write({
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
  expect(answersFor('T', 'forQuote')).toEqual({
    TravelType: '3',
    ReturnType: '3',
    NumberOfTravellers: '3',
    NoOfAdults: '2',
    NoOfChildren: '1',
    Destination: '12,41',
    StartDate: '2027-01-02',
    EndDate: '2027-01-09',
  })
  expect(answersFor('T', 'forJourney')).toEqual({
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
  expect(answersFor('another', 'forQuote')).toEqual({})
})

test('an investor is told of by numbers in a quote and by texts in a purchase', () => {
  publish({ productShowCardInvestInformation: ['I'] })
  answers.write({
    investment: {
      periodicWave: '2',
      annualAmount: '9',
      dateOfBirth: '1990-05-06',
      gender: null,
      maritalStatus: '1',
      numberOfChildren: 0,
    },
  })
  expect(answersFor('I', 'forQuote')).toEqual({
    DOB: '1990-05-06',
    Gender: 'F',
    Duration: 2,
    AnnualAmount: 9,
    PaymentTerm: 1,
  })
  expect(answersFor('I', 'forJourney')).toEqual({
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
  answers.write({ insuredPerson: { gender: '', dob: '1990-05-06' } })
  expect(answersFor('P', 'forQuote')).toEqual({})
  expect(answersFor('P', 'forJourney')).toEqual({ dateOfBirth: '1990-05-06' })
})

test.each([
  ['K', 1],
  ['C', 2],
  [undefined, 2],
])('a car used for "%s" goes out as %i', (purposeOfUsingVehicle, code) => {
  publish({ productShowPDCarPropertyInformation: ['XE_PD'] })
  answers.write({ carDamage: { purposeOfUsingVehicle, seats: 7 } })
  expect(answersFor('XE_PD', 'forQuote')).toEqual({ PurposeOfUsage: code, SeatingCapacity: 7 })
  expect(answersFor('XE_PD', 'forJourney')).toEqual({ purposeOfUsingVehicle: code, numberOfSeats: 7 })
})

test('a car’s liability is priced and bought by its seats, once they are told', () => {
  publish({ productCarNeedValidate: ['CL'] })
  const car = { purposeOfUsingVehicle: 'C', pickupOrMinivan: 'VAN' }
  answers.write({ carLiability: { ...car, seats: 7 } })
  expect(answersFor('CL', 'forQuote')).toEqual({
    PurposeOfUsage: 2,
    SeatingCapacity: 7,
    BuyingMiniVanPickupVan: 'Y',
  })
  expect(answersFor('CL', 'forJourney')).toEqual({
    purposeOfUsingVehicle: 2,
    pickupOrMinivan: 'VAN',
    numberOfSeats: '7',
  })
  answers.write({ carLiability: { ...car, seats: undefined } })
  expect(answersFor('CL', 'forQuote')).toEqual({})
  expect(answersFor('CL', 'forJourney')).toEqual({})
})

test('the members of a family are none of a shop’s', () => {
  publish({ productNeedToValidateMembers: ['10007', 'SEP'] })
  answers.write({ family: { members: '4' } })
  expect(answersFor('10007', 'forQuote')).toEqual({ NoOfMembers: '4' })
  expect(answersFor('10007', 'forJourney')).toEqual({ numberOfPeople: '4' })
  expect(answersFor('SEP', 'forQuote')).toEqual({})
})
