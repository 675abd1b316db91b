import { calculateMatrixPDCar } from '@/core/vehicles'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { ProductIdEnum } from '@/core/products'

import { Way, wayIn } from '../vehicles/way'
import { isMemberComplete, type Readable } from './memberCheck'
import { memberPlaces, type MemberPlace } from './members'

// What counts as nothing differs between the products.

const nothing: readonly unknown[] = [undefined, null, false, '']
const strict = (value: unknown) => nothing.includes(value)
const loose = (value: unknown) => strict(value) || value === 0

interface Check {
  isEmpty: (value: unknown) => boolean
  /** What may stay empty though it is required: another input, or another stage, tells it. */
  exempt?: (form: Readable, productId: string) => readonly string[]
  /** What must be filled in whatever the backend says. */
  demands?: (form: Readable) => readonly string[]
  /** Leaves out what is hidden and what is numbered, but judges each insured person as a whole. */
  isForGroups?: boolean
  /** What was begun, such as the proof of a number, must be finished. */
  mustFinish?: boolean
}

/** How a vehicle is told: by its plate, or by chassis and engine as long as it has none. */
function byWay(
  form: Readable,
  productId: string,
  plate: readonly string[],
  chassis: readonly string[],
  other: readonly string[],
) {
  const way = wayIn(form, productId)
  if (way === Way.plate) return plate
  return way === Way.chassis ? chassis : other
}

const insuredPerson = [
  'insuredFullName',
  'insuredDateOfBirth',
  'insuredGender',
  'insuredNationalId',
  'insuredPassportNumber',
  'locationOfBusinessPremises',
]
const isForChild = ({ get }: Readable) =>
  get('isRenderInsuredSection') === 'true' && get('isUnderEighteen') === 'true'

function carDemands({ get }: Readable) {
  const seats = Number.parseInt(get('mrcNumberOfSeats'), 10)
  const asks = calculateMatrixPDCar(get('purposeOfUsingVehicle'), get('pickupOrMinivan'), seats)
  return [
    ...(asks.isRegisteredBusinessType ? ['registeredBusinessType'] : []),
    ...(asks.isShowEngineType ? ['engineType'] : []),
  ]
}

const OWNER = ['mrcOwnerFullName', 'policyHolderMobileNumber']

const checks = {
  general: {
    isEmpty: strict,
    mustFinish: true,
    exempt: (form) => [
      ...['mrcPlateNumber', 'mrcChassisNumber', 'mrcEngineNumber', 'policyHolderCurrentAddress'],
      ...(isForChild(form) ? [] : insuredPerson),
    ],
  },
  underwriting: { isEmpty: strict, mustFinish: true },
  carDamage: {
    isEmpty: strict,
    mustFinish: true,
    demands: carDemands,
    exempt: (form, productId) =>
      byWay(
        form,
        productId,
        [...OWNER, 'mrcEngineNumber'],
        [...OWNER, 'mrcPlateNumber'],
        ['mrcOwnerFullName', 'mrcEngineNumber', 'mrcChassisNumber'],
      ),
  },
  compulsory: {
    isEmpty: loose,
    exempt: (form, productId) =>
      byWay(
        form,
        productId,
        [...OWNER, 'mrcEngineNumber', ...(productId === ProductIdEnum.CTPL ? [] : ['mrcChassisNumber'])],
        [...OWNER, 'mrcPlateNumber'],
        ['mrcOwnerFullName', 'mrcEngineNumber', 'mrcChassisNumber'],
      ),
  },
  motorbike: {
    isEmpty: loose,
    exempt({ get }) {
      const way = get('inputManually')
      if (way === 'motorbikeInformation')
        return ['mrcEngineNumber', 'purchaseInvoicePhotoLink', 'invoiceOwnerFullName']
      return way === 'purchaseInvoice' ? ['mrcBackLink', 'mrcPlateNumber', 'mrcOwnerFullName'] : []
    },
  },
  travel: { isEmpty: loose, isForGroups: true, exempt: () => ['otherOccupation'] },
  familyHealth: { isEmpty: loose, isForGroups: true },
  selfEmployed: {
    isEmpty: loose,
    isForGroups: true,
    exempt: () => ['policyHolderCurrentAddress'],
  },
} satisfies Record<string, Check>

export type CheckName = keyof typeof checks

/** Whether a stage may be sent: what is required is there, and nothing is wrong. */
export function isStageComplete(form: Readable, name: CheckName, productId: string) {
  const { isEmpty, exempt, demands, isForGroups, mustFinish }: Check = checks[name]
  const mayStayEmpty = new Set(exempt?.(form, productId))
  const places = memberPlaces(form)
  const idsOf = ({ place, kinds }: MemberPlace) => kinds.map((kind) => fieldIdOf(kind, place))
  // The fields of a place that is free aren't shown.
  for (const id of places.filter(({ isUsed }) => !isUsed).flatMap(idsOf)) mayStayEmpty.add(id)
  const ofMembers = new Set(isForGroups ? places.flatMap(idsOf) : [])
  const isPassedOver = (id: string, isHidden: boolean) =>
    isForGroups && (isHidden || readFieldId(id).place !== undefined)

  return (
    (demands?.(form) ?? []).every((id) => !isEmpty(form.get(id))) &&
    form.ids().every((id) => {
      if (ofMembers.has(id)) return true
      const { value, error, isHidden, isRequired, isHeld } = form.state(id)
      if (error || (mustFinish && isHeld)) return false
      return !isRequired || !isEmpty(value) || mayStayEmpty.has(id) || !!isPassedOver(id, isHidden)
    }) &&
    (!isForGroups || places.every(({ isUsed, place }) => !isUsed || isMemberComplete(form, place, productId)))
  )
}
