/*
 * Keeps the pictures that are uploaded for an application and answers with a link to them, in some
 * cases with details as if read from the picture. Those details come from the user's card and
 * address or from fixed vehicle data. keepPicture checks and stores for all routes; upload builds
 * a handler from a form of link and an optional reader, while the general upload route also passes
 * the photo on to the car appraisal.
 */
import { takeCarPhoto } from '../enrolment/appraisals.ts'
import { findJourney } from '../enrolment/journeys.ts'
import { keepFile } from '../files.ts'
import { cardOf } from '../identityCards.ts'
import { type Handler, ok, refuse, type Request, type Routes } from '../feature.ts'
import { offerOf } from '../policies.ts'
import { requireUser } from '../sessions.ts'

/** Keeps the picture of a request for one of the user's applications. */
function keepPicture(request: Request, processId: unknown) {
  // The result isn't needed, but the lookup comes first so that no file is kept if it fails.
  findJourney(processId, requireUser(request), request.state)
  const [picture] = request.files
  if (!picture) throw refuse(400, 'INVALID_FILE(400013)')
  return keepFile(picture, request.state)
}

/** How each kind of picture is fetched again, which the app relies on. */
const links = {
  ofDocumentStore: (name: string) => `/dms/download/file/${name}`,
  byName: (name: string) => name,
  complete: (name: string, { origin }: Request) => `${origin}/resources/uploads/${name}`,
}

/** What is read from a picture, which here nobody looks at. */
const upload =
  (toLink: (name: string, request: Request) => string, read?: (request: Request) => object): Handler =>
  (request) => {
    // Some requests name the application in appId; processId wins if both are there.
    const name = keepPicture(request, request.body.processId ?? request.body.appId)
    // Without a reader the spread of undefined adds nothing. With one, its fields come last and
    // would replace a link or file type of the same name.
    return ok({ s3Link: toLink(name, request), fileType: request.body.fileType, ...read?.(request) })
  }

/**
 * Turns 1990-05-20 into 1990-05-20T07:00:00; an empty day stays empty.
 */
const atSeven = (day: string) => day && `${day}T07:00:00`

function readIdCard(request: Request) {
  const user = requireUser(request)
  const { nationalId, name, dateOfBirth, dateOfIssue } = cardOf(user, request.state)
  // The back gives the date of issue alone; any other file type is answered as the front.
  if (request.body.fileType === 'nid-back') return { dateOfIssue: atSeven(dateOfIssue) }
  const { city, district, ward } = user.customerModel.address
  return {
    fullName: name,
    dateOfBirth: atSeven(dateOfBirth),
    nationalId,
    provinceCode: city,
    districtCode: district,
    wardCode: ward,
  }
}

const motorbike = {
  plateNumber: '59C1-24680',
  chassisNumber: 'RLHJF8601MY246801',
  engineNumber: 'JF86E2468013',
  brand: 'HONDA',
  model: 'VISION',
  capacity: '110',
}
const car = {
  plateNumber: '51K-67890',
  chassisNumber: 'RL4BT9F36K4067890',
  engineNumber: '2NRX678901',
  brand: 'TOYOTA',
  model: 'VIOS',
}
/**
 * Subcategories that are answered with the car's data; the others get the motorbike's.
 */
const CARS = ['24', '25']

/** Of a motorbike or a car, whichever is to be insured. */
function readCertificate(request: Request) {
  const user = requireUser(request)
  // Only the back gives details, so for other pictures the answer is just link and file type.
  if (request.body.fileType !== 'mrc_back') return {}
  const { shelf } = offerOf(findJourney(request.body.processId, user, request.state))
  return {
    name: user.name,
    address: '12 Nguyễn Huệ, Quận 1, Thành phố Hồ Chí Minh',
    ...(CARS.includes(shelf.subCategoryId) ? car : motorbike),
  }
}

const routes: Routes = {
  'POST /journey/upload-nid': upload(links.ofDocumentStore, readIdCard),
  'POST /journey/upload-selfie': upload(links.ofDocumentStore),
  'POST /journey/upload-moto': upload(links.ofDocumentStore, readCertificate),
  'POST /journey/upload': (request) => {
    const name = keepPicture(request, request.body.processId)
    // Looked up again because keepPicture returns only the file's name.
    const journey = findJourney(request.body.processId, requireUser(request), request.state)
    takeCarPhoto(journey, request.body.fileType, name)
    return ok({ s3Link: links.byName(name), fileType: request.body.fileType })
  },
  'POST /journey/upload-crack-screen': upload(links.complete),
}

export default routes
