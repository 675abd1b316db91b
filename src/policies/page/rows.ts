/*
 * Holds the tables that say which facts of a person, vehicle, phone, loan or investment are told,
 * and in what order. Each row ties a key of the record to a label and, where needed, to a way of
 * wording the value, a look and a rule for being shown. Nothing is drawn here: the page hands a
 * record and one of these lists to Facts. Longer lists are spread from shared shorter ones, so a
 * change to a shared list reaches each list built from it. Lookups in the store and nested texts
 * sit inside functions, which read them when called and not when the module loads.
 */
import { OfflineSettingSelector, pathToFile } from '@/backend'
import { fmtCurrencyByComma, readAmount } from '@/core/amount'
import { labelText } from '@/core/label'
import { findBy } from '@/core/lists'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import { tellAs } from '@/review'

import type { InsuredPhone, PolicyBeneficiary, PolicyMember, PolicyRecord, Vehicle } from '../records'
import type { FactRow } from './Facts'

// What is told of the people and things that a policy is about, in the order of the rows.

/** For codes whose words bear their names. */
const inWords = (code: unknown) => (code ? I18n.getString(String(code).toLowerCase()) : undefined)

/**
 * Takes a single address or a list and gives a list. Empty strings and values that are not strings
 * drop out, so undefined gives [].
 */
const asAddresses = (value: unknown) =>
  (Array.isArray(value) ? value : [value]).filter((one): one is string => typeof one === 'string' && !!one)
/** Names of stored files, or whole addresses. */
const storedPictures = (value: unknown) =>
  asAddresses(value).map((one) => (one.includes('/') ? one : pathToFile(one)))

const aboutWork: FactRow<PolicyMember>[] = [
  { key: 'occupation', label: 'occupation', as: 'occupation', shown: 'always' },
  { key: 'jobTitle', label: 'jobTitle', shown: 'always' },
]

/**
 * Opens both insuredRows and lifeHolderRows; a row added or moved here changes both.
 */
const aboutPerson: FactRow<PolicyMember>[] = [
  { key: 'nid', label: 'nidCitizenCard', look: 'identity' },
  { key: 'nidIssuedDate', label: 'dateOfIssue', as: 'day' },
  { key: 'customerName', label: 'fullName', look: 'identity' },
  { key: 'dob', label: 'dateOfBirth', as: 'day' },
  { key: 'passport', label: 'passportNumber' },
  { key: 'gender', label: 'gender', as: 'gender' },
  {
    key: 'nationality',
    label: 'nationality',
    // A nationality that has no words is shown as it was stored, and a missing one as an empty
    // string instead of 'undefined'.
    as: (value) => findNationality(value) || String(value ?? ''),
    shown: 'told',
  },
  { key: 'maritalStatus', label: 'maritalStatus', as: 'maritalStatus', shown: 'told' },
  { key: 'numberOfChildren', label: 'numberOfChildren', shown: 'told' },
  { key: 'permanentAddress', label: 'permanentAddress' },
  { key: 'address', label: 'currentAddress' },
]
/**
 * tellAs can answer '--', which is truthy and would stop the caller's || from falling back to the
 * stored value; hence the change to undefined.
 */
function findNationality(value: unknown) {
  const words = tellAs('nationality', value)
  return words === '--' ? undefined : words
}

const aboutPolicy: FactRow<PolicyMember>[] = [
  { key: 'mrcOwnerName', label: 'fullNameOnTheMrc', look: 'identity' },
  { key: 'mrcOwnerAddress', label: 'addressOnTheMrc' },
  { key: 'phone', label: 'phoneNumber', as: 'phone', look: 'identity' },
  { key: 'email', label: 'email', shown: 'told' },
  { key: 'chassisNumber', label: 'chassisNumber', shown: 'told' },
  { key: 'engineNumber', label: 'engineNumber', shown: 'told' },
  { key: 'plateNumber', label: 'plateNumber', shown: 'told' },
  { key: 'policyHolder', label: 'policyHolder', shown: 'told' },
  { key: 'invoiceAddress', label: 'invoiceAddress', shown: 'told' },
  { key: 'companyName', label: 'company', shown: 'told' },
  { key: 'insuredPeriod', label: 'insuredPeriod', as: 'period', shown: 'told' },
  { key: 'premiumPaymentPeriod', label: 'premiumPaymentPeriod', as: 'period', shown: 'told' },
  { key: 'periodicPremium', label: 'periodicPremium', shown: 'told' },
  {
    key: 'annualPremium',
    label: 'annualPremium',
    // The cast has no effect at run time: the formatter gets whatever the record holds.
    as: (value) => fmtCurrencyByComma(value as string),
    shown: 'told',
  },
]

