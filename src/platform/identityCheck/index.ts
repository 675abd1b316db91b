import { files } from '../files'
import { media } from '../media'
import type { Capture, IdentityCheck, IdentityCheckOptions, IdentityDocument } from './types'

export type * from './types'

const LONGEST_WAIT = 60_000

let options: IdentityCheckOptions | undefined
let session = ''

type Kind = IdentityDocument | 'faces'
type Pictures = Readonly<Record<string, string>>

async function send(options: IdentityCheckOptions, kind: Kind, pictures: Pictures, about: object) {
  const form = new FormData()
  for (const [name, value] of Object.entries(about)) form.append(name, String(value))
  for (const [name, path] of Object.entries(pictures)) {
    await files.appendTo(form, name, { path, name: `${name}.jpg`, type: 'image/jpeg' })
  }
  const abort = new AbortController()
  const timer = setTimeout(() => abort.abort(), LONGEST_WAIT)
  try {
    const answer = await fetch(options.addresses[kind], {
      method: 'POST',
      headers: {
        'X-Application-Id': options.applicationId,
        'X-Application-Key': options.applicationKey,
        'X-Session-Id': session,
      },
      body: form,
      signal: abort.signal,
    })
    if (!answer.ok) throw new Error(`The identity check answered ${answer.status}.`)
    return (await answer.json()) as unknown
  } finally {
    clearTimeout(timer)
  }
}

function ask(kind: Kind, pictures: Pictures, about: object = {}) {
  const known = options
  if (!known) throw new Error('The identity check has no settings.')
  return known.cover(() => send(known, kind, pictures, about))
}

async function takePhoto() {
  const photo = await media.takePhoto()
  return typeof photo === 'object' ? photo.path : undefined
}

/** What the service wants to know about a document besides its picture. */
const parameters: Record<IdentityDocument, object> = {
  nationalId: {},
  registration: {
    name: 'NameOnCard',
    dateCurrentRegistration: '12/12/1234',
    dateFirstRegistration: '12/12/1234',
  },
}

export const identityCheck: IdentityCheck = {
  configure(given) {
    options = given
  },
  beginSession(id) {
    session = id
  },
  async photographDocument(document, side) {
    const imagePath = await takePhoto()
    if (!imagePath) return undefined
    const reading = await ask(document, { image: imagePath }, { side, ...parameters[document] })
    const { action = 'fail' } = reading as Partial<Capture>
    return { action, imagePath, reading }
  },
  async takeSelfie() {
    const imagePath = await takePhoto()
    return imagePath ? { action: 'pass', imagePath } : undefined
  },
  compareFaces: async (selfie, card) => ask('faces', { selfie, card }),
}
