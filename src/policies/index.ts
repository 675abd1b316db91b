export { convertPolicyCards } from './cards'
export { DocumentEnum, getTitleOfPolicyDocumentType } from './documents'
