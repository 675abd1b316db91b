export { OneTimeCodeField } from './OneTimeCodeField'
export { PinCode } from './PinCode'
export { PinField } from './PinField'
export { VerifyOTO } from './VerifyOTO'
