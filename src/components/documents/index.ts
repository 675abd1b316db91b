export { ButtonDownloadPDF } from './ButtonDownloadPDF'
export { PDFReviewModal } from './PDFReviewModal'
export { UploadIDImageButton } from './UploadIDImageButton'
