import { answerOf, EBaoPublicEndPointEnum, http, OfflineSettingSelector } from '@/backend'
import { convertDateToStringEBaoFormat } from '@/core/dates'
import { findBy } from '@/core/lists'
import { RootStore } from '@/core/state'
import { TYPE_GOING } from '@/core/travel'

import { gatewayLanguage } from './gatewayLanguage'
import type { PlanComparison } from './types'

const LEAST_MEMBERS = 2

const read = <Value>(selector: (state: ReturnType<typeof RootStore.getState>) => Value) =>
  selector(RootStore.getState())

function insuredPerson() {
  const { dob, gender } = read(OfflineSettingSelector.termLifeAssertionSelector) ?? {}
  return dob && gender ? { Gender: gender, DOB: convertDateToStringEBaoFormat(dob) } : {}
}

function trip() {
  const answers = read(OfflineSettingSelector.popupTravelEasySelector)
  const countries = answers.destinationCountrys as { id: string }[]
  return {
    TravelType: answers.travelType,
    ReturnType: findBy(TYPE_GOING, 'title', answers.returnOrOneWay)?.id,
    NumberOfTravellers: answers.numberOfPeople,
    NoOfAdults: answers.numberAdults,
    NoOfChildren: answers.numberChildren,
    Destination: countries.map(({ id }) => id).join(','),
    StartDate: convertDateToStringEBaoFormat(answers.departureDate),
    EndDate: convertDateToStringEBaoFormat(answers.arrivalDate),
  }
}

const members = () => ({
  NoOfMembers:
    read(OfflineSettingSelector.bottomSheetFamilyAccidentSelector)?.extraData?.members || LEAST_MEMBERS,
})

function loan() {
  const { insuredPeriod, emi } = read(OfflineSettingSelector.popupBillingProtectionStateSelector)
  return { Duration: insuredPeriod, EMIOption: emi }
}

/** The answers given before a quote that the compared products are priced for. */
export interface ComparedFor {
  insuredPerson?: boolean
  trip?: boolean
  members?: boolean
  loan?: boolean
}

export async function compareTwoPlan(
  planIds: readonly string[],
  category: string | undefined,
  subCategory: string | undefined,
  pricedFor: ComparedFor,
) {
  const body = {
    ProductCodeList: planIds,
    ProductCategory: category,
    ProductSubCategory: subCategory,
    ...(pricedFor.insuredPerson && insuredPerson()),
    ...(pricedFor.trip && trip()),
    ...(pricedFor.members && members()),
    ...(pricedFor.loan && loan()),
  }
  const params = { LangId: gatewayLanguage() }
  const result = await http.gateway.post<PlanComparison>(EBaoPublicEndPointEnum.CompareProduct, body, {
    params,
  })
  return result.isSuccess ? result.data : answerOf(result)
}
