import { users } from '../data/users.ts'
import { type Handler, plain, Refusal, type Request, type Routes } from '../feature.ts'

/** Whose pictures they are: the session is named after the application and its user. */
function ownerOf({ headers, state }: Request) {
  const [, id] = /^TAV-.+-(\d+)-\d+$/.exec(String(headers['x-session-id'])) ?? []
  return state.of(users).find((user) => user.id === id)
}

function requirePictures({ files }: Request, ...names: string[]) {
  const missing = names.filter((name) => !files.some(({ field }) => field === name))
  if (missing.length > 0) throw new Refusal(400, `Missing pictures: ${missing.join(', ')}`, [])
}

const read = (fields: Record<string, string | undefined>) => {
  const told = Object.entries(fields).map(([name, value]) => [name, { value }])
  return plain({ action: 'pass', result: { details: [{ fieldsExtracted: Object.fromEntries(told) }] } })
}

const written = (day: string) => day.split('-').reverse().join('-')

/** A card has what its owner's account has; newcomers get one that says what the backend reads from it. */
const readCard: Handler = (request) => {
  requirePictures(request, 'image')
  const user = ownerOf(request)
  if (request.body.side === 'back') {
    return read({ doi: written(user?.customerModel.dateOfIssue || '2021-06-10') })
  }
  const gender = user?.gender === 'Male' ? 'M' : 'F'
  return read({
    idNumber: user?.customerModel.nationalId || '079095001122',
    name: user?.name,
    dob: written(user?.dateOfBirth || '1995-05-05'),
    gender: user?.gender ? gender : undefined,
  })
}

const routes: Routes = {
  'POST /identity/v2/nationalID': readCard,
  'POST /identity/v1/readMRC': (request) => {
    requirePictures(request, 'image')
    return read({ plateNumber: '59C1-24680', name: ownerOf(request)?.name })
  },
  'POST /identity/v1/photo/verifyPair': (request) => {
    requirePictures(request, 'selfie', 'card')
    return plain({ result: { match: 'yes', 'to-be-reviewed': 'no' } })
  },
}

export default routes
