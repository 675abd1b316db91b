export { callConsultant } from './consult'
export { getFAQById, type FAQContent } from './faq'
