export { getFAQById, type FAQContent } from './faq'
