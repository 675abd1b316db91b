export { callConsultant } from './consult'
export { parkMessage } from './inbox/inbox'
export { followPush } from './push'
