import { showSystemError } from '@/backend'
import { carsFor } from '@/cars'
import { isEmpty, type Answers } from '@/forms'
import { I18n } from '@/i18n'

import { photographDocument } from '../identity/camera'
import { extractedFrom } from '../identity/reading'
import { beginScan } from '../identity/session'
import { application, currentJourney } from '../journey/state'
import { uploadPhotoMRC } from '../journey/uploads'
import { coverOfCar, motorbikes } from './catalogue'
import { isChassisNeeded, Way, wayIn } from './way'

/** What the backend has read from the back of a registration certificate. */
export type Certificate = Partial<
  Record<
    | 's3Link'
    | 'name'
    | 'address'
    | 'plateNumber'
    | 'chassisNumber'
    | 'engineNumber'
    | 'brand'
    | 'model'
    | 'capacity',
    string
  >
>

const isSame = (one: unknown, other: unknown) => String(one).toUpperCase() === String(other).toUpperCase()

/** A vehicle that was read takes the place of the former one as a whole; what the lists don't know is left open. */
export function vehicleOn({ brand, model, capacity }: Certificate): Answers {
  if (!brand) return {}
  const motorbike = motorbikes().find((one) => isSame(one.brand, brand))
  const line = motorbike?.models?.find((one) => isSame(one.model, model))
  const size = line?.ccs?.find(({ cc }) => String(cc) === String(capacity))
  const car = carsFor(coverOfCar()).find((one) => isSame(one.brand, brand))
  const carModel = car?.models.find((one) => isSame(one.model, model))?.model_code
  return {
    mrcBrand: motorbike?.brand_code ?? null,
    mrcModel: line?.model_code ?? null,
    mrcCc: size ? String(size.cc) : null,
    mrcId: size?.cc_code ?? null,
    mrcBrandCar: car?.brand_code ?? null,
    mrcModelCodeCar: carModel ?? null,
    mrcModelCode: carModel ?? null,
  }
}

/** The fields that a certificate fills. The vehicle is told in the way that was chosen. */
export function answersFrom(certificate: Certificate, way: string): Answers {
  const { s3Link, name, address, plateNumber, chassisNumber, engineNumber } = certificate
  const isByPlate = way === Way.plate || way === Way.certificate
  const told = {
    mrcBackLink: s3Link,
    mrcOwnerFullName: name,
    addressOnMRC: address,
    ...(isByPlate ? { mrcPlateNumber: plateNumber } : { mrcEngineNumber: engineNumber }),
    ...((!isByPlate || isChassisNeeded(way)) && { mrcChassisNumber: chassisNumber }),
  }
  return Object.fromEntries(Object.entries(told).filter(([, value]) => !isEmpty(value)))
}

/**
 * Photographs the back of the registration certificate and fills in what it tells, some forms with the kind of vehicle.
 * False when nothing came of it.
 */
export async function scanCertificate(tellsVehicle: boolean) {
  if (!(await beginScan(currentJourney().processId))) return false
  const capture = await photographDocument('registration', 'back')
  if (!capture) return false
  const { imagePath, reading } = capture
  const { data } = await uploadPhotoMRC({ fileType: 'mrc_back', imagePath, response: reading })
  if (!data?.s3Link) {
    showSystemError(I18n.errorSystemPleaseContactToHotLine)
    return false
  }
  const name = extractedFrom(reading)?.name?.value
  application.put({
    ...answersFrom({ name, ...data }, wayIn(application)),
    ...(tellsVehicle && vehicleOn(data)),
  })
  return true
}
