export {
  getDocumentNeedUpdate,
  getListItemOtherDocument,
  LIST_ID_DOCUMENT_CLAIM,
  OTHER_DOCUMENTS,
  type ClaimDocuments,
} from './documents'
export { startClaim } from './journey/start'
export { ClaimReasonEnum, getClaimTreatmentType } from './treatments'