export const insuredRows = [...aboutPerson, ...aboutPolicy]
/** Life insurers want to know what the holder lives on. */
export const lifeHolderRows = [...aboutPerson, ...aboutWork, ...aboutPolicy]

/**
 * The keys companyName and businessAddress come back in premisesRows under other labels: here they
 * tell of the holder and the invoice, there of the premises.
 */
export const selfEmployedRows: FactRow<PolicyMember>[] = [
  { key: 'companyName', label: 'policyHolderSEP', look: 'identity' },
  { key: 'businessAddress', label: 'invoiceAddress' },
]

/**
 * Reads the store on each call, so the name follows the types that are loaded at that moment. An
 * id that is not among them hands undefined to labelText.
 */
function typeOfBusiness(value: unknown) {
  const types = OfflineSettingSelector.typesOfBusinessSelector(RootStore.getState())
  return labelText(findBy(types, 'id', value)?.name)
}

export const premisesRows: FactRow<PolicyMember>[] = [
  { key: 'companyName', label: 'nameOfBusinessPremises', look: 'identity', shown: 'always' },
  { key: 'taxCode', label: 'taxCodeBusinessRegistrationCertNumber', look: 'identity', shown: 'always' },
  { key: 'businessAddress', label: 'locationOfBusinessPremises', look: 'identity', shown: 'always' },
  {
    key: 'typeOfBusiness',
    label: 'typeOfBusiness',
    as: typeOfBusiness,
    look: 'identity',
    shown: 'always',
  },
]

/**
 * The default stands before the spread, so a row's own rule wins: in vehicleRows, s3DocLink keeps
 * 'filled' and the rows without a rule get 'told'.
 */
const whateverIsTold = <Item>(rows: readonly FactRow<Item>[]) =>
  rows.map((row): FactRow<Item> => ({ shown: 'told', ...row }))

/**
 * One list serves motorbikes and cars, which is why brand and model have two pairs of keys. The
 * page takes a row out by the key 'pickupOrMinivan' for one product, so that key must stay the
 * same in both places.
 */
export const vehicleRows = whateverIsTold<Vehicle>([
  { key: 'customerName', label: 'fullNameAsMrcOrInvoice', look: 'identity' },
  { key: 'make', label: 'motorbikeBrand', look: 'identity' },
  { key: 'model', label: 'motorbikeModel', look: 'identity' },
  { key: 'carMake', label: 'brandOnTheMRC' },
  { key: 'carModel', label: 'modelCodeOnTheMRC' },
  { key: 'engineCapacity', label: 'motorbikeCC' },
  { key: 'registrationDate', label: 'registrationDate', as: 'day' },
  { key: 'plateNumber', label: 'plateNumber' },
  { key: 'chassisNumber', label: 'chassisNumber' },
  { key: 'engineNumber', label: 'engineNumber' },
  { key: 'seatingCapacity', label: 'numberOfSeatsOnTheMrc' },
  { key: 'manufactureYear', label: 'yearOfManufacturer' },
  {
    key: 'purposeOfUsage',
    label: 'purposeOfUsingVehicle',
    // An amount of 1 reads as non-commercial and any other amount as commercial. Where readAmount
    // gives nothing, a filled value counts as 2, so commercial, and an empty one as 1, so
    // non-commercial.
    as: (value) => I18n[(readAmount(value) ?? (value ? 2 : 1)) === 1 ? 'nonCommercial' : 'commercial'],
  },
  { key: 'pickupOrMinivan', label: 'whatIsTheTypeOfYourVehicle', as: inWords },
  { key: 'engineType', label: 'typeOfEngine', as: inWords },
  { key: 'registeredBusinessType', label: 'registeredBusinessType', as: inWords },
  { key: 'valueOfVehicle', label: 'valueOfVehicle', as: 'money' },
  { key: 'propertyImages', label: 'propertyPhotos', pictures: storedPictures },
  { key: 's3DocLink', label: 'motorbikePhoto', pictures: asAddresses, shown: 'filled' },
])

