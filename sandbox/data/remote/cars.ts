/*
 * Builds the remote settings for car insurance: one tile for each entry of seatRiders, and the
 * lists of vehicles that aren't covered. Every section numbers its vehicles from '1' by their
 * place, so an Id is unique only within its section and changes when the order does.
 */
import type { Text } from '../catalogue/subCategories.ts'
import { seatRiders } from '../seatRiders.ts'

/** The title is the key of one of the app's texts. */
const section = (title: string, vehicles: Text[]) => ({
  title,
  data: vehicles.map(([Description, VN_Description], index) => ({
    Id: String(index + 1),
    Description,
    VN_Description,
  })),
})

/**
 * Both commercial lists begin with these, so Ids '1' to '4' mean the same in each; taxis follow as
 * '5'.
 */
const working: Text[] = [
  ['Ambulances and hearses', 'Xe cứu thương và xe tang'],
  ['Armoured cars that carry money', 'Xe chở tiền'],
  ['Driving-school cars', 'Xe tập lái'],
  ['Tractors and building machines', 'Máy kéo và xe máy thi công'],
]

export default {
  riderBenefitMappingJson: Object.entries(seatRiders).map(([riderId, premium]) => ({
    riderId,
    premium,
    subText: { en: 'Everybody on board is covered.', vi: 'Bảo vệ mọi người trên xe.' },
    premiumTile: { en: 'Premium for each seat', vi: 'Phí cho mỗi chỗ ngồi' },
  })),
  vehicleNotCoveredOptionsJson: [section('commercial', working)],
  pdCarVehiclesNotCoveredInsurance: [
    section('commercial', [...working, ['Taxis', 'Xe taxi']]),
    section('nonCommercial', [
      ['Cars older than 15 years', 'Xe trên 15 năm tuổi'],
      ['Racing cars and rebuilt cars', 'Xe đua và xe hoán cải'],
    ]),
  ],
}
