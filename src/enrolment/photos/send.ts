import { showFailure, type Answer } from '@/backend'
import { I18n } from '@/i18n'

type Send = (photo: { fileType: string; imagePath: string }) => Promise<Answer<{ s3Link?: string }>>

/** Sends a photo of that kind. Its link; nothing once the user has been told that it didn't arrive. */
export async function sendPhoto(send: Send, fileType: string, imagePath: string) {
  const answer = await send({ fileType, imagePath })
  const link = answer.data?.s3Link
  if (!link) showFailure(answer, I18n.uploadFailed)
  return link
}