export const beneficiaryRows: FactRow<PolicyBeneficiary>[] = [
  { key: 'beneficiaryName', label: 'beneficiaryName', look: 'identity', shown: 'always' },
  { key: 'dateOfBirth', label: 'dateOfBirth', as: 'day', shown: 'always' },
  { key: 'genderCode', label: 'gender', as: 'gender', shown: 'always' },
  { key: 'idNo', label: 'nidCitizenCardNumber' },
  { key: 'bcNo', label: 'birthCertificateNo' },
  {
    key: 'siRatioPercent',
    label: 'compensationRate',
    // A share of 0 is told as '0%'. The explicit checks keep a missing share from becoming
    // 'undefined%', which a plain template would give.
    as: (value) => (value === undefined || value === null || value === '' ? undefined : `${value}%`),
    look: 'identity',
    shown: 'always',
  },
]

export const loanRows: FactRow<NonNullable<PolicyRecord['loanInformation']>>[] = [
  { key: 'emiValue', label: 'emi', as: 'money', look: 'amount', shown: 'always' },
  { key: 'creditCompany', label: 'creditCompany', shown: 'always' },
]

/**
 * The key duration stands here twice, so a key alone does not single out a row. The paymentTerm
 * row ignores the stored term and gives the word for annual payment.
 */
export const investmentRows: FactRow<PolicyRecord>[] = [
  { key: 'duration', label: 'insuredPeriod', as: 'period' },
  // It is paid for as long as it lasts.
  { key: 'duration', label: 'premiumPaymentPeriod', as: 'period' },
  { key: 'paymentTerm', label: 'periodicPremium', as: () => I18n.annual },
  { key: 'annualAmount', label: 'annualAmount', as: 'annualAmount', look: 'amount' },
]

/**
 * A function and not a constant, so that each label is read from I18n when it is asked for; a
 * constant would keep what I18n gave while the module loaded.
 */
const phone = () => I18n.propertyInformationCrackedScreen
/**
 * Leaves the row's own value aside and takes both pictures from the phone, the invoice first. If
 * one is missing, the other is still given.
 */
const phonePictures = (_: unknown, { invoicePicture, imeiPicture }: InsuredPhone) =>
  asAddresses([invoicePicture, imeiPicture])

const aboutPhone: FactRow<InsuredPhone>[] = [
  { key: 'brand', label: () => phone().brand, shown: 'always' },
  { key: 'model', label: () => phone().modelName, shown: 'always' },
  { key: 'imei', label: () => phone().imeiNumber, shown: 'always' },
]

export const phoneRows: FactRow<InsuredPhone>[] = [
  ...aboutPhone,
  { key: 'valueOfProperty', label: () => phone().valueOfProperty, as: 'moneyWithTax', shown: 'always' },
  { key: 'purchaseDate', label: () => phone().phonePurchaseDate, as: 'day', shown: 'always' },
  {
    key: 'invoicePicture',
    label: () => phone().propertyPhoto,
    pictures: phonePictures,
    shown: 'always',
  },
]

/** Other insurers ask for less. */
export const plainPhoneRows: FactRow<InsuredPhone>[] = [
  ...aboutPhone,
  {
    key: 'invoicePicture',
    // Same key and same two pictures as the last row of phoneRows, under another heading.
    label: () => phone().paymentInvoicePhoto,
    pictures: phonePictures,
    shown: 'always',
  },
]
