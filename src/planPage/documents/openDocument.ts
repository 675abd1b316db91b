import { askUser } from '@/core/questions'
import { showWarning } from '@/core/toast'
import { I18n } from '@/i18n'
import { PlanService, type PlanDocument } from '@/plan'

/** Shows a document of a plan over the screen; ends once it has been closed. */
export async function openDocument(document: PlanDocument | undefined) {
  if (!document) return
  const source = await PlanService.gePDFDocumentUri(document.DocumentId)
  if (source) await askUser('PopupDocument', source)
  else showWarning(I18n.loadFlieFailed)
}
