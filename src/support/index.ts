export { callConsultant } from './consult'
