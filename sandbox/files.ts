import { randomUUID } from 'node:crypto'
import { basename, extname } from 'node:path'

import { generalPaper } from './data/papers.ts'
import { policies } from './data/policies.ts'
import { draftOf } from './enrolment/bills.ts'
import { drawCar, drawIdentityCard, drawInvoice, drawPicture } from './drawing.ts'
import { type Answer, plain, type UploadedFile } from './feature.ts'
import { writeDocument } from './paper.ts'
import { policyPaper } from './policyPapers.ts'
import type { State } from './state.ts'

type File = Pick<UploadedFile, 'type' | 'content'>

/** What was uploaded since the start, by stored name. */
const uploads: Record<string, File> = {}

/** Keeps an upload and gives the name under which it can be fetched. */
export function keepFile({ name, type, content }: UploadedFile, state: State) {
  const stored = randomUUID() + extname(name)
  state.of(uploads)[stored] = { type, content }
  return stored
}

/** Forgets an upload, and tells whether there was one. */
export function dropFile(name: string, state: State) {
  const isKept = name in state.of(uploads)
  delete state.of(uploads)[name]
  return isKept
}

/** "policy-1100001" is a paper of that policy; "application-123456" is one of an application. */
function paperFor(name: string, state: State, language?: string) {
  const title = basename(name, extname(name))
  const [, kind = '', number] = /^([a-z]+)-(\d+)$/.exec(title) ?? []
  const policy = state.of(policies).find((each) => each.number === number) ?? draftOf(number, state)
  return policy ? policyPaper(kind, policy, language) : generalPaper(title, language)
}

/** What is seen on a picture, by how its name begins. */
const drawings: Record<string, () => Buffer> = { nid: drawIdentityCard, car: drawCar, invoice: drawInvoice }

/** An uploaded file; in place of any other picture or document a drawn one. */
export async function findFile(name: string, state: State, language?: string): Promise<Answer> {
  const upload = state.of(uploads)[name]
  if (upload) return plain(upload.content, { 'content-type': upload.type })
  const draw = drawings[/^[a-z]+/.exec(name)?.[0] ?? ''] ?? drawPicture
  return /\.(png|jpe?g)$/i.test(name)
    ? plain(draw(), { 'content-type': 'image/png' })
    : plain(await writeDocument(paperFor(name, state, language)), { 'content-type': 'application/pdf' })
}
