export { ECardBack } from './ECardBack'
export { ECardFace, type Measure } from './ECardFace'
export { ECardFront } from './ECardFront'
