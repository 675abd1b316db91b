/*
 * Leads through two documents in turn and records one consent for both. Agreeing to the
 * illustration only switches to the application form; agreeing to the form answers the field and
 * goes back.
 */
import { useState } from 'react'

import { tellThatDocumentIsToCome } from '@/backend'
import { globalGoBack } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { applicationFormFile, illustrationFile } from '../documents/files'
import { ReadAndAgree } from '../documents/ReadAndAgree'
import { application } from '../journey/state'

/** The names are written for the middle and the end of a sentence. */
const toHeading = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).replace(/\.$/, '')

function agree() {
  application.answer('isAgreeIllustrationAndApplicationForm', true)
  globalGoBack()
}

/** First the illustration is read to its end, then the application form. */
export default function IllustrationAndFormScreen() {
  useLanguage()
  // Kept in this screen alone, so whoever leaves and returns begins with the illustration again.
  const [isFormShown, showForm] = useState(false)
  const page = { title: I18n.illustrationAndApplicationForm, mustBeRead: true }
  // The different keys make React mount a new reader for the form; with one shared instance, the
  // state of the first document would carry over to the second.
  return isFormShown ? (
    <ReadAndAgree
      key="form"
      {...page}
      heading={toHeading(I18n.applicationForm)}
      source={applicationFormFile(application.get('applicationFormLink'))}
      onAgree={agree}
    />
  ) : (
    <ReadAndAgree
      key="illustration"
      {...page}
      heading={toHeading(I18n.theIllustration)}
      source={illustrationFile(application.get('illustrationLink'))}
      onAgree={() => showForm(true)}
      onFailed={tellThatDocumentIsToCome}
    />
  )
}
