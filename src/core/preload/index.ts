export { PreloadImageService, type TermsDocuments } from './PreloadImageService'
