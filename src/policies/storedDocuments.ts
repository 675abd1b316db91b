/*
 * Opens, downloads and mails the document of a policy. All three pass through one check for a link
 * and warn the user when there is none yet.
 */
import {
  ask,
  answerOf,
  DownloadFileService,
  EmailEndPointEnum,
  http,
  pathToFile,
  reactToFailure,
  storedFile,
  type Answer,
} from '@/backend'
import { askUser } from '@/core/questions'
import { showSuccess, showWarning } from '@/core/toast'
import { I18n } from '@/i18n'

import type { PolicyRecord } from './records'
import { numberOf } from './view'

type Link = string | null | undefined

/** Insurers write a document some time after the purchase; until then there is nothing to do with it. */
const whenThere = (act: (link: string) => Promise<unknown>) => (link: Link) =>
  link ? act(link) : showWarning(I18n.pleaseWaitYourEPolicyIsBeingProcessed)

export const readDocument = whenThere(async (link) => {
  // A rejected download is turned into missing data, so it ends in the same warning as an
  // unsuccessful one.
  const { data } = await DownloadFileService.getFiePDF(pathToFile(link)).catch(() => ({ data: undefined }))
  // Has to use the same path as the download, or the stored file wouldn't be found.
  if (data?.isSuccess) await askUser('PopupDocument', storedFile(pathToFile(link)))
  else showWarning(I18n.loadEPolicyFailedPleaseTryAgain)
})

export const downloadDocument = whenThere((link) => DownloadFileService.downloadFile(pathToFile(link), link))

/** Sends the policy's document to its holder. */
export const mailDocument = (policy: PolicyRecord) =>
  whenThere(async () => {
    // The link only proves that the document exists; the request itself carries the policy's
    // number.
    const policyNumber = numberOf(policy)
    const answer = await ask(async () =>
      answerOf(await http.user.post<Answer<object>>(EmailEndPointEnum.SendPolicyDocument, { policyNumber })),
    )
    if (answer.data) showSuccess(I18n.sendingEmail)
    else reactToFailure(answer)
  })(policy.s3DocLink)
