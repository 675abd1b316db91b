import { askUser } from '@/core/questions'
import { showWarning } from '@/core/toast'
import { I18n } from '@/i18n'
import { PlanService, type PlanDocument } from '@/plan'
import { files } from '@/platform/files'

/** Shows a document of a plan over the screen; ends once it has been closed. */
export async function openDocument(document: PlanDocument | undefined) {
  if (!document) return
  const uri = await PlanService.loadDocument(document.DocumentId)
  if (!uri) return showWarning(I18n.loadFlieFailed)
  await askUser('PopupDocument', { uri })
  await files.remove(uri)
}
