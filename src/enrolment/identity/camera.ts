import { showSystemError } from '@/backend'
import { askUser } from '@/core/questions'
import { settings } from '@/core/settings'
import {
  identityCheck,
  type Capture,
  type DocumentSide,
  type IdentityDocument,
} from '@/platform/identityCheck'

import { extractedFrom } from './reading'
import { showSelfieGuide } from './selfieGuide'

/** Test builds take whatever can be read, whatever the service thinks of it. */
const isTaken = ({ action }: Capture) => action === 'pass' || !settings.IS_PRODUCTION

/** The service can't be reached. */
function tellFailure() {
  showSystemError()
  return undefined
}

/** Photographs one side of a document, again until it can be read. Nothing when the user gives up. */
export async function photographDocument(document: IdentityDocument, side: DocumentSide) {
  let isAgain = false
  while (await askUser('PhotographDocument', { document, side, isAgain })) {
    const capture = await identityCheck.photographDocument(document, side).catch(tellFailure)
    if (!capture) return undefined
    if (isTaken(capture) && extractedFrom(capture.reading)) return capture
    isAgain = true
  }
  return undefined
}

export async function takeSelfie() {
  if (!(await showSelfieGuide())) return undefined
  const capture = await identityCheck.takeSelfie().catch(tellFailure)
  return capture && isTaken(capture) ? capture : undefined
}
