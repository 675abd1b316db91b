import type { Text } from '../catalogue/subCategories.ts'

/** The title is the key of one of the app's texts. */
const section = (title: string, vehicles: Text[]) => ({
  title,
  data: vehicles.map(([Description, VN_Description], index) => ({
    Id: String(index + 1),
    Description,
    VN_Description,
  })),
})

const working: Text[] = [
  ['Ambulances and hearses', 'Xe cứu thương và xe tang'],
  ['Armoured cars that carry money', 'Xe chở tiền'],
  ['Driving-school cars', 'Xe tập lái'],
  ['Tractors and building machines', 'Máy kéo và xe máy thi công'],
]

export default {
  vehicleNotCoveredOptionsJson: [section('commercial', working)],
  pdCarVehiclesNotCoveredInsurance: [
    section('commercial', [...working, ['Taxis', 'Xe taxi']]),
    section('nonCommercial', [
      ['Cars older than 15 years', 'Xe trên 15 năm tuổi'],
      ['Racing cars and rebuilt cars', 'Xe đua và xe hoán cải'],
    ]),
  ],
}
