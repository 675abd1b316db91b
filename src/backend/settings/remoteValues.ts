/*
 * Turns the texts of the remote configuration, which the settings keep as they came, into values
 * the app can use. The table gives each key its shape and its default text; `textOf` fetches the
 * current text, and the readers for documents, flags and texts build on it. Documents are also
 * checked against their shape, and whatever doesn't fit gives way to an empty list or record.
 */
import { createSelector, type RootState } from '@/core/state'
import { convertBooleanStringToBoolean } from '@/core/text'
import { crash } from '@/platform/crash'

import { readJson } from '../json'
import { offlineSettings } from './state'

/**
 * `parse` only tells a list from the rest. A flag's "false" read as a document would be recorded
 * as a wrong shape and come back as {}.
 */
type Shape = 'flag' | 'text' | 'list' | 'record'

/** Every remote value: its key, what it holds, and the text it has until one is published. */
export const remoteValues = {
  isMaintained: ['flag', 'false'],
  isDisplayedFChat: ['flag', 'false'],
  isDisplayedReferralProgram: ['flag', 'false'],
  commonAll: ['record', '[]'],
  generalSetting: ['record', '[]'],
  planConfigs: ['list', '[]'],
  tncDocuments: ['record', '[]'],
  isVoIPBackupSolution: ['flag', 'false'],
  isEnableForceUpdate: ['flag', 'true'],
  documentNameJson: ['list', '[]'],
  insuredPeriodJson: ['list', '[]'],
  carriersJson: ['list', '[]'],
  vehicleNotCoveredOptionsJson: ['list', '[]'],
  riderBenefitMappingJson: ['list', '[]'],
  nationalityOptionsJson: ['list', '[]'],
  annualAmountJson: ['list', '[]'],
  destinationsJson: ['list', '[]'],
  relationsBeneficiaryJson: ['list', '[]'],
  subCategoryJson: ['list', '[]'],
  faqQuestionListJson: ['list', '[]'],
  waitingPeriodGroupRelationJson: ['list', '[]'],
  claimTypeListJson: ['list', '[]'],
  bankListJson: ['list', '[]'],
  relationsJson: ['list', '[]'],
  suggestionKeywordsJson: ['record', '[]'],
  hotKeywordsJson: ['record', '[]'],
  riderJson: ['list', '[]'],
  motorbikeJson: ['list', '[]'],
  placesJson: ['list', '[]'],
  occupationsJson: ['list', '[]'],
  hotlineConfigs: ['record', '{}'],
  faqUrls: ['record', '{}'],
  renewalLotteryConfigs: ['record', '{}'],
  excludeProductsForBrowse: ['list', '[]'],
  listCitiesNotSupportVovirRide: ['list', '[]'],
  isEnableAKAResponsys: ['flag', 'false'],
  eCardRelationship: ['list', '[]'],
  eCardConfiguration: ['list', '[]'],
  isActiveECard: ['flag', 'false'],
  lastRemoteConfigVersion: ['text', '0'],
  typesOfBusiness: ['list', '[]'],
  isEnableSmartPay: ['flag', 'false'],
  isEnableDecreeConsent: ['flag', 'false'],
  decreeConsentUrls: ['record', '{}'],
  blacklistHospital: ['record', '{}'],
  mgmContentShare: ['text', ''],
  isEnableVPBank: ['flag', 'false'],
  isDisableQCForSales: ['flag', 'true'],
  blacklistHospitalURL: ['text', ''],
  productsConsentUrls: ['list', '[]'],
  // Known only once they are published.
  iconApp: ['record', null],
  isDisplayedRefundModule: ['flag', null],
  faqList: ['record', null],
  pdCarVehiclesNotCoveredInsurance: ['list', null],
  bannerList: ['record', null],
  districtHaveNotWards: ['text', null],
} as const satisfies Record<string, readonly [Shape, string | null]>

export type RemoteKey = keyof typeof remoteValues

/**
 * Only null leaves a key out, so `mgmContentShare` keeps its empty text. The readers below don't
 * consult these defaults: they see them only once they are in `remoteConfig`.
 */
export const remoteDefaults = Object.fromEntries(
  Object.entries(remoteValues).flatMap(([key, [, text]]) => (text === null ? [] : [[key, text]])),
) as Record<string, string>

const textOf = (key: RemoteKey) => (state: RootState) =>
  offlineSettings.select(state).remoteConfig?.[key]?._value

function parse(key: RemoteKey, text: string | undefined): unknown {
  const [shape] = remoteValues[key]
  const fallback = shape === 'list' ? [] : {}
  // A missing or empty text is no error, so nothing is recorded.
  if (!text) return fallback
  try {
    const value = readJson(text)
    // An empty list stands for a record that has no members yet.
    const isEmpty = Array.isArray(value) && value.length === 0
    // For a list, "[1]" passes and "{}" doesn't. For a record, "[]" fails here but goes unrecorded
    // below, and "null" passes the first two tests, as its type is "object" too, so the last one
    // has to stop it.
    if (Array.isArray(value) === (shape === 'list') && typeof value === 'object' && value) return value
    if (!isEmpty) crash.record(new Error(`The remote value ${key} has the wrong shape`))
  } catch (error) {
    // Text that can't be read is recorded and must not throw further, since this runs inside
    // selectors.
    crash.record(error)
  }
  return fallback
}

// Reading the text and not the slice keeps the parsed value the same object until the value itself changes.
export const remoteDocument = <Value>(key: RemoteKey): ((state: RootState) => Value) =>
  createSelector([textOf(key)], (text) => parse(key, text) as Value)

export const remoteFlag = (key: RemoteKey) => (state: RootState) =>
  convertBooleanStringToBoolean(textOf(key)(state))

/**
 * Only a missing text becomes ''.
 */
export const remoteText = (key: RemoteKey) => (state: RootState) => textOf(key)(state) ?? ''
