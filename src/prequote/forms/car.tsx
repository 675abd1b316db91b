import { bodyTypes, NotCoveredVehicles, PurposeField } from '@/cars'
import type { FieldTable, TextRow } from '@/forms'

/** What every cover of a car asks first. How many seats are right is the cover's own. */
export const carFields = (cover: 'carLiability' | 'carDamage', seats: Partial<TextRow>): FieldTable => ({
  purposeOfUsingVehicle: { kind: 'choice', Input: PurposeField, label: 'purposeOfUsingVehicle' },
  notCovered: { kind: 'notice', Input: () => <NotCoveredVehicles cover={cover} /> },
  pickupOrMinivan: {
    kind: 'choice',
    as: 'buttons',
    label: 'whatIsTheTypeOfYourVehicle',
    options: bodyTypes,
  },
  seats: {
    kind: 'text',
    as: 'digits',
    label: 'numberOfSeatsOnTheMrc',
    hint: 'selectNumberOfSeats',
    maxLength: 2,
    ...seats,
  },
})
