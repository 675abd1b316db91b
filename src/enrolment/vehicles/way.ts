import { coversCar, ProductIdEnum } from '@/core/products'
import type { FieldRow, Surroundings } from '@/forms'

import { currentJourney } from '../journey/state'

/**
 * How a vehicle is told. Some forms take its number plate, or chassis and engine as long as it has none; others its
 * registration certificate, or the invoice of its purchase.
 */
export const Way = {
  plate: 'plateNumberButton',
  chassis: 'chassisNumberButton',
  certificate: 'motorbikeInformation',
  invoice: 'purchaseInvoice',
} as const

/** Other names under which the backend knows the same ways. */
const sameAs: Readonly<Record<string, string>> = {
  plateNumberOption: Way.plate,
  plateOption: Way.plate,
  chassisOption: Way.chassis,
}
const readWay = (way: unknown) => sameAs[String(way)] ?? String(way ?? '')

/** The field that holds the way; other products call their scan of an identity card so. */
export const wayField = (productId = currentJourney().carrierProductId) =>
  productId === ProductIdEnum.CTPL ? 'inputManual' : 'inputManually'

export const wayIn = ({ get }: Pick<Surroundings, 'get'>, productId?: string) =>
  readWay(get(wayField(productId)))

function firstWay({ id, entry }: Surroundings) {
  if (id !== wayField()) return undefined
  if (entry(Way.certificate) && entry(Way.invoice)) return Way.certificate
  return entry('mrcPlateNumber') && Way.plate
}

const byCertificateOrInvoice: readonly string[] = [Way.certificate, Way.invoice]

/** Whether a field belongs to another way than the present one. */
export function isOfOtherWay(form: Surroundings) {
  const { dependOn } = (form.entry()?.params ?? {}) as { dependOn?: string }
  return !!dependOn && readWay(dependOn) !== wayIn(form)
}

/** Most insurers like to know the chassis however else the vehicle is told. */
function isChassisShown(form: Surroundings) {
  const { carrierProductId } = currentJourney()
  const isAlwaysTold = carrierProductId === ProductIdEnum.CTPL || coversCar(carrierProductId)
  return form.id === 'mrcChassisNumber' && (isAlwaysTold || byCertificateOrInvoice.includes(wayIn(form)))
}

const NEED_CHASSIS_BESIDE_PLATE: readonly (string | undefined)[] = [ProductIdEnum.CTPL, ProductIdEnum.PD_CAR]

export const isChassisNeeded = (present: string) =>
  present === Way.plate && NEED_CHASSIS_BESIDE_PLATE.includes(currentJourney().carrierProductId)

/** Asked for with its way, unless the insurer can't do without it. */
export const ofItsWay = <Row extends FieldRow>(row: Row): Row => ({
  ...row,
  isHidden: (form: Surroundings) => isOfOtherWay(form) && !isChassisShown(form),
  isRequired: (form: Surroundings) =>
    !!form.entry()?.required &&
    (!isOfOtherWay(form) || (form.id === 'mrcChassisNumber' && isChassisNeeded(wayIn(form)))),
})

/** The way itself has no face: links and buttons change it. */
export const way: FieldRow = {
  kind: 'own',
  Input: () => null,
  isHidden: true,
  derives: (own, form) => own || firstWay(form),
}
