import { EBaoPublicEndPointEnum, http } from '@/backend'
import type { Day } from '@/core/day'

import { currentJourney } from './state'

/** "unclear": the rule was asked, but doesn't say. */
type AgeVerdict = 'accepted' | 'refused' | 'unclear'

interface AgeAnswer {
  verdict: AgeVerdict
  /** Full years; 0 for a baby, whose age is told in days. */
  years?: number
}

const REFUSED = '1'

function readYears(message: string) {
  const age = message.slice(message.indexOf('-') + 1)
  if (age.includes('Days')) return 0
  const years = Number.parseInt(age, 10)
  return Number.isNaN(years) ? undefined : years
}

/** Asks whether the product of the application insures somebody born on that day. No answer when offline. */
export async function askInsuredAge(birthday: Day, more: object = {}): Promise<AgeAnswer | undefined> {
  const { productCode, productVersion, carrierProductId, carrierId, isRenewJourney } = currentJourney()
  const request = {
    ProductCode: productCode,
    ProductVersion: productVersion,
    CarrierProductId: carrierProductId,
    CarrierCode: carrierId,
    DateOfBirth: birthday,
    ...more,
    ...(isRenewJourney && { IsRenewalPolicy: 'Y' }),
  }
  try {
    const { data } = await http.gateway.post<{ code?: string; validationmessage?: string }>(
      EBaoPublicEndPointEnum.ValidateDateOfBirthInsured,
      request,
    )
    if (data?.code === REFUSED) return { verdict: 'refused' }
    if (!data?.validationmessage) return { verdict: 'unclear' }
    return { verdict: 'accepted', years: readYears(String(data.validationmessage)) }
  } catch {
    return undefined
  }
}

export const checkInsuredAge = async (birthday: Day, more?: object) =>
  (await askInsuredAge(birthday, more))?.verdict
