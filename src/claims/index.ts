export {
  getDocumentNeedUpdate,
  getListItemOtherDocument,
  LIST_ID_DOCUMENT_CLAIM,
  OTHER_DOCUMENTS,
  type ClaimDocuments,
} from './documents'
export { ClaimReasonEnum, getClaimTreatmentType } from './treatments'
