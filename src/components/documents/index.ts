export { ButtonDownloadPDF } from './ButtonDownloadPDF'
export { PdfClaimFormCell } from './PdfClaimFormCell'
export { PDFReviewModal } from './PDFReviewModal'
export { UploadIDImageButton } from './UploadIDImageButton'
