import { OfflineSettingSelector } from '@/backend'
import { fmtDong, readAmount } from '@/core/amount'
import { matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { getSpecificRiderFee } from '@/core/riders'
import { RootStore } from '@/core/state'
import { fill, I18n } from '@/i18n'

import type { RiderPrice } from './RiderList'

// The riders of a vehicle's liability cover are published with a price for each seat.

const NO_RIDER = '0'

/** The riders that an application holds as "12,7"; "0" stands for none. */
export function ridersIn(value: unknown) {
  const ids = typeof value === 'string' && value ? value.split(',') : []
  return ids.includes(NO_RIDER) ? [] : ids
}

export function toggleSeatRider(value: unknown, riderId: string) {
  const ids = ridersIn(value)
  const others = ids.filter((id) => id !== riderId)
  return (others.length < ids.length ? others : [...ids, riderId]).join(',') || NO_RIDER
}

/** What a vehicle is covered for. */
export interface VehicleCover {
  productId: string | undefined
  seats?: number
  years?: number
  /** The amounts of the quote, by the names of the insurers' core. */
  premiums?: Readonly<Record<string, unknown>> | null
}

const offerOf = (riderId: string) =>
  findBy(OfflineSettingSelector.riderBenefitMappingSelector(RootStore.getState()), 'riderId', riderId)

/** Motorbikes of one insurer are priced by the quote, whoever sits on them. */
const isPricedBySeat = ({ productId }: VehicleCover) => productId !== ProductIdEnum.MSIG_CTPL

/** For a year, and for one seat where seats count. */
function unitPremium(riderId: string, cover: VehicleCover) {
  const published = readAmount(offerOf(riderId)?.premium) ?? 0
  return isPricedBySeat(cover) ? published : getSpecificRiderFee(cover.premiums, riderId) || published
}

export function premiumOfRider(riderId: string, cover: VehicleCover) {
  const seats = (isPricedBySeat(cover) && cover.seats) || 1
  return unitPremium(riderId, cover) * seats * (cover.years ?? 1)
}

export const forSeats = (cover: VehicleCover) =>
  isPricedBySeat(cover) && cover.seats ? fill(I18n.forNSeats, { '{n}': cover.seats }) : undefined

/** The prices for a list of riders: what an added one costs, or what each seat would. */
export const pricesFor =
  (cover: VehicleCover) =>
  (riderId: string, isAdded: boolean): RiderPrice => {
    const { subText, premiumTile } = offerOf(riderId) ?? {}
    if (isAdded) {
      return {
        label: I18n.premium,
        value: fmtDong(premiumOfRider(riderId, cover)),
        about: forSeats(cover),
      }
    }
    return {
      note: matchingText(subText),
      label: matchingText(premiumTile) || I18n.premium,
      value: fmtDong(unitPremium(riderId, cover)),
    }
  }
