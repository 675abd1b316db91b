/*
 * Plays a picture recognition service: it checks that the expected pictures came, but answers from
 * the user's identity card and fixed values, not from the images. The user is taken from the
 * session header, as these routes ask for no sign-in.
 */
import { users } from '../data/users.ts'
import { cardOf } from '../identityCards.ts'
import { type Handler, plain, Refusal, type Request, type Routes } from '../feature.ts'

/** Whose pictures they are: the session is named after the application and its user. */
function ownerOf({ headers, state }: Request) {
  // "TAV-app-42-1700" gives the user ID 42, the digits before the last dash. Without a match the
  // ID is undefined and no user is found.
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

/**
 * Turns 2020-02-01 into 01-02-2020.
 */
const written = (day: string) => day.split('-').reverse().join('-')

const readCard: Handler = (request) => {
  requirePictures(request, 'image')
  const user = ownerOf(request)
  if (!user) throw new Refusal(400, 'The session names no user.', [])
  const { nationalId, name, dateOfBirth, gender, dateOfIssue } = cardOf(user, request.state)
  // Any side other than "back" is answered as the front.
  if (request.body.side === 'back') return read({ doi: written(dateOfIssue) })
  return read({
    idNumber: nationalId,
    name,
    dob: written(dateOfBirth),
    gender: gender ? gender.charAt(0) : undefined,
  })
}

const routes: Routes = {
  'POST /identity/v2/nationalID': readCard,
  'POST /identity/v1/readMRC': (request) => {
    requirePictures(request, 'image')
    // Unlike the card, this works without a user; the name is then undefined.
    return read({ plateNumber: '59C1-24680', name: ownerOf(request)?.name })
  },
  'POST /identity/v1/photo/verifyPair': (request) => {
    requirePictures(request, 'selfie', 'card')
    return plain({ result: { match: 'yes', 'to-be-reviewed': 'no' } })
  },
}

export default routes
